import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Timer } from '#/core/async/Timer';
import { isAndroid } from '#/core/device/platform';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { ZuInputItem } from '#/ui/fields/ZuInputItem';

type Props = { value: string; onChange: (remark: string) => void };

const PLACEHOLDER = '请输入留言';

/** What the buyer tells a store about the parts of one inquiry. */
export const RemarkToStore = ({ value, onChange }: Props) => {
  const [placeholder, setPlaceholder] = useState(PLACEHOLDER);
  // Some Android phones draw the placeholder of a field with several lines only once it has changed.
  useEffect(() => {
    if (!isAndroid) return undefined;
    const timer = Timer.setTimeout(() => setPlaceholder(`${PLACEHOLDER} `), 100);
    return () => Timer.clearTimeout(timer);
  }, []);

  return (
    <ZuInputItem
      hint="给商家留言 :"
      hintStyle={styles.hint}
      value={value}
      holdOuterValue
      onChangeText={onChange}
      filterEmoji
      clear
      multiline
      blurOnSubmit={false}
      autoHeight
      maxLength={100}
      placeholder={placeholder}
      fontSize={getRealSize(26)}
      inputStyle={styles.input}
      style={styles.field}
    />
  );
};

const styles = StyleSheet.create({
  field: { paddingHorizontal: getRealSize(16) },
  input: { minHeight: 38, paddingVertical: 9, lineHeight: 20 },
  hint: { marginRight: getRealSize(12), fontSize: getRealSize(26), color: TextColor.MAIN_TEXT },
});
