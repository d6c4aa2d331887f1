/*
 * Draws the top of a part's card and tells how high it will be. The height follows from two facts
 * alone, whether the header has two lines and whether there is a hint for buyers, so
 * getHeaderHeight can answer before anything is drawn. The component sizes its bar and band from
 * the same values, which keeps the two in step.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { formatCents, toCents } from '#/core/format/money';
import type { PriceRow, QuoteRow } from '#/features/inquiries/needSections';
import { mediumFontFamily } from '#/theme/fonts';
import { ACCENT, TextColor, ViewColor } from '#/theme/palette';
import { InquiryImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Gradient } from '#/ui/pictures/Gradient';
import { HighlightText } from '#/ui/text/HighlightText';
import { Text } from '#/ui/text/Text';

/**
 * Only fields that both kinds of row have can be picked from the union, so one header serves
 * quotes and reference prices.
 */
type Part = Pick<QuoteRow | PriceRow, 'partsName' | 'oeCode' | 'priceOf4s' | 'buyHint' | 'isTwoLine'>;

type Props = {
  /**
   * Its isTwoLine was measured with a particular hint; the hint given below should be the same
   * text, or the name may not fit beside it.
   */
  part: Part;
  /** Stands in place of the part number, for a part asked for by its name. */
  hint?: string;
  /** Stands after the dealer's price, where there is room beside any name. */
  tag?: ReactNode;
  /**
   * Called with a part number that is not empty, since the button is drawn only when there is one.
   */
  toEPCPage: (oeCode: string) => void;
};

/**
 * Used for both the reported and the drawn height of the band.
 */
const BAND = getRealSize(60);

/**
 * A second line adds 38 units. With a hint for buyers, a header of one line is 112 + 60 = 172
 * high, and one of two lines is 210.
 */
const barHeight = ({ isTwoLine }: Pick<Part, 'isTwoLine'>) => getRealSize(isTwoLine ? 150 : 112);

/** How high the header of a part's card is drawn, in layout units. */
export const getHeaderHeight = (part: Pick<Part, 'isTwoLine' | 'buyHint'>) =>
  barHeight(part) + (part.buyHint ? BAND : 0);

/** What a part's card begins with: the part, its price at the dealer's, and a hint for buyers. */
export const PartCardHeader = ({ part, hint, tag, toEPCPage }: Props) => {
  const { partsName, oeCode, priceOf4s, buyHint, isTwoLine } = part;
  // A price of zero cents is shown as "--", like one that is missing.
  const dealerPrice = toCents(priceOf4s);
  // Without the row style the name and number stack, which makes the two lines; the separator is
  // then left out. The part number wins over the hint, so the hint appears only when there is no
  // number.
  return (
    <View>
      <Gradient colors={['#999FC8', '#878EB6']} style={[styles.bar, { height: barHeight(part) }]}>
        <View style={styles.texts}>
          <View style={isTwoLine ? undefined : styles.oneLine}>
            <HighlightText
              content={partsName ?? ''}
              fontSize={getRealSize(32)}
              fontFamily={mediumFontFamily}
              color={TextColor.WHITE_TEXT}
              highlightColor={TextColor.COLOR_FFDD85}
              numberOfLines={1}
            />
            <View style={styles.oneLine}>
              {oeCode && !isTwoLine ? <View style={styles.separator} /> : null}
              {oeCode ? (
                <Text numberOfLines={1} style={styles.oeCode}>
                  {oeCode}
                </Text>
              ) : null}
              {!oeCode && hint ? <Text style={styles.hint}>{hint}</Text> : null}
            </View>
          </View>
          <View style={[styles.oneLine, styles.secondLine]}>
            <Text numberOfLines={1} style={styles.dealerPrice}>
              4S参考价:{'\u00a0'}
              {dealerPrice ? `¥${formatCents(dealerPrice)}` : '--'}
            </Text>
            {tag}
          </View>
        </View>
        {oeCode ? (
          <Touchable accessibilityLabel={`${partsName ?? ''} EPC`} style={styles.epc} onPress={() => toEPCPage(oeCode)}>
            <Image source={InquiryImage.epcIcon} resizeMode="contain" style={styles.epcIcon} />
          </Touchable>
        ) : null}
      </Gradient>
      {buyHint ? (
        <View style={styles.band}>
          <Text numberOfLines={1} style={styles.bandText}>
            提示:{buyHint}
          </Text>
        </View>
      ) : null}
    </View>
  );
};

/**
 * These sizes are tied to isTwoLineCalculate, which measures with copies of them: the separator
 * takes 8 + 1 + 11 = 20, name and number are set at 32, the hint at 26, and the texts are 440 wide
 * against the 438 it reckons with. A change here needs the same change there, or names will be cut
 * off or wrapped without need.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingLeft: getRealSize(20) },
  texts: { width: getRealSize(440) },
  oneLine: { flexDirection: 'row', alignItems: 'baseline' },
  separator: {
    alignSelf: 'center',
    width: getRealSize(1),
    height: getRealSize(24),
    marginLeft: getRealSize(8),
    marginRight: getRealSize(11),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  oeCode: { flexShrink: 1, fontSize: getRealSize(32), color: TextColor.WHITE_TEXT },
  hint: { fontSize: getRealSize(26), color: TextColor.WHITE_TEXT },
  secondLine: { marginTop: getRealSize(4) },
  dealerPrice: { fontSize: getRealSize(24), color: TextColor.WHITE_TEXT },
  epc: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
  epcIcon: { width: getRealSize(44), height: getRealSize(44) },
  band: {
    height: BAND,
    justifyContent: 'center',
    paddingHorizontal: getRealSize(20),
    backgroundColor: '#FEF3E6',
  },
  bandText: { fontSize: getRealSize(24), color: ACCENT },
});
