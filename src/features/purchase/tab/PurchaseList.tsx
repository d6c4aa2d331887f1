import type { ComponentType } from 'react';
import { Purchase } from '#/core/constants/texts';
import type { NavigationProp } from '#/core/navigation/NavigationProp';
import { PurchaseImage } from '#/theme/pictures';
import { List } from '#/ui/page/List';
import { ListTabStyles } from '#/ui/page/ListTabStyles';
import { useFromTop } from '#/ui/page/useFromTop';
import { Placeholder } from '#/ui/states/Placeholder';
import { ZuEmptyV2 } from '#/ui/states/ZuEmptyV2';
import { ZuUpLoading } from '#/ui/states/ZuUpLoading';
import { type LoadRows, usePurchaseList } from './usePurchaseList';

/** What the tab gives to whichever list it shows. */
export type ListProps = { navigation: NavigationProp; searchText: string; visit: number };

/** What tells one list from the other. */
export type ListKind<Row> = {
  load: LoadRows<Row>;
  keyOf: (row: Row) => string;
  RowView: ComponentType<{ row: Row; navigation: NavigationProp }>;
  /** With the gap above it: places in the list are computed, not measured. */
  rowHeight: number;
  emptyText: string;
};

/** From here on the list says whether it goes on. */
const LONG = 3;

/** The rows of one of the tab's lists, or what stands in for them. */
export const PurchaseList = <Row,>({ kind, navigation, searchText, visit }: ListProps & { kind: ListKind<Row> }) => {
  const { RowView, rowHeight, ...source } = kind;
  const list = usePurchaseList({ ...source, searchText, visit });
  const { view } = useFromTop<Row>(list);
  const { rows = [], hasFailed, isReloading } = list;
  return (
    <Placeholder
      isLoading={hasFailed && isReloading}
      isError={hasFailed}
      onRefresh={list.reload}
      style={ListTabStyles.container}
    >
      {list.isEmpty ? (
        <ZuEmptyV2 imgSource={PurchaseImage.purchase_emptyView} title={kind.emptyText} />
      ) : (
        <List
          ref={view}
          data={rows}
          keyExtractor={kind.keyOf}
          renderItem={({ item }) => <RowView row={item} navigation={navigation} />}
          getItemLayout={(_rows, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
          keyboardDismissMode="on-drag"
          refreshing={isReloading}
          onRefresh={list.reload}
          onEndReachedThreshold={0.2}
          onEndReached={list.onEndReached}
          onScrollEndDrag={list.onScrollEndDrag}
          ListFooterComponent={
            <ZuUpLoading
              showLoading={rows.length >= LONG && !isReloading}
              hasMoreData={list.hasMore}
              loadText={Purchase.footerMoreText}
              endText={Purchase.footerNoMoreText}
              onRetry={list.retry}
              containerStyle={ListTabStyles.footer}
            />
          }
        />
      )}
    </Placeholder>
  );
};
