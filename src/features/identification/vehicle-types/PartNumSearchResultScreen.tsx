import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { paramsOf, text } from '#/core/format/readers';
import { runAsync } from '#/core/http/runAsync';
import { createNavigationOptions } from '#/core/navigation/createNavigationOptions';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { getMatchVehicleType, type OeSearchResult } from '#/features/identification/epcService';
import { List } from '#/ui/page/List';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { getBrandImageFromId } from '#/ui/pictures/brandLogo';
import { Placeholder } from '#/ui/states/Placeholder';
import { SearchResultIHeader } from './SearchResultIHeader';
import { SearchResultItem } from './SearchResultItem';
import { toRows } from './toRows';

type Params = { brandId: string; oeCode: string };
const readParams = paramsOf<Params>({ brandId: text, oeCode: text });

/** What the catalogue knows of one part number, and the vehicle types that use the part. */
export const PartNumSearchResultScreen = ({ navigation }: ScreenProps<Params>) => {
  const { brandId = '', oeCode = '' } = readParams(navigation.state.params);
  const [found, setFound] = useState<OeSearchResult[]>();
  const [hasFailed, setFailed] = useState(false);

  const getOeCarSearch = async () => {
    setFailed(false);
    const { data } = await runAsync(getMatchVehicleType(brandId, [oeCode]));
    if (data) setFound(data);
    else setFailed(true);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: loaded once as the page opens
  useEffect(() => {
    getOeCarSearch();
  }, []);

  return (
    <SafeAreaContainer style={found?.length ? styles.found : null}>
      <Placeholder isError={hasFailed} isEmpty={found?.length === 0} emptyText="暂无结果" onRefresh={getOeCarSearch}>
        <List
          data={toRows(found ?? [])}
          keyExtractor={({ key }) => key}
          renderItem={({ item }) =>
            item.type ? (
              <SearchResultItem position={item.position} type={item.type} />
            ) : (
              <SearchResultIHeader part={item.part} carLogo={getBrandImageFromId(brandId)} isFirst={item.isFirst} />
            )
          }
        />
      </Placeholder>
    </SafeAreaContainer>
  );
};
PartNumSearchResultScreen.navigationOptions = () => createNavigationOptions('EPC');

const styles = StyleSheet.create({
  found: { backgroundColor: '#fff' },
});
