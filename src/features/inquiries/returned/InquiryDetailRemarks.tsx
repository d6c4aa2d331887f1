/*
 * Draws a titled remark with its pictures below, in the style that the result cards use.
 */
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { PartPictures, picturesOf } from '#/features/inquiries/PartPictures';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

/**
 * The remark is printed as it comes, so a caller without words passes a placeholder, as
 * InquiryDetailItemCard does with 无. Leaving out remarkImages means no pictures.
 */
type Props = { remarkTitle: string; remark: string; remarkImages?: string[] };

/** What somebody said about a part, with pictures. */
export const InquiryDetailRemarks = ({ remarkTitle, remark, remarkImages = [] }: Props) => (
  <View style={styles.remark}>
    <Text style={styles.text}>{`${remarkTitle}：${remark}`}</Text>
    <PartPictures pictures={picturesOf(remarkImages)} />
  </View>
);

const styles = StyleSheet.create({
  remark: { gap: getRealSize(12) },
  text: { fontSize: getRealSize(26), lineHeight: getRealSize(38), color: TextColor.REMARK_TEXT_DARK },
});
