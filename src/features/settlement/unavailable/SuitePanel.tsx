import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ImageBrowser } from '#/core/host/ImageBrowser';
import type { ProductNote } from '#/features/settlement/settle/productNotes';
import { TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';

/** What a kit held that can't be ordered any more. */
export const SuitePanel = ({ productSetName, productSetCode, productSetImgs = [], products = [] }: ProductNote) => (
  <View style={styles.panel}>
    <View style={styles.row}>
      <Text numberOfLines={1} style={[styles.text, styles.half]}>
        套件名称：{productSetName}
      </Text>
      <Text numberOfLines={1} style={[styles.text, styles.half]}>
        套件编码：{productSetCode}
      </Text>
    </View>
    <Text style={styles.text}>套件包含</Text>
    <View style={styles.pictures}>
      {productSetImgs.map((uri, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a picture can come twice
        <Touchable key={index} onPress={() => ImageBrowser.showImages(productSetImgs, index)} style={styles.frame}>
          <Image source={{ uri }} resizeMode="contain" style={styles.picture} />
        </Touchable>
      ))}
    </View>
    {products.map(({ productName, productCode, productCount = 0 }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a part can come twice
      <View key={index} style={styles.row}>
        <Text style={[styles.text, styles.part]}>
          {productName || '--'}（{productCode || '--'}）
        </Text>
        <Text style={styles.text}>x{productCount}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  panel: {
    gap: getRealSize(10),
    marginTop: getRealSize(12),
    padding: getRealSize(16),
    borderRadius: getRealSize(8),
    backgroundColor: ViewColor.CONTENT_GRAY,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: getRealSize(12) },
  text: { fontSize: getRealSize(24), lineHeight: getRealSize(34), color: TextColor.REMARK_TEXT_LIGHT },
  half: { flex: 1 },
  part: { flex: 1 },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: getRealSize(12) },
  frame: { width: '30%' },
  picture: { height: getRealSize(160) },
});
