import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { PersonalCenterImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';

type Props = {
  title: string;
  subTitle?: string;
  onPress?: () => void;
  hideArrowImg?: boolean;
  hideBottomLine?: boolean;
};

/** A line of the personal centre: something to read, or the way to a page. */
export const ActionItem = ({ title, subTitle, onPress, hideArrowImg = false, hideBottomLine = false }: Props) => (
  <Touchable onPress={onPress} style={[styles.row, hideBottomLine ? null : styles.lined]}>
    <Text style={styles.title}>{title}</Text>
    {subTitle ? <Text style={styles.subTitle}>{subTitle}</Text> : null}
    {hideArrowImg ? null : <Image source={PersonalCenterImage.arrowRight} resizeMode="contain" style={styles.arrow} />}
  </Touchable>
);

/** The white panel around some of them. */
export const ActionPanel = ({ children }: { children: ReactNode }) => <View style={styles.panel}>{children}</View>;

const styles = StyleSheet.create({
  panel: {
    marginHorizontal: getRealSize(24),
    marginBottom: getRealSize(20),
    paddingHorizontal: getRealSize(24),
    borderRadius: getRealSize(20),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: getRealSize(100) },
  lined: { borderBottomWidth: getRealSize(1), borderBottomColor: ViewColor.SPLIT_LINE },
  title: { flex: 1, fontSize: getRealSize(30), color: TextColor.COLOR_2A2A2B },
  subTitle: { fontSize: getRealSize(28), color: TextColor.COLOR_969799 },
  arrow: { width: getRealSize(28), height: getRealSize(28), marginLeft: getRealSize(8) },
});
