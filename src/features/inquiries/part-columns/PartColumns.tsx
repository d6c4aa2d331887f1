import { type ReactElement, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { getDeviceHeight, getRealSize } from '#/core/device/size';
import type { NeedSection } from '#/features/inquiries/needSections';
import { List, type ListHandle } from '#/ui/page/List';
import { cardAtTop, cardsWithin, startsOf } from './cardLayout';
import { PartIndex, type PartIndexHandle, type PartIndexLook } from './PartIndex';

/** A part of the inquiry; `index` is its position there, which its card and its entry in the index go by. */
export type PartCardRow = { index: number };

type Props<Row extends PartCardRow> = {
  /** The index at the left. */
  needList: NeedSection[];
  look: PartIndexLook;
  /** The cards at the right: one for each part of the inquiry, in its order. */
  rows: Row[];
  /**
   * How high a card is drawn, with the gap below it, in layout units (`getRealSize`). No card is measured, so that a
   * tap in the index leads straight to any of them.
   */
  heightOf: (row: Row) => number;
  /** Draws a card, which fills that height. A card is drawn again when its row is another record. */
  renderCard: (row: Row) => ReactElement;
};

type CardProps<Row> = Pick<Props<Row & PartCardRow>, 'heightOf' | 'renderCard'> & { row: Row & PartCardRow };

/** A component of its own, so that a card whose row stays the same is left alone. */
const Card = <Row,>({ row, heightOf, renderCard }: CardProps<Row>) => (
  <View style={{ height: heightOf(row) }}>{renderCard(row)}</View>
);

/**
 * The parts of an inquiry in two columns that scroll in step: a tap in the index leads to the part's card, and while the
 * user drags the cards, the index highlights the one that is passing the top.
 */
export const PartColumns = <Row extends PartCardRow>({ needList, look, rows, heightOf, renderCard }: Props<Row>) => {
  const index = useRef<PartIndexHandle>(null);
  const cards = useRef<ListHandle<Row>>(null);
  // Off while the cards move by themselves to a part that was tapped in the index.
  const isFollowing = useRef(true);
  const scrolledTo = useRef(0);

  const heights = rows.map(heightOf);
  const starts = startsOf(heights);
  const firstCards = cardsWithin(starts, getDeviceHeight());

  const follow = (scrolled: number) => {
    scrolledTo.current = scrolled;
    if (isFollowing.current) index.current?.highlight(cardAtTop(starts, scrolled));
  };

  const scrollToPart = (part: number) => {
    isFollowing.current = false;
    // A way of many cards would show none of them: none of those in between is drawn in time.
    const isNear = Math.abs((starts[part] ?? 0) - scrolledTo.current) < getDeviceHeight();
    cards.current?.scrollToIndex({ index: part, animated: isNear });
  };

  return (
    <View style={styles.columns}>
      <PartIndex ref={index} needList={needList} look={look} onPick={scrollToPart} />
      <List
        ref={cards}
        data={rows}
        keyExtractor={(row) => String(row.index)}
        renderItem={({ item }) => <Card row={item} heightOf={heightOf} renderCard={renderCard} />}
        getItemLayout={(_rows, position) => ({
          index: position,
          length: heights[position] ?? 0,
          offset: starts[position] ?? 0,
        })}
        initialNumToRender={firstCards}
        // A card is as high as half a window: few of them stand ready, and few are added at a time.
        windowSize={7}
        maxToRenderPerBatch={2}
        bounces={false}
        scrollEventThrottle={16}
        onScrollBeginDrag={() => {
          isFollowing.current = true;
        }}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
        ListFooterComponent={<View style={styles.end} />}
        style={styles.cards}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  cards: { flexGrow: 0, width: '72%', marginLeft: '2%' },
  end: { height: getRealSize(100) },
});
