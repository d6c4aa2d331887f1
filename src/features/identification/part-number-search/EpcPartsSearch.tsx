import { useEffect, useRef, useState } from 'react';
import { Timer } from '#/core/async/Timer';
import type { EpcBrandInfo } from '#/features/identification/epcService';
import { type BrandLoading, EpcPartsNumberBrandList } from './EpcPartsNumberBrandList';
import { PartNumberForm } from './PartNumberForm';
import type { PartsSearchRecords } from './searchRecords';

type Props = BrandLoading & { brandList: EpcBrandInfo[] | undefined; partsSearchRecords: PartsSearchRecords };

/** The next page has covered this one by then. */
const COVERED = 300;

/** From a brand and part numbers to the parts to confirm. */
export const EpcPartsSearch = ({ brandList, partsSearchRecords, ...loading }: Props) => {
  const [brand, setBrand] = useState<EpcBrandInfo>();
  const returning = useRef<ReturnType<typeof Timer.setTimeout>>(undefined);
  useEffect(() => () => Timer.clearTimeout(returning.current), []);

  const showBrands = () => setBrand(undefined);

  if (!brand) return <EpcPartsNumberBrandList {...loading} data={brandList} onClick={setBrand} />;
  return (
    <PartNumberForm
      brand={brand}
      partsSearchRecords={partsSearchRecords}
      onPressBrand={showBrands}
      onHandOver={() => {
        returning.current = Timer.setTimeout(showBrands, COVERED);
      }}
    />
  );
};
