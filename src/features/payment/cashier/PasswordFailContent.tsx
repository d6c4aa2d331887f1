import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { isCreditLocked, MOST_WRONG } from './cashierRecord';

/** How many more times a password can be tried. */
export const PasswordFailContent = ({ pwFailTimes }: { pwFailTimes: number }) =>
  isCreditLocked({ pwFailTimes }) ? (
    <>
      <Text style={styles.title}>
        已达<Text style={styles.number}> {pwFailTimes} </Text>次错误上限
      </Text>
      <Text style={styles.text}>请使用在线支付</Text>
    </>
  ) : (
    <Text style={styles.text}>
      还有<Text style={[styles.number, styles.bold]}> {MOST_WRONG - pwFailTimes} </Text>次机会
    </Text>
  );

const styles = StyleSheet.create({
  title: {
    marginTop: getRealSize(48),
    fontSize: getRealSize(34),
    fontWeight: '500',
    textAlign: 'center',
    color: TextColor.MAIN_TEXT,
  },
  text: {
    marginTop: getRealSize(24),
    marginBottom: getRealSize(16),
    fontSize: getRealSize(30),
    textAlign: 'center',
    color: TextColor.MAIN_TEXT,
  },
  number: { color: ViewColor.BRAND },
  bold: { fontWeight: 'bold' },
});
