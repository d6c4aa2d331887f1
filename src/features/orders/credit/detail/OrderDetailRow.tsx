import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { write } from '#/core/format/dates';
import type { CreditOrderEntry } from '#/features/orders/credit/creditOrderService';
import { OrderPartsItem } from '#/features/orders/credit/OrderPartsItem';
import { ReceiverCard } from '#/features/orders/credit/ReceiverCard';
import { mediumFontFamily } from '#/theme/fonts';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage, OrderImage } from '#/theme/pictures';
import { Gradient } from '#/ui/pictures/Gradient';
import { Text } from '#/ui/text/Text';
import { ZuPrice } from '#/ui/text/ZuPrice';
import type { DetailRow } from './detailRows';

const OrderHead = ({ order, title }: { order: CreditOrderEntry; title: string }) => (
  <View style={styles.head}>
    <ReceiverCard
      receiver={
        order.receiverName ? { name: order.receiverName, phone: order.cellphone, address: order.address } : undefined
      }
      emptyPicture={CommonImage.circleOrangeAdd}
      border={OrderImage.borderBar}
    />
    <Gradient colors={['#999FC8', '#878EB6']} style={styles.band}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.time}>
        {order.orderDate === undefined ? '' : write(order.orderDate, 'YY-MM-DD HH:mm:ss')}
      </Text>
    </Gradient>
  </View>
);

const OrderDetailPayMethod = ({ order: { totalAmount, payTypeName } }: { order: CreditOrderEntry }) => (
  <View style={styles.foot}>
    <View style={styles.sum}>
      <Text style={styles.total}>合计：</Text>
      <ZuPrice
        price={totalAmount}
        color={TextColor.COLOR_F95C28}
        leftSize={48}
        rightSize={32}
        rmbSize={32}
        fontFamily={mediumFontFamily}
      />
    </View>
    <Text style={styles.pay}>
      支付方式：<Text style={styles.method}>{payTypeName}</Text>
    </Text>
  </View>
);

/** One row of the orders: the head, a part or the foot of one. */
export const OrderDetailRow = ({ row }: { row: DetailRow }) => {
  if (row.kind === 'head') return <OrderHead order={row.order} title={row.title} />;
  if (row.kind === 'foot') return <OrderDetailPayMethod order={row.order} />;
  const { item, index } = row;
  return (
    <OrderPartsItem
      index={index}
      partsName={item.productName}
      amount={item.amount}
      quality={item.quoteQualityName}
      count={item.quantity}
      goods={item}
    />
  );
};

const styles = StyleSheet.create({
  head: { gap: getRealSize(20), paddingTop: getRealSize(20) },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(16),
    padding: getRealSize(20),
    borderTopLeftRadius: getRealSize(20),
    borderTopRightRadius: getRealSize(20),
  },
  title: { flex: 1, fontSize: getRealSize(28), fontFamily: mediumFontFamily, color: TextColor.TITLE_WHITE },
  time: { fontSize: getRealSize(28), color: TextColor.TITLE_WHITE },
  foot: {
    alignItems: 'flex-end',
    gap: getRealSize(7),
    padding: getRealSize(24),
    borderBottomLeftRadius: getRealSize(20),
    borderBottomRightRadius: getRealSize(20),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  sum: { flexDirection: 'row', alignItems: 'center' },
  total: { fontSize: getRealSize(32), color: TextColor.COLOR_2A2A2B },
  pay: { fontSize: getRealSize(24), color: TextColor.COLOR_2A2A2B },
  method: { fontFamily: mediumFontFamily },
});
