import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { EpcBrandInfo } from '#/features/identification/epcService';
import { TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { Placeholder } from '#/ui/states/Placeholder';
import { Text } from '#/ui/text/Text';

export type BrandLoading = { hasFailed: boolean; onRefresh: () => void };
type Props = BrandLoading & { data: EpcBrandInfo[] | undefined; onClick: (brand: EpcBrandInfo) => void };

/** The brands whose part numbers the catalogue knows. */
export const EpcPartsNumberBrandList = ({ data, hasFailed, onRefresh, onClick }: Props) => (
  <View style={styles.card}>
    <Text style={styles.title}>请先选择品牌</Text>
    <Placeholder
      isLoading={!data && !hasFailed}
      isError={!data}
      isEmpty={data?.length === 0}
      onRefresh={onRefresh}
      style={styles.brands}
    >
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.grid}>
          {data?.map((brand) => (
            <Touchable key={brand.brandId} style={styles.brand} onPress={() => onClick(brand)}>
              <Image source={{ uri: brand.brandLogoUrl ?? undefined }} style={styles.logo} resizeMode="stretch" />
              <Text style={styles.name} numberOfLines={1}>
                {brand.brandName}
              </Text>
            </Touchable>
          ))}
        </View>
        <Text style={styles.end}>—— 已加载完全部品牌 ——</Text>
      </ScrollView>
    </Placeholder>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flex: 1,
    marginHorizontal: getRealSize(24),
    borderRadius: getRealSize(16),
    backgroundColor: ViewColor.ZU_WHITE,
    overflow: 'hidden',
  },
  title: {
    paddingTop: getRealSize(28),
    paddingHorizontal: getRealSize(28),
    paddingBottom: getRealSize(12),
    fontSize: getRealSize(30),
    fontWeight: '500',
    color: TextColor.MAIN_TEXT,
  },
  brands: { backgroundColor: ViewColor.ZU_WHITE },
  content: { paddingBottom: getRealSize(32) },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  brand: { width: '20%', alignItems: 'center', paddingVertical: getRealSize(20), gap: getRealSize(12) },
  logo: { width: getRealSize(60), height: getRealSize(60) },
  name: { maxWidth: '92%', fontSize: getRealSize(24), color: TextColor.MAIN_TEXT },
  end: {
    paddingTop: getRealSize(24),
    fontSize: getRealSize(24),
    textAlign: 'center',
    color: TextColor.REMARK_TEXT_LIGHT,
  },
});
