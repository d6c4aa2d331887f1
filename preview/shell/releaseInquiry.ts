import { buildRouteUri } from '#/core/navigation/routeUri';
import { phone } from '../host/phone';
import { orSay } from './orSay';

export type NewInquiry = {
  carBrandId?: string | undefined;
  carModelName?: string | undefined;
  vin?: string | undefined;
  licensePlate?: string | undefined;
  needs: { needsName: string; quantity?: number }[];
};

/** Sends an inquiry to the suppliers, and shows it among the others. */
export const releaseInquiry = async (inquiry: NewInquiry) => {
  const sent = await orSay(fetch('/platform/host/inquiries', { method: 'POST', body: JSON.stringify(inquiry) }));
  if (!sent) return;
  phone.open(buildRouteUri('mainPage/Tabs2', { tabIndex: 1 }, 'native'));
  phone.emit('updateInquiryTabScreen');
};
