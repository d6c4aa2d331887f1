import { useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, Image, StyleSheet, View } from 'react-native';
import { Timer } from '#/core/async/Timer';
import { getRealSize } from '#/core/device/size';
import { ACCENT, TextColor } from '#/theme/palette';
import { SettingImage } from '#/theme/pictures';
import { Text } from '#/ui/text/Text';

type Props = { alphabetList: string[]; onScrollToIndex: (letter: string, index: number) => void };

/** Long enough to read the letter once the finger no longer covers it. */
const READ = 500;

/** The letters at the right edge. A touch, and a finger that goes on from it, jump to the letter that they are on. */
export const AlphabetList = ({ alphabetList, onScrollToIndex }: Props) => {
  const [touched, setTouched] = useState<string>();
  const column = useRef<View>(null);
  const top = useRef(0);
  const timer = useRef<ReturnType<typeof Timer.setTimeout>>(undefined);
  useEffect(() => () => Timer.clearTimeout(timer.current), []);

  const follow = ({ nativeEvent }: GestureResponderEvent, last = touched) => {
    const index = Math.floor((nativeEvent.pageY - top.current) / CELL);
    const letter = alphabetList[index];
    if (letter === undefined || letter === last) return;
    setTouched(letter);
    onScrollToIndex(letter, index);
  };
  const release = () => {
    timer.current = Timer.setTimeout(() => setTouched(undefined), READ);
  };

  return (
    <View pointerEvents="box-none" style={styles.edge}>
      <View
        ref={column}
        collapsable={false}
        testID="letters"
        onLayout={() =>
          column.current?.measureInWindow((_x, y) => {
            top.current = y;
          })
        }
        onStartShouldSetResponder={() => true}
        onMoveShouldSetResponder={() => true}
        onStartShouldSetResponderCapture={() => true}
        onMoveShouldSetResponderCapture={() => true}
        onResponderGrant={(event) => {
          Timer.clearTimeout(timer.current);
          follow(event, '');
        }}
        onResponderMove={(event) => follow(event)}
        onResponderRelease={release}
        onResponderTerminate={release}
      >
        {alphabetList.map((letter) => {
          const isTouched = letter === touched;
          return (
            <View key={letter} style={styles.cell}>
              {isTouched ? (
                <View style={styles.bubble}>
                  <Image source={SettingImage.alphabetBg} style={StyleSheet.absoluteFill} />
                  <Text style={styles.bubbleLetter}>{letter}</Text>
                </View>
              ) : null}
              <View style={[styles.square, isTouched ? styles.touched : null]}>
                <Text style={[styles.letter, isTouched ? styles.touchedLetter : null]}>{letter}</Text>
              </View>
            </View>
          );
        })}
      </View>
    </View>
  );
};

/** In points, so that a finger keeps pace with the letters on every phone. */
const CELL = 20;
const SQUARE = getRealSize(24);

const styles = StyleSheet.create({
  edge: { position: 'absolute', top: 0, right: 0, bottom: 0, justifyContent: 'center' },
  cell: { alignItems: 'center', justifyContent: 'center', height: CELL },
  // As a padding of the cell, phones would leave it out of the bubble's "100%", which the finger then covers.
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SQUARE,
    height: SQUARE,
    marginHorizontal: getRealSize(30),
  },
  touched: { borderRadius: getRealSize(8), backgroundColor: ACCENT },
  letter: { fontSize: getRealSize(20), fontWeight: '500', color: TextColor.MAIN_TEXT },
  touchedLetter: { color: TextColor.TITLE_WHITE },
  bubble: {
    position: 'absolute',
    top: -getRealSize(10),
    right: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    width: getRealSize(72),
    height: getRealSize(60),
    paddingRight: getRealSize(12),
  },
  bubbleLetter: { fontSize: getRealSize(40), color: TextColor.TITLE_WHITE },
});
