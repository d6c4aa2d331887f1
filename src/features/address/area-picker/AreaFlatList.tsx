import type { ReactElement } from 'react';
import { Image, StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { AreaInfoItem } from '#/services/addressService';
import { TextColor, ViewColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { List } from '#/ui/page/List';
import { ZuEmptyV2 } from '#/ui/states/ZuEmptyV2';
import { Text } from '#/ui/text/Text';
import type { ChosenArea } from './areaChoice';

type Props = {
  data: AreaInfoItem[];
  selectedItem: ChosenArea;
  /** Says above the first row what is to be chosen. */
  placeholder: string;
  hasFailed: boolean;
  onOk: (area: AreaInfoItem) => void;
  refreshData: () => void;
  ListHeaderComponent?: ReactElement | null;
};

/** The areas of one level, each letter standing before the first that begins with it. */
export const AreaFlatList = ({
  data,
  selectedItem,
  placeholder,
  hasFailed,
  onOk,
  refreshData,
  ListHeaderComponent = null,
}: Props) => {
  if (hasFailed) {
    return (
      <Touchable onPress={refreshData} style={styles.failed}>
        <ZuEmptyV2 title="加载失败，点击重新加载" style={styles.failure} />
      </Touchable>
    );
  }
  const firstOfLetter = new Map(data.toReversed().map(({ letter, geoId }) => [letter, geoId]));
  return (
    <List
      data={data}
      keyExtractor={({ geoId }) => geoId}
      ListHeaderComponent={
        <>
          {ListHeaderComponent}
          {data.length > 0 ? <Text style={styles.tip}>{placeholder}</Text> : null}
        </>
      }
      renderItem={({ item }) => {
        const isSelected = item.geoId === selectedItem.geoId;
        return (
          <Touchable isPreventDouble={false} aria-selected={isSelected} onPress={() => onOk(item)} style={styles.row}>
            <Text style={styles.letter}>{firstOfLetter.get(item.letter) === item.geoId ? item.letter : ''}</Text>
            <Text numberOfLines={1} style={[styles.name, isSelected ? styles.selected : null]}>
              {item.geoName}
            </Text>
            {isSelected ? <Image source={CommonImage.checkMark} style={styles.mark} /> : null}
          </Touchable>
        );
      }}
    />
  );
};

const styles = StyleSheet.create({
  failed: { flex: 1 },
  failure: { paddingTop: getRealSize(120), backgroundColor: ViewColor.ZU_WHITE },
  tip: {
    paddingHorizontal: getRealSize(32),
    paddingTop: getRealSize(24),
    fontSize: getRealSize(24),
    color: TextColor.REMARK_TEXT_LIGHT,
  },
  row: { flexDirection: 'row', alignItems: 'center', height: getRealSize(88), paddingHorizontal: getRealSize(32) },
  letter: { width: getRealSize(56), fontSize: getRealSize(26), color: TextColor.REMARK_TEXT_LIGHT },
  name: { flexShrink: 1, fontSize: getRealSize(28), color: TextColor.MAIN_TEXT },
  selected: { color: '#f42b2b' },
  mark: { width: getRealSize(28), height: getRealSize(28), marginLeft: getRealSize(16) },
});
