/*
 * Draws one row with the warehouse on the left, an arrow, and a box with the chosen logistics on
 * the right. The titles of the chain become one line of text, followed by the arrival time if
 * there is one to show. The row keeps no state: what it shows comes from its props, and a press
 * goes straight to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { getRealDP, getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { IconFont } from '#/ui/pictures/IconFont';
import { Text } from '#/ui/text/Text';
import type { LogisticsOption } from './logisticsOptions';

type Props = {
  /** The warehouse that the goods leave. */
  from: string;
  /**
   * Read in order, so titles A and B show as "A/B". An empty chain shows the prompt instead.
   */
  chosen: LogisticsOption[];
  showsArrival?: boolean;
  /** Given where the logistics can be chosen by a press. */
  onPress?: () => void;
  /**
   * Draws the drop-down icon and no more. A press reaches onPress whether this is set or not.
   */
  canOpen?: boolean;
  accessibilityLabel?: string | undefined;
};

/** From which warehouse goods travel, and how. */
export const StationBar = ({
  from,
  chosen,
  showsArrival = true,
  onPress,
  canOpen = false,
  accessibilityLabel,
}: Props) => {
  // Only the first option marked zelTrak counts. The result is false or undefined when there is no
  // time to show, and the check below then draws nothing.
  const arrival = showsArrival && chosen.find(({ zelTrak }) => zelTrak)?.zeltrakArrivalTime;
  return (
    <View style={styles.bar}>
      <Text numberOfLines={2} style={styles.from}>
        {from}
      </Text>
      <View style={styles.arrow}>
        <View style={styles.shaft} />
        <View style={styles.tip} />
      </View>
      <Touchable accessibilityLabel={accessibilityLabel} activeOpacity={1} onPress={onPress} style={styles.box}>
        <Text style={styles.chosen}>
          {chosen.map(({ title }) => title).join('/') || '请选择物流'}
          {arrival ? <Text style={styles.arrival}> {arrival}</Text> : null}
        </Text>
        {canOpen ? <IconFont name="drop-down" size={getRealDP(22)} color="#a8a8a8" /> : null}
      </Touchable>
    </View>
  );
};

/**
 * Half the height of the arrow's tip. The tip is a view without content whose borders form a
 * triangle, twice this high and one and a half times this long.
 */
const TIP = getRealSize(8);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: getRealSize(98), paddingHorizontal: getRealSize(20) },
  from: { flex: 1, fontSize: getRealSize(26), lineHeight: getRealSize(36), color: TextColor.MAIN_TEXT },
  arrow: { flexDirection: 'row', alignItems: 'center', marginHorizontal: getRealSize(16) },
  shaft: { width: getRealSize(56), height: getRealSize(2), backgroundColor: ViewColor.GRAY_OUT_LINT },
  tip: {
    borderTopWidth: TIP,
    borderBottomWidth: TIP,
    borderLeftWidth: TIP * 1.5,
    borderColor: 'transparent',
    borderLeftColor: ViewColor.GRAY_OUT_LINT,
  },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(8),
    width: getRealSize(328),
    minHeight: getRealSize(64),
    paddingHorizontal: getRealSize(16),
    paddingVertical: getRealSize(10),
    borderRadius: getRealSize(8),
    backgroundColor: '#f4f5f7',
  },
  chosen: { flex: 1, fontSize: getRealSize(26), lineHeight: getRealSize(36), color: TextColor.MAIN_TEXT },
  arrival: { fontSize: getRealSize(20), color: TextColor.REMARK_TEXT_DARK },
});
