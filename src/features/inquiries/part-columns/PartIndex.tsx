/*
 * Draws the left column as a list of lines, some of them days, most with a part to tap. Heights
 * and starts are worked out from the data, so the list can scroll to a line that is not drawn yet.
 * The highlighted part lives in one shared value, handed to each line. It is set from two sides:
 * by the owner through the handle, and by a tap here.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { NeedSection } from '#/features/inquiries/needSections';
import { ViewColor } from '#/theme/palette';
import { List, type ListHandle } from '#/ui/page/List';
import { startsOf } from './cardLayout';
import { createHighlight } from './highlight';
import { IndexDay, IndexEntry } from './IndexEntry';
import { type IndexLine, indexLines, lineHeight } from './indexLines';

/** "prices" says above each group on which day it was checked; "quotes" draws the highlighted name larger. */
export type PartIndexLook = 'prices' | 'quotes';

export type PartIndexHandle = {
  /** Highlights a part, by its position in the inquiry, and brings its entry into view. */
  highlight: (part: number) => void;
};

type Props = {
  ref: Ref<PartIndexHandle>;
  needList: NeedSection[];
  look: PartIndexLook;
  onPick: (part: number) => void;
};

/** The names of the parts, one of them highlighted. */
export const PartIndex = ({ ref, needList, look, onPick }: Props) => {
  const list = useRef<ListHandle<IndexLine>>(null);
  // Passed as an initializer, so one shared value is made on mount and kept for every later
  // render.
  const [highlight] = useState(createHighlight);

  const lines = indexLines(needList, look === 'prices');
  const heights = lines.map(lineHeight);
  const starts = startsOf(heights);

  // Without a dependency list the handle is renewed with each render, so it searches the current
  // lines.
  useImperativeHandle(ref, () => ({
    highlight: (part) => {
      // The owner calls this with each scroll event: without the check, the animated scroll would
      // start over each time.
      if (part === highlight.get()) return;
      highlight.set(part);
      const position = lines.findIndex(({ need }) => need?.index === part);
      if (position >= 0) list.current?.scrollToIndex({ index: position, viewPosition: 0.5, animated: true });
    },
  }));

  // Highlights the part here, since the owner stops following its cards once onPick runs.
  const pick = (part: number) => {
    highlight.set(part);
    onPick(part);
  };

  return (
    <List
      ref={list}
      data={lines}
      keyExtractor={({ key }) => key}
      getItemLayout={(_lines, position) => ({
        index: position,
        length: heights[position] ?? 0,
        offset: starts[position] ?? 0,
      })}
      renderItem={({ item }) => {
        const shared = { line: item, highlight };
        if (!item.need) return <IndexDay {...shared} />;
        return <IndexEntry {...shared} need={item.need} isCurrentLarger={look === 'quotes'} onPick={pick} />;
      }}
      initialNumToRender={16}
      bounces={false}
      ListFooterComponent={<View style={styles.end} />}
      style={styles.index}
    />
  );
};

const styles = StyleSheet.create({
  index: { flexGrow: 0, width: '24%', backgroundColor: ViewColor.ZU_WHITE },
  end: { height: getRealSize(50) },
});
