import { useEffect, useState } from 'react';
import { ErrorCode } from '#/core/http/ErrorCode';
import { EGetBrandInfoType, type EpcBrandInfo, getEPCBrands } from '#/features/identification/epcService';

/** The brands that can be searched by part number; none until they have come. */
export const useCatalogueBrands = () => {
  const [brandList, setBrandList] = useState<EpcBrandInfo[]>([]);
  const [hasFailed, setFailed] = useState(false);
  const loadBrands = async () => {
    setFailed(false);
    // The first page asks unbidden: a failure is no news to a user who types a VIN.
    const answer = await getEPCBrands(EGetBrandInfoType.OESEARCH_BRAND_LIST).catch(() => undefined);
    const brands = answer?.errorCode === ErrorCode.SUCCESS ? answer.data?.brandList : undefined;
    if (brands?.length) setBrandList(brands);
    else setFailed(true);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked for once as the page opens
  useEffect(() => {
    loadBrands();
  }, []);
  return { brandList, hasFailed, loadBrands };
};
