import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { ZuInputItem } from '#/ui/fields/ZuInputItem';
import { Text } from '#/ui/text/Text';

const MOST_LETTERS = 200;

type Props = { comments: string; onCommentsChange: (comments: string) => void };

/** A reason in the user's own words; the box grows with them. */
export const AccountCancellationOtherReason = ({ comments, onCommentsChange }: Props) => (
  <View style={styles.box}>
    <ZuInputItem
      multiline
      autoHeight
      // It grows only so far.
      scrollEnabled
      filterEmoji
      holdOuterValue
      blurOnSubmit={false}
      maxLength={MOST_LETTERS}
      inputAccessibilityLabel="注销原因"
      placeholder="填写注销原因，以便我们更好地为您处理"
      placeholderTextColor={TextColor.GRAY_BBB}
      textAlignVertical="top"
      fontSize={getRealSize(24)}
      value={comments}
      onChangeText={onCommentsChange}
      style={styles.field}
      inputStyle={styles.input}
    />
    <Text style={styles.counter}>
      <Text style={comments ? styles.count : null}>{comments.length}</Text>
      {`/${MOST_LETTERS}`}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    marginBottom: getRealSize(32),
    padding: getRealSize(20),
    borderRadius: getRealSize(12),
    backgroundColor: ViewColor.CONTENT_GRAY,
  },
  field: { backgroundColor: ViewColor.ZU_TRANSPARENT },
  input: { minHeight: getRealSize(160), maxHeight: getRealSize(400), lineHeight: getRealSize(36) },
  counter: { alignSelf: 'flex-end', fontSize: getRealSize(24), color: TextColor.COLOR_C8C9CC },
  count: { color: TextColor.COLOR_969799 },
});
