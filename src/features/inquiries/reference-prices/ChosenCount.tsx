import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/Text';
import type { SelectedInfo } from './priceChoice';

/** How many of the parts are chosen. */
export const ChosenCount = ({ info }: { info: SelectedInfo }) => (
  <Text style={styles.text}>
    已选
    <Text style={styles.chosen}>{info.selectedSectionNumber}</Text>/{info.totalNumber}种配件
  </Text>
);

const styles = StyleSheet.create({
  text: { fontSize: getRealSize(30), color: TextColor.MAIN_TEXT },
  chosen: { color: '#FD8629' },
});
