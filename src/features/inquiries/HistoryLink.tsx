import { Image, StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { InquiryImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';

/** Opens what was said about a part before. */
export const HistoryLink = ({ onPress }: { onPress: () => void }) => (
  <Touchable style={styles.row} onPress={onPress}>
    <Text style={styles.text}>历史修改记录</Text>
    <Image source={InquiryImage.arrowRight} style={styles.arrow} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: getRealSize(88),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ViewColor.BRAND_GRAY_BORDER,
  },
  text: { fontSize: getRealSize(26), color: TextColor.REMARK_TEXT_DARK },
  arrow: { width: getRealSize(12), height: getRealSize(20) },
});
