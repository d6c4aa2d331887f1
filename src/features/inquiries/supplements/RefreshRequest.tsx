import { Logger } from '#/core/host/Logger';
import { dataOf } from '#/core/http/answerOf';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import { getRecentAffairsQuote } from '#/features/inquiries/inquiryService';
import type { InquiryId } from '#/services/ids';
import { useVisible } from '#/ui/dialogs/useVisible';
import { ZuConfirm } from '#/ui/dialogs/ZuConfirm';

type Props = { inquiryId: InquiryId; isSimpleDemand: boolean; onRefresh: () => void };

/** Posted by the host when the decoders of an inquiry may have new questions. */
const SHOW_SUPPLEMENT_DIALOG = 'showSupplementDialog';

/** Asks whether to load the decoders' new questions, while the user is still answering the old ones. */
export const RefreshRequest = ({ inquiryId, isSimpleDemand, onRefresh }: Props) => {
  const [isShown, question] = useVisible();
  useDeviceEvent(SHOW_SUPPLEMENT_DIALOG, async (asked) => {
    if (asked?.inquiryId !== inquiryId) return;
    try {
      if (dataOf(await getRecentAffairsQuote(inquiryId, isSimpleDemand)).partsCount > 0) question.show();
    } catch (failure) {
      Logger.debug('接口失败:', failure);
    }
  });
  return (
    <ZuConfirm
      visible={isShown}
      hideModal={question.hide}
      content="收到询价单新的补充信息请求，请刷新后继续填写哟～"
      tip="(刷新后已填写内容仍会保留)"
      buttons={[{ text: '暂不处理' }, { text: '立即刷新', onPress: onRefresh }]}
    />
  );
};
