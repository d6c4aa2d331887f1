import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { host } from './modules';

export const ETyreTag = { Y: 'Y', N: 'N' } as const;
export const EInquiryDataType = { COLD: 'COLD', HOT: 'HOT' } as const;

type InquiryQuery = { inquiryId: string; fromScreen?: string; tyreTag?: keyof typeof ETyreTag };

const INQUIRY_DETAIL = 'inquiry/quotationResult';

/** The host's own page of one inquiry and its quotes. */
export const InquiryRouteHandler = {
  handleInquiryDetailWithQuery: (query: InquiryQuery) =>
    host.ECInquiryRouteHandleModel?.handleInquiryDetailWithQuery(query),
  /** Goes back to that page where it is open; else nothing happens. */
  backToRouterInquiryDetail: async (navigation: Pick<NavigationProp, 'getStacks' | 'backToRouter'>) => {
    const stack = await navigation.getStacks();
    if (!stack.some(({ moduleName }) => moduleName === INQUIRY_DETAIL)) return;
    await navigation.backToRouter(INQUIRY_DETAIL, 'native');
  },
};
