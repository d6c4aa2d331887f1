import { StyleSheet, View } from 'react-native';
import { AutoTest } from '#/core/constants/AutoTest';
import { getRealSize } from '#/core/device/size';
import type { PurchaseConfirm } from '#/features/order-services/purchase-needs/purchaseRecords';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

type Props = { purchase: PurchaseConfirm; channelName: string };

/** The inquiry whose quotes are bought, and its car. */
export const PurchaseHeader = ({ purchase, channelName }: Props) => (
  <View style={styles.header}>
    <View style={styles.row}>
      <Text style={styles.text}>询价单：{purchase.id}</Text>
      <Text accessibilityLabel={AutoTest.ids.inquiry_purchaseInvoiceStatus_text} style={styles.invoice}>
        {purchase.invoiceTypeName}
      </Text>
    </View>
    {channelName ? <Text style={styles.channel}>{channelName}</Text> : null}
    <Text accessibilityLabel={AutoTest.ids.inquiry_purchaseCarType_text} style={styles.text}>
      车型：{purchase.saleModelName || purchase.carModelName}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  header: { alignItems: 'flex-start', gap: getRealSize(10), paddingTop: getRealSize(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(16) },
  text: { fontSize: getRealSize(26), lineHeight: getRealSize(36), color: TextColor.MAIN_TEXT },
  invoice: { fontSize: getRealSize(24), color: TextColor.ORANGE_DEEP_TEXT },
  channel: {
    paddingHorizontal: getRealSize(10),
    borderWidth: 1,
    borderColor: TextColor.ZU_BLUE,
    borderRadius: getRealSize(4),
    fontSize: getRealSize(22),
    lineHeight: getRealSize(32),
    color: TextColor.ZU_BLUE,
  },
});
