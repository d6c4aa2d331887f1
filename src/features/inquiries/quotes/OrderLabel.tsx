import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { formatDateMonDayHourMini } from '#/core/format/dates';
import { IInquiryStatus, type QuotesPriceDetail } from '#/features/inquiries/quoteRecords';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

type Props = Pick<QuotesPriceDetail, 'intentionInquiryStatusId' | 'expiredStamp'> & {
  /** It stands on a grey button. */
  isMuted: boolean;
};

/** "下单", and until when that is possible. */
export const OrderLabel = ({ intentionInquiryStatusId, expiredStamp, isMuted }: Props) => (
  <View style={styles.label}>
    <Text style={[styles.text, isMuted ? styles.muted : null]}>下单</Text>
    {intentionInquiryStatusId !== IInquiryStatus.UNQUOTE && expiredStamp ? (
      <Text style={[styles.until, isMuted ? styles.muted : null]}>
        {formatDateMonDayHourMini(expiredStamp)}前 可下单
      </Text>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  label: { alignItems: 'center' },
  text: { fontSize: getRealSize(30), fontWeight: '500', color: TextColor.WHITE_TEXT },
  until: { fontSize: getRealSize(22), color: TextColor.WHITE_TEXT },
  muted: { color: TextColor.COLOR_646566 },
});
