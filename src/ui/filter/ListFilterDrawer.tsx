import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { isAndroid } from '#/core/device/platform';
import { Logger } from '#/core/host/Logger';
import { NativeUtil } from '#/core/host/NativeUtil';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { FilterDrawerStyles } from './FilterDrawerStyles';
import { FilterBrandItem, FilterNomalItem } from './FilterOptions';
import { FilterTimeItem } from './FilterTimeItem';
import { isClear } from './filterChoice';
import { RightDrawer } from './RightDrawer';
import type { ListFilter } from './useListFilter';

type Props<Params> = {
  visible: boolean;
  filter: ListFilter<Params>;
  onClose: () => void;
  onOk: (params: Params) => void;
};

/** How much of the drawer's foot Android's own keys cover. They come and go, so each opening asks anew. */
const useVirtualKeyHeight = (visible: boolean) => {
  const [height, setHeight] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked again at each opening
  useEffect(() => {
    if (isAndroid) NativeUtil.getVirtualKeyHeight().then(setHeight, Logger.warn);
  }, [visible]);
  return height;
};

/** Narrows a list. A choice that was not confirmed is still there at the next opening. */
export const ListFilterDrawer = <Params,>({ visible, filter, onClose, onOk }: Props<Params>) => {
  const { choice, onSelect } = filter;
  const { channels, statuses, users, brands } = choice.groups;
  const keyHeight = useVirtualKeyHeight(visible);
  const isUnchosen = isClear(choice);

  return (
    <RightDrawer visible={visible} requestClose={onClose}>
      <View style={FilterDrawerStyles.container}>
        <View style={FilterDrawerStyles.emptyView} />
        <ScrollView>
          <FilterTimeItem startDate={choice.startDate} endDate={choice.endDate} showDatePicker={filter.pickDate} />
          <FilterNomalItem data={channels} onSelect={onSelect} />
          <FilterNomalItem data={statuses} onSelect={onSelect} />
          <FilterNomalItem data={users} onSelect={onSelect} />
          <FilterBrandItem data={brands} onSelect={onSelect} />
        </ScrollView>
        <View
          style={
            isAndroid
              ? [
                  FilterDrawerStyles.andFooter,
                  { height: FilterDrawerStyles.andFooter.height + keyHeight, paddingBottom: keyHeight },
                ]
              : FilterDrawerStyles.footer
          }
        >
          <ZuButton
            type="lightGray"
            text="清空选择"
            disabled={isUnchosen}
            style={[FilterDrawerStyles.btn, isUnchosen ? { backgroundColor: '#f4f4f4' } : null]}
            textStyle={FilterDrawerStyles.resetBtn}
            onPress={filter.onReset}
          />
          <ZuButton
            style={FilterDrawerStyles.btn}
            textStyle={FilterDrawerStyles.primaryBtn}
            onPress={() => {
              onOk(filter.params);
              onClose();
            }}
          />
        </View>
      </View>
    </RightDrawer>
  );
};
