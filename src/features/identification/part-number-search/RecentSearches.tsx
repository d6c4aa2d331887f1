import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { PositionBadge } from '#/ui/text/PositionBadge';
import { Text } from '#/ui/text/Text';
import type { PartsSearchRecord } from './searchRecords';

type Props = { records: PartsSearchRecord[]; onPress: (record: PartsSearchRecord) => void };

/** The last searches of one brand, ready to be taken again. */
export const RecentSearches = ({ records, onPress }: Props) => {
  if (records.length === 0) return null;
  return (
    <View style={styles.card}>
      <Text style={styles.title}>最近使用</Text>
      {records.map((record, index) => {
        const partNumbers = record.oeCodeList.join('，');
        return (
          <Touchable
            key={partNumbers}
            style={[styles.row, index > 0 && styles.further]}
            onPress={() => onPress(record)}
          >
            <PositionBadge position={index + 1} />
            <Text style={styles.partNumbers} numberOfLines={1}>
              {partNumbers}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    marginTop: getRealSize(20),
    paddingTop: getRealSize(24),
    paddingHorizontal: getRealSize(28),
    borderRadius: getRealSize(16),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  title: { fontSize: getRealSize(30), fontWeight: '500', color: TextColor.MAIN_TEXT },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(16),
    height: getRealSize(88),
  },
  further: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: ViewColor.BRAND_GRAY_BORDER },
  partNumbers: { flex: 1, fontSize: getRealSize(28), color: TextColor.MAIN_TEXT },
});
