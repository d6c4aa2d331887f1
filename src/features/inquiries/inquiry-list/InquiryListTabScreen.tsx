import { useRef } from 'react';
import { StatusBar } from 'react-native';
import { ListEndText } from '#/core/constants/texts';
import { isAndroid } from '#/core/device/platform';
import { ZuEventName } from '#/core/events/ZuEventName';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import type { InquiryListItem } from '#/features/inquiries/inquiryRecords';
import { useVisible } from '#/ui/dialogs/useVisible';
import { List, type ListHandle } from '#/ui/page/List';
import { ListTabStyles } from '#/ui/page/ListTabStyles';
import { NavTitleView } from '#/ui/page/NavTitleView';
import { SafeAreaContainer } from '#/ui/page/SafeAreaContainer';
import { ListSearchBox, type ListSearchBoxHandle } from '#/ui/search/ListSearchBox';
import { standIns } from '#/ui/states/standIns';
import { ZuEmptyV2 } from '#/ui/states/ZuEmptyV2';
import { ZuUpLoading } from '#/ui/states/ZuUpLoading';
import { InquiryFilterDrawer } from './InquiryFilterDrawer';
import { InquiryListItemView } from './InquiryListItemView';
import { gotoInquiryDetail, gotoInquiryResult } from './inquiryPages';
import { useInquiryList } from './useInquiryList';

/** From here on reaching the end asks for more. */
const LONG = 5;

/** The garage's inquiries, to find one again and to see what became of it. */
export const InquiryListTabScreen = () => {
  const inquiries = useInquiryList();
  const { rows = [], hasMore, activity, isError, filter, onRefresh, loadMore } = inquiries;
  const isLoading = activity === 'loading';
  // Until then the options of the filter load, under the overlay.
  const hasBegun = isLoading || isError || inquiries.rows !== undefined;
  const [isFilterShown, drawer] = useVisible();
  const list = useRef<ListHandle<InquiryListItem>>(null);
  const searchBox = useRef<ListSearchBoxHandle>(null);

  const startAgain = () => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
    requestAnimationFrame(onRefresh);
  };
  useDeviceEvent(ZuEventName.UPDATE_INQUIRY_TAB_SCREEN, startAgain);
  useDeviceEvent(ZuEventName.UPDATE_INQUIRY_LIMIT_TIMES, startAgain);

  const opening = (open: (item: InquiryListItem) => void) => (item: InquiryListItem) => {
    inquiries.remember(item);
    open(item);
  };
  const onPress = opening(gotoInquiryResult);
  const onPressSupplementInfo = opening(gotoInquiryDetail);

  const standIn = (isLoading && standIns.loading) ||
    (isError && standIns.offline) || { emptyImgKey: 'partsEmpty' as const, title: '暂无询价单' };

  return (
    <SafeAreaContainer style={ListTabStyles.allContainer}>
      {isAndroid ? <StatusBar barStyle="dark-content" /> : null}
      <NavTitleView title="查看报价" hasSelect={inquiries.hasSelect} onPress={drawer.show} onRepeatPress={startAgain} />
      <ListSearchBox
        ref={searchBox}
        placeholder="请输入VIN码、询价单号搜索"
        maxLength={50}
        isChina={inquiries.isChina}
        keywords={inquiries.keywords}
        onSearch={inquiries.onSearch}
        onClearSearch={inquiries.onClearSearch}
      />
      <List
        ref={list}
        style={ListTabStyles.container}
        data={rows}
        keyExtractor={({ inquiryId }) => inquiryId}
        renderItem={({ item }) => (
          <InquiryListItemView item={item} onPress={onPress} onPressSupplementInfo={onPressSupplementInfo} />
        )}
        keyboardDismissMode="on-drag"
        refreshing={inquiries.isRefreshing}
        onRefresh={onRefresh}
        onEndReachedThreshold={0.2}
        onEndReached={rows.length > LONG ? loadMore : undefined}
        ListEmptyComponent={
          hasBegun ? <ZuEmptyV2 {...standIn} onPress={onRefresh} style={ListTabStyles.empty} /> : null
        }
        ListFooterComponent={
          <ZuUpLoading
            showLoading={rows.length > 0}
            hasMoreData={hasMore}
            endText={ListEndText.NO_MORE}
            onRetry={activity === 'failed' && hasMore ? loadMore : undefined}
            containerStyle={ListTabStyles.footer}
          />
        }
      />
      <InquiryFilterDrawer
        visible={isFilterShown}
        filter={filter}
        onClose={drawer.hide}
        onOk={(chosen) => {
          inquiries.choose(chosen);
          searchBox.current?.clearSearch();
        }}
      />
    </SafeAreaContainer>
  );
};
