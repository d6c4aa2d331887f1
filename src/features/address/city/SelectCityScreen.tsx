import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { emitDeviceEvent } from '#/core/events/deviceEvents';
import { ZuEventName } from '#/core/events/ZuEventName';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import type { CityItem } from '#/services/addressService';
import { TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { List, type ListHandle } from '#/ui/page/List';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { Search } from '#/ui/search/Search';
import { Placeholder } from '#/ui/states/Placeholder';
import { ZuEmptyV2 } from '#/ui/states/ZuEmptyV2';
import { Text } from '#/ui/text/Text';
import { AlphabetList } from './AlphabetList';
import { type CityRow, layoutOf } from './cityRows';
import { useCities } from './useCities';

/** Where another city is chosen for the map. */
export const SelectCityScreen = ({ navigation }: ScreenProps) => {
  const { rows, letters, popular, keyword, isLoading, isError, reload, onSearch, clearSearch } = useCities();
  const [isFocus, setFocus] = useState(false);
  const [headHeight, setHeadHeight] = useState(HEAD);
  const list = useRef<ListHandle<CityRow>>(null);

  const onSelectCity = (city: CityItem) => {
    emitDeviceEvent(ZuEventName.UPDATE_CURRENT_CITY, { city });
    navigation.goBack();
  };
  const onScrollToIndex = (letter: string) => {
    const index = rows.findIndex((row) => row.type === 'HEADER' && row.letter === letter);
    if (index >= 0) list.current?.scrollToIndex({ index, animated: false });
  };

  const renderRow = (row: CityRow) => {
    if (row.type === 'HEADER') return <Text style={styles.letter}>{row.letter}</Text>;
    if (row.type === 'ITEM') {
      return (
        <Touchable onPress={() => onSelectCity(row.city)} style={styles.city}>
          <Text numberOfLines={1} style={styles.name}>
            {row.city.amapCityGeoName}
          </Text>
        </Touchable>
      );
    }
    return (
      <View onLayout={({ nativeEvent }) => setHeadHeight(nativeEvent.layout.height)} style={styles.head}>
        <Text style={styles.title}>热门城市</Text>
        <View style={styles.pills}>
          {popular.map((city) => (
            <Touchable key={city.amapCityGeoId} onPress={() => onSelectCity(city)} style={styles.pill}>
              <Text style={styles.pillText}>{city.amapCityGeoName}</Text>
            </Touchable>
          ))}
        </View>
      </View>
    );
  };

  return (
    <SafeAreaContainer style={styles.page}>
      <Search
        goBackShow
        navigation={navigation}
        placeholder="请输入城市名"
        onSearch={onSearch}
        clearSearch={clearSearch}
        onFocus={() => setFocus(true)}
        onBlur={() => setFocus(false)}
      />
      <View style={styles.cities}>
        {rows.length > 0 ? (
          <List
            ref={list}
            data={rows}
            keyExtractor={({ key }) => key}
            renderItem={({ item }) => renderRow(item)}
            getItemLayout={(data, index) => layoutOf((data as CityRow[]) ?? [], index, { head: headHeight, row: ROW })}
            initialNumToRender={20}
          />
        ) : (
          <Placeholder isError={isError} onRefresh={reload} style={styles.page}>
            <ZuEmptyV2
              emptyImgKey={isLoading ? 'queltoLoading' : 'queltoError'}
              title={isLoading ? '加载中...' : '没有找到相关城市'}
              style={styles.page}
            />
          </Placeholder>
        )}
        {keyword || isFocus ? null : <AlphabetList alphabetList={letters} onScrollToIndex={onScrollToIndex} />}
      </View>
    </SafeAreaContainer>
  );
};

const ROW = getRealSize(80);
/** Until it is measured. */
const HEAD = getRealSize(220);

const styles = StyleSheet.create({
  page: { backgroundColor: ViewColor.ZU_WHITE },
  cities: { flex: 1 },
  head: { padding: getRealSize(28) },
  title: { fontSize: getRealSize(26), color: TextColor.REMARK_TEXT_LIGHT },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: getRealSize(20), marginTop: getRealSize(20) },
  pill: {
    justifyContent: 'center',
    height: getRealSize(60),
    paddingHorizontal: getRealSize(28),
    borderRadius: getRealSize(30),
    backgroundColor: ViewColor.DEFAULT_BACKGROUND,
  },
  pillText: { fontSize: getRealSize(26), color: TextColor.MAIN_TEXT },
  letter: {
    height: ROW,
    paddingHorizontal: getRealSize(28),
    fontSize: getRealSize(26),
    lineHeight: ROW,
    color: TextColor.REMARK_TEXT_LIGHT,
    backgroundColor: ViewColor.DEFAULT_BACKGROUND,
  },
  city: { justifyContent: 'center', height: ROW, paddingHorizontal: getRealSize(28) },
  name: { fontSize: getRealSize(28), color: TextColor.MAIN_TEXT },
});
