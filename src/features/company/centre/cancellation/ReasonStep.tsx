import { Image, ScrollView, StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { PersonalCenterImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { BottomBar } from '#/ui/page/BottomBar';
import { Text } from '#/ui/text/Text';
import { AccountCancellationOtherReason } from './AccountCancellationOtherReason';
import { OTHER, type Reason, reasonText } from './reason';

type Props = { reasons: string[]; reason: Reason; onChange: (reason: Reason) => void; onNext: () => void };

/** Asks why the account is to be cancelled. */
export const ReasonStep = ({ reasons, reason, onChange, onNext }: Props) => {
  const isGiven = Boolean(reasonText(reason));
  return (
    <>
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" style={styles.page}>
        <Text style={styles.title}>
          请选择注销原因
          <Text style={styles.required}>（必选）</Text>
        </Text>
        {reasons.map((text) => (
          <Touchable
            key={text}
            isPreventDouble={false}
            accessibilityRole="radio"
            aria-checked={text === reason.chosen}
            onPress={() => onChange({ ...reason, chosen: text })}
            style={styles.row}
          >
            <Image source={PersonalCenterImage[text === reason.chosen ? 'radioOn' : 'radioOff']} style={styles.mark} />
            <Text style={styles.text}>{text}</Text>
          </Touchable>
        ))}
        {reason.chosen === OTHER ? (
          <AccountCancellationOtherReason
            comments={reason.words}
            onCommentsChange={(words) => onChange({ ...reason, words })}
          />
        ) : null}
      </ScrollView>
      <BottomBar style={styles.foot}>
        <ZuButton
          type="lightGray"
          text="下一步"
          textStyle={{ color: isGiven ? TextColor.COLOR_2A2A2B : ViewColor.COLOR_DCDEE0 }}
          onPress={() => {
            if (isGiven) onNext();
          }}
        />
      </BottomBar>
    </>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: getRealSize(32) },
  title: { marginVertical: getRealSize(32), fontSize: getRealSize(32), fontWeight: '500', color: TextColor.MAIN_TEXT },
  required: { fontSize: getRealSize(28), fontWeight: 'normal', color: TextColor.COLOR_969799 },
  row: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(16), minHeight: getRealSize(88) },
  mark: { width: getRealSize(32), height: getRealSize(32) },
  text: { flex: 1, fontSize: getRealSize(28), color: TextColor.MAIN_TEXT },
  foot: { alignItems: 'center', paddingVertical: getRealSize(16) },
});
