import { sortBy } from 'es-toolkit/array/sortBy';
import { useEffect } from 'react';
import type { MapPosition } from '#/core/host/modules';
import { cities } from '../../platform/address/areas';
import { Choices, Sheet } from './Sheet';

/** Where the garages of the sample data are. */
const HOME = '广州市';
const homeFirst = sortBy(cities, [({ amapCityGeoName }) => amapCityGeoName !== HOME]);

const positions = homeFirst.map(({ amapCityGeoId, amapCityGeoName, latitude, longitude, province }) => {
  const value: MapPosition = {
    latitude,
    longitude,
    cityGeoId: amapCityGeoId,
    cityGeoName: amapCityGeoName,
    name: `${amapCityGeoName}汽配城`,
  };
  return { label: amapCityGeoName, note: province.geoName, value };
});

type Props = { onAnswer: (position: MapPosition | null) => void; onRefuse: () => void };

/** Where the phone is. It stays there until the preview starts anew. */
let known: MapPosition | undefined;

/** Asks where the phone is, once. */
export const WhereIsIt = ({ onAnswer, onRefuse }: Props) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: answers the one question that it was made for
  useEffect(() => {
    if (known) onAnswer(known);
  }, []);
  if (known) return null;
  const choose = (position: MapPosition | null) => {
    known = position ?? undefined;
    onAnswer(position);
  };
  return (
    <Sheet title="允许获取当前位置？" onRefuse={onRefuse} refusal="拒绝">
      <Choices choices={[{ label: '没有位置', value: null }, ...positions]} onChoose={choose} />
    </Sheet>
  );
};
