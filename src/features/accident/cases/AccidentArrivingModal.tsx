import { StyleSheet, View } from 'react-native';
import { COMMON } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { DialogButtons } from '#/ui/dialogs/DialogButtons';
import { ZuModal } from '#/ui/dialogs/ZuModal';
import { Text } from '#/ui/text/Text';

type Props = { visible: boolean; onPressCancel: () => void; onPressConfirm: () => void };

/** Asks whether the car has come. Only its buttons close it. */
export const AccidentArrivingModal = ({ visible, onPressCancel, onPressConfirm }: Props) => (
  <ZuModal
    visible={visible}
    hideWhenBackdropPress={false}
    hideWhenAndroidBack={false}
    topSafeArea={false}
    bottomSafeArea={false}
  >
    <View style={styles.card}>
      <Text style={styles.title}>车辆到店</Text>
      <DialogButtons
        buttons={[
          { text: COMMON.cancel, onPress: onPressCancel },
          // A card on its way out takes no second press.
          { text: COMMON.confirm, onPress: visible ? onPressConfirm : undefined },
        ]}
        buttonStyle={styles.button}
      />
    </View>
  </ZuModal>
);

const styles = StyleSheet.create({
  card: {
    width: getRealSize(610),
    paddingVertical: getRealSize(48),
    borderRadius: getRealSize(32),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  title: {
    marginBottom: getRealSize(64),
    fontSize: getRealSize(36),
    fontWeight: 'bold',
    textAlign: 'center',
    color: TextColor.COLOR_2A2A2B,
  },
  button: { width: getRealSize(245) },
});
