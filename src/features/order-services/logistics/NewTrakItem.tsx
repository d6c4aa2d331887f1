import { Image, StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { fixedTwoDecimal } from '#/core/format/values';
import { TextColor, ViewColor } from '#/theme/palette';
import { OrderImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import type { LogisticsOption } from './logisticsOptions';

type Props = {
  data: LogisticsOption;
  isSelected: boolean;
  /** A freight coupon pays. */
  isShowFree?: boolean;
  isShowTime?: boolean;
  onConfirm: (chain: LogisticsOption[]) => void;
};

/** An offer of the platform's own logistics: when the goods arrive, and for how much. */
export const NewTrakItem = ({ data, isSelected, isShowFree = false, isShowTime = true, onConfirm }: Props) => {
  const { title, deliveryTime, remainFee, originFee, specialZelTrak, platformPackage } = data;
  const isReduced = remainFee !== originFee;
  const color = isSelected ? styles.selectedText : null;
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={() => onConfirm([data])}
      style={[styles.box, isSelected ? styles.selected : null]}
    >
      {isSelected ? <Image source={OrderImage.trakSelectedIcon} style={styles.tick} /> : null}
      <Text numberOfLines={isReduced ? 1 : 2} style={[styles.name, color]}>
        {title}
      </Text>
      {specialZelTrak && !platformPackage ? (
        <Text style={[styles.text, color]}>运费线下结算</Text>
      ) : (
        <>
          {isShowTime && deliveryTime ? (
            <Text numberOfLines={2} style={[styles.text, color]}>
              {deliveryTime}
            </Text>
          ) : null}
          <Text style={[styles.text, color]}>运费¥{(!isShowFree && fixedTwoDecimal(remainFee)) || '0.00'}</Text>
          {isReduced ? <Text style={styles.former}>¥{fixedTwoDecimal(originFee)}</Text> : null}
        </>
      )}
    </Touchable>
  );
};

const SIDE = getRealSize(210);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: getRealSize(6),
    width: SIDE,
    height: SIDE,
    paddingHorizontal: getRealSize(10),
    borderWidth: 1,
    borderColor: ViewColor.GRAY_OUT_LINT,
    borderRadius: getRealSize(8),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  selected: { borderColor: TextColor.ORANGE_FF9, backgroundColor: '#FAECDB99' },
  tick: {
    position: 'absolute',
    top: getRealSize(10),
    right: getRealSize(10),
    width: getRealSize(28),
    height: getRealSize(28),
  },
  name: { fontSize: getRealSize(24), fontWeight: '500', textAlign: 'center', color: TextColor.BLACK },
  text: { fontSize: getRealSize(24), textAlign: 'center', color: TextColor.BLACK_19 },
  selectedText: { color: TextColor.ORANGE_FF9 },
  former: { fontSize: getRealSize(24), textDecorationLine: 'line-through', color: TextColor.REMARK_TEXT_LIGHT },
});
