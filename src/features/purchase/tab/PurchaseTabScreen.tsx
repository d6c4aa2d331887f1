import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getStatusBarHeight } from '#/core/device/insets';
import { isAndroid } from '#/core/device/platform';
import { DeviceEventName } from '#/core/events/DeviceEventName';
import { ZuEventName } from '#/core/events/ZuEventName';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import { AndroidStatusBar } from '#/ui/page/AndroidStatusBar';
import { ListTabStyles } from '#/ui/page/ListTabStyles';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { SimpleSearchBar } from '#/ui/search/SimpleSearchBar';
import { OrderList } from './OrderList';
import { PurchaseNavBar } from './PurchaseNavBar';
import { PurchaseView } from './PurchaseView';
import { toSearchText } from './searchText';

const lists = [
  { title: '采购询价', Rows: PurchaseView },
  { title: '订单', Rows: OrderList },
] as const;
const titles = lists.map(({ title }) => title);

/** What the garage has asked suppliers for, and what it has ordered. */
export const PurchaseTabScreen = ({ navigation }: ScreenProps) => {
  const [currentIndex, setCurrentIndex] = useState(0);
  const [searchText, setSearchText] = useState('');
  const [visit, setVisit] = useState(0);

  const loadAnew = () => setVisit((count) => count + 1);
  const show = (index: number) => {
    setCurrentIndex(index);
    setSearchText('');
  };
  useDeviceEvent(DeviceEventName.SWITCH_ORDER_LIST_TAB, (wanted) => {
    const index = Number(wanted?.index);
    if (!lists[index]) return;
    show(index);
    loadAnew();
  });
  // An order is new in one list, and says in the other that its inquiry was ordered.
  useDeviceEvent(ZuEventName.UPDATE_ORDER_LIST_TAB_SCREEN, loadAnew);
  useDeviceEvent(DeviceEventName.INQUIRY_REFRESH, loadAnew);

  const { Rows } = lists[currentIndex] ?? lists[0];
  return (
    <SafeAreaContainer style={ListTabStyles.allContainer}>
      <AndroidStatusBar backgroundColor="transparent" barStyle="dark-content" />
      {isAndroid ? <View style={styles.statusBar} /> : null}
      <PurchaseNavBar
        navigationTitles={titles}
        currentIndex={currentIndex}
        selIndexChangeCB={({ index }) => show(index)}
      />
      <SimpleSearchBar
        placeholder="输入VIN码后4位/单号后4位搜索"
        autoCapitalize="characters"
        returnKeyType="search"
        value={searchText}
        onChangeText={(typed) => setSearchText(toSearchText(typed))}
      />
      <Rows navigation={navigation} searchText={searchText} visit={visit} />
    </SafeAreaContainer>
  );
};

const styles = StyleSheet.create({ statusBar: { height: getStatusBarHeight() } });
