import { StyleSheet, View } from 'react-native';
import { YUAN } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { formatDateTime } from '#/core/format/dates';
import { formatCents, toCents } from '#/core/format/money';
import { type OrderStatusId, OrderStatusText } from '#/features/orders/orderStatus';
import type { OrderListItem } from '#/features/orders/ordersRecords';
import { TextColor, ViewColor } from '#/theme/palette';
import { PersonalCenterImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { CarAndParts } from '#/ui/list-tab/CarAndParts';
import { ListTabStyles } from '#/ui/page/ListTabStyles';
import { Text } from '#/ui/text/Text';

type Props = { item: OrderListItem; onPress: (item: OrderListItem) => void };

const UNDER_WAY = '#fc6405';
const OVER = TextColor.COLOR_969799;

const statusColors: Record<OrderStatusId, string> = {
  ORDER_WAIT_PAYED: TextColor.RED_E51E1E,
  ORDER_CREATED: UNDER_WAY,
  ORDER_APPROVED: UNDER_WAY,
  ORDER_SENT: TextColor.TEXT_CLICK,
  ORDER_COMPLETED: '#32b418',
  ORDER_CANCELLED: OVER,
  ORDER_CANCELLING: OVER,
};

/** One order: its car, its parts and what they cost, and how far it has come. */
export const OrderListItemView = ({ item, onPress }: Props) => {
  const { productNameList, statusId } = item;
  return (
    <Touchable style={ListTabStyles.card} activeOpacity={0.8} onPress={() => onPress(item)}>
      <CarAndParts
        car={item}
        carModel={item.carModelInfo}
        parts={productNameList.join('、').replace(/、$/, '')}
        arrow={PersonalCenterImage.arrowRight}
      />
      <View style={styles.sum}>
        <Text style={styles.sumText}>
          共 <Text style={styles.figure}>{item.count ?? productNameList.length}</Text> 种配件,报损总金额{' '}
          <Text style={styles.figure}>{YUAN + formatCents(toCents(item.actualCurrencyAmount))}</Text>
        </Text>
      </View>
      <View style={styles.foot}>
        <Text style={styles.order}>
          单号：{item.orderId} (
          {statusId ? <Text style={{ color: statusColors[statusId] }}>{OrderStatusText[statusId]}</Text> : null})
        </Text>
        <Text style={styles.time}>{formatDateTime(item.orderDate)}</Text>
      </View>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  sum: {
    paddingHorizontal: getRealSize(16),
    paddingVertical: getRealSize(14),
    borderRadius: getRealSize(8),
    backgroundColor: ViewColor.DEFAULT_BACKGROUND,
  },
  sumText: { fontSize: getRealSize(26), lineHeight: getRealSize(36), color: TextColor.REMARK_TEXT_DARK },
  figure: { fontWeight: 'bold', color: TextColor.RAD_TEXT },
  foot: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(16), paddingVertical: getRealSize(22) },
  order: { flex: 1, fontSize: getRealSize(24), color: TextColor.REMARK_TEXT_LIGHT },
  time: { fontSize: getRealSize(24), color: TextColor.REMARK_TEXT_LIGHT },
});
