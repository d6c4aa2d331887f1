import { SafeAreaView, StyleSheet, type ViewProps } from 'react-native';

/** Keeps a screen clear of the notch and the home bar. */
export const SafeAreaContainer = ({ style, ...props }: ViewProps) => (
  <SafeAreaView {...props} style={[styles.container, style]} />
);

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: '#F2F3F5' },
});
