import { asSent, flag, listOf, number, or, type Read, type Reader, record, text, texts } from '#/core/format/readers';
import type { InquiryId } from '#/services/ids';
import type { InquiryStateId } from './inquiryRecords';
import { supplementRecord } from './supplementRecords';

/** One part that the decoders made of a need. */
const inquiryOeResult = record({
  oeId: text,
  partsName: or(text, ''),
  partsNum: or(text, ''),
  /** What the platform's staff tell the garage. */
  remark: or(text, ''),
  remarkImgs: texts,
  qualitiesType: texts,
});

const inquiryNeed = record({
  needId: text,
  needsName: or(text, ''),
  quantity: number,
  statusDesc: or(text, ''),
  remark: or(text, ''),
  images: texts,
  qualitiesType: texts,
  isSupplierAdd: flag,
  supplementResourceList: or(listOf(supplementRecord), []),
  oeResults: or(listOf(inquiryOeResult), []),
});
export type InquiryNeed = Read<typeof inquiryNeed>;

/** An inquiry of the host's as its detail shows it. */
const inquiryDetailData = record(
  {
    inquiryId: text<InquiryId>,
    statusId: text<InquiryStateId>,
    statusDesc: or(text, ''),
    /** Why it was returned or closed. */
    remarkForStatusChanged: or(text, ''),
    vin: or(text, ''),
    saleModelName: text,
    carModelName: text,
    carBrandName: text,
    isOpenInvoice: flag,
    qualitiesType: texts,
    qualityShowType: text,
    createdName: or(text, ''),
    contactNumber: text,
    isAnonymous: flag,
    inquiryAddress: or(text, ''),
    vinPicture: or(text, ''),
    picDemand: texts,
    picDemandUrls: texts,
    partsListUrls: texts,
    remarks: text,
    markedType: text,
    inquiryVinModifyRecord: record({ newInquiryId: or(text<InquiryId>, ''), remark: or(text, '') }),
    isAccident: or(flag, false),
    isInsuranceDirect: or(flag, false),
    insuranceCompanyShortName: text,
    seriesId: asSent,
    locationId: asSent,
    needs: listOf(inquiryNeed),
  },
  'needs',
);
export type InquiryDetailData = Read<typeof inquiryDetailData>;

/** The detail, and the record as it came: asked for again, an inquiry goes to the host with all that it holds. */
export const inquiryDetail: Reader<{ detail: InquiryDetailData; sent: unknown }> = (sent) => {
  const detail = inquiryDetailData(sent);
  // What suppliers added is none of the garage's needs.
  return detail && { detail: { ...detail, needs: detail.needs.filter(({ isSupplierAdd }) => !isSupplierAdd) }, sent };
};
