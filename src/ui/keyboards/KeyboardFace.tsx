import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { KEYBOARD_CELL_HEIGHT } from './KeyboardCell';
import { useKeyPress } from './useKeyPress';

type Sizes = {
  bar: number;
  finishText: number;
  finishPadding: number;
  rowPadding: number;
  /** Under each row. */
  rowSpace: number;
};

const FinishKey = ({ sizes }: { sizes: Sizes }) => (
  <Touchable
    {...useKeyPress(() => Keyboard.dismiss())}
    accessibilityLabel="完成"
    style={[styles.finish, { paddingHorizontal: sizes.finishPadding }]}
  >
    <Text style={[styles.finishText, { fontSize: sizes.finishText }]}>完成</Text>
  </Touchable>
);

/** What every keyboard looks like: the bar with the key that closes it, and rows of keys under it. */
export const KeyboardFace = ({ sizes, rows }: { sizes: Sizes; rows: ReactNode[] }) => (
  <View style={styles.face}>
    <View style={[styles.bar, { height: sizes.bar }]}>
      <FinishKey sizes={sizes} />
    </View>
    {rows.map((keys, index) => (
      <View
        // biome-ignore lint/suspicious/noArrayIndexKey: a keyboard's rows never move
        key={index}
        style={[styles.row, { flexBasis: KEYBOARD_CELL_HEIGHT + sizes.rowSpace, paddingHorizontal: sizes.rowPadding }]}
      >
        {keys}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  face: { flex: 1, backgroundColor: ViewColor.KEYBOARD },
  bar: { flexDirection: 'row', justifyContent: 'flex-end' },
  finish: { justifyContent: 'center' },
  finishText: { color: ViewColor.RED },
  // Where the host's area is lower than the rows, the space between them gives way, not the last row.
  row: { flexShrink: 1, flexDirection: 'row' },
});
