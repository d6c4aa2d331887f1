import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { ZuInputItem } from '#/ui/fields/ZuInputItem';
import { Text } from '#/ui/text/Text';

type Props = {
  text: string;
  index: number;
  onChangeText: (text: string) => void;
  onFocus: () => void;
  onBlur: () => void;
};

const MAX_LENGTH = 200;

const counterColor = (length: number) => {
  if (length === 0) return TextColor.REMARK_TEXT_LIGHT;
  return length < MAX_LENGTH ? TextColor.GREEN_TEXT : TextColor.RAD_TEXT;
};

/** The words about a part, and how many there are. */
export const PartDescription = ({ text, index, ...field }: Props) => (
  <View style={styles.box}>
    <ZuInputItem
      {...field}
      holdOuterValue
      value={text}
      multiline
      autoHeight
      filterEmoji
      blurOnSubmit={false}
      maxLength={MAX_LENGTH}
      textAlignVertical="top"
      fontSize={getRealSize(26)}
      placeholder="补充配件信息（例如：零件号），限200字"
      inputAccessibilityLabel={`配件${index + 1}的备注`}
      style={styles.field}
      inputStyle={styles.input}
    />
    <Text style={styles.counter}>
      <Text style={{ color: counterColor(text.length) }}>{text.length}</Text>/{MAX_LENGTH}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: { padding: getRealSize(16), borderRadius: getRealSize(12), backgroundColor: ViewColor.ZU_INPUT_BACKGROUND },
  field: { backgroundColor: 'transparent' },
  input: { minHeight: getRealSize(80), lineHeight: getRealSize(38) },
  counter: { alignSelf: 'flex-end', fontSize: getRealSize(22), color: TextColor.REMARK_TEXT_LIGHT },
});
