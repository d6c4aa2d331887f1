/*
 * Draws the bar for placing the order: the amount payable at one side of the label, then the
 * submit button. It holds no state, so the caller owns the amount, decides when the button is
 * disabled and does the submitting in `onSubmitOrder`.
 */
import { StyleSheet, View } from 'react-native';
import { AutoTest } from '#/core/constants/AutoTest';
import { getRealDP, getRealSize } from '#/core/device/size';
import type { Yuan } from '#/core/format/money';
import { formatCurrency } from '#/core/format/numbers';
import { Price } from '#/features/settlement/totals/Price';
import { TextColor } from '#/theme/palette';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { BottomBar } from '#/ui/page/BottomBar';
import { Text } from '#/ui/text/Text';

/**
 * `actualAmount` comes in unformatted and goes through `formatCurrency` here, so a caller
 * shouldn't hand over finished text.
 */
type Props = { actualAmount: Yuan; disabled: boolean; onSubmitOrder: () => void };

/** What is to be paid, and the button that makes the order. */
export const BottomOperationComponent = ({ actualAmount, disabled, onSubmitOrder }: Props) => (
  <BottomBar>
    <View style={styles.row}>
      <Text style={styles.text}>应付:</Text>
      <Price
        price={formatCurrency(actualAmount)}
        accessibilityLabel={AutoTest.ids.inquiry_orderConfirmAmountPayable_text}
      />
      <ZuButton
        text="提交订单"
        disabled={disabled}
        onPress={onSubmitOrder}
        accessibilityLabel={AutoTest.ids.inquiry_orderConfirmSubmit_btn}
        style={styles.button}
      />
    </View>
  </BottomBar>
);

/**
 * The row packs its content against the right end. The button's width and height are fixed layout
 * units, while its margin and font go through `getRealSize`.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: getRealSize(12),
    height: getRealDP(150),
    paddingHorizontal: getRealSize(24),
  },
  text: { fontSize: getRealSize(28), color: TextColor.MAIN_TEXT },
  button: { width: 95, height: 37, marginLeft: getRealSize(8), fontSize: getRealSize(28) },
});
