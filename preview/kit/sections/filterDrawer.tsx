/*
 * Opens the filter drawer over made-up filter groups and lets the options be selected, cleared and
 * applied. Drawer owns the open flag and the groups; a selection runs from an item through change,
 * which swaps in a new version of the one group concerned. The number of options per group is a
 * prop, so the same component shows a short list, a long one and groups made from no options.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { isAndroid } from '#/core/device/platform';
import { ZuButton } from '#/ui/buttons/ZuButton';
import { FilterDrawerStyles } from '#/ui/filter/FilterDrawerStyles';
import { FilterBrandItem, FilterNomalItem } from '#/ui/filter/FilterOptions';
import { FilterTimeItem } from '#/ui/filter/FilterTimeItem';
import { createFilterGroup, createNewFilterData, DATE_TYPE, type FilterGroup } from '#/ui/filter/filterGroups';
import { RightDrawer } from '#/ui/filter/RightDrawer';
import { Padded } from '../Padded';
import type { Section } from '../Section';

/**
 * Ids count from 1 and stay unique while the names repeat. With four names, index 4 gives id '5'
 * and the first name again. A count of 0 gives an empty list.
 */
const optionsOf = (names: string[], count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: `${index + 1}`, text: names[index % names.length] ?? '' }));

/**
 * Group order matters to Drawer, which draws the last group, the car brands, with a different item
 * component.
 */
const groupsOf = (count: number) => [
  createFilterGroup('保司/渠道', optionsOf(['平安保险', '人保财险', '太平洋保险', '自营'], count)),
  createFilterGroup('询价单状态', optionsOf(['待报价', '已报价', '已过期', '已采购'], count)),
  createFilterGroup('询价人', optionsOf(['王建国', '欧阳建军', '李明', '上海浦东张江店店长'], count)),
  createFilterGroup('车辆品牌', optionsOf(['奥迪', '梅赛德斯-奔驰', '宝马', '阿斯顿·马丁拉共达'], count)),
];

/**
 * The cast keeps mode a union of two strings; a bare default would be inferred as string.
 */
const Drawer = ({ count = 4, mode = 'native' as 'native' | 'rn' }) => {
  const [isOpen, setOpen] = useState(false);
  // The initializer is a function, so the groups are built on the first render and not again on
  // later ones.
  const [groups, setGroups] = useState(() => groupsOf(count));
  // Groups are matched by type, which is also their React key, so two groups with one type would
  // both change. The others are passed on as the same objects.
  const change = (type: string, next: (group: FilterGroup) => FilterGroup) =>
    setGroups(groups.map((group) => (group.type === type ? next(group) : group)));
  return (
    <Padded>
      <ZuButton type="lightGray" text={`筛选（${count * groups.length} 项）`} onPress={() => setOpen(true)} />
      <RightDrawer visible={isOpen} mode={mode} requestClose={() => setOpen(false)}>
        <View style={FilterDrawerStyles.container}>
          <View style={FilterDrawerStyles.emptyView} />
          <ScrollView>
            <FilterTimeItem
              startDate={DATE_TYPE.START}
              endDate={String(Date.UTC(2026, 4, 17))}
              showDatePicker={() => undefined}
            />
            {groups.map((data, index) => {
              const Item = index === groups.length - 1 ? FilterBrandItem : FilterNomalItem;
              return (
                <Item
                  key={data.type}
                  data={data}
                  onSelect={(option, type) => change(type, (group) => createNewFilterData(option, group))}
                />
              );
            })}
          </ScrollView>
          <View style={isAndroid ? FilterDrawerStyles.andFooter : FilterDrawerStyles.footer}>
            <ZuButton
              type="lightGray"
              text="清空选择"
              style={FilterDrawerStyles.btn}
              textStyle={FilterDrawerStyles.resetBtn}
              onPress={() => setGroups(groupsOf(count))}
            />
            <ZuButton
              style={FilterDrawerStyles.btn}
              textStyle={FilterDrawerStyles.primaryBtn}
              onPress={() => setOpen(false)}
            />
          </View>
        </View>
      </RightDrawer>
    </Padded>
  );
};

/**
 * With four groups the opening button reads 16, 200 and 0 items for the counts 4, 50 and 0.
 */
export const filterDrawer: Section = {
  title: 'RightDrawer',
  states: { 几项: <Drawer />, 很多项: <Drawer count={50} />, 只有全部: <Drawer count={0} /> },
};
