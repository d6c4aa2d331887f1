/*
 * Loads the quotes for one inquiry, lets the user tick them, and passes the choice on through
 * localStorage. The ticked ids live apart from the loaded result, and the two are merged only when
 * the user goes on to buy. Nothing is drawn until an answer with data has arrived.
 */
import { useEffect, useState } from 'react';
import { StorageKeyName } from '#/core/constants/StorageKeyName';
import { buildRouteUri } from '#/core/navigation/routeUri';
import { phone } from '../host/phone';
import type { quoteResultOf } from '../platform/purchase/quotedParts';
import { orSay } from './orSay';

type QuoteResult = ReturnType<typeof quoteResultOf>;
type Quote = QuoteResult['needs'][number]['oeResults'][number]['quoteResults'][number];

/**
 * Encoding keeps an id that contains a slash or question mark within its one path segment.
 */
const read = async (inquiryId: string): Promise<{ data?: QuoteResult }> =>
  (await fetch(`/platform/host/inquiries/${encodeURIComponent(inquiryId)}/quotes`)).json();

/** The host leaves what was chosen in its store, whose reader looks for it there. */
const store = (result: QuoteResult, chosen: string[]) => {
  // Every quote gets an explicit selected, true or false, on a copy, so the loaded result in state
  // is left unchanged.
  const choose = (quote: Quote) => ({ ...quote, selected: chosen.includes(quote.quoteId) });
  const needs = result.needs.map((need) => ({
    ...need,
    oeResults: need.oeResults.map((part) => ({ ...part, quoteResults: part.quoteResults.map(choose) })),
  }));
  localStorage.setItem(StorageKeyName.QV_CACHE_INQUIRY_QUOTE_DETAIL, JSON.stringify({ ...result, needs }));
};

/** The suppliers' quotes for an inquiry, of which one can be chosen for each part. */
export const QuoteChoice = ({ inquiryId }: { inquiryId: string }) => {
  const [result, setResult] = useState<QuoteResult>();
  const [chosen, setChosen] = useState<string[]>([]);
  useEffect(() => {
    orSay(read(inquiryId)).then((answer) => setResult(answer?.data));
  }, [inquiryId]);
  if (!result) return null;

  const buy = () => {
    // The choice must be stored before the page opens, because the route to PurchaseConfirm
    // carries no params.
    store(result, chosen);
    phone.open(buildRouteUri('PurchaseConfirm', {}));
  };
  return (
    <>
      <ul className="quotes">
        {result.needs.map(({ needsName, quantity, oeResults }) => {
          // Quotes of all the need's oeResults are pooled, so the limit of one choice applies to
          // the whole need.
          const quotes = oeResults.flatMap(({ quoteResults }) => quoteResults);
          const toggle = ({ quoteId }: Quote) => {
            // Drops any choice made within this need and keeps those of other needs. With a1 and
            // b1 chosen, ticking a2 gives b1 and a2, while ticking a1 again leaves just b1.
            const others = chosen.filter((id) => !quotes.some((quote) => quote.quoteId === id));
            setChosen(chosen.includes(quoteId) ? others : [...others, quoteId]);
          };
          return (
            <li key={needsName}>
              <b>{`${needsName} × ${quantity}`}</b>
              {quotes.map((quote) => (
                <label key={quote.quoteId}>
                  <input type="checkbox" checked={chosen.includes(quote.quoteId)} onChange={() => toggle(quote)} />
                  {`${quote.storeName} ¥${quote.price.toFixed(2)}`}
                </label>
              ))}
            </li>
          );
        })}
      </ul>
      <footer>
        <button type="button" disabled={chosen.length === 0} onClick={buy}>
          {`去采购(${chosen.length})`}
        </button>
      </footer>
    </>
  );
};
