import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { SettleProductItem } from '#/features/order-services/settle/settleRecords';
import { TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

type Named = Pick<SettleProductItem, 'qualityName' | 'brandName'>;

/** A part's quality and brand. Either may be missing, and where both say the same it is said once. */
export const qualityText = ({ qualityName, brandName }: Named) =>
  qualityName && qualityName !== brandName ? `${qualityName}：${brandName || '--'}` : brandName || '--';

type Props = { product: Named; isMuted?: boolean };

export const QualityBox = ({ product, isMuted = false }: Props) => (
  <View style={styles.box}>
    <Text numberOfLines={1} style={[styles.text, isMuted ? styles.muted : null]}>
      {qualityText(product)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexShrink: 1,
    paddingHorizontal: getRealSize(10),
    borderWidth: 1,
    borderColor: ViewColor.COLOR_DCDEE0,
    borderRadius: getRealSize(4),
  },
  text: { fontSize: getRealSize(24), lineHeight: getRealSize(34), color: TextColor.REMARK_TEXT_DARK },
  muted: { color: TextColor.REMARK_TEXT_LIGHT },
});
