import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { getStatusBarHeight } from '#/core/device/insets';
import { getRealSize } from '#/core/device/size';
import { TextColor, ViewColor } from '#/theme/palette';
import { EpcImage } from '#/theme/pictures';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';

type Props = {
  /** The title chosen at first; from then on the bar keeps its own choice. */
  currentIndex: number;
  navigationTitles: string[];
  selIndexChangeCB: (selected: { index: number }) => void;
};

/** The head of the parts lookup, with a title for each way in. */
export const EpcEntryScreenNavigationBar = ({ currentIndex, navigationTitles, selIndexChangeCB }: Props) => {
  const [chosen, setChosen] = useState(currentIndex);

  const choose = (index: number) => {
    if (index === chosen) return;
    setChosen(index);
    selIndexChangeCB({ index });
  };

  return (
    <View>
      <Image source={EpcImage.headerBackgroud} style={styles.picture} resizeMode="stretch" />
      <View style={[styles.titles, { top: getStatusBarHeight() }]}>
        {navigationTitles.map((title, index) => (
          <Touchable
            key={title}
            accessibilityRole="tab"
            accessibilityState={{ selected: index === chosen }}
            style={styles.title}
            onPress={() => choose(index)}
          >
            <Text numberOfLines={1} style={index === chosen ? styles.chosenText : styles.text}>
              {title}
            </Text>
            <View style={[styles.mark, index === chosen && styles.chosenMark]} />
          </Touchable>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  picture: { width: '100%', height: getRealSize(326) },
  titles: { position: 'absolute', left: 0, right: 0, flexDirection: 'row', justifyContent: 'center' },
  title: {
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: getRealSize(88),
    paddingHorizontal: getRealSize(40),
  },
  text: { fontSize: getRealSize(32), fontWeight: '400', lineHeight: getRealSize(50), color: TextColor.TITLE_WHITE },
  chosenText: {
    fontSize: getRealSize(36),
    fontWeight: '500',
    lineHeight: getRealSize(50),
    color: TextColor.TITLE_WHITE,
  },
  mark: { width: getRealSize(48), height: getRealSize(8), marginTop: getRealSize(6), borderRadius: getRealSize(4) },
  chosenMark: { backgroundColor: ViewColor.ZU_WHITE },
});
