import { omit } from 'es-toolkit/object/omit';
import { InquiryState } from '#/core/constants/enumerations';
import { flag, listOf, or, record } from '#/core/format/readers';
import type { InquiryDetailData } from '#/features/inquiries/inquiryDetailRecords';
import type { InquiryHeaderInfo } from './getInquiryDataSource';

/** A car can't be told by fewer characters of its VIN. */
const SHORTEST_VIN = 10;
export const isVinTooShort = ({ vin }: Pick<InquiryDetailData, 'vin'>) => vin.length < SHORTEST_VIN;

const running: (string | undefined)[] = [InquiryState.QUOTE, InquiryState.UNQUOTE, InquiryState.IS_CLOSED];
const stopped: (string | undefined)[] = [InquiryState.RETURNED, InquiryState.ABATE];

/** Whether an inquiry can be asked for again from here. */
export const canAskAgain = ({ statusId, newInquiryId, isAccident }: InquiryHeaderInfo) =>
  !running.includes(statusId) && !newInquiryId && !(isAccident && stopped.includes(statusId));

/** All numbers of the parts of which one is known; a part without one leaves its place empty. */
export const knownPartNumbers = ({ needs }: InquiryDetailData) =>
  needs
    .filter(({ oeResults }) => oeResults.some(({ partsNum }) => partsNum))
    .flatMap(({ oeResults }) => oeResults.map(({ partsNum }) => partsNum));

const sentInquiry = record({ needs: or(listOf(record({ oeResults: listOf(record({})) })), []) });

/** The inquiry as it came, less what suppliers did with it: their own parts, their quotes and their stock. */
export const toInquiryDetails = (sent: unknown) => {
  const inquiry = sentInquiry(sent);
  if (!inquiry) return {};
  return {
    ...omit(inquiry as Record<string, unknown>, ['inquiryQuoteStores']),
    needs: inquiry.needs
      .filter((need) => !flag((need as { isSupplierAdd?: unknown }).isSupplierAdd))
      .map(({ oeResults, ...need }) => ({
        ...need,
        ...(oeResults && {
          oeResults: oeResults.map((result) =>
            omit(result as Record<string, unknown>, ['outOfStocks', 'quoteResults']),
          ),
        }),
      })),
  };
};
