import { StyleSheet, View } from 'react-native';
import { TextColor } from '#/theme/palette';

type Props = { height?: number | '100%'; lineWidth?: number; lineColor?: string };

/** A dashed line down. Phones dash a border only when all its sides are alike, so a box of which one side shows. */
export const ZuDashLine = ({ height = 0, lineWidth = 1, lineColor = TextColor.REMARK_TEXT_DARK }: Props) => (
  <View style={[styles.line, { width: lineWidth, height }]}>
    <View style={[styles.box, { width: lineWidth * 4, borderWidth: lineWidth, borderColor: lineColor }]} />
  </View>
);

const styles = StyleSheet.create({
  line: { overflow: 'hidden' },
  // Its ends lie outside too.
  box: { position: 'absolute', top: -4, bottom: -4, left: 0, borderStyle: 'dashed' },
});
