import { Image, StyleSheet, View } from 'react-native';
import { CONFIRM_PARTS } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import type { NeededPart } from '#/features/identification/NeededPart';
import { TextColor } from '#/theme/palette';
import { EpcImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { MarkText } from './MarkText';

type Props = {
  part: NeededPart;
  /** Without it there is no way to the catalogue. */
  onOpenEpc?: (() => void) | undefined;
};

/** What the catalogue calls a part, and its part number. */
export const MatchLine = ({ part, onOpenEpc }: Props) => (
  <View style={styles.line}>
    <MarkText text={part.partsName} splitKey={CONFIRM_PARTS.splitKey} numberOfLines={1} style={styles.name} />
    <Text style={styles.number}>{`  |  ${part.oeCode}`}</Text>
    {onOpenEpc ? (
      <Touchable accessibilityLabel="查看EPC" hitSlop={10} style={styles.press} onPress={onOpenEpc}>
        <Image source={EpcImage.blueEpcIcon} resizeMode="contain" style={styles.epc} />
      </Touchable>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', height: getRealSize(64) },
  name: { flexShrink: 1, fontSize: getRealSize(26), color: TextColor.REMARK_TEXT_DARK },
  number: { fontSize: getRealSize(26), color: TextColor.REMARK_TEXT_DARK },
  press: { marginLeft: getRealSize(16) },
  epc: { width: getRealSize(56), height: getRealSize(32) },
});
