import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Timer } from '#/core/async/Timer';
import { getRealSize } from '#/core/device/size';
import type { MainCaseInfo } from '#/features/accident/survey/surveyRecords';
import { TextColor, ViewColor } from '#/theme/palette';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { ZuModal } from '#/ui/dialogs/ZuModal';
import { TextInput, type TextInputHandle } from '#/ui/fields/TextInput';
import { Text } from '#/ui/text/Text';
import { useCaseCheck } from './useCaseCheck';

type Props = {
  visible: boolean;
  /** The report number that is linked so far. */
  caseId: string;
  onLink: (caseId: string, info: MainCaseInfo) => void;
  onClose: () => void;
};

const OPENING = 200;

/** Asks for the report number of the case that a car belongs to, and whether the platform knows it. */
export const CaseDialog = ({ visible, caseId, onLink, onClose }: Props) => {
  const [typed, setTyped] = useState(caseId);
  const input = useRef<TextInputHandle>(null);
  const { fault, isChecking, check, reset } = useCaseCheck((found, info) => {
    onClose();
    onLink(found, info);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it begins anew each time it opens
  useEffect(() => {
    reset();
    if (!visible) return undefined;
    setTyped(caseId);
    const timer = Timer.setTimeout(() => input.current?.focus(), OPENING);
    return () => Timer.clearTimeout(timer);
  }, [visible]);

  return (
    <ZuModal visible={visible} requestClose={onClose} topSafeArea={false} bottomSafeArea={false}>
      <View style={styles.box}>
        <Text style={styles.title}>关联案件</Text>
        <TextInput
          ref={input}
          aria-label="报案号"
          placeholder="请输入报案号"
          placeholderTextColor={TextColor.COLOR_C8C9CC}
          autoCapitalize="characters"
          autoCorrect={false}
          returnKeyType="done"
          value={typed}
          onChangeText={setTyped}
          onSubmitEditing={() => check(typed)}
          style={styles.input}
        />
        {fault ? <Text style={styles.fault}>{fault}</Text> : null}
        <View style={styles.buttons}>
          <ZuButton type="lightGray" text="取消" onPress={onClose} style={styles.button} />
          <ZuButton
            text={isChecking ? '验证中...' : '确定'}
            disabled={isChecking}
            onPress={() => check(typed)}
            style={styles.button}
          />
        </View>
      </View>
    </ZuModal>
  );
};

const styles = StyleSheet.create({
  box: {
    width: getRealSize(620),
    padding: getRealSize(32),
    borderRadius: getRealSize(20),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  title: { fontSize: getRealSize(32), fontWeight: 'bold', textAlign: 'center', color: TextColor.MAIN_TEXT },
  input: {
    height: getRealSize(88),
    marginTop: getRealSize(32),
    paddingHorizontal: getRealSize(20),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: ViewColor.COLOR_C8C9CC,
    borderRadius: getRealSize(8),
    fontSize: getRealSize(28),
    color: TextColor.MAIN_TEXT,
  },
  fault: {
    marginTop: getRealSize(12),
    fontSize: getRealSize(24),
    lineHeight: getRealSize(36),
    color: TextColor.RED_E51E1E,
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginTop: getRealSize(32) },
  button: { width: getRealSize(264), height: getRealSize(80) },
});
