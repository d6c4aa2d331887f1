import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { QuotePriceItem } from '#/features/inquiries/quoteRecords';
import { mediumFontFamily } from '#/theme/fonts';
import { ACCENT, SettingColor, TextColor, ViewColor } from '#/theme/palette';
import { InquiryImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { ZuPrice } from '#/ui/text/ZuPrice';
import { quoteHeight } from './cardHeight';
import { StockLine } from './StockLine';

type Props = {
  quote: QuotePriceItem;
  isChosen: boolean;
  /** Grey, yet it takes a press: the page says why it can't be chosen. */
  isGrey: boolean;
  isLast: boolean;
  onPress: () => void;
};

const markOf = ({ isChosen, isGrey }: Props) => {
  if (isGrey) return InquiryImage.quoteDisable;
  return isChosen ? InquiryImage.quoteSelected : InquiryImage.quoteUnSelected;
};

/** What one supplier asks for a part. */
export const SupplierQuote = (props: Props) => {
  const { quote, isChosen, isGrey, isLast, onPress } = props;
  const { quotePrice, brandName, isOrdered, isMultiResolveResult, afterSalePolicy } = quote;
  return (
    <Touchable
      isPreventDouble={false}
      accessibilityRole="checkbox"
      aria-checked={isChosen}
      aria-disabled={isGrey}
      onPress={onPress}
      style={[styles.quote, { height: quoteHeight(quote) }, isLast ? null : styles.divided]}
    >
      <View style={styles.line}>
        <ZuPrice
          price={quotePrice}
          leftSize={42}
          rightSize={24}
          rmbSize={24}
          fontFamily={mediumFontFamily}
          color={isGrey ? TextColor.COLOR_C8C9CC : ACCENT}
        />
        <Text numberOfLines={1} style={[styles.brand, isGrey ? styles.grey : null]}>
          {brandName ? `(${brandName})` : ''}
        </Text>
        {isOrdered ? <Text style={styles.ordered}>已采购</Text> : null}
        <Image source={markOf(props)} style={styles.mark} />
      </View>
      {isMultiResolveResult ? (
        <Text numberOfLines={1} style={styles.resolved}>
          {quote.multiResolvePartsName}:{quote.multiResolvePartsNum}
        </Text>
      ) : null}
      <StockLine quote={quote} isGrey={isGrey} />
      {afterSalePolicy.length ? (
        <View style={styles.policies}>
          {afterSalePolicy.map(({ displayName }) => (
            <Text key={displayName} style={styles.policy}>
              {` ${displayName} `}
            </Text>
          ))}
        </View>
      ) : null}
    </Touchable>
  );
};

const styles = StyleSheet.create({
  quote: { justifyContent: 'center', marginHorizontal: getRealSize(20) },
  divided: { borderBottomWidth: getRealSize(1), borderColor: ViewColor.SPLIT_LINE },
  line: { flexDirection: 'row', alignItems: 'center' },
  brand: { flex: 1, marginLeft: getRealSize(8), fontSize: getRealSize(26), color: TextColor.COLOR_646566 },
  grey: { color: TextColor.COLOR_C8C9CC },
  ordered: {
    marginLeft: getRealSize(8),
    paddingHorizontal: getRealSize(6),
    borderWidth: getRealSize(1),
    borderRadius: getRealSize(4),
    borderColor: TextColor.COLOR_0BB853,
    fontSize: getRealSize(20),
    lineHeight: getRealSize(28),
    color: TextColor.COLOR_0BB853,
  },
  mark: { width: getRealSize(36), height: getRealSize(36), marginLeft: getRealSize(16) },
  resolved: {
    fontSize: getRealSize(24),
    lineHeight: getRealSize(34),
    textAlign: 'right',
    color: SettingColor.ADDRESS_HINT_TEXT,
  },
  // One line of them: a label that does not fit is left out, not cut.
  policies: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    height: getRealSize(34),
    marginTop: getRealSize(8),
    overflow: 'hidden',
  },
  policy: {
    marginRight: getRealSize(8),
    marginBottom: getRealSize(8),
    borderWidth: getRealSize(1),
    borderRadius: getRealSize(4),
    borderColor: TextColor.COLOR_E51E1E,
    fontSize: getRealSize(20),
    lineHeight: getRealSize(28),
    color: TextColor.COLOR_E51E1E,
  },
});
