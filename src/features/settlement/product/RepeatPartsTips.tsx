import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { OrderImage } from '#/theme/pictures';
import { Text } from '#/ui/text/Text';

export const RepeatPartsTips = () => (
  <View style={styles.row}>
    <Image source={OrderImage.repeatPartsIcon} style={styles.icon} />
    <Text style={styles.text}>该套件可能被重复选购，建议核对后下单</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(8), marginTop: getRealSize(12) },
  icon: { width: getRealSize(24), height: getRealSize(24) },
  text: { flexShrink: 1, fontSize: getRealSize(24), color: TextColor.REMARK_TEXT_LIGHT },
});
