import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { TextColor } from '#/theme/palette';
import { Text } from '#/ui/text/Text';

type Props = {
  textInfo: string;
  /** How many characters wide the label is: a shorter one is spread over that width. */
  compareNum: number;
  styleText?: StyleProp<TextStyle>;
  styleView?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A label and its value; labels of one width stand under one another like columns of a form. */
export const ZuTextAlign = ({ textInfo, compareNum, styleText, styleView, children }: Props) => (
  <View style={[styles.row, styleView]}>
    <View aria-label={textInfo} style={[styles.label, { width: compareNum * CHARACTER }]}>
      {[...textInfo].map((character) => (
        <Text key={character} style={[styles.text, styleText]}>
          {character}
        </Text>
      ))}
    </View>
    {/* Two lines hold the longest number: who compares it needs all of it. */}
    <Text numberOfLines={2} style={[styles.text, styles.value, styleText]}>
      {children}
    </Text>
  </View>
);

const CHARACTER = getRealSize(24);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  label: { flexDirection: 'row', justifyContent: 'space-between' },
  text: { fontSize: getRealSize(22), lineHeight: getRealSize(32), color: TextColor.REMARK_TEXT_DARK },
  value: { flexShrink: 1 },
});
