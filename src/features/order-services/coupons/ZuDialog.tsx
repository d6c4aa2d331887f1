/*
 * Lays out a sheet that slides in from the bottom: a head with title and cross, an optional line
 * about received coupons, the scrolling children and an optional button. It holds no state, so the
 * caller owns visible and has to turn it off in onDismiss. The head and foot stay in place while
 * the children scroll between them.
 */
import type { ReactNode } from 'react';
import { Image, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getRealDP, getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { MemberImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { ZuModal } from '#/ui/dialogs/ZuModal';
import { Text } from '#/ui/text/Text';

type Props = {
  title: string;
  visible: boolean;
  /**
   * Called by the cross and by the modal's own request to close. The button at the foot doesn't
   * call it, so onButtonPress must hide the sheet itself if it should close.
   */
  onDismiss: () => void;
  children?: ReactNode;
  /**
   * Goes to the ScrollView alone, so a minHeight or maxHeight given here bounds the list without
   * the head and foot.
   */
  scrollStyle?: StyleProp<ViewStyle>;
  /** Coupons that the user has just received. */
  count?: number;
  /** With it there is a button at the foot. */
  onButtonPress?: () => void;
  /**
   * Has no effect without onButtonPress.
   */
  buttonText?: string;
};

/** A sheet with a title over a list that scrolls. */
export const ZuDialog = ({
  title,
  visible,
  onDismiss,
  children,
  scrollStyle,
  count = 0,
  onButtonPress,
  buttonText = '确定',
}: Props) => (
  <ZuModal
    visible={visible}
    requestClose={onDismiss}
    direction="bottom"
    backdropOpacity={0.3}
    statusBarTranslucent={false}
    topSafeArea={false}
  >
    <View style={styles.sheet}>
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Touchable aria-label="关闭" onPress={onDismiss} style={styles.close}>
          <Image source={MemberImage.closeModal} style={styles.closePicture} />
        </Touchable>
      </View>
      {count > 0 ? (
        <Text numberOfLines={1} style={styles.count}>
          获得<Text style={styles.number}>{count}</Text>张商家优惠券，下次下单可以使用哦
        </Text>
      ) : null}
      <ScrollView style={scrollStyle}>{children}</ScrollView>
      {onButtonPress ? (
        <View style={styles.foot}>
          <ZuButton text={buttonText} onPress={onButtonPress} />
        </View>
      ) : null}
    </View>
  </ZuModal>
);

/**
 * Height of head and foot and the side of the cross's square, which gives a picture of 24 a press
 * area of 100.
 */
const HEAD = getRealSize(100);

/**
 * The cross is positioned absolutely so that it takes no room and the title stays centred across
 * the whole sheet.
 */
const styles = StyleSheet.create({
  sheet: {
    maxHeight: '100%',
    borderTopLeftRadius: getRealSize(30),
    borderTopRightRadius: getRealSize(30),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  head: { alignItems: 'center', justifyContent: 'center', height: HEAD },
  title: { fontSize: getRealSize(32), fontWeight: 'bold', color: TextColor.MAIN_TEXT },
  close: { position: 'absolute', right: 0, width: HEAD, height: HEAD, alignItems: 'center', justifyContent: 'center' },
  closePicture: { width: getRealSize(24), height: getRealSize(24), tintColor: TextColor.REMARK_TEXT_LIGHT },
  count: {
    paddingHorizontal: getRealSize(28),
    paddingBottom: getRealSize(20),
    fontSize: getRealDP(40),
    color: TextColor.KEY_TEXT,
  },
  number: { color: TextColor.PURE_RED_TEXT },
  foot: { alignItems: 'center', justifyContent: 'center', height: HEAD },
});
