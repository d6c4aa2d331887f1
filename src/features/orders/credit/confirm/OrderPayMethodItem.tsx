import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { Cents } from '#/core/format/money';
import { ACCENT, TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { writeCredit } from './creditOrder';

/** The company's credit, which pays for the order. */
export const OrderPayMethodItem = ({ amount, notEnough }: { amount: Cents | undefined; notEnough: boolean }) => (
  <View style={styles.card}>
    <Text style={styles.text}>支付方式：</Text>
    <Text style={styles.text}>
      公司挂帐(可用余额:<Text style={styles.amount}>￥{writeCredit(amount)}</Text>)
      {notEnough ? <Text style={styles.short}>余额不足</Text> : null}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: getRealSize(24),
    borderRadius: getRealSize(20),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  text: { fontSize: getRealSize(26), color: TextColor.MAIN_TEXT },
  amount: { color: ACCENT },
  short: { color: TextColor.RED_E51E1E },
});
