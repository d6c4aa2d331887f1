/*
 * Puts a title, some content and a cancel and a confirm button into a centred box on a `Dialog`.
 * It holds no state: both buttons only call the caller's handlers, and the box stays until the
 * caller turns `visible` off. Cancelling and the dialog's own request to close share one handler,
 * so the caller can't tell them apart.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COMMON } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { getMediumFontFamily } from '#/theme/fonts';
import { TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { Dialog } from './Dialog';
import { DialogButtons } from './DialogButtons';

export type ConfirmProps = {
  visible: boolean;
  title?: string;
  /**
   * A string gets the text style and margins of this box. Anything else is placed as it is, so it
   * has to bring its own `Text` and its own space above the buttons.
   */
  content?: ReactNode;
  /** Does not close the dialog by itself. */
  onConfirm?: (() => void) | undefined;
  /**
   * With `closeOnClickOverlay` set, a press on the shade ends up here too.
   */
  onRequestClose?: (() => void) | undefined;
  closeOnClickOverlay?: boolean;
};

/** A question that is left by its buttons; `useConfirm` opens it with one call. */
export const Confirm = ({
  visible,
  title,
  content,
  onConfirm,
  onRequestClose,
  closeOnClickOverlay = false,
}: ConfirmProps) => (
  <Dialog
    visible={visible}
    statusBar="covered"
    contentStyle={styles.screen}
    onPressShade={closeOnClickOverlay ? onRequestClose : undefined}
    onRequestClose={onRequestClose}
  >
    <View style={styles.box}>
      <Text style={styles.title}>{title}</Text>
      {typeof content === 'string' ? <Text style={styles.content}>{content}</Text> : content}
      <DialogButtons
        buttons={[
          { text: COMMON.cancel, onPress: onRequestClose },
          { text: COMMON.confirm, onPress: onConfirm },
        ]}
        buttonStyle={styles.button}
        style={styles.buttons}
      />
    </View>
  </Dialog>
);

/**
 * The box leaves 610 - 2 × 48 = 514 for the buttons. Two of 245 take 490, and `space-between` puts
 * the remaining 24 between them, which is why `gap` is 0. A wider button or padding has to keep
 * within that sum.
 */
const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center' },
  box: {
    alignItems: 'center',
    width: getRealSize(610),
    padding: getRealSize(48),
    paddingBottom: getRealSize(32),
    borderRadius: getRealSize(24),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  title: {
    fontFamily: getMediumFontFamily(),
    fontSize: getRealSize(36),
    textAlign: 'center',
    color: TextColor.COLOR_2A2A2B,
  },
  content: {
    marginTop: getRealSize(28),
    marginBottom: getRealSize(70),
    fontSize: getRealSize(32),
    textAlign: 'center',
    color: TextColor.COLOR_2A2A2B,
  },
  buttons: { alignSelf: 'stretch', justifyContent: 'space-between', gap: 0 },
  button: { width: getRealSize(245), borderColor: ViewColor.COLOR_C8C9CC, fontSize: getRealSize(32) },
});
