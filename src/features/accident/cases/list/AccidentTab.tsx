import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { CaseStatus, TabNumberData } from '#/features/accident/cases/caseService';
import { TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { NomalListTab } from './caseLooks';

type Props = {
  status: CaseStatus;
  /** How many cases each status has; none while nobody can say. */
  tabNumberData: TabNumberData | undefined;
  onSelectTab: (status: CaseStatus) => void;
};

/** Which cases are on show. */
export const AccidentTab = ({ status: selected, tabNumberData, onSelectTab }: Props) => (
  <View style={styles.bar}>
    {NomalListTab.map(({ title, status, count }) => {
      const isSelected = status === selected;
      return (
        <Touchable
          key={status}
          accessibilityRole="tab"
          aria-selected={isSelected}
          isPreventDouble={false}
          onPress={() => onSelectTab(status)}
          style={[styles.tab, count ? null : styles.short]}
        >
          <Text style={[styles.text, isSelected ? styles.selected : null]}>
            {count && tabNumberData ? `${title} ${tabNumberData[count]}` : title}
          </Text>
          {isSelected ? <View style={styles.line} /> : null}
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    height: getRealSize(76),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  tab: { alignItems: 'center', justifyContent: 'center', minWidth: getRealSize(180) },
  short: { minWidth: getRealSize(120) },
  text: { fontSize: getRealSize(28), color: TextColor.COLOR_646566 },
  selected: { fontWeight: 'bold', color: TextColor.COLOR_2A2B2C },
  line: {
    position: 'absolute',
    bottom: 0,
    width: getRealSize(48),
    height: getRealSize(8),
    borderRadius: getRealSize(4),
    backgroundColor: TextColor.COLOR_E51E1E,
  },
});
