import { Image, StyleSheet, View } from 'react-native';
import { YUAN } from '#/core/constants/texts';
import { getRealDP, getRealSize } from '#/core/device/size';
import { toCents, toYuan } from '#/core/format/money';
import type { ActivityProductGroup } from '#/features/order-services/settle/settleRecords';
import { ProductItem } from '#/features/settlement/product/ProductItem';
import { noNote, type ProductNotes } from '#/features/settlement/settle/productNotes';
import { TextColor } from '#/theme/palette';
import { InquiryImage } from '#/theme/pictures';
import { Text } from '#/ui/text/Text';

type Props = { activityItem: ActivityProductGroup; notes: ProductNotes };

/** Parts in full, under the promotion of their store that they share. */
export const ExpandProductItems = ({ activityItem: { storeActivityItem, productItems }, notes }: Props) => (
  <View style={storeActivityItem ? styles.joined : null}>
    {storeActivityItem ? (
      <View style={styles.banner}>
        <Image source={InquiryImage.storeActivityLeftIcon} style={styles.icon} />
        <Text numberOfLines={1} style={styles.text}>
          已参与{storeActivityItem.desc}，已优惠
          <Text style={styles.saved}>
            {YUAN}
            {storeActivityItem.discountAmount === undefined
              ? 0
              : toYuan(toCents(storeActivityItem.discountAmount)).toFixed(2)}
          </Text>
          元
        </Text>
      </View>
    ) : null}
    {productItems.map((product, index) => (
      <ProductItem
        key={product.settleItemId || index}
        product={product}
        note={notes.get(product.productId ?? '') ?? noNote}
        hasStoreActivity={storeActivityItem !== undefined}
        isLastOfGroup={index === productItems.length - 1}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  // Room for the line that joins them.
  joined: { paddingLeft: getRealDP(26) },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(8),
    height: getRealSize(56),
    marginTop: getRealSize(12),
    marginLeft: -getRealDP(26),
  },
  icon: { width: getRealSize(32), height: getRealSize(32) },
  text: { flexShrink: 1, fontSize: getRealSize(24), color: TextColor.MAIN_TEXT },
  saved: { color: TextColor.RAD_TEXT },
});
