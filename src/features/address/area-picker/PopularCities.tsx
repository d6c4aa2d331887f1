import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { AreaInfoItem } from '#/services/addressService';
import { TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';

/** "北京市" is known as 北京; a name of two characters stays whole. */
const handleString = (name: string) => (name.length > 2 ? name.replace(/市$/, '') : name);

type Props = { cities: AreaInfoItem[]; onPress: (city: AreaInfoItem) => void };

/** Short cuts above the provinces. */
export const PopularCities = ({ cities, onPress }: Props) => (
  <View style={styles.block}>
    <Text style={styles.title}>热门城市</Text>
    <View style={styles.cities}>
      {cities.map((city) => (
        <View key={city.geoId} style={styles.cell}>
          <Touchable isPreventDouble={false} onPress={() => onPress(city)} style={styles.city}>
            <Text numberOfLines={1} style={styles.name}>
              {handleString(city.geoName)}
            </Text>
          </Touchable>
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { paddingHorizontal: getRealSize(20), paddingTop: getRealSize(24) },
  title: { marginHorizontal: getRealSize(12), fontSize: getRealSize(24), color: TextColor.REMARK_TEXT_LIGHT },
  cities: { flexDirection: 'row', flexWrap: 'wrap', marginTop: getRealSize(8) },
  cell: { width: '25%', padding: getRealSize(12) },
  city: {
    minWidth: getRealSize(121),
    height: getRealSize(60),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: getRealSize(8),
    borderRadius: getRealSize(30),
    backgroundColor: ViewColor.DEFAULT_BACKGROUND,
  },
  name: { fontSize: getRealSize(26), color: TextColor.MAIN_TEXT },
});
