import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { QuotesPriceDetail } from '#/features/inquiries/quoteRecords';
import { TextColor, ViewColor } from '#/theme/palette';
import { Gradient } from '#/ui/pictures/Gradient';
import { Text } from '#/ui/text/Text';

const looks = {
  UNQUOTE: { text: '报价中', colors: ['#FF8E2E', '#FE783A'] },
  QUOTE: { text: '已报价', colors: ['#53D400', '#07A845'] },
  EXPIRED: { text: '已过期', colors: [ViewColor.ZU_BORDER_GRAY, ViewColor.COLOR_C8C9CC] },
  ORDERED: undefined,
};

/** How far a purchase inquiry is, at the edge of the page. */
export const StateTag = ({ state }: { state: QuotesPriceDetail['intentionInquiryStatusId'] }) => {
  const look = state ? looks[state] : undefined;
  if (!look) return null;
  return (
    <Gradient colors={look.colors} style={styles.tag}>
      <Text style={styles.text}>{look.text}</Text>
    </Gradient>
  );
};

const styles = StyleSheet.create({
  tag: {
    height: getRealSize(48),
    justifyContent: 'center',
    paddingLeft: getRealSize(20),
    paddingRight: getRealSize(16),
    borderTopLeftRadius: getRealSize(24),
    borderBottomLeftRadius: getRealSize(24),
  },
  text: { fontSize: getRealSize(24), color: TextColor.WHITE_TEXT },
});
