import { ScrollView, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { SubmitErrorMessage } from '#/features/order-services/settle/settleService';
import { TextColor } from '#/theme/palette';
import { ZuAlertTinted } from '#/ui/dialogs/ZuAlertTinted';
import { ZuConfirm } from '#/ui/dialogs/ZuConfirm';
import { Text } from '#/ui/text/Text';
import { HsSignModal } from './HsSignModal';
import { type Remedy, refusalOf } from './refusals';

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
  const { content = '订单暂时不能提交', vars } = message;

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
          content={
            refusal.kind === 'stores' ? (
              <View style={styles.stores}>
                <Text style={styles.title}>{content}</Text>
                <ScrollView style={styles.list} contentContainerStyle={styles.lines}>
                  {vars.map((store, index) => (
                    // biome-ignore lint/suspicious/noArrayIndexKey: a name can come twice, and the lines hold nothing
                    <Text key={index} style={styles.line}>
                      {store}
                    </Text>
                  ))}
                </ScrollView>
              </View>
            ) : (
              content
            )
          }
        />
      );
  }
};

const styles = StyleSheet.create({
  question: { textAlign: 'left', lineHeight: getRealSize(50) },
  stores: { width: getRealSize(610), paddingTop: getRealSize(48), paddingHorizontal: getRealSize(40) },
  title: {
    fontSize: getRealSize(32),
    fontWeight: '500',
    lineHeight: getRealSize(46),
    textAlign: 'center',
    color: TextColor.MAIN_TEXT,
  },
  list: {
    maxHeight: getRealSize(500),
    marginTop: getRealSize(24),
    borderRadius: getRealSize(12),
    backgroundColor: '#f7f8fa',
  },
  lines: { gap: getRealSize(8), padding: getRealSize(20) },
  line: { fontSize: getRealSize(26), lineHeight: getRealSize(36), color: TextColor.REMARK_TEXT_DARK },
});
