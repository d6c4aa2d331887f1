import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ACCENT } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';

/** Under a part that could not be looked up. */
export const UncheckedLine = ({ onPress }: { onPress: () => void }) => (
  <Touchable hitSlop={{ bottom: getRealSize(20) }} style={styles.press} onPress={onPress}>
    <Text style={styles.text}>尚未查询，点击重试</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  press: { alignSelf: 'flex-start', height: getRealSize(64), justifyContent: 'center' },
  text: { fontSize: getRealSize(26), color: ACCENT },
});
