import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { UNKNOWN } from '#/features/accident/caseTexts';
import { SectionMainContainer } from '#/features/accident/SectionMainContainer';
import type { RepairLog } from '#/features/accident/survey/reportRecords';
import { TimelineRow } from '#/features/accident/TimelineRow';
import { TextColor } from '#/theme/palette';
import { PurchaseImage } from '#/theme/pictures';
import { Text } from '#/ui/text/Text';
import { garageTags, showsRemark, timeText } from './reportTexts';

/** One step on the way of a car to its garage. */
const HistoryListItem = ({ item, index, num }: { item: RepairLog; index: number; num: number }) => {
  const { logType, createdDate, logContent, garageName, labels, operateName, remark } = item;
  return (
    <TimelineRow
      isFirst={index === 0}
      isLast={num === 1}
      head={<Text style={styles.text}>{timeText(createdDate)}</Text>}
    >
      {logType === 'NO_REPAIR' ? <Text style={[styles.content, styles.bold]}>不推修</Text> : null}
      <Text style={styles.content}>{logContent ?? UNKNOWN}</Text>
      {garageName ? (
        <View style={styles.garage}>
          <Text style={[styles.text, styles.name]}>{`维修厂：${garageName}`}</Text>
          {garageTags(labels).map(({ text, border, color }, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a tag may be there twice
            <Text key={position} style={[styles.tag, { borderColor: border, color }]}>
              {text}
            </Text>
          ))}
        </View>
      ) : null}
      <Text style={styles.text}>{`操作人：${operateName || UNKNOWN}`}</Text>
      {remark && showsRemark(logType) ? <Text style={styles.text}>{`备注：${remark}`}</Text> : null}
    </TimelineRow>
  );
};

/** Where the car is repaired, and how that came about. */
export const ReportRepairSituationItem = ({ item, isThirdCar }: { item: RepairLog[]; isThirdCar: boolean }) => (
  <SectionMainContainer title="送修情况">
    {item.map((log, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the log only grows, and has no names for its entries
      <HistoryListItem key={index} item={log} index={index} num={item.length - index} />
    ))}
    {item.length === 0 ? (
      <View style={styles.empty}>
        <Image source={PurchaseImage.purchase_emptyView} style={styles.picture} />
        <Text style={styles.emptyText}>{isThirdCar ? '此单无需推修维修厂' : '暂未确定送修～'}</Text>
      </View>
    ) : null}
  </SectionMainContainer>
);

const styles = StyleSheet.create({
  text: { fontSize: getRealSize(24), lineHeight: getRealSize(36), color: TextColor.COLOR_2A2B2C },
  content: {
    fontSize: getRealSize(28),
    fontWeight: '500',
    lineHeight: getRealSize(40),
    color: TextColor.COLOR_2A2B2C,
  },
  bold: { fontWeight: 'bold' },
  garage: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: getRealSize(10) },
  name: { maxWidth: '100%' },
  tag: {
    paddingHorizontal: getRealSize(4),
    borderWidth: 1,
    borderRadius: getRealSize(4),
    fontSize: getRealSize(24),
    lineHeight: getRealSize(32),
  },
  empty: { alignItems: 'center', justifyContent: 'center', height: getRealSize(316) },
  picture: { width: getRealSize(240), height: getRealSize(240) },
  emptyText: { fontSize: getRealSize(24), color: TextColor.REMARK_TEXT_LIGHT },
});
