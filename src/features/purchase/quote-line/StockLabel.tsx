import { StyleSheet, View, type ViewProps } from 'react-native';
import { isIOS } from '#/core/device/platform';
import { getRealDP, getRealSize } from '#/core/device/size';
import type { PurchaseQuoteLine } from '#/features/order-services/purchase-needs/purchaseRecords';
import { TextColor } from '#/theme/palette';
import { IconFont } from '#/ui/pictures/IconFont';
import { Text } from '#/ui/text/Text';

type Props = ViewProps & {
  stockName: string;
  stockAmount: string;
  isOff: boolean;
  isStoreOff?: boolean | undefined;
  /** There are other warehouses to choose. */
  showDropDown: boolean;
  productType?: string | undefined;
  data: Pick<PurchaseQuoteLine, 'arrivalTime'>;
};

/** How much a store has; one that keeps the count to itself says so in words. */
const stockText = ({ stockAmount, productType, data: { arrivalTime } }: Props) => {
  if (stockAmount && stockAmount !== '有货') return ` : ${stockAmount}`;
  return productType === 'DISPATCH_GOODS' ? ` : 调${arrivalTime ?? ''}天发货` : '';
};

/** Where a part ships from, or why it can't. */
export const StockLabel = (props: Props) => {
  const { stockName, stockAmount, isOff, isStoreOff, showDropDown, productType, data, style, ...view } = props;
  const reason = (isOff && '已下架') || ((isStoreOff || !stockName) && '缺货');
  return (
    <View {...view} style={[styles.row, style]}>
      {reason ? (
        <Text style={[styles.text, styles.reason]}>{reason}</Text>
      ) : (
        <>
          <Text numberOfLines={1} style={[styles.text, styles.name]}>
            {stockName}
          </Text>
          <Text style={styles.text}>{stockText(props)}</Text>
          {showDropDown ? <IconFont name="drop-down" size={getRealDP(22)} color={TextColor.REMARK_TEXT_LIGHT} /> : null}
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: getRealSize(26), lineHeight: getRealSize(30), color: TextColor.REMARK_TEXT_DARK },
  name: { maxWidth: getRealSize(200), textAlign: isIOS() ? 'left' : 'right' },
  reason: { color: TextColor.RAD_TEXT },
});
