import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { type Cents, toYuan } from '#/core/format/money';
import { TextColor } from '#/theme/palette';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { BottomBar } from '#/ui/page/BottomBar';
import { Text } from '#/ui/text/Text';
import { ZuPrice } from '#/ui/text/ZuPrice';

type Props = { amount: Cents; disabled: boolean; onPress: () => void };

/** The total and the order button, which says what is missing while it looks disabled. */
export const OrderSubmitBottomBar = ({ amount, disabled, onPress }: Props) => (
  <BottomBar style={styles.bar}>
    <Text style={styles.label}>合计：</Text>
    <ZuPrice price={toYuan(amount)} color={TextColor.COLOR_F95C28} leftSize={48} rightSize={32} rmbSize={32} />
    <ZuButton text="下单" disabled={disabled} isCanPress onPress={onPress} style={styles.button} />
  </BottomBar>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: getRealSize(100),
    paddingHorizontal: getRealSize(24),
  },
  label: { fontSize: getRealSize(28), color: TextColor.MAIN_TEXT },
  button: { width: getRealSize(200), height: getRealSize(70), marginLeft: getRealSize(24) },
});
