import type { ReactNode } from 'react';
import { SafeAreaView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DeviceUtil } from '#/core/device/DeviceUtil';
import { getStatusBarHeight } from '#/core/device/insets';
import { ViewColor } from '#/theme/palette';
import { Dialog, type DialogProps } from './Dialog';
import { type MotionName, motions } from './motions';

const placements = {
  top: { justifyContent: 'flex-start', alignItems: 'stretch' },
  // What shrinks where there is little room ends below the status bar.
  bottom: { justifyContent: 'flex-end', alignItems: 'stretch', paddingTop: getStatusBarHeight() },
  left: { justifyContent: 'flex-start', alignItems: 'flex-start' },
  right: { justifyContent: 'flex-start', alignItems: 'flex-end' },
  center: { justifyContent: 'center', alignItems: 'center' },
  none: { justifyContent: 'flex-start' },
} satisfies Record<string, ViewStyle>;

export type ZuModalProps = Omit<
  DialogProps,
  'onRequestClose' | 'onPressShade' | 'shadeStyle' | 'contentStyle' | 'motion' | 'statusBar'
> & {
  children?: ReactNode;
  requestClose?: (() => void) | undefined;
  animationType?: MotionName | 'none' | undefined;
  direction?: keyof typeof placements | undefined;
  hideWhenBackdropPress?: boolean | undefined;
  hideWhenAndroidBack?: boolean | undefined;
  backdropOpacity?: number | undefined;
  /** Milliseconds that the backdrop takes to fade on closing. */
  backdropTransitionOutTiming?: number | undefined;
  statusBarTranslucent?: boolean | undefined;
  style?: StyleProp<ViewStyle>;
  safeAreaStyle?: StyleProp<ViewStyle>;
  topSafeArea?: boolean | undefined;
  bottomSafeArea?: boolean | undefined;
};

/** Any content over the screen. It never closes itself: its owner does, when `requestClose` asks for it. */
export const ZuModal = ({
  children,
  requestClose,
  animationType = 'slideUp',
  direction = 'center',
  avoidKeyboard = true,
  hideWhenBackdropPress = true,
  hideWhenAndroidBack = true,
  backdropOpacity = 0.5,
  backdropTransitionOutTiming = 0,
  statusBarTranslucent = true,
  style,
  safeAreaStyle,
  topSafeArea = true,
  bottomSafeArea = true,
  ...dialog
}: ZuModalProps) => (
  <Dialog
    testID="modal"
    {...dialog}
    avoidKeyboard={avoidKeyboard}
    motion={animationType in motions ? (animationType as MotionName) : 'slideUp'}
    statusBar={statusBarTranslucent ? 'covered' : 'tinted'}
    shadeStyle={{ backgroundColor: `rgba(0, 0, 0, ${backdropOpacity})` }}
    shadeExitDuration={backdropTransitionOutTiming}
    contentStyle={[placements[direction], style]}
    onPressShade={hideWhenBackdropPress ? requestClose : undefined}
    onRequestClose={hideWhenAndroidBack ? requestClose : undefined}
  >
    {topSafeArea ? <SafeAreaView style={[styles.safeArea, safeAreaStyle]} /> : null}
    {children}
    {bottomSafeArea ? (
      <View style={[styles.safeArea, { height: DeviceUtil.getBottomPadding() }, safeAreaStyle]} />
    ) : null}
  </Dialog>
);

const styles = StyleSheet.create({ safeArea: { backgroundColor: ViewColor.ZU_WHITE } });
