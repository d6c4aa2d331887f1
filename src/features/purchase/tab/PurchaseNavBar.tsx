import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ACCENT, TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { Text } from '#/ui/text/Text';

type Props = {
  navigationTitles: readonly string[];
  currentIndex: number;
  selIndexChangeCB: (chosen: { index: number }) => void;
};

/** The head of the tab, which switches between its lists. */
export const PurchaseNavBar = ({ navigationTitles, currentIndex, selIndexChangeCB }: Props) => (
  <View style={styles.bar}>
    <View accessibilityRole="tablist" style={styles.pill}>
      {navigationTitles.map((title, index) => {
        const isChosen = index === currentIndex;
        return (
          <Touchable
            key={title}
            isPreventDouble={false}
            accessibilityRole="tab"
            aria-selected={isChosen}
            hitSlop={touchReach(HEIGHT)}
            onPress={() => {
              if (!isChosen) selIndexChangeCB({ index });
            }}
            style={[styles.segment, isChosen ? styles.chosen : null]}
          >
            <Text numberOfLines={1} style={[styles.title, isChosen ? styles.chosenTitle : null]}>
              {title}
            </Text>
          </Touchable>
        );
      })}
    </View>
  </View>
);

const HEIGHT = getRealSize(56);

const styles = StyleSheet.create({
  bar: { height: getRealSize(88), alignItems: 'center', justifyContent: 'center', backgroundColor: ViewColor.ZU_WHITE },
  pill: { flexDirection: 'row', borderRadius: HEIGHT / 2, backgroundColor: ViewColor.SEARCH_BACKGROUND },
  segment: {
    alignItems: 'center',
    justifyContent: 'center',
    width: getRealSize(160),
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
  },
  chosen: { backgroundColor: ACCENT },
  title: { fontSize: getRealSize(28), color: TextColor.REMARK_TEXT_DARK },
  chosenTitle: { fontWeight: '500', color: TextColor.WHITE_TEXT },
});
