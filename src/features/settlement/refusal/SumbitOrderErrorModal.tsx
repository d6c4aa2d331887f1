import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { SubmitErrorMessage } from '#/features/order-services/settle/settleService';
import { ZuAlertTinted } from '#/ui/dialogs/ZuAlertTinted';
import { ZuConfirm } from '#/ui/dialogs/ZuConfirm';
import { HsSignModal } from './HsSignModal';
import { type Remedy, refusalOf } from './refusals';
import { StoresMessage } from './StoresMessage';

type Props = {
  visible: boolean;
  code: string;
  message: SubmitErrorMessage;
  /** Where the settlement was begun. */
  fromScreen: string;
  hideModal: () => void;
  onRemedy: (remedy: Remedy) => void;
  onHandleRefresh: () => void;
  onSeeContract: (title: string, location: string) => void;
  onSigned: () => void;
  onDeclined: (isAll: boolean) => void;
};

const KNOWN = '我知道了';

/** Says why an order was refused, and leads to what mends it. */
export const SumbitOrderErrorModal = ({
  visible,
  code,
  message,
  fromScreen,
  hideModal,
  onRemedy,
  onHandleRefresh,
  onSeeContract,
  onSigned,
  onDeclined,
}: Props) => {
  const refusal = refusalOf(code);
  const content = message.content || '订单暂时不能提交';

  switch (refusal.kind) {
    case 'contract':
      return (
        <HsSignModal
          visible={visible}
          message={message}
          fromScreen={fromScreen}
          onPressContract={onSeeContract}
          onSigned={onSigned}
          onDeclined={onDeclined}
        />
      );
    case 'question':
      return (
        <ZuConfirm
          visible={visible}
          hideModal={hideModal}
          content={content}
          contentTextStyle={styles.question}
          buttons={[{ text: '取消' }, { text: refusal.button, onPress: () => onRemedy(refusal.remedy) }]}
        />
      );
    default:
      return (
        <ZuAlertTinted
          visible={visible}
          hideModal={hideModal}
          buttonText={KNOWN}
          onPress={refusal.settlesAfresh ? onHandleRefresh : undefined}
          content={refusal.kind === 'stores' ? <StoresMessage title={content} stores={message.vars} /> : content}
        />
      );
  }
};

const styles = StyleSheet.create({
  question: { textAlign: 'left', lineHeight: getRealSize(50) },
});
