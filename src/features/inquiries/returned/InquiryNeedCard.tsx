/*
 * Draws a card for one part that was asked for: its name, quantity and state, the results found
 * for it, and the garage's latest remark with pictures. lastWord picks that remark from the
 * supplement records or, where there are none, from the section itself. The full list of records
 * isn't drawn here but handed to the page through onShowRemarkRecordModal.
 */
import { StyleSheet, View } from 'react-native';
import { PictureType } from '#/core/constants/enumerations';
import { getRealSize } from '#/core/device/size';
import { HistoryLink } from '#/features/inquiries/HistoryLink';
import { PartPictures, picturesOf } from '#/features/inquiries/PartPictures';
import { SerialNumber } from '#/features/inquiries/SerialNumber';
import { NoteType, type SupplementRecord } from '#/features/inquiries/supplementRecords';
import { TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import type { InquiryNeedSection } from './getInquiryDataSource';
import { InquiryDetailItemCard } from './InquiryDetailItemCard';

type Props = {
  need: InquiryNeedSection;
  index: number;
  qualityShowType?: string | undefined;
  /**
   * Gets the whole list, and the part's name for those records that don't name it themselves.
   */
  onShowRemarkRecordModal: (records: SupplementRecord[], needsName: string) => void;
};

/** What the garage said about the part last: in a supplement, or with the inquiry. */
const lastWord = ({ supplementResourceList: [latest], remark, images }: InquiryNeedSection) => {
  // The first record counts as the latest, so the list must come newest first. Without records,
  // the section's own remark and images stand in.
  if (!latest) return { remark, pictures: picturesOf(images) };
  // The latest record replaces the section's remark completely: if it has pictures but no words,
  // the card reads 无 and doesn't go back to older words. The record's type chooses only the first
  // picture list; pictures of the old part and of the part number follow in either case.
  return {
    remark: latest.describe,
    pictures: [
      ...picturesOf(latest.noteType === NoteType.inquiry ? latest.attachedPictureUrls : latest.userNeedImgUrls),
      ...picturesOf(latest.oldPictureUrls, PictureType.OLD_PART_PICTURE),
      ...picturesOf(latest.partNumPictureUrls, PictureType.PART_NUM_PICTURE),
    ],
  };
};

/** One part that was asked for: what the decoders made of it, and what the garage said about it. */
export const InquiryNeedCard = ({ need, index, qualityShowType, onShowRemarkRecordModal }: Props) => {
  // A quantity of 0 is still shown, as x0; only undefined hides it. Results are keyed by oeId, or
  // by their position where they have none.
  const { needsName, quantity, statusDesc, data, supplementResourceList } = need;
  // A single record is already on the card in full, so the link to the history needs at least two.
  const { remark, pictures } = lastWord(need);
  return (
    <View style={styles.card}>
      <View style={styles.title}>
        <SerialNumber index={index} />
        <View style={styles.names}>
          <Text numberOfLines={1} style={[styles.name, styles.shrinking]}>
            {needsName}
          </Text>
          {quantity === undefined ? null : <Text style={styles.name}>{`  x${quantity}`}</Text>}
        </View>
        <Text style={styles.state}>{statusDesc}</Text>
      </View>
      {data.length > 0 ? (
        <View>
          {data.map((result, position) => (
            <InquiryDetailItemCard
              key={result.oeId ?? position}
              dataSource={result}
              length={data.length}
              index={position}
              qualityShowType={qualityShowType}
            />
          ))}
        </View>
      ) : null}
      <Text style={styles.remark}>{`个人备注：${remark || '无'}`}</Text>
      <PartPictures pictures={pictures} />
      {supplementResourceList.length > 1 ? (
        <HistoryLink onPress={() => onShowRemarkRecordModal(supplementResourceList, needsName)} />
      ) : null}
    </View>
  );
};

/**
 * The names take the free width but stop at 500. The automatic left margin of the state takes up
 * what is left over, so the state stays at the right edge on wide screens too.
 */
const styles = StyleSheet.create({
  card: {
    gap: getRealSize(16),
    marginHorizontal: getRealSize(24),
    marginBottom: getRealSize(20),
    padding: getRealSize(24),
    borderRadius: getRealSize(16),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  title: { flexDirection: 'row', gap: getRealSize(16) },
  names: { flex: 1, flexDirection: 'row', maxWidth: getRealSize(500) },
  // However long the name is, the quantity stays in sight.
  shrinking: { flexShrink: 1 },
  name: {
    fontSize: getRealSize(30),
    lineHeight: getRealSize(42),
    fontWeight: '500',
    color: TextColor.MAIN_TEXT,
  },
  state: { marginLeft: 'auto', fontSize: getRealSize(26), lineHeight: getRealSize(42), color: '#f10f15' },
  remark: { fontSize: getRealSize(26), lineHeight: getRealSize(38), color: TextColor.REMARK_TEXT_DARK },
});
