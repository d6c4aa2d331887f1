import { type ReactNode, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { getRealSize } from '#/core/device/size';
import { partText, type TextLine } from './partText';
import { Text } from './Text';

export type NestFrame = Record<'x' | 'y' | 'width' | 'height' | 'pageX' | 'pageY', number>;

type Props = {
  textContent?: string | null | undefined;
  /** The most lines that the text may take. */
  numberOfLines: number;
  /** The trailing view. */
  children?: ReactNode;
  /** Whatever changes the text's size: the text is measured with it. */
  fontSpecs?: TextStyle;
  /** Colour and the like. */
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** Draws the trailing view only while the text is cut. */
  isFlexNest?: boolean;
  /** Hears where the trailing view stands, each time it is laid out. */
  nestUIMeasure?: (frame: NestFrame) => void;
};

/** A text whose last line ends in a view: a button, an icon, an anchor. */
export const ZuTextNest = ({
  textContent,
  numberOfLines,
  children,
  fontSpecs,
  textStyle,
  style,
  isFlexNest = false,
  nestUIMeasure,
}: Props) => {
  const text = textContent ?? '';
  const [width, setWidth] = useState(0);
  const [nestWidth, setNestWidth] = useState(0);
  const [measured, setMeasured] = useState<{ key: string; lines: TextLine[] }>();
  const nest = useRef<View>(null);

  const key = JSON.stringify([text, width, fontSpecs]);
  const lines = measured?.key === key ? measured.lines : undefined;
  const hasNest = !isFlexNest || (lines !== undefined && lines.length > numberOfLines);
  const { head, tail } = partText(lines ?? [{ text, width: 0 }], numberOfLines, width - (hasNest ? nestWidth : 0));

  const measureNest = () =>
    nest.current?.measure((x, y, nestedWidth, height, pageX, pageY) => {
      nestUIMeasure?.({ x, y, width: nestedWidth, height, pageX, pageY });
    });

  return (
    <View style={style} onLayout={({ nativeEvent }) => setWidth(Math.floor(nativeEvent.layout.width))}>
      {width > 0 && !lines ? (
        <Text
          aria-hidden
          style={[styles.font, fontSpecs, styles.measured, { width }]}
          onTextLayout={({ nativeEvent }) => setMeasured({ key, lines: nativeEvent.lines })}
        >
          {text}
        </Text>
      ) : null}
      {head ? <Text style={[styles.font, textStyle, fontSpecs]}>{head}</Text> : null}
      <View style={styles.lastRow}>
        {tail ? (
          <Text numberOfLines={1} style={[styles.font, styles.tail, textStyle, fontSpecs]}>
            {tail}
          </Text>
        ) : null}
        {hasNest ? (
          <View
            ref={nest}
            onLayout={({ nativeEvent }) => {
              setNestWidth(Math.ceil(nativeEvent.layout.width));
              measureNest();
            }}
          >
            {children}
          </View>
        ) : null}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  font: { fontSize: getRealSize(24), fontStyle: 'normal', fontWeight: 'normal' },
  measured: { position: 'absolute', opacity: 0, pointerEvents: 'none' },
  lastRow: { flexDirection: 'row', alignItems: 'center' },
  tail: { flexShrink: 1 },
});
