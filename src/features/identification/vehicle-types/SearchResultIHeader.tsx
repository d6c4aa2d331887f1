import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { OeSearchResult } from '#/features/identification/epcService';
import { TextColor, ViewColor } from '#/theme/palette';
import { EmptyImage } from '#/theme/pictures';
import { Text } from '#/ui/text/Text';

type Props = { part: OeSearchResult; carLogo: string; isFirst: boolean };

/** A part that the catalogue knows under the number. */
export const SearchResultIHeader = ({ part, carLogo, isFirst }: Props) => (
  <View>
    {isFirst ? null : <View style={styles.gap} />}
    <View style={styles.header}>
      <Image source={{ uri: carLogo }} style={styles.logo} resizeMode="stretch" />
      <View style={styles.texts}>
        <Text style={styles.partNumber} numberOfLines={1}>
          {part.oeCode}
        </Text>
        {part.oeName ? (
          <Text style={styles.name} numberOfLines={1}>
            {part.oeName}
          </Text>
        ) : null}
      </View>
    </View>
    {part.cartTypes?.length ? null : (
      <View style={styles.nothing}>
        <Image source={EmptyImage.partsEmpty} style={styles.picture} resizeMode="contain" />
        <Text style={styles.name}>未查到此配件</Text>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  gap: { height: getRealSize(24), backgroundColor: ViewColor.DEFAULT_BACKGROUND },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(20),
    height: getRealSize(120),
    paddingHorizontal: getRealSize(28),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: ViewColor.BRAND_GRAY_BORDER,
  },
  logo: { width: getRealSize(76), height: getRealSize(76) },
  texts: { flex: 1, gap: getRealSize(6) },
  partNumber: { fontSize: getRealSize(32), fontWeight: '500', color: TextColor.MAIN_TEXT },
  name: { fontSize: getRealSize(26), color: TextColor.REMARK_TEXT_LIGHT },
  nothing: { alignItems: 'center', gap: getRealSize(12), paddingVertical: getRealSize(40) },
  picture: { width: getRealSize(300), height: getRealSize(220) },
});
