import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Timer } from '#/core/async/Timer';
import { getRealSize } from '#/core/device/size';
import { getTimeToString } from '#/core/format/dates';
import { TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { timeLeft } from './timeLeft';

type Props = {
  /** Milliseconds that are left as this value is handed over. */
  nowEndDiffDate: number;
  payCountDownStyle?: StyleProp<ViewStyle>;
};

/** How much time is left to pay. The phone's clock may differ from the platform's: only what passes is counted. */
export const RedPacketCountDown = ({ nowEndDiffDate, payCountDownStyle }: Props) => {
  const [told, setTold] = useState(() => ({ left: nowEndDiffDate, at: Date.now() }));
  const [now, setNow] = useState(told.at);
  if (told.left !== nowEndDiffDate) {
    const at = Date.now();
    setTold({ left: nowEndDiffDate, at });
    setNow(at);
  }
  const left = told.left - (now - told.at);
  const isOver = left <= 0;

  useEffect(() => {
    if (isOver) return undefined;
    const ticker = Timer.setInterval(() => setNow(Date.now()));
    return () => Timer.clearInterval(ticker);
  }, [isOver]);

  const [hours, minutes, seconds] = timeLeft(left).map(getTimeToString);
  const box = [styles.box, payCountDownStyle];
  return (
    <View style={styles.row}>
      <View style={box}>
        <Text style={styles.number}>{hours}</Text>
      </View>
      <Text style={styles.colon}>:</Text>
      <View style={box}>
        <Text style={styles.number}>{minutes}</Text>
      </View>
      <Text style={styles.colon}>:</Text>
      <View style={box}>
        <Text style={styles.number}>{seconds}</Text>
      </View>
    </View>
  );
};

const SIDE = getRealSize(44);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: SIDE,
    height: SIDE,
    paddingHorizontal: getRealSize(4),
    borderRadius: getRealSize(6),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  number: { fontSize: getRealSize(24), fontWeight: 'bold', color: TextColor.MAIN_TEXT },
  colon: {
    marginHorizontal: getRealSize(8),
    fontSize: getRealSize(20),
    fontWeight: 'bold',
    color: TextColor.MAIN_TEXT,
  },
});
