import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ButtonColor, TextColor, ViewColor } from '#/theme/palette';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';

export type PlateCellStyles = {
  cellStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** The eighth cell, which only new-energy cars have. */
  newEnergyStyle?: StyleProp<ViewStyle>;
  newEnergyTextStyle?: StyleProp<TextStyle>;
};

type Props = PlateCellStyles & {
  data: string[];
  curInputIndex: number;
  onCellPress: (index: number, event: GestureResponderEvent) => void;
};

export const PlateCellListView = ({
  data,
  curInputIndex,
  cellStyle,
  textStyle,
  newEnergyStyle,
  newEnergyTextStyle,
  onCellPress,
}: Props) => (
  <View style={styles.cells}>
    {data.map((character, index) => {
      const isNewEnergy = index === data.length - 1;
      return (
        <Touchable
          // biome-ignore lint/suspicious/noArrayIndexKey: a plate's cells never move
          key={index}
          accessibilityLabel={`车牌第${index + 1}位 ${character.trim()}`}
          aria-selected={index === curInputIndex}
          activeOpacity={0.8}
          isPreventDouble={false}
          onPress={(event) => onCellPress(index, event)}
          style={[styles.cell, index === curInputIndex && styles.selected, cellStyle, isNewEnergy && newEnergyStyle]}
        >
          <Text style={[styles.character, textStyle, isNewEnergy && newEnergyTextStyle]}>{character}</Text>
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  cells: { flexDirection: 'row', justifyContent: 'space-between' },
  cell: {
    width: getRealSize(70),
    height: getRealSize(80),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: getRealSize(4),
    backgroundColor: ButtonColor.PARTS_GRAY_PADDING_BACKGROUND,
  },
  selected: { borderWidth: 2 * StyleSheet.hairlineWidth, borderColor: ViewColor.BRAND, overflow: 'hidden' },
  character: { fontSize: getRealSize(34), fontWeight: 'bold', color: TextColor.BLACK },
});
