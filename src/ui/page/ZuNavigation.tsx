import type { ReactNode } from 'react';
import { Image, type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { styleConst } from '#/core/constants/styleConst';
import { getRealSize } from '#/core/device/size';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { mediumFontFamily } from '#/theme/fonts';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';

export type ZuNavigationProps = {
  navigation: Pick<NavigationProp, 'goBack'>;
  navigationTitle: ReactNode;
  /** Stands in place of the back button. */
  leftNavigationSection?: ReactNode;
  rightNavigationSection?: ReactNode;
  /** Stands in place of going back. */
  navigationGoBack?: (() => void) | undefined;
  style?: StyleProp<ViewStyle>;
  navigationTitleStyle?: StyleProp<TextStyle>;
  backIconStyle?: StyleProp<ImageStyle>;
  isShowShadow?: boolean;
  leftAccessibilityLabel?: string;
  titleAccessibilityLabel?: string;
};

/** The title bar at the top of a screen. */
export const ZuNavigation = ({
  navigation,
  navigationTitle,
  leftNavigationSection,
  rightNavigationSection,
  navigationGoBack,
  style,
  navigationTitleStyle,
  backIconStyle,
  isShowShadow = false,
  leftAccessibilityLabel,
  titleAccessibilityLabel,
}: ZuNavigationProps) => (
  <View>
    <View style={[styles.bar, style]}>
      <View style={styles.left}>
        {leftNavigationSection ?? (
          <Touchable
            accessibilityLabel={leftAccessibilityLabel || '返回'}
            activeOpacity={0.8}
            hitSlop={{ left: getRealSize(24) }}
            onPress={() => (navigationGoBack ? navigationGoBack() : navigation.goBack())}
            style={styles.back}
          >
            <Image source={CommonImage.toolBarBack} resizeMode="contain" style={[styles.backIcon, backIconStyle]} />
          </Touchable>
        )}
      </View>
      <View style={styles.center}>
        {typeof navigationTitle === 'string' ? (
          <Text
            accessibilityRole="header"
            accessibilityLabel={titleAccessibilityLabel || undefined}
            numberOfLines={1}
            style={[styles.title, navigationTitleStyle]}
          >
            {navigationTitle}
          </Text>
        ) : (
          navigationTitle
        )}
      </View>
      <View style={styles.right}>{rightNavigationSection}</View>
    </View>
    {isShowShadow ? <Image source={CommonImage.lineShadow} resizeMode="stretch" style={styles.shadow} /> : null}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    height: getRealSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: ViewColor.DEFAULT_BACKGROUND,
  },
  left: { position: 'absolute', left: getRealSize(24), width: getRealSize(84), zIndex: 1 },
  back: { height: getRealSize(88), justifyContent: 'center', alignItems: 'flex-start' },
  backIcon: { width: getRealSize(38), height: getRealSize(38) },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: {
    maxWidth: getRealSize(450),
    fontSize: getRealSize(36),
    fontFamily: mediumFontFamily,
    color: TextColor.MAIN_TEXT,
  },
  right: {
    position: 'absolute',
    right: getRealSize(24),
    width: getRealSize(240),
    alignItems: 'flex-end',
    zIndex: 1,
    pointerEvents: 'box-none',
  },
  shadow: { width: styleConst.DEVICE_WIDTH, height: 1 },
});
