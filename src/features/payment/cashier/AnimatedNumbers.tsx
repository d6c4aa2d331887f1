import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from '#/ui/text/Text';

const DIGITS = ['0', '1', '2', '3', '4', '5', '6', '7', '8', '9'];
const DURATION = 800;
const elastic = Easing.elastic(1.2);

type Props = {
  /** As it is to be read. */
  animateToNumber: string;
  /** Stands before the digits. */
  symbol?: string;
  fontStyle?: StyleProp<TextStyle>;
};

type ColumnProps = { digit: number; lineHeight: number; style: StyleProp<TextStyle> };

/** Ten digits one under another, of which one is seen. */
const Column = ({ digit, lineHeight, style }: ColumnProps) => {
  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(offset, {
      toValue: -lineHeight * digit,
      duration: DURATION,
      easing: elastic,
      useNativeDriver: true,
    }).start();
  }, [offset, lineHeight, digit]);
  return (
    <View style={[styles.window, { height: lineHeight }]}>
      <Animated.View style={{ transform: [{ translateY: offset }] }}>
        {DIGITS.map((text) => (
          <Text key={text} style={[style, { height: lineHeight, lineHeight }]}>
            {text}
          </Text>
        ))}
      </Animated.View>
    </View>
  );
};

/** An amount whose digits roll to their new place when it changes. */
export const AnimatedNumbers = ({ animateToNumber, symbol = '', fontStyle }: Props) => {
  const [lineHeight, setLineHeight] = useState(0);
  const line = [fontStyle, { height: lineHeight, lineHeight }];
  return (
    <View accessible accessibilityLabel={`${symbol}${animateToNumber}`} style={styles.row}>
      <Text
        aria-hidden
        style={[fontStyle, styles.measured]}
        onLayout={({ nativeEvent }) => setLineHeight(Math.ceil(nativeEvent.layout.height))}
      >
        0
      </Text>
      {lineHeight > 0 ? (
        <>
          <Text style={line}>{symbol}</Text>
          {[...animateToNumber].map((character, index) =>
            DIGITS.includes(character) ? (
              // biome-ignore lint/suspicious/noArrayIndexKey: a place keeps its column while the digit in it changes
              <Column key={index} digit={Number(character)} lineHeight={lineHeight} style={fontStyle} />
            ) : (
              // biome-ignore lint/suspicious/noArrayIndexKey: as above
              <Text key={index} style={line}>
                {character}
              </Text>
            ),
          )}
        </>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  measured: { position: 'absolute', opacity: 0 },
  window: { overflow: 'hidden' },
});
