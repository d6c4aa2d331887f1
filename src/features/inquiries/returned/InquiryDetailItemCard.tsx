/*
 * Draws one result under a part that was asked for: its name and number, its quality where the
 * inquiry has a single one per part, and the remark of customer service. Cards are stacked without
 * gaps and together look like one box, so each needs to know its place in the stack.
 */
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { type InquiryResultRow, QualityShowType } from './getInquiryDataSource';
import { InquiryDetailRemarks } from './InquiryDetailRemarks';

type Props = {
  dataSource: InquiryResultRow;
  /**
   * With index this decides the corners: the first card is rounded at the top, the last at the
   * bottom, and a lone card (index 0, length 1) all round.
   */
  length: number;
  index: number;
  qualityShowType?: string | undefined;
};

/** One part that the decoders made of what was asked for. */
export const InquiryDetailItemCard = ({ dataSource, length, index, qualityShowType }: Props) => {
  // Pictures alone are enough for the remark block, which then reads 无; without words and pictures
  // it is left out.
  const { partsName, partsNum, quality, remark, remarkImgs } = dataSource;
  return (
    <View style={[styles.box, index === 0 ? styles.first : null, index === length - 1 ? styles.last : null]}>
      {partsName ? <Text style={styles.name}>{`${partsName}    ${partsNum}`}</Text> : null}
      {qualityShowType === QualityShowType.SINGLE_QUALITY && quality.length > 0 ? (
        <Text style={styles.text}>{`品质: ${quality.join('、')}`}</Text>
      ) : null}
      {remark || remarkImgs.length > 0 ? (
        <InquiryDetailRemarks remarkTitle="客服留言" remark={remark || '无'} remarkImages={remarkImgs} />
      ) : null}
    </View>
  );
};

const ROUND = getRealSize(18);

const styles = StyleSheet.create({
  box: {
    gap: getRealSize(10),
    paddingHorizontal: getRealSize(20),
    paddingVertical: getRealSize(16),
    backgroundColor: ViewColor.ZU_INPUT_BACKGROUND,
  },
  first: { borderTopLeftRadius: ROUND, borderTopRightRadius: ROUND },
  last: { borderBottomLeftRadius: ROUND, borderBottomRightRadius: ROUND },
  name: { fontSize: getRealSize(28), lineHeight: getRealSize(40), fontWeight: 'bold', color: TextColor.MAIN_TEXT },
  text: { fontSize: getRealSize(26), lineHeight: getRealSize(38), color: TextColor.REMARK_TEXT_DARK },
});
