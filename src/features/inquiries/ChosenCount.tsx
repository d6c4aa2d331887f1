import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ACCENT, TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

type Props = { chosen: number; total: number; color?: string };

/** How many of the inquiry's parts are chosen. */
export const ChosenCount = ({ chosen, total, color = ACCENT }: Props) => (
  <Text style={styles.text}>
    已选
    <Text style={{ color }}>{chosen}</Text>/{total}种配件
  </Text>
);

const styles = StyleSheet.create({ text: { fontSize: getRealSize(30), color: TextColor.MAIN_TEXT } });
