import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';

type Props = {
  tag: string;
  children: ReactNode;
  /** What a press shows. */
  link: string;
  onPress: () => void;
};

/** One line about an order's store, with more behind it. */
export const StoreHint = ({ tag, children, link, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.row}>
    <Text style={styles.tag}>{tag}</Text>
    <Text numberOfLines={2} style={styles.text}>
      {children}
    </Text>
    <Text style={styles.link}>{link}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(16),
    minHeight: getRealSize(76),
    paddingHorizontal: getRealSize(20),
  },
  tag: {
    minWidth: getRealSize(72),
    height: getRealSize(36),
    paddingHorizontal: getRealSize(6),
    borderWidth: 1,
    borderColor: TextColor.RAD_TEXT,
    borderRadius: getRealSize(8),
    fontSize: getRealSize(22),
    lineHeight: getRealSize(32),
    textAlign: 'center',
    color: TextColor.RAD_TEXT,
  },
  text: { flex: 1, fontSize: getRealSize(24), color: TextColor.MAIN_TEXT },
  link: { fontSize: getRealSize(26), color: TextColor.ZU_BLUE },
});
