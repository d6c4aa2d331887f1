import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ACCENT, TextColor } from '#/theme/palette';

type Props = {
  /** The newest one, which stands out. */
  isFirst: boolean;
  isLast: boolean;
  /** The line beside the marker. */
  head: ReactNode;
  children: ReactNode;
};

/** One entry of a history: its marker, and the line that leads to the next. */
export const TimelineRow = ({ isFirst, isLast, head, children }: Props) => (
  <View style={styles.row}>
    <View style={styles.track}>
      <View style={[styles.ring, isFirst ? styles.newRing : null]}>
        <View style={[styles.dot, isFirst ? styles.newDot : null]} />
      </View>
      {isLast ? null : <View style={styles.line} />}
    </View>
    <View style={styles.content}>
      {head}
      {children}
    </View>
  </View>
);

const RING = getRealSize(28);
const disc = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: getRealSize(20), marginTop: getRealSize(16) },
  track: { alignItems: 'center', width: RING, paddingTop: getRealSize(4) },
  ring: { ...disc(RING), alignItems: 'center', justifyContent: 'center' },
  newRing: { backgroundColor: '#FFE7D4' },
  dot: { ...disc(getRealSize(12)), backgroundColor: TextColor.COLOR_C8C9CC },
  newDot: { ...disc(getRealSize(18)), backgroundColor: ACCENT },
  line: { flex: 1, width: getRealSize(2), marginTop: getRealSize(12), backgroundColor: '#E5E6E7' },
  content: { flex: 1, gap: getRealSize(8), paddingBottom: getRealSize(8) },
});
