import { ScrollView, StyleSheet, View } from 'react-native';
import { YUAN } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { toCents } from '#/core/format/money';
import type { InquiryFreight } from '#/features/inquiries/promotionRecords';
import { TextColor, ViewColor } from '#/theme/palette';
import { Gradient } from '#/ui/pictures/Gradient';
import { Text } from '#/ui/text/Text';

/** What is to be said of one freight: that it is free, or what it costs and how it becomes free. */
const FreightText = ({ freight }: { freight: InquiryFreight }) => {
  const { applyObjectName, totalFeeAmount, payFeeAmount, balanceAmount, freePost = '' } = freight;
  const struck = (
    <Text style={styles.struck}>
      {YUAN}
      {totalFeeAmount}
    </Text>
  );
  const isFree = freePost === 'Y';
  if (isFree && toCents(totalFeeAmount) === 0) return null;
  return (
    <View style={styles.row}>
      <Text numberOfLines={1} style={[styles.text, styles.name]}>
        {applyObjectName}
      </Text>
      {isFree ? (
        <Text style={styles.text}>已享包邮 {struck}</Text>
      ) : (
        <Text style={styles.text}>
          运费{' '}
          <Text style={styles.pay}>
            {YUAN}
            {payFeeAmount}{' '}
          </Text>
          {toCents(payFeeAmount) === toCents(totalFeeAmount) ? null : struck}
          {freePost === 'N' && toCents(balanceAmount) !== 0 ? `，再选购${balanceAmount}可包邮` : null}
        </Text>
      )}
    </View>
  );
};

/** The freight of what is ticked, by who ships it. */
export const SharedWarehousePostageCardLabel = ({ inquiryFreights }: { inquiryFreights: InquiryFreight[] }) => (
  <ScrollView style={styles.card}>
    {inquiryFreights.map((freight, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: one object can ship in two ways, and the strips hold nothing
      <Gradient key={index} colors={['#ffecec', '#fff4e8']} style={styles.strip}>
        <FreightText freight={freight} />
      </Gradient>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  card: {
    flexGrow: 0,
    // Of many stores the first few: the lines above need the room.
    maxHeight: getRealSize(170),
    borderTopLeftRadius: getRealSize(16),
    borderTopRightRadius: getRealSize(16),
    backgroundColor: ViewColor.ZU_WHITE,
    overflow: 'hidden',
  },
  strip: { justifyContent: 'center', minHeight: getRealSize(50), paddingHorizontal: getRealSize(24) },
  row: { flexDirection: 'row' },
  // Of a long name the end can go, and never the amounts.
  name: { flexShrink: 1 },
  text: { fontSize: getRealSize(22), color: TextColor.MAIN_TEXT },
  pay: { color: TextColor.RAD_TEXT },
  struck: { textDecorationLine: 'line-through', color: TextColor.REMARK_TEXT_LIGHT },
});
