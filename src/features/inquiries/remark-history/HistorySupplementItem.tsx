/*
 * Draws one entry of a remark history: a timeline with a dot on the left, and the time, part name,
 * pictures and words on the right. The position in the list decides how the entry looks, and the
 * type of the record decides which of its picture lists are shown.
 */
import { StyleSheet, View } from 'react-native';
import { PictureType } from '#/core/constants/enumerations';
import { getRealSize } from '#/core/device/size';
import { PartPictures, picturesOf } from '#/features/inquiries/PartPictures';
import { NoteType, type SupplementRecord } from '#/features/inquiries/supplementRecords';
import { mediumFontFamily } from '#/theme/fonts';
import { TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

type Props = { data: SupplementRecord; index: number; length: number; needsName: string };

/** What was sent with the inquiry shows the pictures attached to it alone. */
const picturesIn = (record: SupplementRecord) => {
  if (record.noteType === NoteType.inquiry) return picturesOf(record.attachedPictureUrls);
  // A record of a type other than these two shows no pictures, whatever addresses it holds.
  if (record.noteType !== NoteType.supplement) return [];
  return [
    ...picturesOf(record.userNeedImgUrls),
    ...picturesOf(record.oldPictureUrls, PictureType.OLD_PART_PICTURE),
    ...picturesOf(record.partNumPictureUrls, PictureType.PART_NUM_PICTURE),
  ];
};

/** One entry of the history, on a line that joins it with its neighbours. */
export const HistorySupplementItem = ({ data, index, length, needsName }: Props) => {
  // Index 0 gets the heavier text and the red dot, so the caller has to pass the records newest
  // first.
  const isFirst = index === 0;
  // A single record (index 0, length 1) is first and last at once: the dot then stands without a
  // line above or below it.
  const isLast = index === length - 1;
  const weight = isFirst ? styles.newest : null;
  return (
    <View style={styles.entry}>
      <View style={styles.column}>
        <View style={[styles.above, isFirst ? null : styles.line]} />
        <View style={[styles.dot, isFirst ? styles.newestDot : null]} />
        {isLast ? null : <View style={[styles.below, styles.line]} />}
      </View>
      <View style={styles.texts}>
        <Text style={[styles.time, weight]}>
          {data.noteType === NoteType.supplement ? data.createdTime : '初始询价备注'}
        </Text>
        {needsName ? <Text style={[styles.name, weight]}>{needsName}</Text> : null}
        <PartPictures pictures={picturesIn(data)} size={getRealSize(120)} />
        {data.describe ? <Text style={[styles.name, weight]}>{data.describe}</Text> : null}
      </View>
    </View>
  );
};

/**
 * The column is exactly as wide as the dot, and half of this as the radius makes it a circle.
 */
const DOT = getRealSize(12);

/**
 * The dot is level with the middle of the first text line: 22 above it plus half of 12 gives 28,
 * as do 8 of padding plus half of 40. The space between entries is padding inside the texts, not a
 * margin, so that the column stretches over it and the line reaches the next entry.
 */
const styles = StyleSheet.create({
  entry: { flexDirection: 'row', gap: getRealSize(20) },
  column: { alignItems: 'center', width: DOT },
  line: { width: StyleSheet.hairlineWidth, backgroundColor: ViewColor.COLOR_C8C9CC },
  above: { height: getRealSize(22) },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: ViewColor.COLOR_C8C9CC },
  newestDot: { backgroundColor: '#FD1A2E', boxShadow: `0 0 0 ${getRealSize(6)}px #FD1A2E33` },
  below: { flex: 1 },
  texts: { flex: 1, gap: getRealSize(12), paddingTop: getRealSize(8), paddingBottom: getRealSize(32) },
  time: { fontSize: getRealSize(26), lineHeight: getRealSize(40), color: TextColor.REMARK_TEXT_DARK },
  name: { fontSize: getRealSize(28), lineHeight: getRealSize(40), color: TextColor.MAIN_TEXT },
  newest: { fontFamily: mediumFontFamily, fontWeight: '500' },
});
