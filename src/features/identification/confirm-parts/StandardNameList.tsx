import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { CONFIRM_PARTS } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import type { StandardName } from '#/features/identification/standardNameService';
import { TextColor } from '#/theme/palette';
import { EmptyImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { MarkText } from './MarkText';

type Props = {
  standardNames: StandardName[];
  /** Stands out in the names. */
  keyword: string;
  onPick: (name: StandardName) => void;
};

/** The standard names to choose from; the catalogue offers a few dozen at most. */
export const StandardNameList = ({ standardNames, keyword, onPick }: Props) => {
  if (standardNames.length === 0) {
    return (
      <View style={styles.empty}>
        <Image source={EmptyImage.partsEmpty} resizeMode="contain" style={styles.picture} />
        <Text style={styles.emptyText}>{CONFIRM_PARTS.popoverEmptyText}</Text>
      </View>
    );
  }
  return (
    <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="always" bounces={false}>
      {standardNames.map((name) => (
        <Touchable key={name.standard} style={styles.name} onPress={() => onPick(name)}>
          <MarkText text={name.standard} splitKey={keyword} numberOfLines={1} style={styles.text} />
        </Touchable>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  name: { height: getRealSize(60), justifyContent: 'center', paddingHorizontal: getRealSize(24) },
  text: { fontSize: getRealSize(26), color: TextColor.MAIN_TEXT },
  empty: { alignItems: 'center', paddingVertical: getRealSize(24) },
  picture: { width: getRealSize(180), height: getRealSize(180) },
  emptyText: { fontSize: getRealSize(26), color: TextColor.REMARK_TEXT_LIGHT },
});
