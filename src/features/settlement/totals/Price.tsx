/*
 * Prints the yuan sign and a ready-made price side by side on one baseline. It neither formats nor
 * rounds.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { AutoTest } from '#/core/constants/AutoTest';
import { YUAN } from '#/core/constants/texts';
import { getRealDP } from '#/core/device/size';
import { ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

type Props = {
  /** As it is to be read: "1,234.50". */
  price: string;
  priceStyle?: StyleProp<TextStyle>;
  rmbSymbolStyle?: StyleProp<TextStyle>;
  /**
   * Makes the row accessible while AutoTest.isOpen holds; without a label neither property is set.
   */
  accessibilityLabel?: string;
};

/** An amount of a settlement. */
export const Price = ({ price, priceStyle, rmbSymbolStyle, accessibilityLabel }: Props) => (
  <View
    style={styles.row}
    {...(accessibilityLabel && { accessible: AutoTest.isOpen, accessibilityLabel: `${accessibilityLabel}` })}
  >
    <Text style={[styles.symbol, rmbSymbolStyle]}>{YUAN}</Text>
    <Text style={[styles.price, priceStyle]}>{price}</Text>
  </View>
);

/**
 * Shared by sign and figure. The TextStyle annotation keeps '500' a valid weight, where a plain
 * object would widen it to string.
 */
const look: TextStyle = { fontFamily: 'System', fontWeight: '500', color: ViewColor.BRAND };
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline' },
  symbol: { ...look, marginRight: getRealDP(6), fontSize: getRealDP(32) },
  price: { ...look, fontSize: getRealDP(45) },
});
