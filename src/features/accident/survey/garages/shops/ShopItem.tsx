import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { UNKNOWN } from '#/features/accident/caseTexts';
import { addressParts, GarageAddress } from '#/features/accident/survey/garages/GarageAddress';
import { GarageDistance } from '#/features/accident/survey/garages/GarageDistance';
import { GarageTitle } from '#/features/accident/survey/garages/GarageTitle';
import type { GarageInfo } from '#/features/accident/survey/garages/garageService';
import { TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

/** A garage that a surveyor may look up: where it is, and which cars it repairs. */
export const ShopItem = ({ shop }: { shop: GarageInfo }) => (
  <View style={styles.card}>
    <GarageTitle name={shop.garageName} level={shop.garageLevel}>
      <GarageDistance garage={shop} />
    </GarageTitle>
    <GarageAddress label="地址：" parts={addressParts(shop)} />
    <Text style={styles.brands}>
      {`支持品牌：${shop.brandList?.map(({ brandName }) => brandName).join('、') ?? UNKNOWN}`}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: getRealSize(12),
    marginBottom: getRealSize(20),
    padding: getRealSize(24),
    borderRadius: getRealSize(16),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  brands: { fontSize: getRealSize(24), lineHeight: getRealSize(36), color: TextColor.COLOR_646566 },
});
