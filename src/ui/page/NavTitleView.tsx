import { useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { hasPassed } from '#/core/async/hasPassed';
import { getStatusBarHeight } from '#/core/device/insets';
import { isAndroid } from '#/core/device/platform';
import { getRealDP, getRealSize } from '#/core/device/size';
import { ACCENT, TextColor, ViewColor } from '#/theme/palette';
import { InquiryImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';

type Props = {
  title: string;
  /** A filter is in force. */
  hasSelect?: boolean;
  /** The filter button was pressed; a list without a filter has none. */
  onPress?: () => void;
  /** The bar was tapped twice in quick succession. */
  onRepeatPress?: () => void;
};

const DOUBLE_TAP = 300;

/** The title bar of a list tab, with its filter button. */
export const NavTitleView = ({ title, hasSelect = false, onPress, onRepeatPress }: Props) => {
  const lastTap = useRef(0);
  const tap = () => {
    if (!hasPassed(lastTap.current, DOUBLE_TAP)) onRepeatPress?.();
    lastTap.current = Date.now();
  };
  return (
    <View style={styles.container}>
      <Touchable
        accessible={false}
        accessibilityRole="none"
        isPreventDouble={false}
        activeOpacity={1}
        onPress={tap}
        style={styles.bar}
      >
        <View style={styles.side} />
        <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <View style={styles.side}>
          {onPress ? (
            <Touchable isPreventDouble={false} onPress={onPress} style={styles.filter}>
              <Image source={InquiryImage.filterIcon} style={[styles.icon, hasSelect ? styles.activeIcon : null]} />
              <Text style={[styles.label, hasSelect ? styles.activeLabel : null]}>筛选</Text>
            </Touchable>
          ) : null}
        </View>
      </Touchable>
    </View>
  );
};

const BAR_HEIGHT = getRealDP(106);

const styles = StyleSheet.create({
  container: { paddingTop: isAndroid ? getStatusBarHeight() : 0, backgroundColor: ViewColor.ZU_WHITE },
  bar: { flexDirection: 'row', alignItems: 'center', height: BAR_HEIGHT },
  side: { width: getRealSize(120), alignItems: 'flex-end' },
  title: {
    flex: 1,
    textAlign: 'center',
    fontSize: getRealSize(34),
    fontWeight: '800',
    color: TextColor.MAIN_TEXT,
  },
  filter: { alignItems: 'center', justifyContent: 'center', width: getRealSize(100), height: BAR_HEIGHT },
  icon: { width: getRealSize(32), height: getRealSize(32) },
  activeIcon: { tintColor: ACCENT },
  label: { fontSize: getRealSize(20), color: TextColor.MAIN_TEXT },
  activeLabel: { color: ACCENT },
});
