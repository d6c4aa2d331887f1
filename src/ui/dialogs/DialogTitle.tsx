import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

export type DialogTitleProps = {
  title?: string | undefined;
  titleImage?: ImageSourcePropType | undefined;
  titleImageStyle?: StyleProp<ImageStyle>;
};

type Props = DialogTitleProps & { style?: StyleProp<ViewStyle> };

/** The title of a message dialog, with a small picture before it if there is one. It is as wide as its place. */
export const DialogTitle = ({ title, titleImage, titleImageStyle, style }: Props) =>
  title ? (
    <View style={[styles.row, style]}>
      {titleImage ? <Image source={titleImage} style={[styles.picture, titleImageStyle]} /> : null}
      <Text style={styles.title}>{title}</Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: getRealSize(50),
  },
  picture: { width: getRealSize(36), height: getRealSize(36), marginRight: getRealSize(8) },
  title: {
    flexShrink: 1,
    fontSize: getRealSize(34),
    fontWeight: '500',
    textAlign: 'center',
    color: TextColor.MAIN_TEXT,
  },
});
