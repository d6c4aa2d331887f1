import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { type LogisticsOption, PICKED_INSTORE } from './logisticsOptions';
import type { PickupAddress } from './logisticsRecords';

type Props = {
  station: { storeId: string; facilityId: string };
  chosen: LogisticsOption[];
  addresses: PickupAddress[];
  /** Sets them off from the row above. */
  hasRule?: boolean;
};

/** Where the goods wait, when the buyer picks them up at the store. */
export const PickupAddresses = ({ station, chosen, addresses, hasRule = false }: Props) => {
  if (chosen.length !== 1 || chosen[0]?.code !== PICKED_INSTORE) return null;
  return addresses
    .filter(({ storeId, facilityId }) => storeId === station.storeId && facilityId === station.facilityId)
    .map(({ actualAddress, contactName, contactNumber }) => (
      <View key={`${actualAddress}${contactName}`} style={[styles.block, hasRule ? styles.rule : null]}>
        <Text style={styles.address}>
          <Text style={styles.label}>提货地址：</Text>
          {actualAddress}
        </Text>
        <View style={styles.contact}>
          <Text style={styles.contactText}>{contactName}</Text>
          <Text style={styles.contactText}>{contactNumber}</Text>
        </View>
      </View>
    ));
};

const styles = StyleSheet.create({
  block: {
    gap: getRealSize(12),
    marginHorizontal: getRealSize(20),
    paddingVertical: getRealSize(20),
  },
  rule: { borderTopWidth: getRealSize(2), borderTopColor: '#E5E6E7' },
  address: { fontSize: getRealSize(28), lineHeight: getRealSize(40), color: TextColor.MAIN_TEXT },
  label: { fontWeight: '500', color: ViewColor.BRAND },
  contact: { flexDirection: 'row', gap: getRealSize(24) },
  contactText: { fontSize: getRealSize(26), color: TextColor.COLOR_646566 },
});
