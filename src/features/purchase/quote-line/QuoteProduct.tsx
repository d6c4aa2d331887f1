import { StyleSheet, View } from 'react-native';
import { YUAN } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { formatCurrency } from '#/core/format/numbers';
import { filterSpace, formatPartNum } from '#/core/format/texts';
import type { PurchaseQuoteLine } from '#/features/order-services/purchase-needs/purchaseRecords';
import { KitTipsIconView } from '#/features/settlement/product/KitTipsIconView';
import { QuoteOverInsuredHint } from '#/features/settlement/product/OverInsuredHint';
import { ReplacePart } from '#/features/settlement/product/ReplacePart';
import { TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import { qualityName } from './qualityName';
import { ZuTextAlign } from './ZuTextAlign';

/** A brand whose parts are known by their numbers. */
const KNOWN_BY_NUMBER = '博世';
/** As wide as the longer of the two labels. */
const LABEL = 5;

const qualityText = (line: PurchaseQuoteLine) => {
  const { partsBrandQuality, brandName, partsNum } = line;
  const brand = partsBrandQuality === brandName ? '' : `：${brandName}`;
  const number = brandName === KNOWN_BY_NUMBER ? ` | ${filterSpace(partsNum)}` : '';
  return `${qualityName(line)}${brand}${number}`;
};

/** Which part is offered: its name, its numbers, its quality. */
export const QuoteProduct = ({ line }: { line: PurchaseQuoteLine }) => {
  const { productName, partsNum, partsOENum, partType, fsPrice, isReplacement, originOeNumber } = line;
  const kit = line.suiteDetailInfo?.suiteDetail;
  const number = `：${formatPartNum(partsNum)}`;
  const makersNumber = `：${partType === 'BRAND_PARTS' && kit ? '--' : formatPartNum(partsOENum)}`;
  return (
    <>
      <View style={styles.row}>
        <Text numberOfLines={2} style={styles.name}>
          {productName}
        </Text>
        <View style={styles.rule} />
        <View style={styles.numbers}>
          <ZuTextAlign textInfo="零件号" compareNum={LABEL}>
            {number}
          </ZuTextAlign>
          <ZuTextAlign textInfo="原厂零件号" compareNum={LABEL}>
            {makersNumber}
          </ZuTextAlign>
        </View>
        <Text style={styles.dealer}>
          (4S价:{YUAN} {formatCurrency(fsPrice)})
        </Text>
      </View>
      <View style={styles.marks}>
        <Text numberOfLines={2} style={styles.quality}>
          {qualityText(line)}
        </Text>
        {isReplacement ? (
          <ReplacePart partNum={formatPartNum(originOeNumber)} replacePartNum={formatPartNum(partsNum)} />
        ) : null}
        {kit ? <KitTipsIconView suiteTypeCode={kit.suiteTypeCode} suiteTypeName={kit.suiteTypeName} /> : null}
      </View>
      <QuoteOverInsuredHint partsBrandQuality={line.partsBrandQuality} />
    </>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: getRealSize(12) },
  name: { width: getRealSize(100), fontSize: getRealSize(24), lineHeight: getRealSize(32), color: TextColor.MAIN_TEXT },
  rule: {
    width: 1,
    height: getRealSize(48),
    marginHorizontal: getRealSize(12),
    backgroundColor: ViewColor.BORDER_COLOR,
  },
  numbers: { flexGrow: 1, flexShrink: 0, maxWidth: getRealSize(380) },
  // Beside a long number this breaks, and the number stays whole.
  dealer: {
    flexShrink: 20,
    marginLeft: getRealSize(8),
    textAlign: 'right',
    fontSize: getRealSize(22),
    color: TextColor.REMARK_TEXT_LIGHT,
  },
  marks: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(8), marginTop: getRealSize(12) },
  quality: {
    flexShrink: 1,
    paddingHorizontal: getRealSize(10),
    borderWidth: 1,
    borderColor: ViewColor.COLOR_DCDEE0,
    borderRadius: getRealSize(4),
    fontSize: getRealSize(24),
    lineHeight: getRealSize(34),
    color: TextColor.REMARK_TEXT_DARK,
  },
});
