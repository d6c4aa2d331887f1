import { type ReactElement, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Timer } from '#/core/async/Timer';
import { getRealSize } from '#/core/device/size';
import { List, type ListHandle } from '#/ui/page/List';
import type { OrderRow } from './orderRows';

export type StoreListHandle = { showStore: (position: number) => void };

type Props = {
  ref: Ref<StoreListHandle>;
  rows: OrderRow[];
  renderRow: (row: OrderRow) => ReactElement;
  head: ReactElement;
  foot: ReactElement | null;
};

const DRAWN = 100;
const ARRIVED = 500;
const CORRECTIONS = 3;

/** The rows of a settlement, which can be led to a store. */
export const StoreList = ({ ref, rows, renderRow, head, foot }: Props) => {
  const list = useRef<ListHandle<OrderRow>>(null);
  const next = useRef<ReturnType<typeof Timer.setTimeout>>(undefined);
  const stop = () => Timer.clearTimeout(next.current);

  // How far it is over rows that were never drawn is a guess, which the rows that are drawn on the way put right.
  const show = (index: number, corrections: number) => {
    if (corrections > 0) next.current = Timer.setTimeout(() => show(index, corrections - 1), ARRIVED);
    list.current?.scrollToIndex({ index, animated: true });
  };
  useImperativeHandle(ref, () => ({
    showStore: (position) => {
      const heads = rows.flatMap(({ kind }, index) => (kind === 'store' ? index : []));
      stop();
      show(heads[position] ?? 0, CORRECTIONS);
    },
  }));
  useEffect(() => () => Timer.clearTimeout(next.current), []);

  return (
    <List
      ref={list}
      data={rows}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => renderRow(item)}
      ListHeaderComponent={head}
      ListFooterComponent={foot}
      windowSize={5}
      automaticallyAdjustKeyboardInsets
      onScrollBeginDrag={stop}
      // A row that was never drawn has no place yet: on the way there it is.
      onScrollToIndexFailed={({ index, averageItemLength }) => {
        stop();
        list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
        next.current = Timer.setTimeout(() => show(index, CORRECTIONS), DRAWN);
      }}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { padding: getRealSize(20) },
});
