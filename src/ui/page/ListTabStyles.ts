import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ViewColor } from '#/theme/palette';

/** The frame of a list tab. */
export const ListTabStyles = StyleSheet.create({
  allContainer: { flex: 1, backgroundColor: ViewColor.ZU_WHITE },
  container: { flex: 1, backgroundColor: ViewColor.DEFAULT_BACKGROUND },
  /** A row. */
  card: {
    marginHorizontal: getRealSize(24),
    marginTop: getRealSize(20),
    paddingHorizontal: getRealSize(24),
    borderRadius: getRealSize(16),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  /** Stands in place of the rows: nothing found, loading, failed. */
  empty: { paddingTop: getRealSize(210) },
  footer: { marginTop: getRealSize(12), marginBottom: getRealSize(140) },
});
