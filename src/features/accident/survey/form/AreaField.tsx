/*
 * Shows the three names its owner holds and opens a picker to replace them. The picker's own
 * entries are kept here, so it reopens on the last choice made in this field.
 */
import { useState } from 'react';
import type { ChosenArea } from '#/features/address/area-picker/areaChoice';
import { ZuAreaModal } from '#/features/address/area-picker/ZuAreaModal';
import { useVisible } from '#/ui/dialogs/useVisible';
import { Selector } from './Selector';

export type AreaNames = { province: string; city: string; district: string };

type Props = AreaNames & { onChange: (area: AreaNames) => void };

const none: ChosenArea[] = [];

/** The area of an address, chosen from the province down to the district. */
export const AreaField = ({ province, city, district, onChange }: Props) => {
  const [isAsked, area] = useVisible();
  const [chosen, setChosen] = useState(none);
  const choose = (areas: ChosenArea[]) => {
    // The areas come in order from the province down. A level that wasn't chosen becomes an empty
    // name, so two areas clear the district and don't leave the old one standing.
    const [provinceName = '', cityName = '', districtName = ''] = areas.map(({ geoName }) => geoName);
    setChosen(areas);
    onChange({ province: provinceName, city: cityName, district: districtName });
  };
  return (
    <>
      <Selector
        label="地址"
        text={[province, city, district].filter(Boolean).join(' ')}
        placeholder="省 市 区"
        onPress={area.show}
      />
      <ZuAreaModal visible={isAsked} areaInfo={chosen} isShowVillage={false} onOk={choose} onClose={area.hide} />
    </>
  );
};
