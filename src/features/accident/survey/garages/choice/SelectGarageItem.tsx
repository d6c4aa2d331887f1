import { Image, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { number } from '#/core/format/readers';
import { addressParts, GarageAddress } from '#/features/accident/survey/garages/GarageAddress';
import { GarageDistance } from '#/features/accident/survey/garages/GarageDistance';
import { GarageTarget } from '#/features/accident/survey/garages/GarageTarget';
import { GarageTitle } from '#/features/accident/survey/garages/GarageTitle';
import type { GarageInfo } from '#/features/accident/survey/garages/garageService';
import { ACCENT, TextColor, ViewColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';

type Props = { item: GarageInfo; isChosen: boolean; onPress: () => void };

/** A garage that could repair the car. */
export const SelectGarageItem = ({ item, isChosen, onPress }: Props) => (
  <Touchable
    accessibilityRole="radio"
    aria-checked={isChosen}
    isPreventDouble={false}
    activeOpacity={1}
    onPress={onPress}
    style={styles.card}
  >
    <Image source={CommonImage[isChosen ? 'circleSelectedOrigin' : 'circleDefault']} style={styles.mark} />
    <View style={styles.texts}>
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
    </View>
  </Touchable>
);

const MARK = getRealSize(36);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: getRealSize(20),
    marginBottom: getRealSize(20),
    padding: getRealSize(24),
    borderRadius: getRealSize(16),
    backgroundColor: ViewColor.ZU_WHITE,
  },
  mark: { width: MARK, height: MARK },
  texts: { flex: 1, gap: getRealSize(12) },
  reason: {
    paddingTop: getRealSize(16),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#DCDEE0',
    fontSize: getRealSize(24),
    lineHeight: getRealSize(36),
    color: TextColor.RED_E51E1E,
  },
});
