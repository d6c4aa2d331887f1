/*
 * Draws one quality as a pill, in a look that the caller picks. The look adds its colours over the
 * base styles and decides whether the tick is shown. The item keeps no state: the choice lives
 * with the caller, who changes `look` after a press.
 */
import { Image, StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { InquiryImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';

/**
 * Holds only what differs from the base styles, which is why `open` is empty. The keys are also
 * the values that the `look` prop accepts.
 */
const looks = {
  open: {},
  chosen: {
    pill: { borderColor: TextColor.RAD_TEXT, backgroundColor: ViewColor.ZU_WHITE },
    text: { color: TextColor.RAD_TEXT },
  },
  /** Asked for already. */
  fixed: { text: { color: TextColor.REMARK_TEXT_LIGHT }, icon: { tintColor: TextColor.REMARK_TEXT_LIGHT } },
} as const;

type Props = { text: string; look: keyof typeof looks; onPress?: () => void };

/** A quality that parts can have. */
export const QualityItem = ({ text, look, onPress }: Props) => {
  // The wider type lets the parts be taken from any look, though `open` has none of them. A part
  // that is undefined is ignored in a style array.
  const { pill, text: textStyle, icon }: { pill?: object; text?: object; icon?: object } = looks[look];
  return (
    <Touchable
      isPreventDouble={false}
      hitSlop={getRealSize(14)}
      aria-selected={look !== 'open'}
      onPress={onPress}
      style={[styles.pill, pill]}
    >
      {look === 'open' ? null : <Image source={InquiryImage.addChecked} style={[styles.icon, icon]} />}
      <Text numberOfLines={1} style={[styles.text, textStyle]}>
        {text}
      </Text>
    </Touchable>
  );
};

/**
 * The border is there in each look, transparent at first, so choosing a quality colours it without
 * shifting the layout. A name too long for the full width shrinks to one cut line.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: getRealSize(8),
    // A long name needs more.
    minWidth: getRealSize(210),
    maxWidth: '100%',
    height: getRealSize(60),
    paddingHorizontal: getRealSize(20),
    borderRadius: getRealSize(30),
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: ViewColor.DEFAULT_BACKGROUND,
  },
  icon: { width: getRealSize(28), height: getRealSize(28) },
  text: { flexShrink: 1, fontSize: getRealSize(26), color: TextColor.MAIN_TEXT },
});
