import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getStatusBarHeight } from '#/core/device/insets';
import { getRealSize } from '#/core/device/size';
import { useShown } from '#/core/page/useShown';
import { EpcPartsSearch } from '#/features/identification/part-number-search/EpcPartsSearch';
import { useSearchRecords } from '#/features/identification/part-number-search/useSearchRecords';
import { ViewColor } from '#/theme/palette';
import { EpcEntryScreenNavigationBar } from './EpcEntryScreenNavigationBar';
import { useCatalogueBrands } from './useCatalogueBrands';
import { VinTab } from './VinTab';

const VIN = 0;

/** Where every search for parts begins: with the car's VIN, or with part numbers. */
export const EpcEntryScreen = () => {
  const [currentIndex, setCurrentIndex] = useState(VIN);
  const { brandList, hasFailed, loadBrands } = useCatalogueBrands();
  const { partsSearchRecords, readAgain } = useSearchRecords();
  useShown(readAgain);

  const change = (index: number) => {
    setCurrentIndex(index);
    // Without the brands the way by part numbers leads nowhere, so a failed load is made good here.
    if (index !== VIN && hasFailed && !brandList) loadBrands();
  };

  return (
    <View style={styles.screen}>
      <EpcEntryScreenNavigationBar
        currentIndex={currentIndex}
        navigationTitles={['VIN码', '零件号']}
        selIndexChangeCB={({ index }) => change(index)}
      />
      <View style={styles.content}>
        {currentIndex === VIN ? (
          <VinTab />
        ) : (
          <EpcPartsSearch
            brandList={brandList}
            hasFailed={hasFailed}
            onRefresh={loadBrands}
            partsSearchRecords={partsSearchRecords}
          />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ViewColor.DEFAULT_BACKGROUND },
  // Over the lower part of the head's picture, under its titles.
  content: { flex: 1, marginTop: getStatusBarHeight() - getRealSize(217) },
});
