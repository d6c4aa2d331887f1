import { type StyleProp, StyleSheet } from 'react-native';

/** The sheet's style under a key with the given styles over it, as one record. */
export const extractStyle = <Style extends object, Key extends string>(
  key: Key,
  sheet: Record<Key, Style>,
  extra?: StyleProp<Style>,
) => StyleSheet.flatten<Style>([sheet[key], extra]);
