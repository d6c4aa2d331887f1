import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { formatDate } from '#/core/format/dates';
import { IconColor, TextColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { DATE_TYPE, type DateType } from './filterGroups';
import { INQUIRY_FILTER_TYPE } from './inquiryFilter';
import { GAP, optionStyles } from './optionLayout';

type Props = {
  /** The text of a date's milliseconds, or its `DATE_TYPE` while unset. */
  startDate: string;
  endDate: string;
  showDatePicker: (type: DateType) => void;
};

/** The two dates that a list is filtered between. */
export const FilterTimeItem = ({ startDate, endDate, showDatePicker }: Props) => {
  const field = (date: string, type: DateType) => (
    <Touchable accessibilityLabel={type} onPress={() => showDatePicker(type)} style={[optionStyles.pill, styles.field]}>
      <Text style={[optionStyles.text, date === type ? styles.unset : null]}>
        {date === type ? type : formatDate(Number(date))}
      </Text>
    </Touchable>
  );
  return (
    <View>
      <View style={optionStyles.titleRow}>
        <Text style={optionStyles.title}>{INQUIRY_FILTER_TYPE.DATE}</Text>
      </View>
      <View style={styles.row}>
        {field(startDate, DATE_TYPE.START)}
        <View style={styles.dash} />
        {field(endDate, DATE_TYPE.END)}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: GAP },
  field: { width: getRealSize(240) },
  unset: { color: TextColor.PLACEHOLDER_TEXT },
  dash: { width: getRealSize(40), height: 1, backgroundColor: IconColor.LOGIN_CLOSE },
});
