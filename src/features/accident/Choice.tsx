import { Image, StyleSheet } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { PersonalCenterImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { touchReach } from '#/ui/buttons/touchReach';
import { Text } from '#/ui/text/Text';

type Props = { text: string; isChosen: boolean; onPress: () => void };

/** One of several answers to a question. */
export const Choice = ({ text, isChosen, onPress }: Props) => (
  <Touchable
    accessibilityRole="radio"
    aria-checked={isChosen}
    isPreventDouble={false}
    hitSlop={touchReach(getRealSize(40))}
    onPress={onPress}
    style={styles.choice}
  >
    <Image source={PersonalCenterImage[isChosen ? 'postSelectedImage' : 'postNoSelectedImage']} style={styles.mark} />
    <Text style={styles.text}>{text}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  choice: { flexDirection: 'row', alignItems: 'center', gap: getRealSize(12) },
  mark: { width: getRealSize(36), height: getRealSize(36) },
  text: { fontSize: getRealSize(28), color: TextColor.COLOR_2A2A2B },
});
