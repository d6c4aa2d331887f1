import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { host } from './modules';

export const ETyreTag = { Y: 'Y', N: 'N' } as const;
export const EInquiryDataType = { COLD: 'COLD', HOT: 'HOT' } as const;

type InquiryQuery = { inquiryId: string; fromScreen?: string; tyreTag?: keyof typeof ETyreTag };

const INQUIRY_DETAIL = 'inquiry/quotationResult';

type Way = Pick<NavigationProp, 'getStacks' | 'backToRouter'>;

/** The host's own page of one inquiry and its quotes. */
export const InquiryRouteHandler = {
  handleInquiryDetailWithQuery: (query: InquiryQuery) =>
    host.ECInquiryRouteHandleModel?.handleInquiryDetailWithQuery(query),
  /** Goes back to that page where it is open; else nothing happens. Gives whether it was. */
  backToRouterInquiryDetail: async (navigation: Way) => {
    const stack = await navigation.getStacks();
    const isOpen = stack.some(({ moduleName }) => moduleName === INQUIRY_DETAIL);
    if (isOpen) await navigation.backToRouter(INQUIRY_DETAIL, 'native');
    return isOpen;
  },
  /** Goes back to that page, or opens it where it isn't. */
  returnToInquiryDetail: async (navigation: Way, query: InquiryQuery) => {
    if (!(await InquiryRouteHandler.backToRouterInquiryDetail(navigation))) {
      InquiryRouteHandler.handleInquiryDetailWithQuery(query);
    }
  },
};
