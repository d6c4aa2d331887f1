import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';

export const PANEL_WIDTH = getRealSize(680);
export const OPTION_WIDTH = getRealSize(200);
/** Three options fill a row of the panel, with the same space before, between and after them. */
export const GAP = Math.floor((PANEL_WIDTH - 3 * OPTION_WIDTH) / 4);

/** What the date row and the groups of options share. */
export const optionStyles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: GAP },
  title: { fontSize: getRealSize(30), lineHeight: getRealSize(60), fontWeight: '500', color: TextColor.MAIN_TEXT },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: getRealSize(58),
    borderRadius: getRealSize(40),
    backgroundColor: '#f4f4f4',
  },
  text: { fontSize: getRealSize(24), color: TextColor.MAIN_TEXT },
});
