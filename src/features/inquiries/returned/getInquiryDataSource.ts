import { keyMirror } from '#/core/constants/keyMirror';
import { SpreadInvoiceText } from '#/core/constants/texts';
import type { InquiryDetailData } from '#/features/inquiries/inquiryDetailRecords';

/** Whether qualities are shown once for the inquiry, as they are unless it says otherwise, or with each part. */
export const QualityShowType = keyMirror('WHOLE_QUALITY', 'SINGLE_QUALITY');

/** What the page's head and its cards show of an inquiry. */
export const getInquiryDataSource = (detail: InquiryDetailData) => {
  const corrected = detail.markedType === 'MODIFY_VIN' ? detail.inquiryVinModifyRecord : undefined;
  return {
    inquiryHeader: {
      ...detail,
      vehicleInfo: detail.saleModelName || detail.carModelName || detail.carBrandName || '',
      invoice: detail.isOpenInvoice ? SpreadInvoiceText.INVOICE : SpreadInvoiceText.UNINVOICE,
      /** The inquiry that goes on with the right VIN, and a note about it. */
      newInquiryId: corrected?.newInquiryId ?? '',
      vinRemark: corrected?.remark ?? '',
    },
    dataSource: detail.needs.map(({ oeResults, ...need }) => ({
      ...need,
      data: oeResults.map((result) => ({
        ...result,
        quality: result.qualitiesType.length > 0 ? result.qualitiesType : need.qualitiesType,
      })),
    })),
  };
};

type DataSource = ReturnType<typeof getInquiryDataSource>;
export type InquiryHeaderInfo = DataSource['inquiryHeader'];
export type InquiryNeedSection = DataSource['dataSource'][number];
export type InquiryResultRow = InquiryNeedSection['data'][number];
