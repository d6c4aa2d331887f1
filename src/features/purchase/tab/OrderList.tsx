import { StyleSheet, View } from 'react-native';
import { Purchase } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { formatCurrency } from '#/core/format/numbers';
import { pageOf } from '#/core/http/answerOf';
import { RouteNames } from '#/core/navigation/routeNames';
import { ACCENT, TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { type ListKind, type ListProps, PurchaseList } from './PurchaseList';
import type { OrderRow } from './purchaseTabRecords';
import { getOrderList } from './purchaseTabService';
import { RowCard } from './RowCard';
import { PAGE_SIZE } from './usePurchaseList';

const ROW_HEIGHT = getRealSize(335);

const Sum = ({ productsNum, totalAmount }: OrderRow) => (
  <View style={styles.sum}>
    <Text numberOfLines={1} style={styles.text}>
      共<Text style={styles.figure}>{` ${productsNum ?? '--'} `}</Text>种配件，报损总金额
      <Text style={styles.figure}>{` ￥${totalAmount === undefined ? '--' : formatCurrency(totalAmount)} `}</Text>
    </Text>
  </View>
);

const OrderRowView: ListKind<OrderRow>['RowView'] = ({ row, navigation }) => (
  <RowCard
    height={ROW_HEIGHT}
    picture={row.carBrandLogo}
    carModelName={row.carModelName}
    vin={row.vin}
    parts={row.productsName}
    id={row.orderId}
    time={row.updateTime}
    onPress={() => navigation.navigate(RouteNames.OrderDetail, { orderId: row.orderId })}
  >
    <Sum {...row} />
  </RowCard>
);

const orders: ListKind<OrderRow> = {
  load: async ({ text, endTime }, pageNum) => {
    const page = pageOf(await getOrderList({ pageNum, pageSize: PAGE_SIZE, keyword: text, endTime }));
    return {
      rows: page.content,
      hasMore: page.hasNextPage && pageNum < page.totalPages,
      nextQuery: { text, endTime: page.endTime },
    };
  },
  keyOf: ({ orderId, vin, updateTime }) => orderId || `${vin} ${updateTime}`,
  RowView: OrderRowView,
  rowHeight: ROW_HEIGHT,
  emptyText: Purchase.emptyOrderText,
};

/** The orders that came of them. */
export const OrderList = (props: ListProps) => <PurchaseList {...props} kind={orders} />;

const styles = StyleSheet.create({
  sum: {
    paddingHorizontal: getRealSize(16),
    borderRadius: getRealSize(8),
    backgroundColor: ViewColor.CONTENT_GRAY,
  },
  text: { fontSize: getRealSize(26), lineHeight: getRealSize(60), color: TextColor.REMARK_TEXT_DARK },
  figure: { color: ACCENT },
});
