import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSettled } from '#/core/async/useSettled';
import { ListEndText } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { epcEntryformatDateTime } from '#/core/format/dates';
import { TextColor, ViewColor } from '#/theme/palette';
import { InquiryImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { List } from '#/ui/page/List';
import { ZuUpLoading } from '#/ui/states/ZuUpLoading';
import { Text } from '#/ui/text/Text';
import type { RecentVinRecord } from './recentVins';

type Props = { historyVin?: RecentVinRecord[]; selectBrandItem?: (selected: { vinCode: string }) => void };

const ON_ONE_SCREEN = 6;

const RecentVin = ({ record, onPress }: { record: RecentVinRecord; onPress: (vin: string) => void }) => (
  <Touchable style={styles.row} isPreventDouble={false} onPress={() => onPress(record.vinCode)}>
    <Image source={{ uri: record.logo ?? undefined }} style={styles.logo} resizeMode="contain" />
    <View style={styles.texts}>
      <Text style={styles.title} numberOfLines={1}>
        {record.title}
      </Text>
      <View style={styles.line}>
        <Text style={styles.vin}>{record.vinCode}</Text>
        <Text style={styles.time}>{record.operationTime ? epcEntryformatDateTime(record.operationTime) : ''}</Text>
      </View>
    </View>
  </Touchable>
);

const Line = () => <View style={styles.separator} />;

/** The VINs used last; as long as there are none, a picture that shows where a car has its VIN. */
export const EpcEntryHistoryInfo = ({ historyVin = [], selectBrandItem }: Props) => {
  const selectSettled = useSettled((vinCode: string) => selectBrandItem?.({ vinCode }));

  if (historyVin.length === 0) {
    return (
      <ScrollView
        style={styles.card}
        contentContainerStyle={styles.content}
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardDismissMode="on-drag"
      >
        <Image source={InquiryImage.inputVinBg} style={styles.guide} resizeMode="stretch" />
      </ScrollView>
    );
  }
  return (
    <View style={styles.card}>
      <Text style={styles.header}>{`最近用过(${historyVin.length}个)`}</Text>
      <List
        contentContainerStyle={styles.content}
        data={historyVin}
        keyboardDismissMode="on-drag"
        keyExtractor={({ vinCode }) => vinCode}
        ItemSeparatorComponent={Line}
        renderItem={({ item }) => <RecentVin record={item} onPress={selectSettled} />}
        ListFooterComponent={
          <ZuUpLoading
            showLoading={historyVin.length > ON_ONE_SCREEN}
            hasMoreData={false}
            endText={ListEndText.NO_MORE}
          />
        }
      />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: getRealSize(16), backgroundColor: ViewColor.ZU_WHITE },
  // The bar with "确定" may stand over the end.
  content: { paddingBottom: getRealSize(120) },
  guide: { alignSelf: 'center', width: getRealSize(646), height: getRealSize(1058) },
  header: {
    paddingTop: getRealSize(28),
    paddingHorizontal: getRealSize(28),
    paddingBottom: getRealSize(12),
    fontSize: getRealSize(30),
    fontWeight: '500',
    color: TextColor.MAIN_TEXT,
  },
  separator: {
    height: StyleSheet.hairlineWidth,
    marginLeft: getRealSize(118),
    marginRight: getRealSize(28),
    backgroundColor: ViewColor.BRAND_GRAY_BORDER,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(20), paddingHorizontal: getRealSize(28) },
  logo: { width: getRealSize(70), height: getRealSize(70) },
  texts: {
    flex: 1,
    gap: getRealSize(10),
    paddingVertical: getRealSize(26),
  },
  title: { fontSize: getRealSize(28), color: TextColor.MAIN_TEXT },
  line: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  vin: { fontSize: getRealSize(26), color: TextColor.REMARK_TEXT_DARK },
  time: { fontSize: getRealSize(24), color: TextColor.REMARK_TEXT_LIGHT },
});
