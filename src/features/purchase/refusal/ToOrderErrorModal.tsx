import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { ToOrderError } from '#/features/settlement/newOrderService';
import { StoresMessage } from '#/features/settlement/refusal/StoresMessage';
import { ZuAlertTinted } from '#/ui/dialogs/ZuAlertTinted';
import { ZuConfirm } from '#/ui/dialogs/ZuConfirm';
import { type FollowUp, refusalOf, splitStores } from './toOrderRefusals';

type Props = {
  toOrderErrorObj: ToOrderError;
  visible: boolean;
  hideModal: () => void;
  onFollowUp: (followUp: FollowUp) => void;
};

/** Says why a purchase can't be settled, and leads to what comes after. */
export const ToOrderErrorModal = ({ toOrderErrorObj, visible, hideModal, onFollowUp }: Props) => {
  const { errorCode, message } = toOrderErrorObj;
  const refusal = refusalOf(errorCode);
  const { followUp } = refusal;
  const goOn = followUp && (() => onFollowUp(followUp));
  if (refusal.kind === 'question') {
    return (
      <ZuConfirm
        visible={visible}
        hideModal={hideModal}
        content={message}
        contentTextStyle={styles.question}
        buttons={[{ text: '取消' }, { text: refusal.button, onPress: goOn }]}
      />
    );
  }
  return (
    <ZuAlertTinted
      visible={visible}
      hideModal={hideModal}
      buttonText={refusal.kind === 'stores' ? '确定' : '我知道了'}
      onPress={goOn}
      content={refusal.kind === 'stores' ? <StoresMessage {...splitStores(message)} /> : message}
    />
  );
};

const styles = StyleSheet.create({ question: { textAlign: 'left', lineHeight: getRealSize(50) } });
