import { StyleSheet } from 'react-native';
import { Purchase } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { pageOf } from '#/core/http/answerOf';
import { RouteNames } from '#/core/navigation/routeNames';
import { ACCENT, OrderColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { type ListKind, type ListProps, PurchaseList } from './PurchaseList';
import type { IntentionInquiry, QueryStatus } from './purchaseTabRecords';
import { getQuiryList } from './purchaseTabService';
import { OVER, RowCard } from './RowCard';
import { PAGE_SIZE } from './usePurchaseList';

const ROW_HEIGHT = getRealSize(250);

const stateColors: Record<QueryStatus, string> = {
  UNQUOTE: ACCENT,
  QUOTE: '#32B418',
  ORDERED: OrderColor.BLUE,
  EXPIRED: OVER,
};

const InquiryRow: ListKind<IntentionInquiry>['RowView'] = ({ row, navigation }) => {
  const { id, state } = row;
  const color = state && stateColors[state];
  return (
    <RowCard
      height={ROW_HEIGHT}
      picture={row.carPicture}
      carModelName={row.carModelName}
      vin={row.vin}
      state={color ? <Text style={[styles.state, { color }]}>{row.stateDesc}</Text> : null}
      parts={row.parts.join(',')}
      id={id}
      time={row.inquirydata}
      isOver={state === 'EXPIRED'}
      onPress={() => navigation.navigate(RouteNames.QuotesDetail, { intentionInquiryId: id, fromType: 'PurchaseView' })}
    />
  );
};

const inquiries: ListKind<IntentionInquiry> = {
  load: async ({ text, endTime }, pageNum) => {
    const page = pageOf(await getQuiryList({ pageNum, pageSize: PAGE_SIZE, queryString: text, endTime }));
    return {
      rows: page.result,
      hasMore: page.hasNextPage && pageNum < page.total,
      nextQuery: { text, endTime: page.endTime },
    };
  },
  keyOf: ({ id, vin, inquirydata }) => id || `${vin} ${inquirydata}`,
  RowView: InquiryRow,
  rowHeight: ROW_HEIGHT,
  emptyText: Purchase.emptyPurchaseText,
};

/** The inquiries that suppliers quote for. */
export const PurchaseView = (props: ListProps) => <PurchaseList {...props} kind={inquiries} />;

const styles = StyleSheet.create({
  state: { alignSelf: 'flex-start', fontSize: getRealSize(26), lineHeight: getRealSize(40) },
});
