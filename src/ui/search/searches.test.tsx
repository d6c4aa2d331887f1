import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { NavTitleView } from '#/ui/page/NavTitleView';
import { toasts } from '#preview/testing/seams';
import { ListSearchBox, type ListSearchBoxHandle } from './ListSearchBox';
import { Search } from './Search';
import { SearchModal } from './SearchModal';
import { SimpleSearchBar } from './SimpleSearchBar';

const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('搜索'), text);
const clear = () => fireEvent.press(screen.getByLabelText('清空'));

describe('SimpleSearchBar', () => {
  test('its clear mark calls the caller’s own way to clear, or else empties the text', () => {
    const onChangeText = jest.fn();
    const onClear = jest.fn();
    const { rerender } = render(<SimpleSearchBar value="" onChangeText={onChangeText} />);
    expect(screen.queryByLabelText('清空')).toBeNull();
    rerender(<SimpleSearchBar value="奥迪" onChangeText={onChangeText} />);
    clear();
    expect(onChangeText.mock.calls).toEqual([['']]);
    rerender(<SimpleSearchBar value="奥迪" onChangeText={onChangeText} onClear={onClear} />);
    clear();
    expect([onClear, onChangeText].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  });
});

describe('Search', () => {
  test('reports every change at once; clearing is reported apart', () => {
    const onSearch = jest.fn();
    const clearSearch = jest.fn();
    render(<Search placeholder="搜索" onSearch={onSearch} clearSearch={clearSearch} />);
    type('a');
    type('ab');
    clear();
    expect(onSearch.mock.calls).toEqual([['a'], ['ab']]);
    expect(clearSearch).toHaveBeenCalledTimes(1);
    expect(screen.getByPlaceholderText('搜索').props.value).toBe('');
  });

  test('goes back after it has told its caller', () => {
    const order: string[] = [];
    render(
      <Search
        goBackShow
        goBackPress={() => order.push('told')}
        navigation={{ goBack: () => void order.push('went back') }}
      />,
    );
    fireEvent.press(screen.getByLabelText('返回'));
    expect(order).toEqual(['told', 'went back']);
  });
});

describe('ListSearchBox', () => {
  test.each([
    ['', false, []],
    ['ab', false, ['最少4位']],
    ['奥', true, ['最少2位']],
    ['奥迪', true, []],
    ['a奥', false, ['最少4位']],
    ['7'.repeat(49), false, []],
    ['7'.repeat(50), false, ['最多50位']],
  ])('after a search for %j, isChina %j, it advises %j', (keywords, isChina, hints) => {
    render(
      <ListSearchBox
        keywords={keywords}
        isChina={isChina}
        maxLength={50}
        onSearch={jest.fn()}
        onClearSearch={jest.fn()}
      />,
    );
    expect(screen.queryAllByText(/^最[少多]/).map(({ props }) => props.children)).toEqual(hints);
  });

  test('its owner clears it as the clear mark does, also when it is empty', () => {
    const box = createRef<ListSearchBoxHandle>();
    const onClearSearch = jest.fn();
    render(<ListSearchBox ref={box} placeholder="搜索" onSearch={jest.fn()} onClearSearch={onClearSearch} />);
    type('abcd');
    act(() => box.current?.clearSearch());
    expect(screen.getByPlaceholderText('搜索').props.value).toBe('');
    act(() => box.current?.clearSearch());
    expect(onClearSearch).toHaveBeenCalledTimes(2);
  });
});

test('two quick taps on the title bar are told; presses on its filter button are not taps', () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  const onRepeatPress = jest.fn();
  render(<NavTitleView title="查看报价" hasSelect={false} onPress={onPress} onRepeatPress={onRepeatPress} />);
  const after = (milliseconds: number, text: string) => {
    jest.setSystemTime(Date.now() + milliseconds);
    fireEvent.press(screen.getByText(text));
    return onRepeatPress.mock.calls.length;
  };
  const taps = [after(0, '查看报价'), after(299, '查看报价'), after(200, '查看报价'), after(300, '查看报价')];
  expect(taps).toEqual([0, 1, 2, 2]);
  // A clock that was set back tells nothing of how quick the taps were.
  expect(after(-3_600_000, '查看报价')).toBe(2);
  expect([after(1000, '筛选'), after(10, '筛选'), after(10, '查看报价')]).toEqual([2, 2, 2]);
  expect(onPress).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

describe('SearchModal', () => {
  type Manager = { customerManagerId: string; customerManagerName: string };
  const answers = new Map<string, (found: Manager[] | Error) => void>();
  const onRequestClose = jest.fn();
  const onPressItem = jest.fn();
  const managers = (...ids: string[]) => ids.map((id) => ({ customerManagerId: id, customerManagerName: '王建国' }));
  const answer = (text: string, found: Manager[] | Error) => act(async () => answers.get(text)?.(found));

  beforeEach(() => {
    render(
      <SearchModal<Manager>
        visible
        label="客户经理"
        placeholder="搜索"
        leftItemLabel="customerManagerName"
        addonAfterType="clear"
        checkSearchInput={(text) => /^\p{Script=Han}+$/u.test(text)}
        onSearch={(text) =>
          new Promise((resolve, reject) => {
            answers.set(text, (found) => (found instanceof Error ? reject(found) : resolve(found)));
          })
        }
        onRequestClose={onRequestClose}
        onPressItem={onPressItem}
      />,
    );
  });

  test('shows only what was found for the text now shown, and managers of one name apart', async () => {
    type('王');
    type('王建');
    await answer('王建', managers('1', '2'));
    await answer('王', managers('3'));
    const rows = screen.getAllByText('王建国');
    expect(rows).toHaveLength(2);
    fireEvent.press(rows[1] ?? rows[0]);
    expect(onPressItem.mock.calls).toEqual([[managers('2')[0]]]);

    type('王建x');
    expect(screen.getAllByText('王建国')).toHaveLength(2);
    type('李');
    clear();
    await answer('李', managers('4'));
    expect(screen.queryByText('王建国')).toBeNull();
  });

  test('a manager can be chosen right after another one of the same name', async () => {
    type('王');
    await answer('王', managers('1'));
    fireEvent.press(screen.getByText('王建国'));
    type('王建');
    await answer('王建', managers('2'));
    fireEvent.press(screen.getByText('王建国'));
    expect(onPressItem.mock.calls).toEqual([managers('1'), managers('2')]);
  });

  test('a failed search says so once and leaves an empty list', async () => {
    type('王');
    await answer('王', managers('1'));
    type('王建');
    await answer('王建', new Error('broken'));
    expect(toasts()).toEqual(['搜索失败']);
    expect(screen.queryByText('王建国')).toBeNull();
  });

  test('a tap beside the results closes it; one on the empty list does not', () => {
    fireEvent.press(screen.getByText('输入关键词后请等待搜索结果'));
    expect(onRequestClose).not.toHaveBeenCalled();
    fireEvent.press(screen.getByText('客户经理: '));
    expect(onRequestClose).toHaveBeenCalledTimes(1);
  });
});
