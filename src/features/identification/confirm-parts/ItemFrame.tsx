import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { mediumFontFamily } from '#/theme/fonts';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { PositionBadge } from '#/ui/text/PositionBadge';
import { Text } from '#/ui/text/Text';

type Props = {
  /** From 0. */
  index: number;
  title?: string | undefined;
  /** Stands in place of the title while it is typed. */
  field?: ReactNode;
  onPressTitle?: (() => void) | undefined;
  onDelete: () => void;
  children?: ReactNode;
};

/** What both kinds of rows look like: place, title and delete mark, and a line of their own under the title. */
export const ItemFrame = ({ index, title, field, onPressTitle, onDelete, children }: Props) => (
  <View style={styles.row}>
    <View style={styles.place}>
      <PositionBadge position={index + 1} />
    </View>
    <View style={styles.texts}>
      {field ?? (
        <Touchable disabled={!onPressTitle} hitSlop={ABOVE} style={styles.press} onPress={onPressTitle}>
          <Text numberOfLines={1} style={styles.title}>
            {title || '-'}
          </Text>
        </Touchable>
      )}
      {children}
    </View>
    <Touchable accessibilityLabel={`删除${title ?? ''}`} hitSlop={ABOVE} style={styles.delete} onPress={onDelete}>
      <Image source={CommonImage.deleteIcon} resizeMode="contain" style={styles.deleteIcon} />
    </Touchable>
  </View>
);

/** Keeps the room of the second line until the catalogue has answered: nothing is said of the part before. */
export const AwaitedLine = () => <View style={styles.awaited} />;

/** A line of the row, and what lets a thumb hit it surely: the room above it is the row's own. */
const LINE = getRealSize(76);
const ABOVE = { top: getRealSize(16) };

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingVertical: getRealSize(16),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: ViewColor.SPLIT_LINE,
    backgroundColor: ViewColor.ZU_WHITE,
  },
  // Lists of names open at the edge of the title.
  place: { width: getRealSize(80), height: LINE, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  press: { height: LINE, justifyContent: 'center' },
  awaited: { height: getRealSize(64) },
  title: { fontSize: getRealSize(32), fontFamily: mediumFontFamily, color: TextColor.MAIN_TEXT },
  delete: { width: getRealSize(100), height: LINE, alignItems: 'center', justifyContent: 'center' },
  deleteIcon: { width: getRealSize(36), height: getRealSize(36) },
});
