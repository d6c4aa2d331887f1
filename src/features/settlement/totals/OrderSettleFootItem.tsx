/*
 * Draws a title on the left and, on the right, either a text, an amount or nothing. The text wins
 * over the amount. An amount of 0 is still shown, because just undefined counts as missing,
 * whereas an empty text counts as none.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { getRealDP } from '#/core/device/size';
import type { Yuan } from '#/core/format/money';
import { formatCurrency } from '#/core/format/numbers';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { Price } from './Price';

type Props = {
  title: ReactNode;
  /** Without it the title stands alone. */
  money?: Yuan | undefined;
  /**
   * Puts a "-" before the amount and leaves the figure itself alone, so reductions are passed as
   * positive amounts.
   */
  isShowMinus?: boolean;
  /** Stands in place of the amount. */
  text?: string | undefined;
  /** Instead of the plain look of the amount. */
  moneyStyle?: StyleProp<TextStyle>;
  /**
   * Comes after the line's own style and can override it.
   */
  wrapperStyle?: StyleProp<ViewStyle>;
};

/** One line of a settlement's totals. */
export const OrderSettleFootItem = ({ title, money, isShowMinus = false, text, moneyStyle, wrapperStyle }: Props) => (
  <View style={[styles.line, wrapperStyle]}>
    <Text style={styles.title}>{title}</Text>
    {text ? <Text style={styles.title}>{text}</Text> : null}
    {money !== undefined && !text ? (
      <View style={styles.amount}>
        {isShowMinus ? <Text style={[styles.plain, moneyStyle]}>-</Text> : null}
        <Price
          price={formatCurrency(money)}
          priceStyle={[styles.plain, moneyStyle]}
          rmbSymbolStyle={[styles.plain, moneyStyle, styles.symbol]}
        />
      </View>
    ) : null}
  </View>
);

/**
 * `symbol` is applied after moneyStyle, so the currency sign keeps its size of 30 even where
 * moneyStyle enlarges the figure to 45; weight and colour still follow moneyStyle.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: getRealDP(78),
  },
  title: { fontSize: getRealDP(38), color: TextColor.MAIN_TEXT },
  amount: { flexDirection: 'row', alignItems: 'baseline' },
  plain: { fontSize: getRealDP(38), fontWeight: 'normal', color: TextColor.MAIN_TEXT },
  symbol: { fontSize: getRealDP(30) },
});
