import { formatDate } from '#/core/format/dates';
import { EnvConfig } from '#/core/host/EnvConfig';
import { openHostPage } from '#/core/navigation/hostPages';
import type { EnteredPage } from './entries';

/** Opens a talk with those who decode the inquiry's parts, who then see what it is about. */
export const contactDecodingIM = (page: EnteredPage) => {
  const { inquiryId, carBrandName, vin, createdStamp, createdName, statusId } = page;
  const names = [...page.needSupplementList, ...page.otherSupplementList].map(({ demandName }) => demandName);
  openHostPage('im/contact', {
    clue: {
      type: 'INQUIRY',
      id: inquiryId,
      teamId: EnvConfig.transcodeServiceTeam,
      data: {
        id: inquiryId,
        carModelName: carBrandName,
        vin,
        needsName: names.filter(Boolean).join(','),
        createdStamp: formatDate(createdStamp),
        inquiryType: 'INQUIRY',
        userName: createdName,
        status: statusId,
      },
    },
  });
};
