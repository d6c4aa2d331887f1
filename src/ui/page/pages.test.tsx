import { fireEvent, render, screen } from '@testing-library/react-native';
import { CheckBox } from '#/ui/fields/CheckBox';
import { FilterNomalItem } from '#/ui/filter/FilterOptions';
import { createFilterGroup, type FilterGroup } from '#/ui/filter/filterGroups';
import { PlateInput } from '#/ui/keyboards/plate-input/PlateInput';
import { ZuCutoffTime } from '#/ui/popovers/ZuCutoffTime';
import { Placeholder } from '#/ui/states/Placeholder';
import { ZuEmpty } from '#/ui/states/ZuEmpty';
import { Text } from '#/ui/text/Text';
import { PageWrapper } from './PageWrapper';
import { ZuNavigation } from './ZuNavigation';

const navigation = { goBack: jest.fn() };
const content = <Text>content</Text>;
const texts = () => screen.queryAllByText(/./).map(({ props }) => props.children);

test('the back arrow closes the page, or does only what its screen says', () => {
  render(<ZuNavigation navigation={navigation} navigationTitle="收银台" />);
  fireEvent.press(screen.getByRole('button', { name: '返回' }));
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
  screen.unmount();

  const ask = jest.fn();
  render(<ZuNavigation navigation={navigation} navigationTitle="收银台" navigationGoBack={ask} />);
  fireEvent.press(screen.getByRole('button', { name: '返回' }));
  expect([ask, navigation.goBack].map((way) => way.mock.calls.length)).toEqual([1, 1]);
});

test.each([
  ['loading before failed', { isLoading: true, isError: true }, ['规则', '加载中，请稍候～']],
  ['failed', { isError: true }, ['规则', '网络好像出了点问题', '点击刷新']],
  ['failed, in its own words', { isError: true, emptyDesc: '暂无规则' }, ['规则', '暂无规则', '点击刷新']],
  ['empty', { isEmpty: true }, ['规则']],
  ['there', {}, ['规则', 'content']],
])('a plain page whose content is %s', (_name, state, expected) => {
  render(
    <PageWrapper title="规则" navigation={navigation} {...state}>
      {content}
    </PageWrapper>,
  );
  expect(texts()).toEqual(expected);
});

test.each([
  ['loading before failed', { isLoading: true, isError: true }, []],
  ['failed', { isError: true }, ['数据加载失败，请重试～', '点击刷新']],
  ['empty without a text', { isEmpty: true, emptyText: '' }, ['暂无数据']],
  ['there', {}, ['content']],
])('a placeholder whose content is %s', (_name, state, expected) => {
  render(<Placeholder {...state}>{content}</Placeholder>);
  expect(texts()).toEqual(expected);
});

test('a failed request has its own text and button, whatever the caller says', () => {
  const onPress = jest.fn();
  render(<ZuEmpty emptyType="NET_ERROR" emptyText="暂无优惠券" onPress={onPress} />);
  expect(texts()).toEqual(['网络好像出了点问题', '点击刷新']);
  fireEvent.press(screen.getByText('点击刷新'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a check box hears its title only when the whole row takes presses', () => {
  const onCheck = jest.fn();
  render(<CheckBox title="全选" onCheck={onCheck} isTouchWholeView={false} />);
  fireEvent.press(screen.getByText('全选'));
  expect(onCheck).not.toHaveBeenCalled();
  screen.rerender(<CheckBox title="全选" onCheck={onCheck} disabled />);
  fireEvent.press(screen.getByText('全选'));
  expect(onCheck).not.toHaveBeenCalled();
  screen.rerender(<CheckBox title="全选" onCheck={onCheck} />);
  fireEvent.press(screen.getByText('全选'));
  fireEvent.press(screen.getByText('全选'));
  expect(onCheck).toHaveBeenCalledTimes(2);
});

test.each([
  ['a plate', <PlateInput key="" value={null} onChangeText={jest.fn()} />],
  ['closing times', <ZuCutoffTime key="" cutOffTimes={null} />],
  ['a filter group', <FilterNomalItem key="" data={{ type: '渠道' } as FilterGroup} onSelect={jest.fn()} />],
  ['options', <FilterNomalItem key="" data={createFilterGroup('渠道', null)} onSelect={jest.fn()} />],
])('%s that the platform has left out breaks no page', (_name, element) => {
  expect(() => render(element)).not.toThrow();
});
