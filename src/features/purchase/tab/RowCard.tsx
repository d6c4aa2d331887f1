import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { formatTimeByPattern, isCurrentYear, isToday } from '#/core/format/dates';
import { mediumFontFamily } from '#/theme/fonts';
import { TextColor, ViewColor } from '#/theme/palette';
import { PurchaseImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { ListTabStyles } from '#/ui/page/ListTabStyles';
import { Text } from '#/ui/text/Text';

type Props = {
  /** With the gap above the card. */
  height: number;
  picture?: string | undefined;
  carModelName?: string | undefined;
  vin?: string | undefined;
  /** Beside the car. */
  state?: ReactNode;
  parts?: string | undefined;
  /** The number under which the row is kept. Without one there is nothing to open. */
  id?: string | undefined;
  time?: number | undefined;
  /** What has expired is drawn grey. */
  isOver?: boolean;
  onPress: () => void;
  children?: ReactNode;
};

const NONE = '--';
export const OVER = TextColor.COLOR_C8C9CC;

/** The shorter, the nearer. */
const timeText = (time: number) => {
  if (isToday(time)) return formatTimeByPattern(time, 'HH:mm');
  return formatTimeByPattern(time, isCurrentYear(time) ? 'MM-DD HH:mm' : 'YYYY年 MM-DD');
};

/** A car, the parts for it, and the number and time of what was asked for or ordered. */
export const RowCard = ({ height, picture, id, time, state, isOver = false, onPress, children, ...texts }: Props) => {
  const muted = isOver ? { color: OVER } : null;
  return (
    <View style={{ height }}>
      <Touchable style={[ListTabStyles.card, styles.card]} activeOpacity={0.8} onPress={id ? onPress : undefined}>
        <View style={styles.car}>
          <Image
            source={picture ? { uri: picture } : PurchaseImage.PurchaseImageCarDefault}
            defaultSource={PurchaseImage.PurchaseImageCarDefault}
            resizeMode="contain"
            style={styles.picture}
          />
          <View style={styles.texts}>
            <Text numberOfLines={1} style={[styles.name, muted]}>
              {texts.carModelName || NONE}
            </Text>
            <Text numberOfLines={1} style={[styles.vin, muted]}>
              {texts.vin || NONE}
            </Text>
          </View>
          {state}
        </View>
        <View style={styles.parts}>
          <Text numberOfLines={1} style={[styles.names, muted]}>
            {texts.parts || NONE}
          </Text>
          <Image
            source={isOver ? PurchaseImage.purchaseImageLightArrow : PurchaseImage.PurchaseImageArrow}
            style={styles.arrow}
          />
        </View>
        {children}
        <View style={styles.foot}>
          <Text numberOfLines={1} style={[styles.id, muted]}>{`单号：${id || NONE}`}</Text>
          <Text style={[styles.time, muted]}>{time === undefined ? '' : timeText(time)}</Text>
        </View>
      </Touchable>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { flex: 1, justifyContent: 'space-between', paddingVertical: getRealSize(18) },
  car: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(16) },
  picture: { width: getRealSize(52), height: getRealSize(52) },
  texts: { flex: 1 },
  name: {
    fontSize: getRealSize(30),
    lineHeight: getRealSize(40),
    fontFamily: mediumFontFamily,
    fontWeight: '500',
    color: TextColor.MAIN_TEXT,
  },
  vin: { fontSize: getRealSize(26), lineHeight: getRealSize(34), color: TextColor.REMARK_TEXT_DARK },
  parts: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(16),
    paddingTop: getRealSize(14),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ViewColor.BRAND_GRAY_BORDER,
  },
  names: { flex: 1, fontSize: getRealSize(28), lineHeight: getRealSize(38), color: TextColor.MAIN_TEXT },
  arrow: { width: getRealSize(12), height: getRealSize(20) },
  foot: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(16) },
  id: { flex: 1, fontSize: getRealSize(24), lineHeight: getRealSize(32), color: TextColor.REMARK_TEXT_LIGHT },
  time: { fontSize: getRealSize(24), lineHeight: getRealSize(32), color: TextColor.REMARK_TEXT_LIGHT },
});
