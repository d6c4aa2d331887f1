import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { ProductNote } from '#/features/settlement/settle/productNotes';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { InquiryPictrue } from './InquiryPictrue';

/** What the seller says and shows of a part. */
export const SellerRemark = ({ descriptions, imageAndDescInfos = [] }: ProductNote) =>
  descriptions || imageAndDescInfos.length > 0 ? (
    <View style={styles.row}>
      <Text style={styles.text}>商家备注：</Text>
      <Text numberOfLines={5} style={[styles.text, styles.remark]}>
        <InquiryPictrue imageAndDescInfos={imageAndDescInfos} />
        {descriptions ? ` ${descriptions}` : null}
      </Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: getRealSize(12) },
  text: { fontSize: getRealSize(24), lineHeight: getRealSize(36), color: TextColor.REMARK_TEXT_DARK },
  remark: { flex: 1 },
});
