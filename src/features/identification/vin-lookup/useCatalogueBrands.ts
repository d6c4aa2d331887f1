import { useAnswer } from '#/core/async/useAnswer';
import { EGetBrandInfoType, getEPCBrands } from '#/features/identification/epcService';

const loadBrands = () => getEPCBrands(EGetBrandInfoType.OESEARCH_BRAND_LIST);

/** The brands that can be searched by part number; absent until they have come. */
export const useCatalogueBrands = () => {
  // The first page asks unbidden: a refusal is no news to a user who types a VIN.
  const { shown, isError, load } = useAnswer(loadBrands, {
    toShown: ({ brandList }) => brandList,
    onRefusal: () => undefined,
  });
  return { brandList: shown, hasFailed: isError, loadBrands: load };
};
