import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getBottomPadding } from '#/core/device/insets';
import { ViewColor } from '#/theme/palette';
import { coveredTop } from '#/ui/dialogs/Dialog';
import { ZuMemoModal } from '#/ui/dialogs/ZuMemoModal';
import { PANEL_WIDTH } from './optionLayout';

type Props = {
  visible: boolean;
  /** A press beside the drawer, or the Android back key. */
  requestClose: () => void;
  /** Milliseconds, each way. */
  animationTime?: number;
  backdropOpacity?: number;
  /** "native" covers the whole screen, "rn" only the content of the page. */
  mode?: 'native' | 'rn';
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Comes a frame after what stands around it: drawn together, a full drawer would start its slide with a hitch. */
const NextFrame = ({ children }: { children: ReactNode }) => {
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setDue(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isDue ? children : null;
};

/** A panel that slides in from the right. */
export const RightDrawer = ({
  visible,
  requestClose,
  animationTime = 300,
  backdropOpacity = 0.6,
  mode = 'native',
  contentStyle,
  children,
}: Props) => (
  <ZuMemoModal
    visible={visible}
    requestClose={requestClose}
    animationType="slideRight"
    direction="none"
    avoidKeyboard={false}
    backdropOpacity={backdropOpacity}
    topSafeArea={false}
    bottomSafeArea={false}
    coverScreen={mode === 'native'}
    travel={PANEL_WIDTH}
    entryDuration={animationTime}
    exitDuration={animationTime}
  >
    <View style={[styles.panel, contentStyle]}>
      <NextFrame>{children}</NextFrame>
    </View>
  </ZuMemoModal>
);

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    alignSelf: 'flex-end',
    width: PANEL_WIDTH,
    paddingTop: coveredTop(),
    paddingBottom: getBottomPadding(),
    backgroundColor: ViewColor.ZU_WHITE,
    overflow: 'hidden',
  },
});
