import { Image, StyleSheet, View } from 'react-native';
import { AutoTest } from '#/core/constants/AutoTest';
import { getRealSize } from '#/core/device/size';
import type { Yuan } from '#/core/format/money';
import { Tick } from '#/features/purchase/Tick';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { BottomBar } from '#/ui/page/BottomBar';
import { Text } from '#/ui/text/Text';
import { ZuPrice } from '#/ui/text/ZuPrice';

type Props = {
  isAllSelected: boolean;
  isAllUnSelected: boolean;
  isAllQuoteDisabled: boolean;
  /** Pieces. */
  selectedCount: number;
  calculatePrice: Yuan;
  discountPrice: Yuan;
  /** The discount isn't known yet. */
  isCalculating: boolean;
  /** The sheet with the discounts is open. */
  visible: boolean;
  onPressRadio: () => void;
  onShowModal: (isShown: boolean) => void;
  onSubmitSettle: () => void;
};

/** What everything that is ticked comes to, and the way to its settlement. */
export const PurchaseBottomBar = ({
  isAllSelected,
  isAllUnSelected,
  isAllQuoteDisabled,
  selectedCount,
  calculatePrice,
  discountPrice,
  isCalculating,
  visible,
  onPressRadio,
  onShowModal,
  onSubmitSettle,
}: Props) => (
  <BottomBar style={styles.bar}>
    <View style={styles.row}>
      <View style={styles.all}>
        <Tick
          isTicked={isAllSelected}
          isOut={isAllQuoteDisabled}
          accessibilityLabel={`${AutoTest.ids.inquiry_purchaseCheckAll_btn}`}
          onPress={onPressRadio}
        >
          <Text style={styles.allText}>全选</Text>
        </Tick>
      </View>
      <View style={styles.amounts}>
        <View accessibilityLabel={AutoTest.ids.inquiry_purchaseAmount_text} style={styles.line}>
          <Text style={styles.text}>
            已选{selectedCount}件{'  '}合计：
          </Text>
          <ZuPrice price={calculatePrice} leftSize={24} rightSize={24} />
        </View>
        <Touchable hitSlop={10} aria-label="优惠明细" onPress={() => onShowModal(!visible)} style={styles.line}>
          <Text style={styles.small}>{isCalculating ? '不含运费，优惠计算中…' : '不含运费，已优惠'}</Text>
          {isCalculating ? null : <ZuPrice price={discountPrice} leftSize={20} rightSize={20} />}
          <Image source={visible ? CommonImage.arrowRedBottom : CommonImage.arrowRedTop} style={styles.arrow} />
        </Touchable>
      </View>
      <ZuButton
        text="去结算"
        disabled={isAllUnSelected}
        onPress={onSubmitSettle}
        accessibilityLabel={AutoTest.ids.inquiry_purchaseSettlement_btn}
        style={styles.button}
      />
    </View>
  </BottomBar>
);

const styles = StyleSheet.create({
  bar: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: ViewColor.BORDER_COLOR },
  row: { flexDirection: 'row', alignItems: 'center', height: getRealSize(100), paddingRight: getRealSize(20) },
  all: { flex: 1, alignItems: 'flex-start' },
  allText: { marginLeft: getRealSize(10), fontSize: getRealSize(26), color: TextColor.MAIN_TEXT },
  amounts: { alignItems: 'flex-end', gap: getRealSize(4), marginRight: getRealSize(16) },
  line: { flexDirection: 'row', alignItems: 'baseline' },
  text: { fontSize: getRealSize(24), color: TextColor.MAIN_TEXT },
  small: { fontSize: getRealSize(20), color: TextColor.REMARK_TEXT_LIGHT },
  arrow: { width: getRealSize(18), height: getRealSize(11), marginLeft: getRealSize(6) },
  button: { width: getRealSize(200), height: getRealSize(74), fontSize: getRealSize(28) },
});
