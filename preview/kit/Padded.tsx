import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';

/** A component as it stands on a page: with the page's margin around it. */
export const Padded = ({ children }: { children: ReactNode }) => <View style={styles.padded}>{children}</View>;

const styles = StyleSheet.create({
  padded: { paddingHorizontal: getRealSize(40), paddingVertical: getRealSize(24) },
});
