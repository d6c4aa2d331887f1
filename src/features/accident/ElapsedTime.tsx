import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { getElapsedTime, readInstant, startElapsedTimer } from '#/core/format/instants';
import { TextColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Text } from '#/ui/text/Text';

type Props = { since: string | number | undefined };

const Running = ({ since }: Props) => {
  const [elapsed, setElapsed] = useState(() => getElapsedTime(since));
  useEffect(() => startElapsedTimer(since, setElapsed), [since]);
  return (
    <View style={styles.time}>
      <Image source={CommonImage.timer} style={styles.icon} />
      <Text style={styles.text}>{elapsed}</Text>
    </View>
  );
};

/** How long a case has been waiting. It counts on by itself: nothing around it is drawn again. */
export const ElapsedTime = ({ since }: Props) =>
  Number.isNaN(readInstant(since)) ? null : <Running key={since} since={since} />;

const styles = StyleSheet.create({
  time: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(8) },
  icon: { width: getRealSize(24), height: getRealSize(24) },
  text: { fontSize: getRealSize(24), color: TextColor.TITLE_WHITE },
});
