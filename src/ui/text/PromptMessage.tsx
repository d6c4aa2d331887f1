import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ACCENT } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Text } from './Text';

/** A tip across the screen. */
export const PromptMessage = ({ message }: { message: string }) => (
  <View style={styles.bar}>
    <Image source={CommonImage.bellIcon} style={styles.bell} />
    <Text numberOfLines={2} style={styles.message}>
      {message}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: getRealSize(24),
    paddingVertical: getRealSize(16),
    backgroundColor: '#FEEFD8',
  },
  bell: { width: getRealSize(32), height: getRealSize(32), marginRight: getRealSize(8) },
  message: { flex: 1, fontSize: getRealSize(28), color: ACCENT },
});
