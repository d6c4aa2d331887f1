/*
 * Shows a store's cut-off times on one line beside a warning icon, and makes that line the anchor
 * of a `ZuPopover` with a fixed explanation. The popover keeps the open state and does the
 * placing; this component holds none of its own.
 */
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { styleConst } from '#/core/constants/styleConst';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Text } from '#/ui/text/Text';
import { ZuPopover } from './ZuPopover';

/**
 * The times are joined by spaces behind their caption, so 17:00 and 20:00 share one line. Null,
 * undefined and an empty list all give an empty text, without the caption.
 */
type Props = { cutOffTimes: string[] | null | undefined; excursionX?: number; style?: StyleProp<ViewStyle> };

/** Until when a store takes orders for today; a press explains what that means. */
export const ZuCutoffTime = ({ cutOffTimes, excursionX = 0, style }: Props) => (
  <ZuPopover
    arrowPlace="left"
    excursionX={excursionX}
    style={[styles.anchor, style]}
    contentView={
      <Text style={styles.explanation}>
        超过截单时间商家有可能不审单或不发货。建议与商家提前沟通采购方案，提升采购效率。
      </Text>
    }
  >
    <View style={styles.line}>
      <Image source={CommonImage.warnIcon} style={styles.picture} />
      <Text numberOfLines={1} style={styles.times}>
        {cutOffTimes?.length ? ['商家截单时间：', ...cutOffTimes].join(' ') : ''}
      </Text>
    </View>
  </ZuPopover>
);

/**
 * `times` may shrink beside the icon, so long text is cut off within the row; `explanation` is
 * limited in width and wraps.
 */
const styles = StyleSheet.create({
  anchor: { marginTop: getRealSize(10) },
  line: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: getRealSize(22), height: getRealSize(22), marginRight: getRealSize(8) },
  times: { flexShrink: 1, fontSize: getRealSize(22), lineHeight: getRealSize(24), color: TextColor.ORANGE },
  explanation: {
    maxWidth: styleConst.DEVICE_WIDTH - getRealSize(120),
    margin: getRealSize(20),
    fontSize: getRealSize(20),
    lineHeight: getRealSize(22),
    color: TextColor.REMARK_TEXT_DARK,
  },
});
