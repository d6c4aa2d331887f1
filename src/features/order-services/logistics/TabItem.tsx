/*
 * Draws the head of one tab: a name with a line under it that is coloured while the tab is active.
 * It holds no state and leaves the choice of the active tab to its caller.
 */
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';

/**
 * The disable flag only greys the name, and a press still calls onPress, so the caller has to
 * decide what it does. When both flags are set the active colour wins, as its style comes last.
 */
type Props = { name: string; active: boolean; disable: boolean; accessibilityLabel: string; onPress: () => void };

/** The head of one level of logistics. */
export const TabItem = ({ name, active, disable, accessibilityLabel, onPress }: Props) => (
  <Touchable
    isPreventDouble={false}
    accessibilityLabel={accessibilityLabel}
    accessibilityRole="tab"
    aria-selected={active}
    onPress={onPress}
    style={styles.tab}
  >
    <Text numberOfLines={1} style={[styles.name, disable ? styles.disabled : null, active ? styles.active : null]}>
      {name}
    </Text>
    <View style={[styles.line, active ? styles.activeLine : null]} />
  </Touchable>
);

/**
 * The line keeps its height on inactive tabs and the name its line height at both font sizes, so a
 * change of tab moves nothing.
 */
const styles = StyleSheet.create({
  tab: { alignItems: 'center', justifyContent: 'space-between', maxWidth: getRealSize(200), height: getRealSize(60) },
  name: { fontSize: getRealSize(26), lineHeight: getRealSize(52), color: TextColor.MAIN_TEXT },
  disabled: { color: TextColor.PLACEHOLDER_TEXT },
  active: { fontSize: getRealSize(28), fontWeight: '500', color: TextColor.RAD_TEXT },
  line: { alignSelf: 'stretch', height: getRealSize(3) },
  activeLine: { backgroundColor: TextColor.RAD_TEXT },
});
