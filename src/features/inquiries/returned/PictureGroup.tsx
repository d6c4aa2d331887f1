/*
 * Shows a titled box of square pictures, with room for further content below them. Pressing a
 * picture opens the host's image browser with the whole group, starting at the one pressed.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { styleConst } from '#/core/constants/styleConst';
import { getRealSize } from '#/core/device/size';
import { ImageBrowser } from '#/core/host/ImageBrowser';
import { TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';

/**
 * The title is also the accessibility label of each picture.
 */
type Props = { title: string; pictures: string[]; children?: ReactNode };

/** Pictures that were sent with the inquiry, four to a row. */
export const PictureGroup = ({ title, pictures, children }: Props) => {
  // The children go too: without pictures, neither the title nor the content below is drawn.
  if (pictures.length === 0) return null;
  return (
    <View style={styles.group}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.box}>
        <View style={styles.pictures}>
          {pictures.map((address, index) => (
            <Touchable
              // biome-ignore lint/suspicious/noArrayIndexKey: one picture can stand here twice
              key={`${index} ${address}`}
              accessibilityLabel={title}
              onPress={() => ImageBrowser.showImages(pictures, index)}
            >
              <Image source={{ uri: address }} resizeMode="cover" style={styles.picture} />
            </Touchable>
          ))}
        </View>
        {children}
      </View>
    </View>
  );
};

/**
 * Four squares take the screen width less 68 and 80, and three gaps of 16 add 48, which makes the
 * width less 100. Margins and padding leave the width less 88, so four fit and a fifth wraps.
 * Larger gaps or padding need a new sum here.
 */
const SIDE = (styleConst.DEVICE_WIDTH - getRealSize(68)) / 4 - getRealSize(20);

const styles = StyleSheet.create({
  group: { marginHorizontal: getRealSize(24), marginTop: getRealSize(20), gap: getRealSize(12) },
  title: { fontSize: getRealSize(28), fontWeight: '500', color: TextColor.MAIN_TEXT },
  box: {
    gap: getRealSize(16),
    padding: getRealSize(20),
    borderRadius: getRealSize(16),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: getRealSize(16) },
  picture: { width: SIDE, height: SIDE, borderRadius: getRealSize(8) },
});
