import { StyleSheet } from 'react-native';
import { styleConst } from '#/core/constants/styleConst';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { CheckBox } from '#/ui/fields/CheckBox';
import { Text } from '#/ui/text/Text';

type Props = { promotionDesc: string; isChecked: boolean; onCheck: () => void; hideBottomLine?: boolean };

/** One promotion among those that can be chosen. */
export const DiscountDialogItem = ({ promotionDesc, isChecked, onCheck, hideBottomLine = false }: Props) => (
  <Touchable onPress={onCheck} style={[styles.row, hideBottomLine ? null : styles.line]}>
    <Text numberOfLines={4} style={styles.text}>
      {promotionDesc}
    </Text>
    <CheckBox isChecked={isChecked} onCheck={onCheck} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: getRealSize(92),
    marginHorizontal: getRealSize(28),
    paddingVertical: getRealSize(16),
  },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: ViewColor.SPLIT_LINE },
  text: {
    maxWidth: styleConst.DEVICE_WIDTH - getRealSize(110),
    flexShrink: 1,
    fontSize: getRealSize(28),
    lineHeight: getRealSize(40),
    color: TextColor.MAIN_TEXT,
  },
});
