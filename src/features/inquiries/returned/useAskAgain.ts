import { useSubmit } from '#/core/async/useSubmit';
import { StorageKeyName } from '#/core/constants/StorageKeyName';
import { NativeStorage } from '#/core/host/storage';
import { Toast } from '#/core/host/Toast';
import { VinAlertModal } from '#/core/host/VinAlertModal';
import { successOf } from '#/core/http/answerOf';
import { ErrorCode } from '#/core/http/ErrorCode';
import { handleHttpError, handleHttpErrorV2 } from '#/core/http/handleHttpError';
import { openHostPage } from '#/core/navigation/hostPages';
import { useArrival } from '#/core/page/useArrival';
import type { InquiryDetailData } from '#/features/inquiries/inquiryDetailRecords';
import { getBombPic } from '#/features/inquiries/masterDataService';
import { isVinTooShort, knownPartNumbers, toInquiryDetails } from './reInquiry';

/** The exploded views of the parts; none are needed where no number is known. */
const loadPictures = async (vin: string, partNumbers: string[]) =>
  partNumbers.length === 0 ? successOf({}) : getBombPic(vin, partNumbers);

/** Opens the host's form for a new inquiry, with all that this one asked for. */
export const useAskAgain = () => {
  const arrive = useArrival();
  const { submit, isSubmitting } = useSubmit(
    async ({ detail, sent }: { detail: InquiryDetailData; sent: unknown }) => {
      if (isVinTooShort(detail)) {
        VinAlertModal.show();
        return;
      }
      const pictures = await loadPictures(detail.vin, knownPartNumbers(detail));
      if (pictures.errorCode !== ErrorCode.SUCCESS) {
        handleHttpErrorV2(pictures, () => Toast.info('获取爆炸图失败'));
        return;
      }
      const handOver = JSON.stringify({ inquiryDetails: toInquiryDetails(sent), oeBombPic: pictures.data ?? {} });
      await NativeStorage.setItem(StorageKeyName.QV_INQUIRY_REINQUIRY, handOver);
      const { statusDesc, seriesId, locationId } = detail;
      await openHostPage(
        statusDesc === '已退回' ? 'inquiry/replacement/require' : 'inquiry/releaseInquiry',
        { fromType: 1, from: 'RETURNED_RE_INQUIRY', seriesId, locationId },
        arrive,
      );
    },
    {
      overlay: false,
      staysOpen: true,
      onFailure: (failure) => handleHttpError(failure, () => Toast.info('重新询价失败')),
    },
  );
  return { askAgain: submit, isAsking: isSubmitting };
};
