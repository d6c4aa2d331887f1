import { Image, StyleSheet, View } from 'react-native';
import { CONFIRM_PARTS } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { toYuan } from '#/core/format/money';
import { PositionBadge } from '#/features/identification/PositionBadge';
import { mediumFontFamily } from '#/theme/fonts';
import { TextColor, ViewColor } from '#/theme/palette';
import { AddressImage } from '#/theme/pictures';
import { HighlightText } from '#/ui/HighlightText';
import { List } from '#/ui/List';
import { Text } from '#/ui/Text';
import { Touchable } from '#/ui/Touchable';
import { ZuButton } from '#/ui/ZuButton';
import { ZuModal } from '#/ui/ZuModal';
import { ChosenCount } from './ChosenCount';
import { PriceRange } from './PriceRange';
import { type ChoiceRow, isChosen, type SelectedInfo } from './priceChoice';

type Props = {
  data: ChoiceRow[];
  selectedInfo: SelectedInfo;
  visible: boolean;
  closeModal: () => void;
  toPurchaseInquiry: () => void;
};

const ChosenPart = ({ row, selectedIndex }: { row: ChoiceRow; selectedIndex: number }) => (
  <View style={styles.part}>
    <View style={styles.line}>
      <PositionBadge position={selectedIndex + 1} />
      <View style={styles.name}>
        <HighlightText
          content={row.partsName}
          fontSize={getRealSize(32)}
          fontFamily={mediumFontFamily}
          color={TextColor.MAIN_TEXT}
          highlightColor={TextColor.COLOR_F95C28}
        />
      </View>
    </View>
    {row.data
      .filter(({ selected }) => selected)
      .map(({ qualityId, qualityName, lowestPrice, highestPrice }) => (
        <View key={qualityId} style={[styles.line, styles.quality]}>
          <Text numberOfLines={1} style={styles.qualityName}>
            {qualityName}
          </Text>
          <PriceRange isAlwaysRange low={lowestPrice} high={highestPrice} color={TextColor.COLOR_2A2B2C} />
        </View>
      ))}
  </View>
);

/** The chosen parts with their qualities, on the way to asking suppliers. */
export const SelectedList = ({ data, selectedInfo, visible, closeModal, toPurchaseInquiry }: Props) => {
  const { lowTotalPrice, highestTotalPrice } = selectedInfo;
  return (
    <ZuModal visible={visible} requestClose={closeModal} direction="bottom" topSafeArea={false}>
      <View style={styles.sheet}>
        <View style={styles.title}>
          <ChosenCount info={selectedInfo} />
          <Touchable accessibilityLabel="关闭" style={styles.close} onPress={closeModal}>
            <Image source={AddressImage.closeModal} resizeMode="contain" style={styles.closePicture} />
          </Touchable>
        </View>
        <List
          bounces={false}
          data={data.filter(isChosen)}
          keyExtractor={({ index }) => String(index)}
          renderItem={({ item, index }) => <ChosenPart row={item} selectedIndex={index} />}
          style={styles.list}
        />
        <View style={styles.total}>
          <Text style={styles.totalText}>合计：</Text>
          <PriceRange
            isAlwaysRange
            low={toYuan(lowTotalPrice)}
            high={toYuan(highestTotalPrice)}
            color={TextColor.COLOR_F95C28}
            size={34}
          />
        </View>
        <View style={styles.buttons}>
          <ZuButton text={CONFIRM_PARTS.purchaseInquiry} style={styles.button} onPress={toPurchaseInquiry} />
        </View>
      </View>
    </ZuModal>
  );
};

const SIDE = getRealSize(28);

const styles = StyleSheet.create({
  sheet: {
    maxHeight: getRealSize(974),
    borderTopLeftRadius: getRealSize(24),
    borderTopRightRadius: getRealSize(24),
    backgroundColor: '#fff',
  },
  title: { height: getRealSize(96), alignItems: 'center', justifyContent: 'center' },
  close: {
    position: 'absolute',
    right: 0,
    width: getRealSize(96),
    height: getRealSize(96),
    alignItems: 'center',
    justifyContent: 'center',
  },
  closePicture: { width: getRealSize(32), height: getRealSize(32) },
  list: { flexGrow: 0, flexShrink: 1 },
  part: {
    marginHorizontal: SIDE,
    paddingVertical: getRealSize(20),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: ViewColor.SPLIT_LINE,
  },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, marginLeft: getRealSize(16) },
  quality: { justifyContent: 'space-between', minHeight: getRealSize(56), paddingLeft: getRealSize(50) },
  qualityName: {
    flexShrink: 1,
    marginRight: getRealSize(16),
    fontSize: getRealSize(28),
    color: TextColor.REMARK_TEXT_DARK,
  },
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: getRealSize(96),
    paddingHorizontal: SIDE,
  },
  totalText: { fontSize: getRealSize(28), color: TextColor.MAIN_TEXT },
  buttons: { alignItems: 'center', paddingBottom: getRealSize(16) },
  button: { height: getRealSize(80), borderRadius: getRealSize(40) },
});
