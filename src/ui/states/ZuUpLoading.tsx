import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { Text } from '#/ui/text/Text';

type Props = {
  showLoading?: boolean;
  hasMoreData?: boolean;
  color?: string;
  loadSize?: 'small' | 'large';
  loadText?: string;
  endText?: string;
  /** Given when the next page did not come: the line asks for it again. */
  onRetry?: (() => void) | undefined;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Under the last row of a list in pages: more is on its way, or this was all. */
export const ZuUpLoading = ({
  showLoading = true,
  hasMoreData = true,
  color = TextColor.REMARK_TEXT_LIGHT,
  loadSize = 'small',
  loadText = '加载中...',
  endText = '- 您已到达页面底部 -',
  onRetry,
  containerStyle,
}: Props) => {
  if (!showLoading) return null;
  if (onRetry) {
    return (
      <Touchable onPress={onRetry} hitSlop={touchReach(HEIGHT)} style={[styles.row, containerStyle]}>
        <Text style={[styles.text, { color }]}>加载失败，点击重试</Text>
      </Touchable>
    );
  }
  const line = <View style={[styles.line, { backgroundColor: color }]} />;
  return (
    <View style={[styles.row, containerStyle]}>
      {hasMoreData ? <ActivityIndicator size={loadSize} color={color} style={styles.spinner} /> : line}
      <Text style={[styles.text, { color }]}>{hasMoreData ? loadText : endText}</Text>
      {hasMoreData ? null : line}
    </View>
  );
};

const HEIGHT = getRealSize(60);

const styles = StyleSheet.create({
  row: { height: HEIGHT, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  spinner: { marginRight: getRealSize(10) },
  text: { marginHorizontal: getRealSize(10), fontSize: getRealSize(22) },
  line: { width: getRealSize(24), height: StyleSheet.hairlineWidth },
});
