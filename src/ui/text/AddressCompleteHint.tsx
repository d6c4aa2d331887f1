import { Image, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { SettingColor } from '#/theme/palette';
import { SettingImage } from '#/theme/pictures';
import { Text } from './Text';

type Props = { text?: string; textStyle?: StyleProp<TextStyle>; containerStyle?: StyleProp<ViewStyle> };

/** Warns below an address that a driver may not find. */
export const AddressCompleteHint = ({ text = '该地址可能定位不准，请完善地址', textStyle, containerStyle }: Props) => (
  <View style={[styles.row, containerStyle]}>
    <Image source={SettingImage.warnIcon} style={styles.icon} />
    <Text style={[styles.text, textStyle]}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: getRealSize(26), height: getRealSize(26), marginRight: getRealSize(8) },
  text: { flexShrink: 1, fontSize: getRealSize(24), color: SettingColor.ADDRESS_HINT_TEXT },
});
