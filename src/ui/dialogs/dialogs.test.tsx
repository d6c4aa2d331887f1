/*
 * Drives the dialogs as a user would and checks which callbacks run, in what order and with what
 * values. Callbacks made by `hear` append to one shared list, `heard`, which starts empty for each
 * test. Time stands still under fake timers, so what a dialog does with a delay shows only once a
 * test moves the clock on. The back key arrives as a host event, which is why a page is entered
 * first and provided through PageContext.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { createRef, type ReactNode } from 'react';
import { followBackKey } from '#/core/host/BackPressManager';
import { enterPage } from '#/core/page/openPages';
import { PageContext } from '#/core/page/PageContext';
import { ZuPopover } from '#/ui/popovers/ZuPopover';
import { Text } from '#/ui/text/Text';
import { testHost } from '#preview/testing/seams';
import { pressShade } from '#preview/testing/user';
import { ExplainActionSheet, type ExplainActionSheetHandle } from './ExplainActionSheet';
import { useConfirm } from './useConfirm';
import { ZuAlert } from './ZuAlert';
import { ZuConfirm } from './ZuConfirm';
import { ZuPromptModal } from './ZuPromptModal';

/**
 * One object, both entered as the open page and given to the dialogs as context; its route name
 * also addresses the back key events.
 */
const page = { routeName: 'InquiryTab', isOpen: true };
beforeAll(() => {
  followBackKey();
  enterPage(page);
});

let heard: unknown[][] = [];
/**
 * Looks up `heard` when it is called, not when it is made: the dialogs in the table below are
 * built once, before `beforeEach` puts a new array there.
 */
const hear =
  (what: string) =>
  (...values: unknown[]) =>
    void heard.push([what, ...values]);
beforeEach(() => {
  jest.useFakeTimers();
  heard = [];
});

const open = (dialog: ReactNode) => render(<PageContext value={page}>{dialog}</PageContext>);
/**
 * A question's button answers only some time after the press, so the clock moves on before
 * anything is checked.
 */
const press = (text: string) => {
  fireEvent.press(screen.getByText(text));
  act(() => jest.advanceTimersByTime(200));
};
const pressBack = () => act(() => testHost.emit('velkHardwareBackPress', { moduleName: page.routeName }));

const alert = (props = {}) => (
  <ZuAlert visible content="询价单已失效" hideModal={hear('hide')} onPress={hear('agree')} params="left" {...props} />
);
const buttons = [
  { text: '取消', onPress: hear('refuse') },
  { text: '确认', onPress: hear('agree') },
];
const confirm = (props = {}) => (
  <ZuConfirm visible content="确定删除吗？" hideModal={hear('hide')} buttons={buttons} params="left" {...props} />
);
/**
 * The explicit undefined takes away the `onPress` that `alert` sets, since these props are spread
 * last.
 */
const stubborn = { isAutoCloseModal: false, onPress: undefined, onRequestClose: hear('asked') };

// A button calls `hideModal` with nothing and then its own handler, while a dismissal hands it
// `params`: ['hide'], ['agree'] is an answer, ['hide', 'left'] is a dismissal. A stubborn dialog
// ignores its shade and passes the back key on to `onRequestClose`.
test.each([
  ['an alert: its button', alert(), () => press('确定'), [['hide'], ['agree']]],
  ['an alert: the shade', alert(), pressShade, [['hide', 'left']]],
  ['an alert: the back key', alert(), pressBack, [['hide', 'left']]],
  ['a stubborn alert: the shade', alert(stubborn), pressShade, []],
  ['a stubborn alert: the back key', alert(stubborn), pressBack, [['asked', 'left']]],
  ['a question: the left button', confirm(), () => press('取消'), [['hide'], ['refuse']]],
  ['a question: the right button', confirm(), () => press('确认'), [['hide'], ['agree']]],
  ['a question: the shade', confirm(), pressShade, [['hide', 'left']]],
  [
    'a question: its cross',
    confirm({ showCloseBtn: true }),
    () => fireEvent.press(screen.getByLabelText('关闭')),
    [['hide', 'left']],
  ],
  ['a stubborn question: the shade', confirm(stubborn), pressShade, []],
  ['a stubborn question: the back key', confirm(stubborn), pressBack, [['asked', 'left']]],
])('%s tells a button from a mere dismissal', (_, dialog, leave, expected) => {
  open(dialog);
  leave();
  expect(heard).toEqual(expected);
});

test('a question that goes before its button has answered runs nothing', () => {
  const { rerender } = open(confirm());
  fireEvent.press(screen.getByText('确认'));
  // Wrapped in the same provider as in `open`, so that React updates the mounted dialog instead of
  // mounting a new one.
  rerender(<PageContext value={page}>{confirm({ visible: false })}</PageContext>);
  // Five times what `press` waits, so a late answer would be heard; not even `hide` may be.
  act(() => jest.advanceTimersByTime(1000));
  expect(heard).toEqual([]);
});

test('a confirm dialog that is opened again without an action runs its last one', () => {
  const { result } = renderHook(() => useConfirm());
  const [ConfirmDialog, control] = result.current;
  open(<ConfirmDialog title="移除员工" content="确定移除吗？" />);
  // No action has been given yet, so confirming runs the default one, which just hides the dialog.
  act(() => control.show());
  press('确定');
  expect(screen.queryByText('移除员工')).toBeNull();

  // The action is kept though this opening is cancelled, so the plain `show` after it still leads
  // to `remove`. It is expected once: neither the cancel button nor the shade runs it.
  act(() => control.show({ onConfirm: hear('remove') }));
  press('取消');
  act(() => control.show());
  pressShade();
  press('确定');
  expect(heard.map(([what]) => what)).toEqual(['remove']);
});

test('the second of two quick taps on what opens a dialog does not close it again', () => {
  open(alert());
  // Pressed with the clock still where it was at opening, which stands for the second tap landing
  // on the new shade.
  fireEvent.press(screen.getByTestId('shade'));
  expect(heard).toEqual([]);
});

test('a prompt shows its error, and is left by its buttons and the shade but not by the back key', () => {
  open(<ZuPromptModal visible isShowError errorText="请输入拒绝原因" hideModal={hear('hide')} buttons={buttons} />);
  expect(screen.getByText('请输入拒绝原因')).toBeTruthy();
  pressBack();
  press('确认');
  pressShade();
  // There is no `hide` before `agree`: a prompt's button leaves the closing to its handler, unlike
  // a question's. The one `hide` is the shade's.
  expect(heard.map(([what]) => what)).toEqual(['agree', 'hide']);
});

test('a sheet over its page takes the back key only while it is shown', () => {
  const leave = jest.spyOn(
    testHost.modules.DeviceEventManager as { invokeDefaultBackPressHandler: () => void },
    'invokeDefaultBackPressHandler',
  );
  const sheet = createRef<ExplainActionSheetHandle>();
  open(<ExplainActionSheet ref={sheet} title="优惠明细" explainTextStr="满500减30" onHide={hear('hidden')} />);
  act(() => sheet.current?.toShowActionSheet(hear('shown')));
  expect(screen.getByText('满500减30')).toBeTruthy();
  pressBack();
  expect(heard).toEqual([['shown'], ['hidden']]);
  expect(screen.queryByText('满500减30')).toBeNull();
  expect(leave).not.toHaveBeenCalled();
  // The sheet is hidden by now, so the key goes through to the default handler.
  pressBack();
  expect(leave).toHaveBeenCalledTimes(1);
});

test('a popover tells each change: by its anchor, the shade, the back key and its owner', () => {
  const popover = (showModal: boolean) => (
    <PageContext value={page}>
      <ZuPopover showModal={showModal} showCallBack={hear('shown')} contentView={<Text>8W0 807 065 GRU</Text>}>
        <Text>替换件</Text>
      </ZuPopover>
    </PageContext>
  );
  const { rerender } = render(popover(false));
  const anchor = () => fireEvent.press(screen.getByText('替换件'));
  anchor();
  pressShade();
  act(() => jest.advanceTimersByTime(1000));
  anchor();
  pressBack();
  rerender(popover(true));
  rerender(popover(false));
  // The first false comes from the first render; then follow three pairs of true and false: anchor
  // and shade, anchor and back key, and the owner's two changes.
  expect(heard.map(([, isShown]) => isShown)).toEqual([false, true, false, true, false, true, false]);
});
