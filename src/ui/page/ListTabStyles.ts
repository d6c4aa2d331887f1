import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ViewColor } from '#/theme/palette';

/** The frame of a list tab. */
export const ListTabStyles = StyleSheet.create({
  allContainer: { flex: 1, backgroundColor: '#ffffff' },
  container: { flex: 1, backgroundColor: ViewColor.DEFAULT_BACKGROUND },
  /** Stands in place of the rows: nothing found, loading, failed. */
  empty: { paddingTop: getRealSize(210) },
  footer: { marginTop: getRealSize(12), marginBottom: getRealSize(140) },
});
