import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRealSize } from '#/core/device/size';
import type { NeedSection } from '#/features/inquiries/needSections';
import { List, type ListHandle } from '#/ui/List';
import { startsOf } from './cardLayout';
import { IndexDay, IndexEntry } from './IndexEntry';
import { entryHeight, type IndexLine, indexLines } from './indexLines';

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
  const [highlighted, setHighlighted] = useState(0);

  const lines = indexLines(needList, look === 'prices');
  const heights = lines.map(entryHeight);
  const starts = startsOf(heights);
  const current = lines.findIndex((line) => line.need?.index === highlighted);

  useImperativeHandle(ref, () => ({
    highlight: (part) => {
      if (part === highlighted) return;
      setHighlighted(part);
      const position = lines.findIndex((line) => line.need?.index === part);
      if (position >= 0) list.current?.scrollToIndex({ index: position, viewPosition: 0.5, animated: true });
    },
  }));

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
      renderItem={({ item, index }) => {
        const beside = { isAboveCurrent: index === current - 1, isBelowCurrent: index === current + 1 };
        if (!item.need) return <IndexDay day={item.day} {...beside} />;
        const { need } = item;
        return (
          <IndexEntry
            need={need}
            isCurrent={index === current}
            isCurrentLarger={look === 'quotes'}
            {...beside}
            onPress={() => {
              setHighlighted(need.index);
              onPick(need.index);
            }}
          />
        );
      }}
      initialNumToRender={16}
      bounces={false}
      ListFooterComponent={<View style={styles.end} />}
      style={styles.index}
    />
  );
};

const styles = StyleSheet.create({
  index: { flexGrow: 0, width: '24%', backgroundColor: '#fff' },
  end: { height: getRealSize(50) },
});
