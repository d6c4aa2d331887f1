/*
 * Draws a white page with a title and a text in its middle, and with an arrow back at the top if a
 * way back is given. It keeps no state. The arrow calls `onBack` without the press event, so a
 * handler with optional parameters is not handed one by mistake.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { getStatusBarHeight } from '#/core/device/insets';
import { CommonImage } from '#/theme/pictures';
import { Text } from '#/ui/Text';
import { Touchable } from '#/ui/Touchable';

type Props = {
  title: string;
  text: string;
  /** Absent where the host draws the bar with its own way back. */
  onBack?: () => void;
  /**
   * Stands below the text, 12 points apart from it, as a button to try again would.
   */
  children?: ReactNode;
};

/** A plain page that says one thing and always has a way back. */
export const PageMessage = ({ title, text, onBack, children }: Props) => (
  <View style={styles.page}>
    {onBack && (
      <Touchable
        style={[styles.back, { marginTop: getStatusBarHeight() }]}
        accessibilityLabel="返回"
        onPress={() => onBack()}
      >
        <Image style={styles.arrow} source={CommonImage.toolBarBack} />
      </Touchable>
    )}
    <View style={styles.content}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{text}</Text>
      {children}
    </View>
  </View>
);

/**
 * The bottom padding of 120 lifts the middle of the content by 60 points.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#ffffff' },
  back: { width: 48, height: 44, alignItems: 'center', justifyContent: 'center' },
  arrow: { width: 22, height: 22, resizeMode: 'contain' },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 24,
    paddingBottom: 120,
  },
  title: { fontSize: 18, fontWeight: '500', color: '#222222' },
  text: { fontSize: 14, color: '#999999' },
});
