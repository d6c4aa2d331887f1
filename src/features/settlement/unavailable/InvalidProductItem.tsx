/*
 * Shows one unavailable part in muted colours: the name the buyer asked for with the reason, then
 * the part itself, its quality, a hint on insurance and the seller's remark. A part that is a
 * suite also gets a button that unfolds SuitePanel below the line. The product supplies status and
 * quality, the note supplies the names and the suite.
 */
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { SettleProductItem } from '#/features/order-services/settle/settleRecords';
import { OverInsuredHint } from '#/features/settlement/product/OverInsuredHint';
import { PartLine } from '#/features/settlement/product/PartLine';
import { QualityBox } from '#/features/settlement/product/QualityBox';
import { SellerRemark } from '#/features/settlement/product/SellerRemark';
import type { ProductNote } from '#/features/settlement/settle/productNotes';
import { TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { useVisible } from '#/ui/dialogs/useVisible';
import { IconFont } from '#/ui/pictures/IconFont';
import { Text } from '#/ui/text/Text';
import { Reason } from './Reason';
import { SuitePanel } from './SuitePanel';
import { reasonFor } from './statusCodes';

/**
 * The note is spread whole into SuitePanel and SellerRemark, so its field names have to match the
 * props of both.
 */
type Props = { product: SettleProductItem; note: ProductNote };

/** A part that can't be ordered any more, and why. */
export const InvalidProductItem = ({ product, note }: Props) => {
  // Open state of the suite's panel, kept per part. The button that toggles it is drawn for suites
  // alone, which is why the panel further down checks nothing but this state.
  const [isOpen, kit] = useVisible();
  return (
    <View style={styles.part}>
      <View style={styles.head}>
        <Text numberOfLines={2} style={styles.need}>
          {note.userNeedName || '--'}
        </Text>
        <Reason text={reasonFor('product', product.status)} />
      </View>
      <PartLine product={product} note={note} isMuted>
        {note.isSuite ? (
          <Touchable aria-expanded={isOpen} hitSlop={touchReach(LINE)} onPress={kit.toggle} style={styles.kit}>
            <Text style={styles.kitText}>套装</Text>
            <IconFont
              name={isOpen ? 'arrow-left' : 'arrow-right'}
              size={getRealSize(18)}
              color={TextColor.REMARK_TEXT_LIGHT}
              style={styles.arrow}
            />
          </Touchable>
        ) : null}
      </PartLine>
      {isOpen ? <SuitePanel {...note} /> : null}
      <View style={styles.quality}>
        <QualityBox product={product} isMuted />
      </View>
      <OverInsuredHint partsBrandQuality={product.qualityName ?? ''} />
      <SellerRemark {...note} />
    </View>
  );
};

/**
 * Height of the button's text, used for its style and for touchReach, so that the touch area is
 * worked out from the height really drawn. The component reads it while rendering, when the module
 * has already been loaded, and so it may stand below.
 */
const LINE = getRealSize(34);

/**
 * `arrow` turns the icon a quarter clockwise: 'arrow-right' points down while the suite is closed,
 * and 'arrow-left' points up once it is open.
 */
const styles = StyleSheet.create({
  part: {
    paddingVertical: getRealSize(20),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: ViewColor.BORDER_COLOR,
  },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: getRealSize(16) },
  need: { flex: 1, fontSize: getRealSize(28), lineHeight: getRealSize(38), color: TextColor.REMARK_TEXT_LIGHT },
  kit: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(6) },
  kitText: { fontSize: getRealSize(24), lineHeight: LINE, color: TextColor.REMARK_TEXT_LIGHT },
  arrow: { transform: [{ rotate: '90deg' }] },
  quality: { flexDirection: 'row', marginTop: getRealSize(12) },
});
