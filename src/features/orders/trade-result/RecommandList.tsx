import { Image, StyleSheet, View } from 'react-native';
import { ListEndText } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { PartNumber } from '#/ui/part-number/PartNumber';
import { Text } from '#/ui/text/Text';
import type { HotSaleProduct } from './hotSaleService';

type Props = { navigation: Pick<NavigationProp, 'navigate'>; products: HotSaleProduct[] };

const SHOWN = 4;

/** A few products that sell well, two in a row. */
export const RecommandList = ({ navigation, products }: Props) => {
  if (products.length === 0) return null;
  const shown = products.slice(0, SHOWN);
  return (
    <>
      <View style={[styles.line, styles.head]}>
        <View style={styles.headRule} />
        <Text style={styles.headText}>更多推荐</Text>
        <View style={styles.headRule} />
      </View>
      <View style={styles.grid}>
        {shown.map((product, index) => (
          <Touchable
            // biome-ignore lint/suspicious/noArrayIndexKey: a product may come without an id, and the cards stay as they are
            key={index}
            onPress={() => navigation.navigate('ProductDetail', { productId: product.productId })}
            style={[styles.slot, styles.card]}
          >
            <Image source={{ uri: product.imageUri }} resizeMode="stretch" style={styles.picture} />
            <Text numberOfLines={2} style={styles.name}>{` ${product.productName}`}</Text>
            <PartNumber
              brandNumber={product.partNumber}
              originalNumbers={product.originalParts}
              textStyle={styles.number}
              containerStyle={styles.numbers}
            />
            <Text style={styles.price}>
              {`¥${product.price} `}
              <Text style={styles.tax}> (含税价)</Text>
            </Text>
          </Touchable>
        ))}
        {shown.length % 2 ? <View style={styles.slot} /> : null}
      </View>
      <View style={[styles.line, styles.foot]}>
        <View style={styles.footRule} />
        <Text style={styles.footText}>{ListEndText.ON_BOTTOM}</Text>
        <View style={styles.footRule} />
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  head: { marginTop: getRealSize(46), marginBottom: getRealSize(30) },
  headRule: { width: getRealSize(22), height: getRealSize(2), backgroundColor: TextColor.MAIN_TEXT },
  headText: {
    marginHorizontal: getRealSize(16),
    fontSize: getRealSize(30),
    fontWeight: 'bold',
    color: TextColor.MAIN_TEXT,
  },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    paddingVertical: getRealSize(10),
  },
  slot: { width: getRealSize(350), height: getRealSize(550), marginBottom: getRealSize(15) },
  card: {
    justifyContent: 'space-between',
    paddingBottom: getRealSize(16),
    borderRadius: getRealSize(12),
    overflow: 'hidden',
    backgroundColor: ViewColor.ZU_WHITE,
  },
  // Its ground shows where a product has no picture.
  picture: { width: getRealSize(350), height: getRealSize(350), backgroundColor: ViewColor.SPLIT_LINE },
  name: {
    paddingHorizontal: getRealSize(20),
    fontSize: getRealSize(22),
    lineHeight: getRealSize(30),
    color: TextColor.MAIN_TEXT,
  },
  numbers: { paddingHorizontal: getRealSize(20) },
  number: { fontSize: getRealSize(20), color: TextColor.REMARK_TEXT_LIGHT },
  price: { paddingHorizontal: getRealSize(20), fontSize: getRealSize(28), color: TextColor.RED_TEXT },
  tax: { fontSize: getRealSize(20), color: TextColor.REMARK_TEXT_LIGHT },
  foot: { marginTop: getRealSize(8), marginBottom: getRealSize(150) },
  footRule: { width: getRealSize(50), height: 1, backgroundColor: TextColor.REMARK_TEXT_LIGHT },
  footText: { marginHorizontal: getRealSize(16), fontSize: getRealSize(24), color: TextColor.REMARK_TEXT_LIGHT },
});
