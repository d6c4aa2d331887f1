import { StyleSheet, View } from 'react-native';
import { CONFIRM_PARTS } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { ChosenCount } from '#/features/inquiries/ChosenCount';
import { ChosenSheet } from '#/features/inquiries/ChosenSheet';
import { PriceRange } from '#/features/inquiries/PriceRange';
import { mediumFontFamily } from '#/theme/fonts';
import { TextColor, ViewColor } from '#/theme/palette';
import { List } from '#/ui/page/List';
import { HighlightText } from '#/ui/text/HighlightText';
import { PositionBadge } from '#/ui/text/PositionBadge';
import { Text } from '#/ui/text/Text';
import { type ChoiceRow, isChosen, type SelectedInfo } from './priceChoice';
import { ReferenceTotal, unpricedNote } from './ReferenceTotal';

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
export const SelectedList = ({ data, selectedInfo, visible, closeModal, toPurchaseInquiry }: Props) => (
  <ChosenSheet
    visible={visible}
    closeModal={closeModal}
    title={<ChosenCount chosen={selectedInfo.selectedSectionNumber} total={selectedInfo.totalNumber} />}
    maxHeight={getRealSize(974)}
    total={<ReferenceTotal selectedInfo={selectedInfo} size={34} isAlwaysRange />}
    note={unpricedNote(selectedInfo)}
    button={{ text: CONFIRM_PARTS.purchaseInquiry, onPress: toPurchaseInquiry }}
  >
    <List
      bounces={false}
      data={data.filter(isChosen)}
      keyExtractor={({ index }) => String(index)}
      renderItem={({ item, index }) => <ChosenPart row={item} selectedIndex={index} />}
      style={styles.list}
    />
  </ChosenSheet>
);

const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  part: {
    marginHorizontal: getRealSize(28),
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
});
