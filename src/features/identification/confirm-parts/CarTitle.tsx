import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { mediumFontFamily } from '#/theme/fonts';
import { Text } from '#/ui/text/Text';

/** Two Latin characters take the room of a Chinese one. */
const widthOf = (name: string) => name.replace(/[ -~]{2}/g, '一').length;

/** The trim level at its end is what tells two cars apart: a longer name is written smaller instead of being cut off. */
export const CarTitle = ({ name }: { name: string }) => {
  const width = widthOf(name);
  const size = sizes.find(({ most }) => width <= most) ?? smallest;
  return (
    <Text accessibilityRole="header" numberOfLines={size.lines} style={[styles.name, size.style]}>
      {name}
    </Text>
  );
};

const styles = StyleSheet.create({
  name: { maxWidth: getRealSize(534), textAlign: 'center', fontFamily: mediumFontFamily },
  short: { fontSize: getRealSize(36) },
  long: { fontSize: getRealSize(28), lineHeight: getRealSize(38) },
  longest: { fontSize: getRealSize(24), lineHeight: getRealSize(28) },
});

const sizes = [
  { most: 13, lines: 1, style: styles.short },
  { most: 32, lines: 2, style: styles.long },
];
const smallest = { lines: 3, style: styles.longest };
