/*
 * Puts a strip of text together from two independent facts: whether a warehouse shares freight
 * across stores, and which freight labels the order has earned. Either one alone is enough to draw
 * it.
 */
import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { SettleData } from '#/features/order-services/settle/settleView';
import { TextColor, ViewColor } from '#/theme/palette';
import { Gradient } from '#/ui/pictures/Gradient';
import { Text } from '#/ui/text/Text';

type Props = Pick<SettleData, 'validGroups' | 'totalFreightLables'>;

/** What makes the freight of the whole order cheaper; nothing when nothing does. */
export const SharedWarehousePostageCardLabel = ({ validGroups, totalFreightLables }: Props) => {
  // One flagged service in one group is enough. With no groups, `some` gives false.
  const isShared = validGroups.some(({ zeltrakLogisticsService }) =>
    zeltrakLogisticsService.some(({ crossSplitFeeFlag }) => crossSplitFeeFlag),
  );
  const hasActivity = totalFreightLables.length > 0;
  if (!isShared && !hasActivity) return null;
  // With sharing and the labels A and B, the text is the sharing sentence, a comma, then 已享 A，B.
  // The comma between the halves needs both of them.
  return (
    <Gradient colors={[ViewColor.LIGHT_ORENGE, ViewColor.LIGHT_YELLOW]} style={styles.strip}>
      <Text numberOfLines={2} style={styles.text}>
        {isShared ? '共享仓支持跨店合并计算运费' : null}
        {isShared && hasActivity ? '，' : null}
        {hasActivity ? '已享 ' : null}
        <Text style={styles.labels}>{totalFreightLables.join('，')}</Text>
      </Text>
    </Gradient>
  );
};

const styles = StyleSheet.create({
  strip: {
    paddingHorizontal: getRealSize(40),
    paddingVertical: getRealSize(12),
    borderTopLeftRadius: getRealSize(16),
    borderTopRightRadius: getRealSize(16),
  },
  text: { fontSize: getRealSize(24), lineHeight: getRealSize(34), color: TextColor.MAIN_TEXT },
  labels: { color: TextColor.RAD_TEXT },
});
