/*
 * Draws a bordered pill with a text, and hands its press straight to the caller.
 */
import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { Text } from '#/ui/text/Text';

/** In the title bar: loads the inquiry anew. */
export const RefreshButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable style={styles.button} hitSlop={touchReach(HEIGHT)} onPress={onPress}>
    <Text style={styles.text}>{text}</Text>
  </Touchable>
);

/**
 * Shared by the style and the touch reach, so that both follow one height. The component reads it
 * while rendering, when the module has been evaluated, so it may stand below.
 */
const HEIGHT = getRealSize(52);

const styles = StyleSheet.create({
  button: {
    height: HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: getRealSize(16),
    borderWidth: getRealSize(1),
    borderRadius: getRealSize(26),
    borderColor: ViewColor.COLOR_C8C9CC,
  },
  text: { fontSize: getRealSize(26), color: TextColor.COLOR_2A2A2B },
});
