import { useState } from 'react';
import { View } from 'react-native';
import { Purchase } from '#/core/constants/texts';
import { getStatusBarHeight } from '#/core/device/insets';
import { isAndroid } from '#/core/device/platform';
import { openHostPage } from '#/core/navigation/hostPages';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { needPosition } from '#/features/accident/survey/findPosition';
import { type GarageSearch, getMaintenanceShopList } from '#/features/accident/survey/garages/garageService';
import { useGarages } from '#/features/accident/survey/garages/useGarages';
import { MapButton } from '#/features/accident/survey/MapButton';
import { SurveyorList } from '#/features/accident/survey/SurveyorList';
import { ViewColor } from '#/theme/palette';
import { AndroidStatusBar } from '#/ui/page/AndroidStatusBar';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { ZuNavigation } from '#/ui/page/ZuNavigation';
import { SimpleSearchBar } from '#/ui/search/SimpleSearchBar';
import { ShopItem } from './ShopItem';

const askNearby = async (search: GarageSearch) => {
  const { latitude, longitude } = await needPosition();
  return getMaintenanceShopList({ ...search, latitude: String(latitude), longitude: String(longitude) });
};

/** The garages around the surveyor. */
export const SearchMaintenanceShopTabScreen = ({ navigation }: ScreenProps) => {
  const [searchText, setSearchText] = useState('');
  const shops = useGarages(askNearby, searchText);
  return (
    <SafeAreaContainer headColor={ViewColor.ZU_WHITE}>
      <AndroidStatusBar backgroundColor="transparent" barStyle="dark-content" />
      {isAndroid ? <View style={{ height: getStatusBarHeight(), backgroundColor: ViewColor.ZU_WHITE }} /> : null}
      <ZuNavigation
        navigation={navigation}
        navigationTitle="维修厂"
        leftNavigationSection={<View />}
        rightNavigationSection={<MapButton onPress={() => openHostPage('/garage/vicinity', {})} />}
        style={{ backgroundColor: ViewColor.ZU_WHITE }}
      />
      <SimpleSearchBar placeholder="输入维修厂名称搜索" value={searchText} onChangeText={setSearchText} />
      <SurveyorList {...shops} renderItem={(shop) => <ShopItem shop={shop} />} emptyText={Purchase.emptyText} />
    </SafeAreaContainer>
  );
};
