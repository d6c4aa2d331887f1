import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage, SettingImage } from '#/theme/pictures';
import { Text } from '#/ui/text/Text';

/** The pin's picture ends with its shadow. */
export const TIP_FROM_BOTTOM = getRealSize(6);

/** The pin, under the name of the place where it stands. */
export const MapMarker = ({ title }: { title?: string | undefined }) => (
  <>
    {title ? (
      <>
        <View style={styles.bubble}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        </View>
        <Image source={SettingImage.triangle} style={styles.triangle} />
      </>
    ) : null}
    <Image source={CommonImage.location} style={styles.pin} />
  </>
);

const styles = StyleSheet.create({
  bubble: {
    maxWidth: getRealSize(600),
    paddingHorizontal: getRealSize(24),
    paddingVertical: getRealSize(14),
    borderRadius: getRealSize(16),
    backgroundColor: ViewColor.ZU_WHITE,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.2)',
  },
  title: { fontSize: getRealSize(26), color: TextColor.MAIN_TEXT },
  triangle: { width: getRealSize(24), height: getRealSize(12) },
  pin: { width: getRealSize(75), height: getRealSize(85) },
});
