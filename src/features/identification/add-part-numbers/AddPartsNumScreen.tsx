/*
 * The inquiry and its brand come from the route and go to `PartNumberForm` together with the
 * search records. The page keeps no state of its own.
 */
import { ADD_PARTS } from '#/core/constants/texts';
import { numberOrText, paramsOf, type Read, record, text } from '#/core/format/readers';
import type { ScreenProps } from '#/core/navigation/NavigationProp';
import { PartNumberForm } from '#/features/identification/part-number-search/PartNumberForm';
import { useSearchRecords } from '#/features/identification/part-number-search/useSearchRecords';
import type { PriceInquiryId } from '#/services/ids';
import { AndroidStatusBar } from '#/ui/page/AndroidStatusBar';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { ZuNavigation } from '#/ui/page/ZuNavigation';

const readParams = paramsOf({
  inquiryId: text<PriceInquiryId>,
  /** The inquiry's brand, which can't be changed. */
  brandInfo: record({ brandId: numberOrText, brandName: text, brandLogoUrl: text }),
});

/**
 * Taking the type from `readParams` keeps the route's parameters in step with what the page reads.
 */
declare module '#/core/navigation/ownPages' {
  interface OwnPages {
    AddPartNumQuery: Read<typeof readParams>;
  }
}

/** Adds part numbers to an inquiry that was made from part numbers. */
export const AddPartsNumScreen = ({ navigation }: ScreenProps) => {
  const { inquiryId, brandInfo } = readParams(navigation.state.params);
  const { partsSearchRecords } = useSearchRecords();
  // The blanks come first, so a field that is present in `brandInfo` replaces its blank. A missing
  // `brandInfo` spreads to nothing, and the form still gets a brand with three empty strings.
  const brand = { brandId: '', brandName: '', brandLogoUrl: '', ...brandInfo };
  return (
    <SafeAreaContainer>
      <AndroidStatusBar />
      <ZuNavigation navigation={navigation} navigationTitle={ADD_PARTS.addParts} />
      <PartNumberForm brand={brand} partsSearchRecords={partsSearchRecords} inquiryId={inquiryId} />
    </SafeAreaContainer>
  );
};
