import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ACCENT } from '#/theme/palette';
import { OneDelayRenderView } from './OneDelayRenderView';
import { standIns } from './standIns';
import { ZuEmptyV2 } from './ZuEmptyV2';

type Props = {
  isLoading?: boolean;
  isError?: boolean;
  isEmpty?: boolean;
  emptyText?: string;
  onRefresh?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Draws whatever shows one frame late. */
  useDelayView?: boolean;
  children?: ReactNode;
};

const Spinner = ({ style }: Pick<Props, 'style'>) => (
  <View style={[styles.filling, style]}>
    <View style={styles.above} />
    <ActivityIndicator size="large" color={ACCENT} />
    <View style={styles.below} />
  </View>
);

const Shown = ({ isLoading, isError, isEmpty, emptyText, onRefresh, style, children }: Props) => {
  if (isLoading) return <Spinner style={style} />;
  if (isError) return <ZuEmptyV2 {...standIns.failed} onPress={onRefresh} style={style} />;
  if (isEmpty) return <ZuEmptyV2 {...standIns.empty} {...(emptyText && { title: emptyText })} style={style} />;
  return <View style={[styles.filling, style]}>{children}</View>;
};

/** A page's content, or what stands in for it while it loads, has failed or is empty. */
export const Placeholder = ({ useDelayView = false, ...props }: Props) =>
  useDelayView ? (
    <OneDelayRenderView>
      <Shown {...props} />
    </OneDelayRenderView>
  ) : (
    <Shown {...props} />
  );

const styles = StyleSheet.create({
  filling: { flex: 1 },
  above: { flex: 2 },
  below: { flex: 3 },
});
