import { type ReactElement, type Ref, useImperativeHandle, useRef } from 'react';
import { ListEndText } from '#/core/constants/texts';
import { useVisible } from '#/ui/dialogs/useVisible';
import { ListFilterDrawer } from '#/ui/filter/ListFilterDrawer';
import { AndroidStatusBar } from '#/ui/page/AndroidStatusBar';
import { List } from '#/ui/page/List';
import { ListTabStyles } from '#/ui/page/ListTabStyles';
import { NavTitleView } from '#/ui/page/NavTitleView';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { useFromTop } from '#/ui/page/useFromTop';
import { ListSearchBox, type ListSearchBoxHandle } from '#/ui/search/ListSearchBox';
import { standIns } from '#/ui/states/standIns';
import { ZuEmptyV2 } from '#/ui/states/ZuEmptyV2';
import { ZuUpLoading } from '#/ui/states/ZuUpLoading';
import type { ListTabState } from './useListTab';

export type ListTabHandle = {
  /** Loads the list anew, and shows it from its top. */
  startAgain: () => void;
};

type Props<Row extends { createdBy?: string }, Params> = {
  ref?: Ref<ListTabHandle>;
  list: ListTabState<Row, Params>;
  title: string;
  searchHint: string;
  /** Stands where there are no rows. */
  emptyText: string;
  renderItem: (info: { item: Row }) => ReactElement;
};

/** From here on reaching the end asks for more. */
const LONG = 5;

/** A tab that lists what the garage has sent, with its search and its filter. */
export const ListTab = <Row extends { createdBy?: string }, Params>({
  ref,
  list: tab,
  title,
  searchHint,
  emptyText,
  renderItem,
}: Props<Row, Params>) => {
  const { rows = [], hasMore, activity, isError, filter, onRefresh, loadMore } = tab;
  const isLoading = activity === 'loading';
  // Until then the options of the filter load, under the overlay.
  const hasBegun = isLoading || isError || tab.rows !== undefined;
  const [isFilterShown, drawer] = useVisible();
  const { view, toTop } = useFromTop<Row>(tab);
  const searchBox = useRef<ListSearchBoxHandle>(null);

  const startAgain = () => {
    toTop();
    requestAnimationFrame(onRefresh);
  };
  useImperativeHandle(ref, () => ({ startAgain }));

  const standIn = (isLoading && standIns.loading) ||
    (isError && standIns.offline) || { emptyImgKey: 'partsEmpty' as const, title: emptyText };

  return (
    <SafeAreaContainer style={ListTabStyles.allContainer}>
      <AndroidStatusBar backgroundColor="transparent" barStyle="dark-content" />
      <NavTitleView title={title} hasSelect={tab.hasSelect} onPress={drawer.show} onRepeatPress={startAgain} />
      <ListSearchBox
        ref={searchBox}
        placeholder={searchHint}
        maxLength={50}
        isChina={tab.isChina}
        keywords={tab.keywords}
        onSearch={tab.onSearch}
        onClearSearch={tab.onClearSearch}
      />
      <List
        ref={view}
        style={ListTabStyles.container}
        data={rows}
        keyExtractor={tab.keyOf}
        renderItem={renderItem}
        keyboardDismissMode="on-drag"
        refreshing={tab.isRefreshing}
        onRefresh={onRefresh}
        onEndReachedThreshold={0.2}
        onEndReached={rows.length > LONG ? loadMore : undefined}
        ListEmptyComponent={
          hasBegun ? <ZuEmptyV2 {...standIn} onPress={onRefresh} style={ListTabStyles.empty} /> : null
        }
        ListFooterComponent={
          <ZuUpLoading
            showLoading={rows.length > 0}
            hasMoreData={hasMore || isLoading}
            endText={ListEndText.NO_MORE}
            onRetry={tab.retry}
            containerStyle={ListTabStyles.footer}
          />
        }
      />
      <ListFilterDrawer
        visible={isFilterShown}
        filter={filter}
        onClose={drawer.hide}
        onOk={(chosen) => {
          tab.choose(chosen);
          searchBox.current?.clearSearch();
        }}
      />
    </SafeAreaContainer>
  );
};
