import { useEffect, useState, useSyncExternalStore } from 'react';
import { buildRouteUri } from '#/core/navigation/routeUri';
import type { InquiryDetailData } from '#/features/inquiries/inquiryDetailRecords';
import { getInquiryDetailNew } from '#/features/inquiries/inquiryService';
import type { HostPage } from '../host/createHost';
import { phone } from '../host/phone';
import { sampleQualities } from '../platform/inquiries/sampleSentInquiries';
import './hostForm.css';
import { orSay } from './orSay';
import { QuoteChoice } from './QuoteChoice';

/** How often the app has told the host's pages that an inquiry is another now. */
const countChanges = () => phone.log.filter(({ kind, name }) => kind === 'event' && name === 'QUOTE_DETAIL').length;

/** The host's page of one inquiry, from which its parts get more qualities, pictures and words. */
export const InquiryResultPage = ({ page }: { page: HostPage }) => {
  const { inquiryId = '' } = page.params as { inquiryId?: string };
  const [detail, setDetail] = useState<InquiryDetailData>();
  const changes = useSyncExternalStore(phone.subscribe, countChanges);
  // biome-ignore lint/correctness/useExhaustiveDependencies: read again after each change
  useEffect(() => {
    // What is on show stays when a later answer fails.
    orSay(getInquiryDetailNew(inquiryId)).then((answer) => answer && setDetail(answer.data?.detail));
  }, [inquiryId, changes]);
  if (!detail) return null;

  const { carModelName, qualitiesType } = detail;
  const addQualities = () => {
    const qualityData = sampleQualities.map((quality) => ({
      ...quality,
      checked: qualitiesType.includes(quality.qualityName),
    }));
    phone.open(buildRouteUri('AddQualities', { inquiryId, carModelName, qualityData }));
  };

  return (
    <div className="host-form">
      <header>
        <div>
          <b>{carModelName}</b>
          <span>{`${inquiryId} · ${detail.statusDesc} · ${qualitiesType.join('、')}`}</span>
        </div>
      </header>
      <QuoteChoice inquiryId={inquiryId} />
      <footer>
        <button type="button" onClick={addQualities}>
          追加品质
        </button>
        <button type="button" onClick={() => phone.open(buildRouteUri('InquirySupplementInfo', { inquiryId }))}>
          补充信息
        </button>
      </footer>
    </div>
  );
};
