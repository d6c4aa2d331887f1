/*
 * Draws a banner that tells the buyer how much more paying at once saves and what the estimated
 * total then is. Both figures are formatted here and shown as passed in: `discount` isn't
 * subtracted from `total`, so the caller has to do that first.
 */
import { ImageBackground, StyleSheet } from 'react-native';
import { YUAN } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { toCents, type Yuan } from '#/core/format/money';
import { formatCurrency } from '#/core/format/numbers';
import { TextColor } from '#/theme/palette';
import { TireInquiry } from '#/theme/pictures';
import { Text } from '#/ui/text/Text';

type Props = { discount: Yuan; total: Yuan };

/**
 * The longest formatted saving, counted in characters with its point, that keeps its decimals.
 * 999.99 has six and stays whole; a text of seven such as 1000.00 is cut to 1000, without
 * rounding.
 */
const SHORT = 6;

/** What paying at once would take off, and leave to be paid. */
export const TipCashDiscount = ({ discount, total }: Props) => {
  if (toCents(discount) <= 0) return null;
  const saved = formatCurrency(discount);
  // Split so that the whole yuan can be set larger than the decimals: 1234.50 gives 1234 and 50.
  // This relies on the formatted text having a point.
  const [whole, decimals] = formatCurrency(total).split('.');
  return (
    <ImageBackground source={TireInquiry.cashDisCountBg} resizeMode="stretch" style={styles.banner}>
      <Text numberOfLines={2} adjustsFontSizeToFit style={styles.text}>
        选择现付方式付款，再减{' '}
        <Text style={styles.red}>
          {YUAN}
          {saved.length <= SHORT ? saved : saved.split('.')[0]}{' '}
        </Text>
        ，预估合计：
        <Text style={[styles.red, styles.large]}>
          {YUAN}
          {whole}.
        </Text>
        <Text style={styles.red}>{decimals}</Text>
      </Text>
    </ImageBackground>
  );
};

const styles = StyleSheet.create({
  banner: {
    justifyContent: 'center',
    height: getRealSize(80),
    marginHorizontal: getRealSize(20),
    paddingTop: getRealSize(10),
    paddingHorizontal: getRealSize(20),
  },
  text: { fontSize: getRealSize(24), lineHeight: getRealSize(32), color: TextColor.MAIN_TEXT },
  red: { color: TextColor.RAD_TEXT },
  large: { fontSize: getRealSize(30), fontWeight: '500' },
});
