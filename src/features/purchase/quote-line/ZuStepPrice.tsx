import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { isInStep } from '#/features/order-services/purchase-needs/purchaseLines';
import type { StepPrice } from '#/features/order-services/purchase-needs/purchaseRecords';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { ZuPopover } from '#/ui/popovers/ZuPopover';
import { Text } from '#/ui/text/Text';
import { ZuPrice } from '#/ui/text/ZuPrice';

type Props = {
  /** Each at the price that counts for the buyer. */
  prices: StepPrice[];
  count: number;
  showCallBack?: (isShown: boolean) => void;
};

const rangeOf = ({ buyMinNum, buyMaxNum }: StepPrice) =>
  buyMaxNum > 0 ? `${buyMinNum}～${buyMaxNum}` : `${buyMinNum}以上`;

/** Opens a table of what a piece costs in which quantity. */
export const ZuStepPrice = ({ prices, count, showCallBack }: Props) => {
  const [isOpen, setOpen] = useState(false);
  return (
    <ZuPopover
      arrowPlace="left"
      showCallBack={(isShown) => {
        setOpen(isShown);
        showCallBack?.(isShown);
      }}
      contentView={
        <View style={styles.table}>
          {prices.map((step, index) => (
            <View key={step.buyMinNum} style={[styles.cell, index > 0 ? styles.next : null]}>
              <ZuPrice
                price={step.price}
                rmbSize={24}
                leftSize={32}
                rightSize={24}
                color={isInStep(step, count) ? TextColor.RAD_TEXT : TextColor.MAIN_TEXT}
              />
              <Text style={styles.range}>{rangeOf(step)}</Text>
            </View>
          ))}
        </View>
      }
    >
      <View style={styles.trigger}>
        <Text style={styles.text}>阶梯价</Text>
        <Image source={isOpen ? CommonImage.arrowRedTop : CommonImage.arrowRedBottom} style={styles.arrow} />
      </View>
    </ZuPopover>
  );
};

const styles = StyleSheet.create({
  trigger: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: getRealSize(4),
    width: getRealSize(96),
    height: getRealSize(34),
    borderWidth: 1,
    borderColor: TextColor.RAD_TEXT,
    borderRadius: getRealSize(4),
  },
  text: { fontSize: getRealSize(20), color: TextColor.RAD_TEXT },
  arrow: { width: getRealSize(14), height: getRealSize(9) },
  table: { flexDirection: 'row', width: getRealSize(630), paddingVertical: getRealSize(20) },
  cell: { flex: 1, alignItems: 'center', gap: getRealSize(8) },
  next: { borderLeftWidth: StyleSheet.hairlineWidth, borderColor: ViewColor.COLOR_DCDEE0 },
  range: { fontSize: getRealSize(24), color: TextColor.REMARK_TEXT_DARK },
});
