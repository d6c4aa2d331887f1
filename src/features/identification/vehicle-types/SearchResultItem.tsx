import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { openHostPage } from '#/core/navigation/hostPages';
import type { OeCarType } from '#/features/identification/epcService';
import { TextColor, ViewColor } from '#/theme/palette';
import { InquiryImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { PositionBadge } from '#/ui/text/PositionBadge';
import { Text } from '#/ui/text/Text';

const toCarEpcImg = ({ sent }: OeCarType) => openHostPage('jyinquiry/epcImage', { item: sent });

/** A vehicle type that uses the part, with the way to the picture that shows where. */
export const SearchResultItem = ({ position, type }: { position: number; type: OeCarType }) => (
  <View style={styles.row}>
    <PositionBadge position={position} />
    <View style={styles.texts}>
      <Text style={styles.model} numberOfLines={1}>{`车型：${type.epcModelName || '--'}`}</Text>
      <Text style={styles.text} numberOfLines={1}>{`4S价格：${type.price4s || '--'}`}</Text>
      <Text style={styles.text} numberOfLines={1}>{`备注：${type.info || '--'}`}</Text>
    </View>
    <Touchable accessibilityLabel="查看EPC图" style={styles.epc} onPress={() => toCarEpcImg(type)}>
      <Image source={InquiryImage.epcMark} style={styles.mark} resizeMode="contain" />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(20),
    height: getRealSize(160),
    paddingLeft: getRealSize(28),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: ViewColor.BRAND_GRAY_BORDER,
  },
  texts: { flex: 1, gap: getRealSize(8) },
  model: { fontSize: getRealSize(28), color: TextColor.MAIN_TEXT },
  text: { fontSize: getRealSize(26), color: TextColor.REMARK_TEXT_DARK },
  epc: { width: getRealSize(125), height: '100%', alignItems: 'center', justifyContent: 'center' },
  mark: { width: getRealSize(48), height: getRealSize(48) },
});
