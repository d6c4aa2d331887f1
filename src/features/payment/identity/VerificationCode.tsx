import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSubmit } from '#/core/async/useSubmit';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { Text } from '#/ui/text/Text';
import { InputRow } from './InputRow';
import { useCountDown } from './useCountDown';

type Props = {
  autoFocus: boolean;
  /** Gives whether a code was sent. */
  getVerifyCode: () => Promise<boolean>;
  onChangeVerificationCode: (code: string) => void;
};

const UNTIL_RESEND = 60;
/** Most codes are sent before it is worth showing that one is waited for. */
const OVERLAY_DELAY = 500;

/** Where the code of a text message is typed, and asked for. */
export const VerificationCode = ({ autoFocus, getVerifyCode, onChangeVerificationCode }: Props) => {
  const [verificationCode, setVerificationCode] = useState('');
  const { isCountingDown, remainingSeconds, start } = useCountDown(UNTIL_RESEND);
  const { submit: ask } = useSubmit(
    async () => {
      if (await getVerifyCode()) start();
    },
    { staysOpen: true, overlayDelay: OVERLAY_DELAY },
  );

  return (
    <InputRow
      label="验证码"
      type="number"
      placeholder="请输入验证码"
      maxLength={6}
      autoComplete="one-time-code"
      autoFocus={autoFocus}
      value={verificationCode}
      onChangeText={(typed) => {
        setVerificationCode(typed);
        onChangeVerificationCode(typed);
      }}
    >
      <Touchable
        disabled={isCountingDown}
        hitSlop={touchReach(styles.ask.height)}
        onPress={() => ask()}
        style={styles.ask}
      >
        <Text style={[styles.askText, isCountingDown ? styles.waiting : null]}>
          {isCountingDown ? `重新发送(${remainingSeconds})` : '获取验证码'}
        </Text>
      </Touchable>
    </InputRow>
  );
};

const styles = StyleSheet.create({
  ask: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: getRealSize(196),
    height: getRealSize(60),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: ViewColor.BORDER_COLOR,
    borderRadius: getRealSize(30),
  },
  askText: { fontSize: getRealSize(26), color: TextColor.MAIN_TEXT },
  waiting: { color: TextColor.PLACEHOLDER_TEXT },
});
