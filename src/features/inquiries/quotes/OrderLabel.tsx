import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { formatDateMonDayHourMini } from '#/core/format/dates';
import { IInquiryStatus, type QuotesPriceDetail } from '#/features/inquiries/quoteRecords';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

type Props = Pick<QuotesPriceDetail, 'intentionInquiryStatusId' | 'expiredStamp'>;

/** "下单", and until when that is possible. */
export const OrderLabel = ({ intentionInquiryStatusId, expiredStamp }: Props) => (
  <View style={styles.label}>
    <Text style={styles.text}>下单</Text>
    {intentionInquiryStatusId !== IInquiryStatus.UNQUOTE && expiredStamp ? (
      <Text style={styles.until}>{formatDateMonDayHourMini(expiredStamp)}前 可下单</Text>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  label: { alignItems: 'center' },
  text: { fontSize: getRealSize(30), fontWeight: '500', color: TextColor.WHITE_TEXT },
  until: { fontSize: getRealSize(20), color: TextColor.WHITE_TEXT },
});
