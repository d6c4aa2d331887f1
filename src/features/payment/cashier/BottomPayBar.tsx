import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { type Cents, formatCents } from '#/core/format/money';
import { ZuButton } from '#/ui/buttons/ZuButton';

type Props = { amount: Cents; displayPayText?: string; onOnlinePay: () => void };

export const BottomPayBar = ({ amount, displayPayText = '支付', onOnlinePay }: Props) => (
  <View style={styles.bar}>
    <ZuButton text={`${displayPayText}￥${formatCents(amount)}`} shadow onPress={onOnlinePay} />
  </View>
);

const styles = StyleSheet.create({
  bar: { alignItems: 'center', marginTop: getRealSize(16), marginBottom: getRealSize(40) },
});
