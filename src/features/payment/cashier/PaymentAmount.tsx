import { StyleSheet, View } from 'react-native';
import { YUAN } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { type Cents, formatCents } from '#/core/format/money';
import type { PaymentInfo } from '#/features/payment/paymentRecords';
import { TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { AnimatedNumbers } from './AnimatedNumbers';
import { CashierOrderInfo } from './CashierOrderInfo';
import { RedPacketCountDown } from './RedPacketCountDown';

type Props = {
  amount: Cents;
  info: PaymentInfo;
  isOnlinePay: boolean;
  /** A deposit is paid: there are no orders yet. */
  isOrderGoods: boolean;
  /** Stands on a white card. */
  isOnCard?: boolean;
};

/** What is to be paid, for which orders, and until when. */
export const PaymentAmount = ({ amount, info, isOnlinePay, isOrderGoods, isOnCard = false }: Props) => (
  <View style={styles.block}>
    <AnimatedNumbers animateToNumber={formatCents(amount)} symbol={YUAN} fontStyle={styles.amount} />
    {info.payInfos.length > 1 && !isOrderGoods ? (
      <CashierOrderInfo list={info.payInfos} isOnlinePay={isOnlinePay} />
    ) : null}
    <View style={styles.row}>
      <Text style={styles.text}>支付剩余时间</Text>
      <RedPacketCountDown nowEndDiffDate={info.timeRemaining} payCountDownStyle={isOnCard ? styles.box : null} />
    </View>
    <Text style={styles.hint}>请尽快付款，超时将自动取消订单</Text>
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingVertical: getRealSize(24) },
  amount: { fontSize: 34, fontWeight: '500', color: ViewColor.BRAND },
  row: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(12), marginTop: getRealSize(24) },
  text: { fontSize: getRealSize(26), color: TextColor.MAIN_TEXT },
  box: { borderWidth: StyleSheet.hairlineWidth, borderColor: ViewColor.SPLIT_LINE, backgroundColor: '#FBFBFB' },
  hint: { marginTop: getRealSize(16), fontSize: getRealSize(24), color: TextColor.REMARK_TEXT_LIGHT },
});
