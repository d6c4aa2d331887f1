import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { EmptyImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { Text } from '#/ui/text/Text';

type Props = {
  emptyImgKey?: keyof typeof EmptyImage | undefined;
  /** Used when no picture is named. */
  imgSource?: ImageSourcePropType;
  title?: string | undefined;
  subTitle?: string;
  /** The end of the second line, which makes the line a press target. */
  subTouchTitle?: string;
  subTouchTitleOnPress?: () => void;
  btnText?: string | undefined;
  onPress?: (() => void) | undefined;
  linearColors?: readonly string[];
  style?: StyleProp<ViewStyle>;
  imgStyle?: StyleProp<ImageStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
  subTouchTitleStyle?: StyleProp<TextStyle>;
  btnStyle?: StyleProp<TextStyle>;
};

/** Stands in for a page's content: a picture, what is the matter, and what can be done. */
export const ZuEmptyV2 = ({
  emptyImgKey,
  imgSource,
  title,
  subTitle,
  subTouchTitle,
  subTouchTitleOnPress,
  btnText,
  onPress,
  linearColors,
  style,
  imgStyle,
  titleStyle,
  subTitleStyle,
  subTouchTitleStyle,
  btnStyle,
}: Props) => {
  const picture = (emptyImgKey && EmptyImage[emptyImgKey]) ?? imgSource ?? EmptyImage.queltoError;
  const secondLine = subTitle ? (
    <Text style={[styles.subTitle, subTitleStyle]}>
      {subTitle}
      {subTouchTitle ? <Text style={subTouchTitleStyle}>{subTouchTitle}</Text> : null}
    </Text>
  ) : null;

  return (
    <View style={[styles.container, style]}>
      <Image source={picture} resizeMode="stretch" style={[styles.picture, imgStyle]} />
      {title ? <Text style={[styles.title, subTitle ? styles.mainTitle : null, titleStyle]}>{title}</Text> : null}
      {secondLine && subTouchTitle ? (
        <Touchable onPress={subTouchTitleOnPress} style={styles.touchLine}>
          {secondLine}
        </Touchable>
      ) : (
        secondLine
      )}
      {btnText ? (
        <ZuButton text={btnText} onPress={onPress} linearColors={linearColors} style={[styles.button, btnStyle]} />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  container: {
    flex: 1,
    alignItems: 'center',
    paddingTop: getRealSize(300),
    paddingHorizontal: getRealSize(40),
    backgroundColor: ViewColor.DEFAULT_BACKGROUND,
  },
  picture: { width: getRealSize(300), height: getRealSize(220) },
  title: {
    marginTop: getRealSize(20),
    fontSize: getRealSize(28),
    lineHeight: getRealSize(42),
    textAlign: 'center',
    color: TextColor.REMARK_TEXT_DARK,
  },
  mainTitle: { fontSize: getRealSize(30), color: TextColor.MAIN_TEXT },
  subTitle: {
    marginTop: getRealSize(8),
    fontSize: getRealSize(24),
    lineHeight: getRealSize(36),
    textAlign: 'center',
    color: TextColor.REMARK_TEXT_DARK,
  },
  touchLine: { minHeight: getRealSize(88) },
  button: {
    width: getRealSize(200),
    height: getRealSize(60),
    marginTop: getRealSize(50),
    borderRadius: getRealSize(30),
    fontSize: getRealSize(26),
    color: TextColor.TITLE_WHITE,
  },
});
