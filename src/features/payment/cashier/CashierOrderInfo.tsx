import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { YUAN } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { toCents } from '#/core/format/money';
import { formatCurrency } from '#/core/format/numbers';
import type { PayInfo } from '#/features/payment/paymentRecords';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage, InquiryImage, OrderImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';

type Props = {
  list: PayInfo[];
  /** Paid online an order can cost less. */
  isOnlinePay: boolean;
};

const OrderLine = ({ order, isOnlinePay }: { order: PayInfo; isOnlinePay: boolean }) => {
  const { storeName, orderId, logistics, amount, payOnlinePrice } = order;
  const [whole, decimals] = formatCurrency(isOnlinePay && toCents(payOnlinePrice) ? payOnlinePrice : amount).split('.');
  return (
    <View style={styles.order}>
      <View style={styles.row}>
        <Image source={CommonImage.storeIcon} style={styles.storeIcon} />
        <Text style={styles.store}>{storeName}</Text>
      </View>
      <Text style={styles.line}>订单号：{orderId}</Text>
      <Text style={styles.line}>配送方式：{logistics ? logistics.logisticsDesc : '--'}</Text>
      <Text style={styles.line}>
        支付金额：
        <Text style={styles.amount}>
          {YUAN}
          {whole}
        </Text>
        .{decimals}
      </Text>
    </View>
  );
};

/** How many orders are paid at once, and on request which. */
export const CashierOrderInfo = ({ list, isOnlinePay }: Props) => {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.card}>
      <View style={[styles.summary, isOpen ? styles.ruled : null]}>
        <Image source={InquiryImage.listMenu} style={styles.menu} />
        <Text style={styles.count}>
          共<Text style={styles.number}> {list.length} </Text>个订单
        </Text>
        <Touchable isPreventDouble={false} onPress={() => setOpen(!isOpen)} style={styles.toggle}>
          <Text style={styles.toggleText}>{isOpen ? '收起' : '展开'}</Text>
          <Image source={isOpen ? OrderImage.arrowTop : OrderImage.arrowBottom} style={styles.arrow} />
        </Touchable>
      </View>
      {isOpen
        ? list.map((order, index) => (
            <View key={order.orderId || index}>
              {index > 0 ? <Image source={OrderImage.cashierLine} style={styles.separator} /> : null}
              <OrderLine order={order} isOnlinePay={isOnlinePay} />
            </View>
          ))
        : null}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    width: getRealSize(710),
    marginTop: getRealSize(32),
    borderRadius: getRealSize(18),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  summary: { flexDirection: 'row', alignItems: 'center', height: getRealSize(98), paddingLeft: getRealSize(25) },
  ruled: { borderBottomWidth: 1, borderColor: ViewColor.SPLIT_LINE },
  menu: { width: getRealSize(28), height: getRealSize(26), marginRight: getRealSize(20) },
  count: { flex: 1, fontSize: getRealSize(30), color: TextColor.MAIN_TEXT },
  number: { color: TextColor.RAD_TEXT },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(12), padding: getRealSize(20) },
  toggleText: { fontSize: getRealSize(24), color: TextColor.REMARK_TEXT_DARK },
  arrow: { width: getRealSize(22), height: getRealSize(14) },
  order: { gap: getRealSize(8), paddingHorizontal: getRealSize(20), paddingVertical: getRealSize(21) },
  row: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(12) },
  storeIcon: { width: getRealSize(32), height: getRealSize(32) },
  store: { flex: 1, fontSize: getRealSize(28), fontWeight: '500', color: TextColor.MAIN_TEXT },
  line: { marginLeft: getRealSize(44), fontSize: getRealSize(24), color: TextColor.REMARK_TEXT_LIGHT },
  amount: { fontSize: getRealSize(34), fontWeight: '500' },
  separator: { alignSelf: 'center', width: getRealSize(670), height: 1 },
});
