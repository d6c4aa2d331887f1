import { buildRouteUri } from '#/core/navigation/routeUri';
import { phone } from '../host/phone';

export type NewInquiry = {
  carBrandId?: string | undefined;
  carModelName?: string | undefined;
  vin?: string | undefined;
  licensePlate?: string | undefined;
  needs: { needsName: string; quantity?: number }[];
};

/** Sends an inquiry to the suppliers, and shows it among the others. */
export const releaseInquiry = async (inquiry: NewInquiry) => {
  await fetch('/platform/host/inquiries', { method: 'POST', body: JSON.stringify(inquiry) });
  phone.open(buildRouteUri('mainPage/Tabs2', { tabIndex: 1 }, 'native'));
  phone.emit('updateInquiryTabScreen');
};
