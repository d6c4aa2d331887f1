import { StatusBar } from 'react-native';
import { ADD_PARTS } from '#/core/constants/texts';
import { isAndroid } from '#/core/device/platform';
import { paramsOf, recordOf, text } from '#/core/format/readers';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { PartNumberForm } from '#/features/identification/part-number-search/PartNumberForm';
import type { SearchBrand } from '#/features/identification/part-number-search/usePartNumberSearch';
import { useSearchRecords } from '#/features/identification/part-number-search/useSearchRecords';
import type { PriceInquiryId } from '#/services/inquiryIds';
import { ViewColor } from '#/theme/palette';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { ZuNavigation } from '#/ui/page/ZuNavigation';

type Params = {
  inquiryId: PriceInquiryId;
  /** The inquiry's brand, which can't be changed. */
  brandInfo: Partial<SearchBrand> | null;
};

const readParams = paramsOf<Params>({
  inquiryId: text,
  brandInfo: recordOf<Partial<SearchBrand>>({ brandId: text, brandName: text, brandLogoUrl: text }),
});

/** Adds part numbers to an inquiry that was made from part numbers. */
export const AddPartsNumScreen = ({ navigation }: ScreenProps<Params>) => {
  const { inquiryId, brandInfo } = readParams(navigation.state.params);
  const { partsSearchRecords } = useSearchRecords();
  const brand = { brandId: '', brandName: '', brandLogoUrl: '', ...brandInfo };
  return (
    <SafeAreaContainer>
      {isAndroid ? <StatusBar backgroundColor={ViewColor.DEFAULT_BACKGROUND} /> : null}
      <ZuNavigation navigation={navigation} navigationTitle={ADD_PARTS.addParts} />
      <PartNumberForm brand={brand} partsSearchRecords={partsSearchRecords} inquiryId={inquiryId} />
    </SafeAreaContainer>
  );
};
