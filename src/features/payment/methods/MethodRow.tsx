import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { ButtonColor, TextColor, ViewColor } from '#/theme/palette';
import { CommonImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';

type Props = {
  picture: ImageSourcePropType | undefined;
  name: string;
  isChosen: boolean;
  isLocked?: boolean;
  onPress: () => void;
  /** What it says at its end. */
  note?: ReactNode;
  /** Stands under the row and belongs to it. */
  children?: ReactNode;
};

/** One way to pay. */
export const MethodRow = ({ picture, name, isChosen, isLocked = false, onPress, note, children }: Props) => (
  <Touchable
    accessibilityRole="radio"
    aria-checked={isChosen}
    aria-disabled={isLocked}
    isPreventDouble={false}
    onPress={() => {
      if (!isLocked) onPress();
    }}
  >
    <View style={styles.row}>
      {picture ? <Image source={picture} resizeMode="contain" style={styles.picture} /> : null}
      <Text style={styles.name}>{name}</Text>
      {note}
      <Image
        source={isChosen ? CommonImage.circleSelected : CommonImage.circleDefault}
        style={[styles.mark, isLocked ? styles.locked : null]}
        {...(isLocked && { tintColor: ViewColor.DEFAULT_BACKGROUND })}
      />
    </View>
    {children}
  </Touchable>
);

const SIDE = getRealSize(34);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: getRealSize(98), paddingHorizontal: getRealSize(20) },
  picture: { width: getRealSize(40), height: getRealSize(40), marginRight: getRealSize(15) },
  name: { flex: 1, fontSize: getRealSize(30), color: TextColor.MAIN_TEXT },
  mark: { width: SIDE, height: SIDE, marginLeft: getRealSize(16) },
  locked: { borderWidth: 2, borderColor: ButtonColor.GRAY_LINT, borderRadius: SIDE / 2 },
});
