import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ViewColor } from '#/theme/palette';
import { ZuConfirm } from '#/ui/dialogs/ZuConfirm';
import { ZuInputItem } from '#/ui/fields/ZuInputItem';

type Props = {
  visible: boolean;
  name: string;
  onChangeText: (name: string) => void;
  onHide: () => void;
  onConfirm: () => void;
};

/** Says more clearly which part is meant. */
export const ChangeDemandModal = ({ visible, name, onChangeText, onHide, onConfirm }: Props) => (
  <ZuConfirm
    visible={visible}
    hideModal={onHide}
    title="修改需求"
    content={
      <ZuInputItem
        holdOuterValue
        value={name}
        onChangeText={onChangeText}
        fontSize={getRealSize(28)}
        style={styles.field}
        inputStyle={styles.input}
        inputAccessibilityLabel="需求名称"
      />
    }
    buttons={[{ text: '取消' }, { text: '确定', onPress: onConfirm }]}
  />
);

const HEIGHT = getRealSize(80);

const styles = StyleSheet.create({
  field: {
    flexGrow: 0,
    flexBasis: HEIGHT,
    width: getRealSize(514),
    height: HEIGHT,
    marginTop: getRealSize(32),
    backgroundColor: ViewColor.CONTENT_GRAY,
  },
  input: { textAlign: 'center' },
});
