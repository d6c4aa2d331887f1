import { StyleSheet } from 'react-native';
import { getRealDP } from '#/core/device/size';
import { ViewColor } from '#/theme/palette';

/** The page on which an agreement is read, and the blank at its end. */
export const agreementPage = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: getRealDP(30), backgroundColor: ViewColor.ZU_WHITE },
  end: { paddingBottom: getRealDP(42) },
});
