import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { formatTimeByPattern, isCurrentYear, isToday, type Time } from '#/core/format/dates';
import type { InquiryPriceListEntry } from '#/features/identification/epcService';
import { TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { ListTabStyles } from '#/ui/page/ListTabStyles';
import { Text } from '#/ui/text/Text';

type Props = { searchListItem: InquiryPriceListEntry; onPress: (entry: InquiryPriceListEntry) => void };

/** The shorter, the nearer. */
const dateOf = (time: Time) => {
  if (isToday(time)) return formatTimeByPattern(time, 'HH:mm');
  return formatTimeByPattern(time, isCurrentYear(time) ? 'M月D日' : 'YY年M月');
};

export const SearchPriceListItem = ({ searchListItem, onPress }: Props) => {
  const { carBrandLogo, carModelName, carBrandName, vin, partsName, updateTime } = searchListItem;
  return (
    <Touchable style={ListTabStyles.card} onPress={() => onPress(searchListItem)}>
      <View style={styles.car}>
        <Image source={{ uri: carBrandLogo ?? undefined }} style={styles.logo} resizeMode="contain" />
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text style={styles.name} numberOfLines={1}>
              {carModelName || carBrandName}
            </Text>
            <Text style={styles.date}>{updateTime ? dateOf(updateTime) : ''}</Text>
          </View>
          <Text style={styles.vin}>{`VIN: ${vin || '-'}`}</Text>
        </View>
      </View>
      <Text style={styles.parts} numberOfLines={1}>
        {partsName}
      </Text>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  car: {
    flexDirection: 'row',
    gap: getRealSize(16),
    paddingVertical: getRealSize(24),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: ViewColor.BRAND_GRAY_BORDER,
  },
  logo: { width: getRealSize(52), height: getRealSize(52) },
  texts: { flex: 1, gap: getRealSize(10) },
  line: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(16) },
  name: { flex: 1, fontSize: getRealSize(30), fontWeight: '500', color: TextColor.MAIN_TEXT },
  date: { fontSize: getRealSize(24), color: TextColor.REMARK_TEXT_LIGHT },
  vin: { fontSize: getRealSize(26), color: TextColor.REMARK_TEXT_DARK },
  parts: { paddingVertical: getRealSize(22), fontSize: getRealSize(26), color: TextColor.REMARK_TEXT_DARK },
});
