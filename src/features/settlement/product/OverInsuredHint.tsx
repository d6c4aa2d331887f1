import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

type Props = { partsBrandQuality: string };

const Hint = () => (
  <View style={styles.place}>
    <View style={styles.arrow} />
    <Text style={styles.text}>如需过保险，建议提前与供应商沟通</Text>
  </View>
);

/** An insurer may refuse original parts that didn't come through a dealer of this country. */
export const OverInsuredHint = ({ partsBrandQuality }: Props) =>
  partsBrandQuality.includes('原厂') && partsBrandQuality.includes('非国内4S') ? <Hint /> : null;

/** The same for a quote, whose quality is written one way only. */
export const QuoteOverInsuredHint = ({ partsBrandQuality }: Props) =>
  partsBrandQuality.includes('原厂(非国内4S)') ? <Hint /> : null;

const ARROW = getRealSize(10);

const styles = StyleSheet.create({
  place: { alignSelf: 'flex-start', marginTop: getRealSize(4) },
  arrow: {
    width: 0,
    marginLeft: getRealSize(30),
    borderRightWidth: ARROW,
    borderBottomWidth: ARROW,
    borderLeftWidth: ARROW,
    borderColor: 'transparent',
    borderBottomColor: ViewColor.DEFAULT_BACKGROUND,
  },
  text: {
    paddingHorizontal: getRealSize(14),
    borderRadius: getRealSize(6),
    fontSize: getRealSize(22),
    lineHeight: getRealSize(40),
    color: TextColor.RAD_TEXT,
    backgroundColor: ViewColor.DEFAULT_BACKGROUND,
  },
});
