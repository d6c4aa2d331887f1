import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { ProgressBar } from './ProgressBar';

type Props = {
  /** In per cent. */
  rate: number;
  /** What it is short of. */
  rest: string;
};

/** How near a garage is to its repair target. */
export const GarageTarget = ({ rate, rest }: Props) => (
  <View style={styles.line}>
    <Text style={styles.text}>返修目标：</Text>
    <ProgressBar value={rate} />
    <Text style={[styles.text, styles.rate]}>{`${rate}%`}</Text>
    <Text style={styles.text}>{rest}</Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  text: { fontSize: getRealSize(24), lineHeight: getRealSize(36), color: TextColor.COLOR_646566 },
  rate: { minWidth: getRealSize(80), marginHorizontal: getRealSize(12) },
});
