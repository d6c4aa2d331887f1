import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ViewColor } from '#/theme/palette';

type Props = { value: number };

/** A share in per cent; more than the whole fills the bar. */
export const ProgressBar = ({ value }: Props) => {
  const shown = Math.min(Math.max(value, 0), 100);
  return (
    <View role="progressbar" aria-valuemin={0} aria-valuemax={100} aria-valuenow={shown} style={styles.track}>
      <View style={[styles.fill, { width: `${shown}%` }]} />
    </View>
  );
};

const styles = StyleSheet.create({
  track: {
    width: getRealSize(130),
    height: getRealSize(10),
    borderRadius: getRealSize(5),
    overflow: 'hidden',
    backgroundColor: ViewColor.COLOR_EBEDF0,
  },
  fill: { height: '100%', backgroundColor: '#32B418' },
});
