/*
 * Draws the lines of the index beside the cards: a heading for a day, or an entry for a part. Both
 * lie on a Sheet, which looks up whether the part above or below its line is highlighted and
 * rounds the corner that touches it. A press hands the part's position to onPick; the entry keeps
 * no selection of its own and learns from the shared highlight whether it is the current one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { NeedEntry } from '#/features/inquiries/needSections';
import { mediumFontFamily } from '#/theme/fonts';
import { ACCENT, TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { type Highlight, useIsHighlighted } from './highlight';
import { type IndexLine, lineHeight } from './indexLines';

type LineProps = { line: IndexLine; highlight: Highlight };

/** White, but for a corner that makes room for the highlighted entry beside it. */
const Sheet = ({ line, highlight, color, children }: LineProps & { color: string; children: ReactNode }) => {
  // The names turn round here: when the part above this line is highlighted, the line itself lies
  // below the current one.
  const isBelowCurrent = useIsHighlighted(highlight, line.partAbove);
  const isAboveCurrent = useIsHighlighted(highlight, line.partBelow);
  // The outer view shows grey through the rounded corner. With A, B and C in a row and B
  // highlighted, A loses its lower right corner and C its upper right one, while B, grey itself,
  // seems to run into both.
  return (
    <View style={isAboveCurrent || isBelowCurrent ? styles.onGrey : styles.fill}>
      <View
        style={[
          styles.fill,
          { backgroundColor: color },
          isAboveCurrent ? styles.aboveCurrent : null,
          isBelowCurrent ? styles.belowCurrent : null,
        ]}
      >
        {children}
      </View>
    </View>
  );
};

/** The day on which the parts below it were checked. */
export const IndexDay = ({ line, highlight }: LineProps) => (
  <View style={{ height: lineHeight(line) }}>
    <Sheet line={line} highlight={highlight} color="#FEF3E6">
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.day}>
        {line.day}查价
      </Text>
    </Sheet>
  </View>
);

/**
 * The onPick callback gets the part's position in the whole inquiry, not in its day: if a day
 * holds parts 0 and 2, pressing its second entry gives 2.
 */
type EntryProps = LineProps & { need: NeedEntry; isCurrentLarger: boolean; onPick: (part: number) => void };

/** One part of the index. */
export const IndexEntry = ({ line, highlight, need, isCurrentLarger, onPick }: EntryProps) => {
  // Compared by the same position that onPick hands out, so a picked entry can recognise itself.
  const isCurrent = useIsHighlighted(highlight, need.index);
  // The height comes from lineHeight and not from the text, so a name of two lines or the mark for
  // an ordered part does not stretch the line.
  return (
    <Touchable
      isPreventDouble={false}
      aria-selected={isCurrent}
      style={{ height: lineHeight(line) }}
      onPress={() => onPick(need.index)}
    >
      <Sheet line={line} highlight={highlight} color={isCurrent ? ViewColor.DEFAULT_BACKGROUND : ViewColor.ZU_WHITE}>
        {isCurrent ? <View style={styles.bar} /> : null}
        <Text
          numberOfLines={2}
          style={[
            styles.name,
            isCurrent ? styles.currentName : null,
            isCurrent && isCurrentLarger ? styles.larger : null,
          ]}
        >
          {need.partsName}
        </Text>
        {need.isSkuOrdered ? <Text style={styles.ordered}>已采购</Text> : null}
      </Sheet>
    </Touchable>
  );
};

/**
 * The bar is centred by hand: its top is at half the height, and the margin of -18 lifts it by
 * half of its own 36. Being absolute, it does not push the name aside. The line height of the name
 * stays 38 when the font grows from 28 to 30, so picking an entry does not move its lines apart.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, justifyContent: 'center' },
  onGrey: { flex: 1, backgroundColor: ViewColor.DEFAULT_BACKGROUND },
  aboveCurrent: { borderBottomRightRadius: getRealSize(16) },
  belowCurrent: { borderTopRightRadius: getRealSize(16) },
  day: { paddingHorizontal: getRealSize(8), fontSize: getRealSize(22), textAlign: 'center', color: ACCENT },
  bar: {
    position: 'absolute',
    left: 0,
    top: '50%',
    width: getRealSize(8),
    height: getRealSize(36),
    marginTop: getRealSize(-18),
    borderTopRightRadius: getRealSize(4),
    borderBottomRightRadius: getRealSize(4),
    backgroundColor: ACCENT,
  },
  name: {
    marginLeft: getRealSize(24),
    marginRight: getRealSize(4),
    fontSize: getRealSize(28),
    lineHeight: getRealSize(38),
    color: TextColor.COLOR_646566,
  },
  currentName: { fontFamily: mediumFontFamily, fontWeight: '500', color: TextColor.MAIN_TEXT },
  // Five characters still fit on one line: the name doesn't break when it is picked.
  larger: { fontSize: getRealSize(30) },
  ordered: {
    alignSelf: 'flex-start',
    marginTop: getRealSize(6),
    marginLeft: getRealSize(24),
    paddingHorizontal: getRealSize(6),
    borderWidth: getRealSize(1),
    borderRadius: getRealSize(4),
    borderColor: TextColor.COLOR_0BB853,
    fontSize: getRealSize(20),
    lineHeight: getRealSize(28),
    color: TextColor.COLOR_0BB853,
  },
});
