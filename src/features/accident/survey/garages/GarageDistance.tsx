import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Text } from '#/ui/text/Text';
import type { GarageInfo } from './garageService';

/** How far a garage is from the place that it was looked for from. */
export const GarageDistance = ({ garage: { distance } }: { garage: GarageInfo }) =>
  distance === undefined ? null : (
    <View style={styles.distance}>
      <Image source={CommonImage.distance} style={styles.icon} />
      <Text style={styles.text}>{`${distance}KM`}</Text>
    </View>
  );

const styles = StyleSheet.create({
  distance: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(6) },
  icon: { width: getRealSize(24), height: getRealSize(24) },
  text: { fontSize: getRealSize(24), lineHeight: getRealSize(40), color: TextColor.COLOR_969799 },
});
