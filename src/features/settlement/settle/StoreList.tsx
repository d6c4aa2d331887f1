import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Timer } from '#/core/async/Timer';
import { getRealSize } from '#/core/device/size';
import { List, type ListHandle } from '#/ui/page/List';
import type { StoreRow } from './storeRows';

export type StoreListHandle = { showStore: (position: number) => void };

type Props = {
  ref: Ref<StoreListHandle>;
  rows: StoreRow[];
  renderRow: (row: StoreRow) => ReactElement;
  head: ReactElement;
  foot: ReactElement | null;
};

const DRAWN = 100;

/** The stores of a settlement, one row each. */
export const StoreList = ({ ref, rows, renderRow, head, foot }: Props) => {
  const list = useRef<ListHandle<StoreRow>>(null);
  const showStore = (index: number) => list.current?.scrollToIndex({ index, animated: true });
  useImperativeHandle(ref, () => ({ showStore }));

  return (
    <List
      ref={list}
      data={rows}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => renderRow(item)}
      ListHeaderComponent={head}
      ListFooterComponent={foot}
      // A store fills most of the window.
      initialNumToRender={2}
      maxToRenderPerBatch={2}
      windowSize={5}
      automaticallyAdjustKeyboardInsets
      // A store that was never drawn has no place yet: on the way there it is.
      onScrollToIndexFailed={({ index, averageItemLength }) => {
        list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
        Timer.setTimeout(() => showStore(index), DRAWN);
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
