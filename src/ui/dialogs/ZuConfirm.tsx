import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { Dialog } from './Dialog';
import { type DialogButton, DialogButtons } from './DialogButtons';
import { DialogTitle, type DialogTitleProps } from './DialogTitle';

type Props<Params> = DialogTitleProps & {
  visible: boolean;
  /** The buttons close without a value; the shade, the back key and the close control hand over `params`. */
  hideModal: (params?: Params) => void;
  content?: ReactNode;
  contentTextStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  /** A small line under the content. */
  tip?: string;
  buttons?: readonly DialogButton[];
  isPreventDouble?: boolean;
  isAutoCloseModal?: boolean;
  onRequestClose?: ((params?: Params) => void) | undefined;
  params?: Params;
  showCloseBtn?: boolean;
  modalBoxStyle?: StyleProp<ViewStyle>;
  /** Draws what stands under the buttons. */
  renderFooter?: () => ReactNode;
  hiddenStatusBar?: boolean;
  autoTestIdsNotDecodeCancelBtn?: string;
  autoTestIdsNotDecodeConfirmBtn?: string;
};

const BUTTON_DELAY = 200;
const defaultButtons: DialogButton[] = [{ text: '取消' }, { text: '确认' }];

/** A message with two buttons. The dialog is told to close before a button's action runs. */
export const ZuConfirm = <Params,>({
  visible,
  hideModal,
  content = '',
  contentTextStyle,
  contentStyle,
  tip = '',
  buttons = defaultButtons,
  isPreventDouble = true,
  isAutoCloseModal = true,
  onRequestClose = hideModal,
  params,
  showCloseBtn = false,
  modalBoxStyle,
  renderFooter,
  hiddenStatusBar = false,
  autoTestIdsNotDecodeCancelBtn,
  autoTestIdsNotDecodeConfirmBtn,
  ...title
}: Props<Params>) => {
  const labels = [autoTestIdsNotDecodeCancelBtn, autoTestIdsNotDecodeConfirmBtn];
  const closing = buttons.map(({ text, onPress }, index) => ({
    text,
    accessibilityLabel: labels[index],
    onPress: () => {
      hideModal();
      onPress?.();
    },
  }));
  const isAlone = !title.title && !tip;
  const textStyle = [
    styles.text,
    isAlone ? styles.alone : styles.accompanied,
    title.title && !tip ? styles.last : null,
    contentTextStyle,
  ];

  return (
    <Dialog
      visible={visible}
      statusBar={hiddenStatusBar ? 'hidden' : 'tinted'}
      contentStyle={styles.screen}
      onPressShade={isAutoCloseModal ? () => hideModal(params) : undefined}
      onRequestClose={() => onRequestClose(params)}
    >
      <View style={[styles.box, modalBoxStyle]}>
        <View style={[styles.content, showCloseBtn ? styles.underClose : null, contentStyle]}>
          <DialogTitle {...title} />
          {typeof content === 'string' && content ? <Text style={textStyle}>{content}</Text> : content || null}
          {tip ? <Text style={styles.tip}>{tip}</Text> : null}
        </View>
        <DialogButtons
          buttons={closing}
          delayOnPress={BUTTON_DELAY}
          isPreventDouble={isPreventDouble}
          style={styles.buttons}
        />
        {renderFooter?.()}
        {showCloseBtn ? (
          <Touchable aria-label="关闭" style={styles.close} onPress={() => hideModal(params)}>
            <Image source={CommonImage.exit} style={styles.closePicture} />
          </Touchable>
        ) : null}
      </View>
    </Dialog>
  );
};

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center' },
  box: {
    width: getRealSize(610),
    paddingBottom: getRealSize(40),
    borderRadius: getRealSize(30),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  content: { alignItems: 'center', marginHorizontal: getRealSize(40) },
  underClose: { marginTop: getRealSize(8) },
  text: { textAlign: 'center', color: TextColor.MAIN_TEXT },
  accompanied: { marginTop: getRealSize(40), fontSize: getRealSize(28), lineHeight: getRealSize(36) },
  last: { marginBottom: getRealSize(28) },
  alone: {
    marginTop: getRealSize(98),
    marginBottom: getRealSize(48),
    fontSize: getRealSize(34),
    fontWeight: '500',
  },
  tip: {
    marginTop: getRealSize(24),
    fontSize: getRealSize(24),
    textAlign: 'center',
    color: TextColor.REMARK_TEXT_LIGHT,
  },
  buttons: { marginTop: getRealSize(32) },
  close: { position: 'absolute', top: 0, right: 0, padding: getRealSize(30) },
  closePicture: { width: getRealSize(24), height: getRealSize(24) },
});
