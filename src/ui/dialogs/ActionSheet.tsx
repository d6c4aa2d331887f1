/*
 * Shows a list of options in a `ZuModal` at the bottom, with a cancel row beneath that stays put
 * while the options scroll. It keeps no state: the caller owns `visible` and has to change it in
 * `onClose`. Taking an option calls `onClose` and then `onChoose`, while cancelling calls
 * `onClose` alone.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { COMMON } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { ZuModal } from './ZuModal';

type Props = {
  visible: boolean;
  /**
   * An empty title counts as none, and the list then takes over the rounded top corners.
   */
  title?: string;
  options: string[];
  /**
   * Receives the index in `options`, counted from 0, so options with the same text can still be
   * told apart.
   */
  onChoose: (position: number) => void;
  onClose: () => void;
};

/** A few choices at the lower edge of the screen. One is taken, or none. */
export const ActionSheet = ({ visible, title, options, onChoose, onClose }: Props) => (
  <ZuModal visible={visible} direction="bottom" topSafeArea={false} requestClose={onClose} style={styles.sheet}>
    {title ? <Text style={[styles.option, styles.title, styles.top]}>{title}</Text> : null}
    <ScrollView keyboardShouldPersistTaps="handled" style={[styles.list, title ? null : styles.top]} bounces={false}>
      {options.map((option, position) => (
        <Touchable
          // biome-ignore lint/suspicious/noArrayIndexKey: two choices can read alike
          key={position}
          onPress={() => {
            // Closing comes first, so whatever state `onChoose` sets has the last word if both
            // touch the same one.
            onClose();
            onChoose(position);
          }}
          style={styles.row}
        >
          <Text numberOfLines={2} style={styles.option}>
            {option}
          </Text>
        </Touchable>
      ))}
    </ScrollView>
    <Touchable onPress={onClose} style={[styles.row, styles.cancel]}>
      <Text style={styles.option}>{COMMON.cancel}</Text>
    </Touchable>
  </ZuModal>
);

/**
 * Has to stand above `styles`, which reads it as soon as the module loads.
 */
const ROUNDING = getRealSize(30);

/**
 * `flexGrow: 0` keeps a short list as low as its rows, and `maxHeight` makes a long one scroll.
 * Two lines of an option take 88 of the row's 104.
 */
const styles = StyleSheet.create({
  sheet: { justifyContent: 'flex-end' },
  top: { borderTopLeftRadius: ROUNDING, borderTopRightRadius: ROUNDING, overflow: 'hidden' },
  title: { paddingVertical: getRealSize(28), color: TextColor.REMARK_TEXT_LIGHT, backgroundColor: ViewColor.ZU_WHITE },
  list: { flexGrow: 0, maxHeight: '60%', backgroundColor: ViewColor.ZU_WHITE },
  row: {
    justifyContent: 'center',
    minHeight: getRealSize(104),
    paddingHorizontal: getRealSize(40),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: ViewColor.SPLIT_LINE,
    backgroundColor: ViewColor.ZU_WHITE,
  },
  option: { fontSize: getRealSize(32), lineHeight: getRealSize(44), textAlign: 'center', color: TextColor.MAIN_TEXT },
  cancel: { borderTopWidth: getRealSize(12), borderColor: ViewColor.DEFAULT_BACKGROUND },
});
