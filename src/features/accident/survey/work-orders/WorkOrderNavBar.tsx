import { StyleSheet, View } from 'react-native';
import { getStatusBarHeight } from '#/core/device/insets';
import { isAndroid } from '#/core/device/platform';
import { getRealSize } from '#/core/device/size';
import { MapButton } from '#/features/accident/survey/MapButton';
import { ACCENT, TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { Text } from '#/ui/text/Text';

type Props = {
  currentIndex: number;
  navigationTitles: string[];
  selIndexChangeCB: (chosen: { index: number }) => void;
  navigationRightAction?: () => void;
};

/** Which work orders are on show, and the way to the map of them. */
export const WorkOrderNavBar = ({ currentIndex, navigationTitles, selIndexChangeCB, navigationRightAction }: Props) => (
  <View style={styles.bar}>
    <View style={styles.segments}>
      {navigationTitles.map((title, index) => {
        const isSelected = index === currentIndex;
        return (
          <Touchable
            key={title}
            accessibilityRole="tab"
            aria-selected={isSelected}
            isPreventDouble={false}
            hitSlop={touchReach(HEIGHT)}
            onPress={() => {
              if (!isSelected) selIndexChangeCB({ index });
            }}
            style={[styles.segment, isSelected ? styles.selected : null]}
          >
            <Text numberOfLines={1} style={[styles.title, isSelected ? styles.selectedTitle : null]}>
              {title}
            </Text>
          </Touchable>
        );
      })}
    </View>
    <View style={styles.map}>
      <MapButton onPress={navigationRightAction} />
    </View>
  </View>
);

const HEIGHT = getRealSize(56);
const ROUNDING = getRealSize(32);

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    justifyContent: 'center',
    height: getRealSize(88) + (isAndroid ? getStatusBarHeight() : 0),
    paddingTop: isAndroid ? getStatusBarHeight() : 0,
    backgroundColor: ViewColor.ZU_WHITE,
  },
  segments: { flexDirection: 'row', borderRadius: ROUNDING, backgroundColor: ViewColor.DEFAULT_BACKGROUND },
  segment: {
    alignItems: 'center',
    justifyContent: 'center',
    width: getRealSize(160),
    height: HEIGHT,
    borderRadius: ROUNDING,
  },
  selected: { backgroundColor: ACCENT },
  title: { fontSize: getRealSize(28), color: TextColor.COLOR_2A2B2C },
  selectedTitle: { color: TextColor.TITLE_WHITE },
  map: { position: 'absolute', right: getRealSize(20), bottom: 0 },
});
