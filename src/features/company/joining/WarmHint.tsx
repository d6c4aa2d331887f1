import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Text } from '#/ui/text/Text';

/** What a user should know before going on. */
export const WarmHint = ({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.strip, style]}>
    <Image source={CommonImage.warmIcon} resizeMode="contain" style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(12),
    paddingHorizontal: getRealSize(28),
    paddingVertical: getRealSize(18),
    backgroundColor: TextColor.YELLOW_FFF1E4,
  },
  icon: { width: getRealSize(32), height: getRealSize(32) },
  text: { flex: 1, fontSize: getRealSize(26), lineHeight: getRealSize(36), color: TextColor.DARK_YELLOW },
});
