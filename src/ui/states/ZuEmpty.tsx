import type { ReactNode } from 'react';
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
import { keyMirror } from '#/core/constants/keyMirror';
import { ifIphoneX } from '#/core/device/insets';
import { getRealSize } from '#/core/device/size';
import { ButtonColor, TextColor, ViewColor } from '#/theme/palette';
import { EmptyImage, GoodInfoImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { Gradient } from '#/ui/pictures/Gradient';
import { Text } from '#/ui/text/Text';
import { standIns } from './standIns';

export const EmptyType = keyMirror('NO_DATA', 'AFTER_ORDER', 'FOLLOW', 'NET_ERROR', 'ADDRESS', 'NORMAL', 'LOADING');

const pictures: Record<keyof typeof EmptyType, keyof typeof EmptyImage> = {
  NO_DATA: standIns.empty.emptyImgKey,
  NORMAL: standIns.empty.emptyImgKey,
  NET_ERROR: standIns.offline.emptyImgKey,
  LOADING: standIns.loading.emptyImgKey,
  ADDRESS: 'queltoLocationError',
  AFTER_ORDER: 'queltoFollow',
  FOLLOW: 'queltoFollow',
};

type Props = {
  emptyType?: keyof typeof EmptyType;
  /** Stands in place of the kind's own picture. */
  emptyImg?: ImageSourcePropType | undefined;
  emptyText?: string;
  /** Stands in place of the text. */
  customContent?: ReactNode;
  buttonText?: string;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  emptyImgStyle?: StyleProp<ImageStyle>;
  customEmptyTextStyle?: StyleProp<TextStyle>;
  customButtonTextStyle?: StyleProp<TextStyle>;
  customButtonContainerStyle?: StyleProp<ViewStyle>;
};

/** The older empty state: its kind picks the picture and the button. */
export const ZuEmpty = ({
  emptyType = 'NO_DATA',
  emptyImg,
  emptyText = standIns.empty.title,
  customContent,
  buttonText = '',
  onPress,
  containerStyle,
  emptyImgStyle,
  customEmptyTextStyle,
  customButtonTextStyle,
  customButtonContainerStyle,
}: Props) => {
  const hasFailed = emptyType === EmptyType.NET_ERROR;
  return (
    <View style={[styles.container, { paddingTop: ifIphoneX(105, 85) }, containerStyle]}>
      <Image
        source={emptyImg ?? EmptyImage[pictures[emptyType]]}
        resizeMode="stretch"
        style={[styles.picture, emptyImgStyle]}
      />
      {customContent ?? (
        <Text style={[styles.text, customEmptyTextStyle]}>{hasFailed ? standIns.offline.title : emptyText}</Text>
      )}
      {hasFailed ? (
        <Touchable onPress={onPress} hitSlop={touchReach(41)} style={styles.refresh}>
          <Gradient colors={ButtonColor.SHADE} style={styles.refreshFace}>
            <Text style={[styles.refreshText, customButtonTextStyle]}>{buttonText || standIns.offline.btnText}</Text>
          </Gradient>
        </Touchable>
      ) : null}
      {!hasFailed && buttonText ? (
        <Touchable onPress={onPress} hitSlop={touchReach(35)} style={[styles.outlined, customButtonContainerStyle]}>
          <Text style={[styles.outlinedText, customButtonTextStyle]}>{buttonText}</Text>
          {emptyType === EmptyType.FOLLOW ? <Image source={GoodInfoImage.arrowRed} style={styles.arrow} /> : null}
        </Touchable>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center' },
  picture: { width: getRealSize(320), height: getRealSize(240) },
  text: { marginTop: 20, fontSize: 14, color: TextColor.REMARK_TEXT_LIGHT },
  refresh: { marginTop: 31 },
  refreshFace: { width: 172, height: 41, borderRadius: 20.5, alignItems: 'center', justifyContent: 'center' },
  refreshText: { fontSize: 14, color: TextColor.TITLE_WHITE },
  outlined: {
    marginTop: 30,
    width: 105,
    height: 35,
    borderRadius: 18,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: ButtonColor.GRAY_LINT,
    backgroundColor: ViewColor.ZU_WHITE,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  outlinedText: { fontSize: 13, color: TextColor.MAIN_TEXT },
  arrow: { width: getRealSize(16), height: getRealSize(28), marginLeft: getRealSize(10) },
});
