import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { Text } from '#/ui/text/Text';
import { Dialog, type DialogProps } from './Dialog';
import { DialogTitle, type DialogTitleProps } from './DialogTitle';

export type ZuAlertProps<Params = unknown> = DialogTitleProps & {
  visible: boolean;
  /** The button closes without a value; the shade and the back key hand over `params`. */
  hideModal: (params?: Params) => void;
  content?: ReactNode;
  contentViewStyle?: StyleProp<TextStyle>;
  buttonText?: string;
  buttonStyle?: StyleProp<TextStyle>;
  onPress?: (() => void) | undefined;
  isAutoCloseModal?: boolean;
  onRequestClose?: ((params?: Params) => void) | undefined;
  params?: Params;
  boxStyle?: StyleProp<ViewStyle>;
  statusBar?: DialogProps['statusBar'];
};

/** A message with one button. */
export const ZuAlert = <Params,>({
  visible,
  hideModal,
  content = '',
  contentViewStyle,
  buttonText,
  buttonStyle,
  onPress,
  isAutoCloseModal = true,
  onRequestClose = hideModal,
  params,
  boxStyle,
  statusBar = 'covered',
  ...title
}: ZuAlertProps<Params>) => (
  <Dialog
    visible={visible}
    statusBar={statusBar}
    contentStyle={styles.screen}
    onPressShade={isAutoCloseModal ? () => hideModal(params) : undefined}
    onRequestClose={() => onRequestClose(params)}
  >
    <View style={[styles.box, boxStyle]}>
      <DialogTitle {...title} style={styles.title} />
      {typeof content === 'string' ? (
        <Text style={[styles.text, title.title ? styles.underTitle : styles.alone, contentViewStyle]}>{content}</Text>
      ) : (
        content
      )}
      <ZuButton
        {...(buttonText && { text: buttonText })}
        style={[styles.button, buttonStyle]}
        onPress={() => {
          hideModal();
          onPress?.();
        }}
      />
    </View>
  </Dialog>
);

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center' },
  box: {
    alignItems: 'center',
    minWidth: getRealSize(410),
    maxWidth: getRealSize(610),
    borderRadius: getRealSize(25),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  title: { marginHorizontal: getRealSize(40) },
  text: { marginHorizontal: getRealSize(65), textAlign: 'center', color: TextColor.MAIN_TEXT },
  underTitle: { marginTop: getRealSize(30), fontSize: getRealSize(28), lineHeight: getRealSize(32) },
  alone: {
    marginTop: getRealSize(74),
    marginBottom: getRealSize(24),
    fontSize: getRealSize(34),
    fontWeight: '500',
    lineHeight: getRealSize(42),
  },
  button: {
    width: getRealSize(304),
    height: getRealSize(80),
    marginTop: getRealSize(32),
    marginBottom: getRealSize(40),
    borderRadius: getRealSize(40),
  },
});
