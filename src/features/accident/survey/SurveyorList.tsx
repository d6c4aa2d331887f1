import type { ReactElement, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Purchase } from '#/core/constants/texts';
import { getRealSize } from '#/core/device/size';
import { PurchaseImage } from '#/theme/pictures';
import { List } from '#/ui/page/List';
import { useFromTop } from '#/ui/page/useFromTop';
import { Placeholder } from '#/ui/states/Placeholder';
import { ZuEmptyV2 } from '#/ui/states/ZuEmptyV2';
import { ZuUpLoading } from '#/ui/states/ZuUpLoading';
import type { useSurveyorList } from './useSurveyorList';

type Props<Row> = {
  list: Omit<ReturnType<typeof useSurveyorList<Row, unknown>>, 'search'>;
  refresh: () => void;
  renderItem: (row: Row) => ReactElement;
  emptyText: string;
  /** Stands over the rows, also while the first of them load. */
  head?: ReactNode;
  /** Below the last row, for what lies over the list. */
  roomAtEnd?: number;
};

/** From here on the list says whether it goes on. */
const LONG = 3;

/** The rows of a surveyor's list, and what stands in for them. */
export const SurveyorList = <Row,>({ list, refresh, renderItem, emptyText, head, roomAtEnd = 0 }: Props<Row>) => {
  const { rows, isRefreshing, hasFailed } = list;
  const { view } = useFromTop<Row>(list);
  return (
    <Placeholder isLoading={hasFailed && isRefreshing} isError={hasFailed} onRefresh={refresh}>
      {rows.length > 0 || isRefreshing ? head : null}
      <List
        ref={view}
        data={rows}
        keyExtractor={list.keyOf}
        renderItem={({ item }) => renderItem(item)}
        refreshing={isRefreshing}
        onRefresh={refresh}
        onEndReachedThreshold={0.2}
        {...list.atEnd}
        ListEmptyComponent={
          isRefreshing ? null : <ZuEmptyV2 imgSource={PurchaseImage.purchase_emptyView} title={emptyText} />
        }
        ListFooterComponent={
          <ZuUpLoading
            showLoading={rows.length >= LONG && !isRefreshing}
            hasMoreData={list.hasMore}
            loadText={Purchase.footerMoreText}
            endText={Purchase.footerNoMoreText}
            onRetry={list.retry}
            containerStyle={{ marginBottom: roomAtEnd }}
          />
        }
        contentContainerStyle={styles.content}
      />
    </Placeholder>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: getRealSize(24), paddingTop: getRealSize(20) },
});
