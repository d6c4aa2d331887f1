import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { getMediumFontFamily } from '#/theme/fonts';
import { ACCENT, TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

/** The user's name. */
export const UserName = ({ children }: { children: string | undefined }) => (
  <Text numberOfLines={1} style={styles.name}>
    {children}
  </Text>
);

/** What the user does in the garage; nothing when nobody has said so. */
export const UserBadge = ({ children }: { children: string | undefined }) =>
  children ? (
    <Text numberOfLines={1} style={styles.badge}>
      {children}
    </Text>
  ) : null;

const styles = StyleSheet.create({
  name: {
    flexShrink: 1,
    maxWidth: getRealSize(300),
    fontFamily: getMediumFontFamily(),
    fontSize: getRealSize(36),
    color: TextColor.COLOR_2A2A2B,
  },
  badge: {
    flexShrink: 1,
    paddingHorizontal: getRealSize(12),
    borderRadius: getRealSize(6),
    overflow: 'hidden',
    fontSize: getRealSize(22),
    lineHeight: getRealSize(36),
    color: ACCENT,
    backgroundColor: ViewColor.ZU_WHITE,
  },
});
