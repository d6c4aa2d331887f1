import { Image, StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';

/** The way from a list to its map. */
export const MapButton = ({ onPress }: { onPress: (() => void) | undefined }) => (
  <Touchable onPress={onPress} style={styles.map}>
    <Image source={CommonImage.map} style={styles.icon} />
    <Text style={styles.text}>地图</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  map: { alignItems: 'center', justifyContent: 'center', minWidth: getRealSize(72), height: getRealSize(88) },
  icon: { width: getRealSize(36), height: getRealSize(36) },
  text: { fontSize: getRealSize(20), color: TextColor.COLOR_2A2B2C },
});
