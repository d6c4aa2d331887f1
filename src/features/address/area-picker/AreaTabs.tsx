import { ScrollView, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { sliceText } from '#/core/format/texts';
import { ACCENT, TextColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { type AreaChoice, levels, tabsOf } from './areaChoice';

type Props = { choice: AreaChoice; onPress: (index: number) => void };

/** What is chosen so far, to go back to, and the level that is next. */
export const AreaTabs = ({ choice, onPress }: Props) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.bar} contentContainerStyle={styles.tabs}>
    {tabsOf(choice).map(({ geoName }, index) => {
      const level = levels[index];
      const isShown = level === choice.level;
      return (
        <Touchable
          key={level}
          isPreventDouble={false}
          accessibilityRole="tab"
          aria-selected={isShown}
          onPress={() => onPress(index)}
          style={styles.tab}
        >
          <Text style={[styles.name, isShown ? styles.shownName : null]}>{sliceText(geoName) || '请选择'}</Text>
          <View style={[styles.line, isShown ? styles.shownLine : null]} />
        </Touchable>
      );
    })}
  </ScrollView>
);

const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0 },
  tabs: { gap: getRealSize(40), paddingHorizontal: getRealSize(32) },
  tab: { alignItems: 'center', justifyContent: 'center', height: getRealSize(80) },
  name: { fontSize: getRealSize(28), color: TextColor.MAIN_TEXT },
  shownName: { fontSize: getRealSize(30), color: ACCENT },
  line: { width: getRealSize(40), height: getRealSize(4), marginTop: getRealSize(8), borderRadius: getRealSize(2) },
  shownLine: { backgroundColor: ACCENT },
});
