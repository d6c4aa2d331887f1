import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { SettleGroup } from '#/features/order-services/settle/settleView';
import { ExpandOrderButton } from '#/features/settlement/ExpandOrderButton';
import type { ProductNotes } from '#/features/settlement/settle/productNotes';
import { TextColor, ViewColor } from '#/theme/palette';
import { IconFont } from '#/ui/pictures/IconFont';
import { Text } from '#/ui/text/Text';
import { InvalidInquiryItem } from './InvalidInquiryItem';
import { Reason } from './Reason';
import { reasonFor } from './statusCodes';

type Props = {
  group: SettleGroup;
  /** How many inquiries stand above that can't be ordered either. */
  invalidOrderNo: number;
  notes: ProductNotes;
  rowKey: string;
  isExpand: boolean;
  onExpandChange: (rowKey: string) => void;
};

/** What can't be ordered any more at one store. Nothing of it can be chosen. */
export const InvalidStoreItem = ({ group, invalidOrderNo, notes, rowKey, isExpand, onExpandChange }: Props) => {
  const { storeName = '', inquiryItems } = group;
  return (
    <View style={styles.store}>
      <View style={styles.bar}>
        <IconFont name="shop" size={getRealSize(30)} color={TextColor.REMARK_TEXT_LIGHT} />
        <Text numberOfLines={1} style={styles.name}>
          {storeName}
        </Text>
        <Reason text={reasonFor('store', inquiryItems[0]?.productItems[0]?.status)} style={styles.reason} />
      </View>
      {inquiryItems.map((inquiryItem, index) => (
        <InvalidInquiryItem
          key={inquiryItem.inquiryId || index}
          inquiryItem={inquiryItem}
          orderNo={invalidOrderNo + index + 1}
          isExpand={isExpand}
          notes={notes}
        />
      ))}
      <ExpandOrderButton isExpand={isExpand} onChange={() => onExpandChange(rowKey)} />
    </View>
  );
};

const styles = StyleSheet.create({
  store: {
    marginTop: getRealSize(20),
    borderRadius: getRealSize(16),
    backgroundColor: ViewColor.ZU_WHITE,
    overflow: 'hidden',
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(12),
    minHeight: getRealSize(96),
    paddingHorizontal: getRealSize(20),
    backgroundColor: ViewColor.COLOR_EBEDF0,
  },
  name: { flex: 1, fontSize: getRealSize(30), fontWeight: '500', color: TextColor.REMARK_TEXT_LIGHT },
  reason: { maxWidth: '30%', fontWeight: 'bold', textAlign: 'right' },
});
