/*
 * Connects the inquiry list's data with the common list tab. `useInquiryList` supplies the rows,
 * `ListTab` shows them, and device events make the tab start again or bring a single row up to
 * date. A press first notes the row and then opens its page.
 */
import { useRef } from 'react';
import { ZuEventName } from '#/core/events/ZuEventName';
import { useDeviceEvent } from '#/core/page/useDeviceEvent';
import type { InquiryListItem } from '#/features/inquiries/inquiryRecords';
import { ListTab, type ListTabHandle } from '#/ui/list-tab/ListTab';
import { InquiryListItemView } from './InquiryListItemView';
import { gotoInquiryDetail, gotoInquiryResult } from './inquiryPages';
import { useInquiryList } from './useInquiryList';

/** The garage's inquiries, to find one again and to see what became of it. */
export const InquiryListTabScreen = () => {
  const inquiries = useInquiryList();
  const tab = useRef<ListTabHandle>(null);

  // Reads the ref when the event arrives, so an event that comes while no tab is mounted does
  // nothing.
  const startAgain = () => tab.current?.startAgain();
  useDeviceEvent(ZuEventName.UPDATE_INQUIRY_TAB_SCREEN, startAgain);
  useDeviceEvent(ZuEventName.UPDATE_INQUIRY_LIMIT_TIMES, startAgain);
  useDeviceEvent(ZuEventName.UPDATE_INQUIRY_ITEM, (changed) => inquiries.updateRow(changed?.inquiryId));

  // Wraps a way of opening so that the row is remembered first. It has to be known before the user
  // leaves, since it is refreshed on the way back.
  const opening = (open: (item: InquiryListItem) => void) => (item: InquiryListItem) => {
    inquiries.remember(item);
    open(item);
  };
  const onPress = opening(gotoInquiryResult);
  const onPressSupplementInfo = opening(gotoInquiryDetail);

  return (
    <ListTab
      ref={tab}
      list={inquiries}
      title="查看报价"
      searchHint="请输入VIN码、询价单号搜索"
      emptyText="暂无询价单"
      renderItem={({ item }) => (
        <InquiryListItemView item={item} onPress={onPress} onPressSupplementInfo={onPressSupplementInfo} />
      )}
    />
  );
};
