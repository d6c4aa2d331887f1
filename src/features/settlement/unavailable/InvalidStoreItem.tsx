import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { SettleGroup } from '#/features/order-services/settle/settleView';
import { TextColor, ViewColor } from '#/theme/palette';
import { IconFont } from '#/ui/pictures/IconFont';
import { Text } from '#/ui/text/Text';
import { Reason } from './Reason';
import { reasonFor } from './statusCodes';

/** The head of what can't be ordered any more at one store. Nothing of it can be chosen. */
export const InvalidStoreItem = ({ group: { storeName = '', inquiryItems } }: { group: SettleGroup }) => (
  <View style={styles.bar}>
    <IconFont name="shop" size={getRealSize(30)} color={TextColor.REMARK_TEXT_LIGHT} />
    <Text numberOfLines={1} style={styles.name}>
      {storeName}
    </Text>
    <Reason text={reasonFor('store', inquiryItems[0]?.productItems[0]?.status)} style={styles.reason} />
  </View>
);

const ROUNDING = getRealSize(16);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(12),
    minHeight: getRealSize(96),
    marginTop: getRealSize(20),
    paddingHorizontal: getRealSize(20),
    borderTopLeftRadius: ROUNDING,
    borderTopRightRadius: ROUNDING,
    backgroundColor: ViewColor.COLOR_EBEDF0,
  },
  name: { flex: 1, fontSize: getRealSize(30), fontWeight: '500', color: TextColor.REMARK_TEXT_LIGHT },
  reason: { maxWidth: '30%', fontWeight: 'bold', textAlign: 'right' },
});
