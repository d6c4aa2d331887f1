import { PlatformType } from '#/core/constants/enumerations';
import { isIOS } from '#/core/device/platform';
import type { ApiResponse, Sparse } from '#/core/http/ApiResponse';
import { Http } from '#/core/http/Http';
import { url } from '#/core/http/url';
import type { InquiryId } from '#/services/ids';
import type {
  InquiryDetailData,
  InquiryFilterConditions,
  InquiryListQuery,
  InquiryPage,
  InquiryStatusItem,
  SubmittedSupplement,
  SupplementPageInfo,
} from './inquiryRecords';
import type {
  Approval,
  Calculation,
  CalculationRequest,
  CardInduction,
  CardInductionRequest,
  PurchaseCheck,
} from './promotionRecords';

const device = () => (isIOS() ? PlatformType.IOS : PlatformType.ANDROID);

export const newGetInquiryList = (query: InquiryListQuery, page: number, size: number) =>
  Http.post<ApiResponse<InquiryPage>>(url`/inquiries/list_new?page=${page}&size=${size}`, query);
export const getInquiryFilter = () => Http.get<ApiResponse<InquiryFilterConditions>>('/inquiries/filter_conditions');
export const getInquiryFilterChannel = () =>
  Http.get<ApiResponse<{ channelId: string; displayName: string }[]>>('/jy/channels');
export const getInquiryFilterBrand = () =>
  Http.get<ApiResponse<{ carBrandId: string; carBrandName: string }[]>>('/jy/inquiry/brands');

export const getInquiriesStatus = (inquiries: { inquiryId: InquiryId; userNeedsItemIds?: string[] }[]) =>
  Http.post<ApiResponse<InquiryStatusItem[]>>('/inquiries/status', inquiries);
export const getInquiryDetailNew = (inquiryId: InquiryId, fromPage?: string) =>
  Http.get<ApiResponse<InquiryDetailData>>(
    url`/inquiries/${inquiryId}/detailV2?platform=${device()}` + (fromPage ? url`&fromPage=${fromPage}` : ''),
  );

export const getInquiryAllowAppend = (inquiryId: InquiryId) =>
  Http.get<ApiResponse<Sparse<{ isAllowAppend: boolean; message: string }>>>(
    url`/inquiries/append_by_inquiryId/${inquiryId}/is_allow`,
  );
export const appendQualities = (addition: { inquiryId: InquiryId; qualities: string[] }) =>
  Http.post<ApiResponse>('/inquiries/append/qualities', addition);

// A simple-demand inquiry has paths of its own.
export const getInquirySupplementData = (inquiryId: InquiryId, isSimpleDemand = false) =>
  Http.get<ApiResponse<SupplementPageInfo>>(
    isSimpleDemand
      ? url`/simple_inquiry/resources?inquiryId=${inquiryId}`
      : url`/inquiries/supplement_page_info?inquiryId=${inquiryId}&platform=${device()}`,
  );
export const getRecentAffairsQuote = (inquiryId: InquiryId, isSimpleDemand = false) =>
  Http.get<ApiResponse<{ partsCount?: number | null }>>(
    url`/recent_affairs/quote?inquiryId=${inquiryId}&isSimpleDemand=${isSimpleDemand ? 'Y' : 'N'}`,
  );
export const submitInquirySupplementData = (supplement: SubmittedSupplement, isSimpleDemand = false) =>
  Http.post<ApiResponse<Sparse<{ isSuccess: boolean; errorType: 'order' | 'decoding'; errorMessage: string }>>>(
    isSimpleDemand ? '/simple_inquiry/resources_supplement' : '/inquiries/resources_supplement',
    supplement,
  );

export const verifyInvoiceSupport = (stores: { storeId: string; openInvoice: 'YES' | 'NO' }[]) =>
  Http.post<ApiResponse<{ invoiceInfo?: Sparse<{ isChange: boolean; message: string }>[] | null }>>(
    '/invoice/types',
    stores,
  );
export const getCalculationInfo = (request: CalculationRequest) =>
  Http.post<ApiResponse<Calculation>>('/promotion/purchase_discount/calculation', request);
export const groupInquiryPurchaseCheck = (checks: PurchaseCheck[]) =>
  Http.post<ApiResponse<Approval>>('/inquiries/rule/check', checks);
export const getCardInduction = (request: CardInductionRequest) =>
  Http.post<ApiResponse<CardInduction>>('/promotion/card/induction', request);
