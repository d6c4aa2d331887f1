import type { InquiryState } from '#/core/constants/enumerations';
import { keyMirror } from '#/core/constants/keyMirror';
import type { Sparse } from '#/core/http/ApiResponse';
import type { InquiryId } from '#/services/ids';

/** What narrows the inquiry list. An empty text or list leaves its field open; dates are YYYY-MM-DD. */
export type InquiryListQuery = {
  searchContext: string;
  channelIds: string[];
  carBrandIds: string[];
  statusIds: string[];
  createdBys: string[];
  startDate?: string;
  endDate?: string;
};

export type InquiryListItem = { inquiryId: InquiryId } & Sparse<{
  statusId: keyof typeof InquiryState;
  vin: string;
  licensePlate: string;
  carModelName: string;
  carBrandId: string;
  channelName: string;
  /** The parts asked for, in one line. */
  userNeed: string;
  createdName: string;
  createdBy: string;
  createdStamp: number | string;
  /** How many parts wait for pictures or a description. */
  complementGraphNumber: number;
}>;
export type InquiryPage = Sparse<{ data: InquiryListItem[]; total_page: number }>;

export type InquiryFilterConditions = Sparse<{
  inquiryStatus: { statusId: string; statusName: string }[];
  inquiryUsers: { userId: string; userName: string }[];
}>;

export type InquiryStatusItem = { inquiryId: InquiryId } & Sparse<{
  inquiryStatus: keyof typeof InquiryState;
  partInfo: {
    storeId: string;
    storeName: string;
    userNeeds: { userNeedsItemId: string; userNeedsItemStatus: string }[];
  }[];
}>;

export const NoteType = keyMirror('inquiry', 'supplement');

/** What a garage said about a part: with the inquiry, or later. A list of them has the newest first. */
export type SupplementRecord = Sparse<{
  noteType: keyof typeof NoteType;
  describe: string;
  createdTime: string;
  needName: string;
  userNeedImgUrls: string[];
  attachedPictureUrls: string[];
  oldPictureUrls: string[];
  partNumPictureUrls: string[];
}>;

export type SupplementNeed = { id: string } & Sparse<{
  demandName: string;
  requireType: 'OLD_PART_PICTURE' | 'PART_NUM_PICTURE' | 'ALL' | 'NULL';
  requireTypes: string[];
  supplementResourceList: SupplementRecord[];
  /** The part is being decoded: nothing about it can be changed. */
  hasReceice: boolean;
  statusId: string;
  statusName: string;
  resolveResult: Sparse<{ remark: string; hasOrder: boolean; dataResources: { objectInfo?: string | null }[] }>;
  isSupplierAdd: boolean;
}>;

/** An inquiry with what its decoders want to know. */
export type SupplementPageInfo = Sparse<{
  inquiryId: InquiryId;
  carBrandName: string;
  brandLogo: string;
  vin: string;
  /** The parts they asked about, and the others. */
  needSupplementList: SupplementNeed[];
  otherSupplementList: SupplementNeed[];
  createdName: string;
  createdStamp: number;
  statusId: string;
}>;

/** A picture, a description or a new name for a part. */
export type SupplementResource = {
  sourceId: string;
  resourceName: 'OLD_PART_PICTURE' | 'PART_NUM_PICTURE' | 'PART_NUM_DESCRIPTION' | 'DEFINITE_NEED_DESCRIPTION';
  resourceValue?: string;
  status: string;
  needName?: string;
};

export type SubmittedSupplement = {
  inquiryId: InquiryId;
  userName: string;
  garageCompanyName: string;
  resourcesSupplementList: (SupplementResource & { sourceType: string })[];
};

/** One part that the decoders made of a need. */
export type InquiryOeResult = Sparse<{
  oeId: string;
  partsName: string;
  partsNum: string;
  remark: string;
  remarkImgs: string[];
  qualitiesType: string[];
  outOfStocks: unknown;
  quoteResults: unknown;
}>;

export type InquiryNeed = Sparse<{
  needId: string;
  needsName: string;
  quantity: number;
  statusDesc: string;
  remark: string;
  images: string[];
  qualitiesType: string[];
  isSupplierAdd: boolean;
  supplementResourceList: SupplementRecord[];
  oeResults: InquiryOeResult[];
}>;

/** An inquiry as its detail shows it. It is handed to the host whole, with fields that this app doesn't know. */
export type InquiryDetailData = { vin: string; needs: InquiryNeed[] } & Sparse<{
  inquiryId: InquiryId;
  statusId: keyof typeof InquiryState;
  statusDesc: string;
  remarkForStatusChanged: string;
  saleModelName: string;
  carModelName: string;
  carBrandName: string;
  isOpenInvoice: boolean;
  qualitiesType: string[];
  qualityShowType: string;
  createdName: string;
  contactNumber: string;
  isAnonymous: boolean;
  inquiryAddress: string;
  vinPicture: string;
  picDemand: string[];
  picDemandUrls: string[];
  partsListUrls: string[];
  remarks: string;
  markedType: string;
  inquiryVinModifyRecord: Sparse<{ newInquiryId: InquiryId; remark: string }>;
  isAccident: boolean;
  isInsuranceDirect: boolean;
  insuranceCompanyShortName: string;
  seriesId: unknown;
  locationId: unknown;
  inquiryQuoteStores: unknown;
}>;
