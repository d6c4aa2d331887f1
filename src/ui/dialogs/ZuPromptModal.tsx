import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { ZuInputItem } from '#/ui/fields/ZuInputItem';
import { Text } from '#/ui/text/Text';
import { Dialog } from './Dialog';
import { type DialogButton, DialogButtons } from './DialogButtons';
import { DialogTitle } from './DialogTitle';

type Props = {
  visible: boolean;
  hideModal?: (() => void) | undefined;
  title?: string;
  placeholder?: string;
  buttons?: readonly DialogButton[];
  maxLength?: number;
  onChangeText?: (text: string) => void;
  errorText?: string;
  isShowError?: boolean;
};

const defaultButtons: DialogButton[] = [{ text: '取消' }, { text: '确认' }];

/** Asks for a short text. What the buttons do, closing included, is all the caller's. */
export const ZuPromptModal = ({
  visible,
  hideModal,
  title,
  placeholder = '',
  buttons = defaultButtons,
  maxLength = 500,
  onChangeText,
  errorText = '',
  isShowError = false,
}: Props) => (
  <Dialog
    visible={visible}
    statusBar="tinted"
    motion="fade"
    avoidKeyboard
    contentStyle={styles.screen}
    onPressShade={hideModal}
  >
    <View style={styles.box}>
      <DialogTitle title={title} style={styles.title} />
      <Text style={styles.error}>{isShowError ? errorText : ''}</Text>
      <ZuInputItem
        multiline
        placeholder={placeholder}
        placeholderTextColor={TextColor.PLACEHOLDER_TEXT}
        maxLength={maxLength}
        textAlignVertical="top"
        fontSize={getRealSize(28)}
        onChangeText={onChangeText}
        style={styles.field}
        inputStyle={styles.input}
      />
      <DialogButtons buttons={buttons} style={styles.buttons} />
    </View>
  </Dialog>
);

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center' },
  box: {
    width: getRealSize(610),
    minHeight: getRealSize(432),
    borderRadius: getRealSize(30),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  title: { marginHorizontal: getRealSize(40) },
  error: {
    minHeight: getRealSize(36),
    marginTop: getRealSize(10),
    marginHorizontal: getRealSize(30),
    fontSize: getRealSize(26),
    lineHeight: getRealSize(36),
    color: TextColor.RAD_TEXT,
  },
  field: {
    flexGrow: 0,
    flexBasis: getRealSize(160),
    marginTop: getRealSize(10),
    marginHorizontal: getRealSize(30),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#eaeaea',
    borderRadius: getRealSize(5),
    backgroundColor: ViewColor.ZU_INPUT_BACKGROUND,
  },
  input: { height: '100%', padding: getRealSize(20) },
  buttons: { marginTop: getRealSize(30), marginBottom: getRealSize(40) },
});
