import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { useBackKey } from '#/core/page/useBackKey';
import { UNKNOWN } from '#/features/accident/caseTexts';
import type { RelatedThirdCar } from '#/features/accident/survey/reportRecords';
import { TextColor, ViewColor } from '#/theme/palette';
import { PurchaseImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { List } from '#/ui/page/List';
import { Text } from '#/ui/text/Text';

const ThirdCarListItem = ({ item, onPress }: { item: RelatedThirdCar; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.row}>
    <Image
      source={item.brandLogo ? { uri: item.brandLogo } : PurchaseImage.PurchaseImageCarDefault}
      defaultSource={PurchaseImage.PurchaseImageCarDefault}
      style={styles.logo}
    />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.plate}>
        {item.carNumber ?? UNKNOWN}
      </Text>
      <Text numberOfLines={1} style={styles.model}>
        {item.modelName ?? UNKNOWN}
      </Text>
    </View>
  </Touchable>
);

type Props = { thirdCarList: RelatedThirdCar[]; onPress: (car: RelatedThirdCar) => void; onClose: () => void };

/** The cars of the other parties, each with a report of its own. */
export const ThirdCarList = ({ thirdCarList, onPress, onClose }: Props) => {
  useBackKey(() => {
    onClose();
    return true;
  });
  return (
    <View style={styles.panel}>
      <List
        data={thirdCarList}
        keyExtractor={({ caseListId }) => caseListId}
        renderItem={({ item }) => <ThirdCarListItem item={item} onPress={() => onPress(item)} />}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: getRealSize(8),
    right: getRealSize(20),
    width: getRealSize(346),
    maxHeight: getRealSize(484),
    paddingHorizontal: getRealSize(20),
    borderRadius: getRealSize(20),
    backgroundColor: ViewColor.ZU_WHITE,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(10),
    paddingVertical: getRealSize(16),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#E5E5E5',
  },
  logo: { width: getRealSize(52), height: getRealSize(52) },
  texts: { flex: 1, gap: getRealSize(10) },
  plate: { fontSize: getRealSize(28), fontWeight: 'bold', color: TextColor.COLOR_2A2A2B },
  model: { fontSize: getRealSize(24), color: TextColor.COLOR_646566 },
});
