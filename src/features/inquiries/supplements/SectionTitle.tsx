import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { Gradient } from '#/ui/pictures/Gradient';
import { Text } from '#/ui/text/Text';

/** Above the parts that the decoders asked about. */
export const AskedPartsTitle = ({ count }: { count: number }) => (
  <View style={styles.row}>
    <Text style={styles.title}>待补充配件</Text>
    <Text style={styles.text}>
      {'（您需要补充以下\u00A0'}
      <Text style={styles.count}>{count}</Text>
      {'\u00A0个配件信息)'}
    </Text>
  </View>
);

export const OtherPartsTitle = () => (
  <Gradient colors={['#A0A0B6', '#BBBACD']} style={[styles.row, styles.band]}>
    <Text style={[styles.title, styles.onBand]}>其他配件</Text>
    <Text style={[styles.text, styles.onBand]}>（可补充，非必填）</Text>
  </Gradient>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    marginHorizontal: getRealSize(24),
    marginBottom: getRealSize(16),
    paddingVertical: getRealSize(8),
  },
  band: { paddingHorizontal: getRealSize(24), paddingVertical: getRealSize(12), borderRadius: getRealSize(12) },
  title: { fontSize: getRealSize(30), fontWeight: '500', color: TextColor.MAIN_TEXT },
  text: { fontSize: getRealSize(24), color: TextColor.REMARK_TEXT_DARK },
  count: { color: TextColor.RAD_TEXT },
  onBand: { color: TextColor.WHITE_TEXT },
});
