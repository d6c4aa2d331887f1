import { type ReactNode, useEffect, useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = {
  showIndicator?: boolean;
  loadingViewHeight?: number;
  loadingStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Draws heavy content one frame late, so that the page itself is there at once. */
export const OneDelayRenderView = ({ showIndicator = false, loadingViewHeight, loadingStyle, children }: Props) => {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setIsShown(true));
    return () => cancelAnimationFrame(frame);
  }, []);

  if (isShown) return children;
  return (
    <View style={[styles.waiting, { height: loadingViewHeight }, loadingStyle]}>
      {showIndicator ? <ActivityIndicator size="large" /> : null}
    </View>
  );
};

const styles = StyleSheet.create({
  waiting: { alignItems: 'center', justifyContent: 'center' },
});
