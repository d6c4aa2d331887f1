import { useRef, useState } from 'react';
import { Image, type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import { TextColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { Text } from '#/ui/text/Text';
import { ARROW_WIDTH, type DropdownRequest, HIDE_DROPDOWN, SHOW_DROPDOWN } from './partNumberDropdown';

type Props = {
  brandNumber?: string | null | undefined;
  originalNumbers?: string[] | null | undefined;
  /** Calls the brand's number just the part number. */
  isShowPN?: boolean;
  /** The widest that a number is drawn, in design units; 0 for no limit. */
  lineBreakWidth?: number;
  isAlignRight?: boolean;
  hasAnimated?: boolean;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
};

const MISSING = '--';

/** The numbers of a part. Several factory numbers open in the `PartNumberModal` of the screen. */
export const PartNumber = ({
  brandNumber,
  originalNumbers,
  isShowPN = false,
  lineBreakWidth = 0,
  isAlignRight = true,
  hasAnimated = false,
  textStyle,
  containerStyle,
  iconStyle,
}: Props) => {
  const numbers = originalNumbers ?? [];
  const [isOpen, setOpen] = useState(false);
  const line = useRef<View>(null);
  const arrow = useRef<View>(null);
  useDeviceEvent(HIDE_DROPDOWN, () => setOpen(false));

  const open = () => {
    setOpen(true);
    line.current?.measureInWindow((lineLeft) =>
      arrow.current?.measureInWindow((arrowLeft, iconTop) => {
        const iconLeft = isAlignRight ? arrowLeft : lineLeft + LABEL_WIDTH;
        const request: DropdownRequest = { originalNumbers: numbers, iconTop, iconLeft, isAlignRight, hasAnimated };
        emitDeviceEvent(SHOW_DROPDOWN, request);
      }),
    );
  };

  const entry = (label: string, number?: string | null) => (
    <>
      <Text style={[styles.text, textStyle]}>{label}</Text>
      <Text
        numberOfLines={1}
        style={[
          styles.text,
          styles.number,
          lineBreakWidth ? { maxWidth: getRealSize(lineBreakWidth) } : null,
          textStyle,
        ]}
      >
        {number || MISSING}
      </Text>
    </>
  );
  const factoryNumber = entry('原厂零件号：', numbers[0]);

  return (
    <View style={containerStyle}>
      <View style={styles.line}>{entry(isShowPN ? '零    件   号：' : '品牌件编号：', brandNumber)}</View>
      {numbers.length > 1 ? (
        <Touchable activeOpacity={1} aria-expanded={isOpen} hitSlop={touchReach(LINE)} onPress={open}>
          <View ref={line} collapsable={false} style={styles.line}>
            {factoryNumber}
            <View ref={arrow} collapsable={false} style={styles.arrowPlace}>
              <Image
                source={isOpen ? CommonImage.arrowTop : CommonImage.arrowBottom}
                style={[styles.arrow, iconStyle]}
              />
            </View>
          </View>
        </Touchable>
      ) : (
        <View style={styles.line}>{factoryNumber}</View>
      )}
    </View>
  );
};

const LINE = getRealSize(32);
const LABEL_WIDTH = getRealSize(110);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: getRealSize(24), lineHeight: LINE, color: TextColor.REMARK_TEXT_DARK },
  number: { flexShrink: 1 },
  arrowPlace: { marginLeft: getRealSize(6) },
  arrow: { width: ARROW_WIDTH, height: getRealSize(13) },
});
