import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { AddressImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { ZuModal, type ZuModalProps } from '#/ui/dialogs/ZuModal';
import { Text } from '#/ui/text/Text';

type Props = Pick<ZuModalProps, 'visible' | 'requestClose' | 'backdropOpacity'> & {
  title: ReactNode;
  /** The cross; as a touch beside the sheet does unless `requestClose` is given. */
  closeModal: () => void;
  maxHeight: number;
  /** What the choice costs. */
  total: ReactNode;
  /** What the total leaves out. */
  note?: string | undefined;
  /** Leads on with the choice. */
  button: { text: string; onPress: () => void } | null;
  /** The chosen ones, in a list that shrinks where there is little room. */
  children: ReactNode;
};

/** Slides up with what was chosen, to look it over before going on. */
export const ChosenSheet = ({
  title,
  closeModal,
  requestClose = closeModal,
  maxHeight,
  total,
  note,
  button,
  children,
  ...modal
}: Props) => (
  <ZuModal {...modal} requestClose={requestClose} direction="bottom" topSafeArea={false}>
    <View style={[styles.sheet, { maxHeight }]}>
      <View style={styles.title}>
        {title}
        <Touchable accessibilityLabel="关闭" style={styles.close} onPress={closeModal}>
          <Image source={AddressImage.closeModal} resizeMode="contain" style={styles.closePicture} />
        </Touchable>
      </View>
      {children}
      <View style={styles.total}>
        {note ? <Text style={styles.note}>{note}</Text> : null}
        <Text style={styles.totalText}>合计：</Text>
        {total}
      </View>
      {button ? (
        <View style={styles.buttons}>
          <ZuButton {...button} style={styles.button} />
        </View>
      ) : null}
    </View>
  </ZuModal>
);

const styles = StyleSheet.create({
  sheet: {
    // Above the keyboard there can be less room than the sheet may take.
    flexShrink: 1,
    borderTopLeftRadius: getRealSize(24),
    borderTopRightRadius: getRealSize(24),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  title: { height: getRealSize(96), alignItems: 'center', justifyContent: 'center' },
  close: {
    position: 'absolute',
    right: 0,
    width: getRealSize(96),
    height: getRealSize(96),
    alignItems: 'center',
    justifyContent: 'center',
  },
  closePicture: { width: getRealSize(32), height: getRealSize(32) },
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: getRealSize(115),
    paddingHorizontal: getRealSize(28),
  },
  note: { flex: 1, fontSize: getRealSize(24), color: TextColor.COLOR_969799 },
  totalText: { fontSize: getRealSize(28), color: TextColor.MAIN_TEXT },
  buttons: { alignItems: 'center', paddingBottom: getRealSize(16) },
  button: { height: getRealSize(80), borderRadius: getRealSize(40) },
});
