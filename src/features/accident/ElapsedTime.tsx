import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { getElapsedTime, startElapsedTimer } from '#/core/format/instants';
import { TextColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Text } from '#/ui/text/Text';

/** How long a case has been waiting. It counts on by itself: nothing around it is drawn again. */
export const ElapsedTime = ({ since }: { since: string | number | undefined }) => {
  const [elapsed, setElapsed] = useState('');
  useEffect(() => {
    const soFar = getElapsedTime(since);
    setElapsed(soFar ?? '');
    return soFar === null ? undefined : startElapsedTimer(since, setElapsed);
  }, [since]);
  if (!elapsed) return null;
  return (
    <View style={styles.time}>
      <Image source={CommonImage.timer} style={styles.icon} />
      <Text style={styles.text}>{elapsed}</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  time: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(8) },
  icon: { width: getRealSize(24), height: getRealSize(24) },
  text: { fontSize: getRealSize(24), color: TextColor.TITLE_WHITE },
});
