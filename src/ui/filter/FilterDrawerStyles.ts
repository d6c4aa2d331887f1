import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';

/** The frame of a list's filter drawer and the row of buttons at its foot. */
export const FilterDrawerStyles = StyleSheet.create({
  container: { flex: 1 },
  emptyView: { width: getRealSize(1), height: getRealSize(10) },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: getRealSize(110),
    backgroundColor: ViewColor.ZU_WHITE,
    // Upwards alone: below it lies the strip of the home bar.
    boxShadow: '0 -4px 6px -2px #dfdfdf',
  },
  /** Android's; the drawer adds the height of the virtual keys. */
  andFooter: {
    flexDirection: 'row',
    justifyContent: 'center',
    height: getRealSize(110),
    paddingTop: 8,
    borderTopWidth: getRealSize(1),
    borderTopColor: '#dfdfdf',
    backgroundColor: ViewColor.ZU_WHITE,
  },
  btn: {
    width: getRealSize(280),
    height: getRealSize(74),
    marginLeft: getRealSize(15),
    marginRight: getRealSize(15),
  },
  resetBtn: { fontSize: getRealSize(28), color: TextColor.MAIN_TEXT },
  primaryBtn: { fontSize: getRealSize(28), color: TextColor.TITLE_WHITE },
});
