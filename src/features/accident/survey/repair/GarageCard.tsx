import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { number } from '#/core/format/readers';
import { formatDistance } from '#/features/accident/survey/distances';
import type { ExternalGarage } from '#/features/accident/survey/garages/external/externalGarage';
import { addressParts, GarageAddress } from '#/features/accident/survey/garages/GarageAddress';
import { GarageChoice } from '#/features/accident/survey/garages/GarageChoice';
import { GarageTarget } from '#/features/accident/survey/garages/GarageTarget';
import { GarageTitle } from '#/features/accident/survey/garages/GarageTitle';
import type { GarageInfo } from '#/features/accident/survey/garages/garageService';
import { ACCENT, TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';
import type { PushRepair } from './pushRepair';

const tagColours: Partial<Record<string, string>> = { 首推: ACCENT, 外修: TextColor.RED_E51E1E };
const tagOf = ({ selectTag, firstRecommended }: Partial<GarageInfo>) => {
  const text = selectTag || (firstRecommended ? '首推' : '指定');
  return { text, colour: tagColours[text] ?? TextColor.TEXT_CLICK };
};

const PlatformGarage = ({ garage }: { garage: GarageInfo }) => {
  const distance = number(garage.distance);
  return (
    <>
      <GarageTitle name={garage.garageName} level={garage.garageLevel} tags={[tagOf(garage)]}>
        {distance ? <Text style={styles.grey}>{formatDistance(distance)}</Text> : null}
      </GarageTitle>
      <GarageAddress parts={addressParts(garage)} isBrief />
      <GarageTarget rate={Math.round(number(garage.repairRate) ?? 0)} rest={`剩余金额: ${garage.diffAmount ?? 0}`} />
    </>
  );
};

const OtherGarage = ({ garage }: { garage: ExternalGarage }) => (
  <>
    <GarageTitle name={garage.garageName} tags={[tagOf({ selectTag: '外修' })]} />
    <GarageAddress parts={[garage.province, garage.city, garage.district, garage.detailAddress]} isBrief />
    <Text style={styles.grey}>
      {`联系人：${garage.contactPerson}`}
      <Text style={styles.phone}>{`（${garage.contactPhone}）`}</Text>
    </Text>
  </>
);

type Props = { value: PushRepair; onPress: () => void };

/** The garage that the car goes to, once it is ticked. */
export const GarageCard = ({ value, onPress }: Props) => {
  const { selected = false, repaierInfo, externalRepaierInfo } = value;
  return (
    <GarageChoice
      role="checkbox"
      isChosen={selected}
      onPress={onPress}
      style={[styles.card, externalRepaierInfo ? styles.external : null]}
    >
      {repaierInfo ? <PlatformGarage garage={repaierInfo} /> : null}
      {externalRepaierInfo ? <OtherGarage garage={externalRepaierInfo} /> : null}
    </GarageChoice>
  );
};

const styles = StyleSheet.create({
  card: { marginTop: getRealSize(12), borderWidth: getRealSize(3), borderColor: '#FF7F00' },
  external: { borderColor: TextColor.RED_E51E1E },
  grey: { fontSize: getRealSize(24), lineHeight: getRealSize(40), color: TextColor.COLOR_646566 },
  phone: { color: TextColor.TEXT_CLICK },
});
