import { StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { number } from '#/core/format/readers';
import { addressParts, GarageAddress } from '#/features/accident/survey/garages/GarageAddress';
import { GarageChoice } from '#/features/accident/survey/garages/GarageChoice';
import { GarageDistance } from '#/features/accident/survey/garages/GarageDistance';
import { GarageTarget } from '#/features/accident/survey/garages/GarageTarget';
import { GarageTitle } from '#/features/accident/survey/garages/GarageTitle';
import type { GarageInfo } from '#/features/accident/survey/garages/garageService';
import { ACCENT, TextColor, ViewColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

type Props = { item: GarageInfo; isChosen: boolean; onPress: () => void };

/** A garage that could repair the car. */
export const SelectGarageItem = ({ item, isChosen, onPress }: Props) => (
  <GarageChoice role="radio" isChosen={isChosen} onPress={onPress} style={styles.card}>
    <GarageTitle
      name={item.garageName}
      level={item.garageLevel}
      tags={[
        ...(item.recommended === false ? [{ text: '不推荐' }] : []),
        ...(item.firstRecommended ? [{ text: '首推', colour: ACCENT }] : []),
      ]}
    >
      <GarageDistance garage={item} />
    </GarageTitle>
    <GarageAddress parts={addressParts(item)} />
    <GarageTarget rate={Number((number(item.repairRate) ?? 0).toFixed(1))} rest={`剩余：(${item.diffAmount ?? 0})`} />
    {item.unRecommendReason ? <Text style={styles.reason}>{item.unRecommendReason}</Text> : null}
  </GarageChoice>
);

const styles = StyleSheet.create({
  card: { marginBottom: getRealSize(20), backgroundColor: ViewColor.ZU_WHITE },
  reason: {
    paddingTop: getRealSize(16),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ViewColor.COLOR_DCDEE0,
    fontSize: getRealSize(24),
    lineHeight: getRealSize(36),
    color: TextColor.RED_E51E1E,
  },
});
