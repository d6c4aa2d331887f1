import { StyleSheet, View } from 'react-native';
import { SpreadInvoiceText } from '#/core/constants/texts';
import { getRealDP, getRealSize } from '#/core/device/size';
import type { SettleInquiryItem } from '#/features/order-services/settle/settleRecords';
import { NeedInvoiceType } from '#/features/order-services/settle/settleTypes';
import { OrderBadge } from '#/features/settlement/OrderBadge';
import { TextColor, ViewColor } from '#/theme/palette';
import { CheckBox } from '#/ui/fields/CheckBox';
import { Text } from '#/ui/text/Text';

type Props = Pick<SettleInquiryItem, 'needInvoice' | 'itemInvoice'> & {
  orderNo: number;
  inquiryId: string;
  channalName: string;
  carInfo: string;
  /** Hears which of the two the user wants now. */
  onChangeInvoice: (needInvoice: keyof typeof NeedInvoiceType) => void;
};

/** Which inquiry is ordered here, for which car, and whether with an invoice. */
export const InquiryHeader = ({
  orderNo,
  inquiryId,
  channalName,
  carInfo,
  needInvoice,
  itemInvoice,
  onChangeInvoice,
}: Props) => {
  const isTicked = needInvoice === NeedInvoiceType.A;
  return (
    <View style={styles.head}>
      <OrderBadge orderNo={orderNo} />
      <View style={styles.lines}>
        <View style={styles.line}>
          <View style={styles.label}>
            <Text style={styles.text}>询</Text>
            <Text style={styles.text}>价</Text>
            <Text style={styles.text}>单 :</Text>
          </View>
          <Text style={[styles.text, styles.id]}>{inquiryId}</Text>
          {channalName ? (
            <Text numberOfLines={1} style={styles.channel}>
              {channalName}
            </Text>
          ) : null}
        </View>
        <View style={styles.line}>
          <View style={styles.label}>
            <Text style={styles.text}>车</Text>
            <Text style={styles.text}> 型 :</Text>
          </View>
          <Text numberOfLines={2} style={[styles.text, styles.value]}>
            {carInfo}
          </Text>
        </View>
      </View>
      {needInvoice ? (
        <CheckBox
          isChecked={isTicked}
          title={isTicked && itemInvoice === 'Y' ? SpreadInvoiceText.ITEM_INVOICE : SpreadInvoiceText.INVOICE}
          titleStyle={[styles.invoice, isTicked ? styles.ticked : null]}
          onCheck={() => onChangeInvoice(isTicked ? NeedInvoiceType.B : NeedInvoiceType.A)}
        />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(16), paddingTop: getRealSize(20) },
  lines: { flex: 1, gap: getRealSize(6) },
  line: { flexDirection: 'row', alignItems: 'flex-start' },
  label: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: getRealDP(150),
    marginRight: getRealSize(10),
  },
  text: { fontSize: getRealSize(24), lineHeight: getRealSize(34), color: TextColor.REMARK_TEXT_DARK },
  id: { color: TextColor.MAIN_TEXT },
  value: { flexShrink: 1, color: TextColor.MAIN_TEXT },
  channel: {
    flexShrink: 1,
    marginLeft: getRealSize(10),
    paddingHorizontal: getRealSize(8),
    borderWidth: 1,
    borderColor: ViewColor.ORANGE,
    borderRadius: getRealSize(4),
    fontSize: getRealSize(20),
    lineHeight: getRealSize(30),
    color: TextColor.COLOR_FD862A,
  },
  invoice: { marginLeft: getRealSize(10), fontSize: getRealSize(24), color: TextColor.REMARK_TEXT_LIGHT },
  ticked: { color: TextColor.RAD_TEXT },
});
