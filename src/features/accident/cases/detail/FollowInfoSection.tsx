import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { formatTimeByPattern } from '#/core/format/dates';
import type { FollowUpRecord } from '#/features/accident/cases/caseService';
import { UNKNOWN } from '#/features/accident/caseTexts';
import { SectionMainContainer } from '#/features/accident/SectionMainContainer';
import { TimelineRow } from '#/features/accident/TimelineRow';
import { TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

const timeText = (time?: number) => (time === undefined ? UNKNOWN : formatTimeByPattern(time, 'YYYY-MM-DD HH:mm:ss'));

/** What the garage has done about the case so far, the newest first. */
export const FollowInfoSection = ({ followUpRecords }: { followUpRecords: FollowUpRecord[] }) => {
  if (followUpRecords.length === 0) return null;
  return (
    <SectionMainContainer title="跟进情况">
      {followUpRecords.map(({ timestamp, operator, content, remark }, index) => (
        <TimelineRow
          // biome-ignore lint/suspicious/noArrayIndexKey: two records can be of the same second
          key={index}
          isFirst={index === 0}
          isLast={index === followUpRecords.length - 1}
          head={
            <View style={styles.head}>
              <Text style={styles.text}>{timeText(timestamp)}</Text>
              <Text numberOfLines={1} style={[styles.text, styles.operator]}>{`操作人：${operator}`}</Text>
            </View>
          }
        >
          <View style={styles.box}>
            <Text style={styles.content}>{content}</Text>
            {remark ? <Text style={styles.text}>{`备注：${remark}`}</Text> : null}
          </View>
        </TimelineRow>
      ))}
    </SectionMainContainer>
  );
};

const styles = StyleSheet.create({
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: getRealSize(16) },
  text: { fontSize: getRealSize(24), lineHeight: getRealSize(36), color: TextColor.COLOR_646566 },
  operator: { flexShrink: 1 },
  box: {
    gap: getRealSize(8),
    padding: getRealSize(24),
    borderRadius: getRealSize(16),
    backgroundColor: ViewColor.CONTENT_GRAY,
  },
  content: { fontSize: getRealSize(28), fontWeight: 'bold', lineHeight: getRealSize(40), color: TextColor.MAIN_TEXT },
});
