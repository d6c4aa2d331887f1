import type { StyleProp, TextStyle } from 'react-native';
import { YUAN } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { toCents, type Yuan } from '#/core/format/money';
import { formatCurrency, hidePrice } from '#/core/format/numbers';
import { TextColor } from '#/theme/palette';
import { Text } from './Text';

type Props = {
  price?: Yuan | null | undefined;
  color?: string;
  fontWeight?: TextStyle['fontWeight'];
  fontFamily?: string;
  /** Size of the whole yuan, and of the sign and the symbol unless `rmbSize` is given; on the 750 design. */
  leftSize?: number;
  rightSize?: number;
  rmbSize?: number;
  /** False hides the digits before the point. */
  showRmb?: boolean;
  showSymbol?: boolean;
  containerStyle?: StyleProp<TextStyle>;
  moneyStyle?: StyleProp<TextStyle>;
  integerStyle?: StyleProp<TextStyle>;
  decimalStyle?: StyleProp<TextStyle>;
};

/** An amount of yuan, the decimals smaller than the rest. */
export const ZuPrice = ({
  price,
  color = TextColor.RAD_TEXT,
  fontWeight = '500',
  fontFamily = 'System',
  leftSize = 34,
  rightSize = 30,
  rmbSize = leftSize,
  showRmb = true,
  showSymbol = true,
  containerStyle,
  moneyStyle,
  integerStyle,
  decimalStyle,
}: Props) => {
  const amount = Number(String(price ?? '').replace(/,/g, ''));
  const [whole, decimals] = (showRmb ? formatCurrency : hidePrice)(Math.abs(amount)).split('.');
  // An amount that rounds to zero has no sign.
  const mark = `${toCents(amount) < 0 ? '-' : ''}${showSymbol ? YUAN : ''}`;
  const run = (size: number) => ({ color, fontWeight, fontFamily, fontSize: getRealSize(size) });

  return (
    <Text numberOfLines={1} style={containerStyle}>
      {mark ? <Text style={[run(rmbSize), moneyStyle]}>{mark}</Text> : null}
      <Text style={[run(leftSize), integerStyle]}>{whole}</Text>
      <Text style={[run(rightSize), decimalStyle]}>.{decimals}</Text>
    </Text>
  );
};
