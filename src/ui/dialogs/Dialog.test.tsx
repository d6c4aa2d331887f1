/*
 * Checks how `Dialog` deals with the back key, with presses during its entrance, and with native
 * windows that may only come and go one after another. The tests play the platform's part
 * themselves: they emit the back key event, end the animation by hand, and report windows as shown
 * or dismissed. Each dialog is found by its name, which serves as key, test ID and text.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Animated } from 'react-native';
import { followBackKey } from '#/core/host/BackPressManager';
import { enterPage } from '#/core/page/openPages';
import { PageContext } from '#/core/page/PageContext';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { testHost } from '#preview/testing/seams';
import { Dialog, type DialogProps } from './Dialog';

/**
 * Children from `props` are placed again inside, since the explicit children replace the spread
 * ones; that is how one dialog gets nested in another.
 */
const dialog = (name: string, props: Partial<DialogProps> = {}) => (
  <Dialog key={name} visible testID={name} {...props}>
    <Text>{name}</Text>
    {props.children}
  </Dialog>
);

describe('the back key', () => {
  const press = (moduleName: string) => act(() => testHost.emit('velkHardwareBackPress', { moduleName }));
  // Both tests below count from zero on these shared mocks and on `leave`, so the counts have to
  // be cleared between tests.
  const close = { outer: jest.fn(), inner: jest.fn() };
  const host = testHost.modules.DeviceEventManager as { invokeDefaultBackPressHandler: () => void };
  const leave = jest.spyOn(host, 'invokeDefaultBackPressHandler');
  // The same object is entered as the open page and given as context, which ties the dialogs to
  // the page whose name the key event carries.
  const inquiries = { routeName: 'InquiryTab', isOpen: true };
  beforeAll(() => {
    followBackKey();
    enterPage(inquiries);
  });

  const open = (inner: boolean, props: Partial<DialogProps> = {}) => (
    <PageContext value={inquiries}>
      {dialog('outer', {
        onRequestClose: close.outer,
        children: dialog('inner', { onRequestClose: close.inner, visible: inner }),
        ...props,
      })}
    </PageContext>
  );

  test('closes the dialog on top, and never the page under it', () => {
    const page = render(open(false));
    page.rerender(open(true));
    press('InquiryTab');
    expect([close.inner, close.outer].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
    page.rerender(open(false));
    press('InquiryTab');
    expect(close.outer).toHaveBeenCalledTimes(1);
    // Without a handler the dialog still uses up the key, so the host isn't asked to leave the
    // page.
    page.rerender(open(false, { onRequestClose: undefined }));
    press('InquiryTab');
    expect(leave).not.toHaveBeenCalled();
  });

  // The first press names another page while the outer dialog is open, and the second names the
  // right page with both dialogs closed. Each goes to the host, hence two calls.
  test('is left to the host when another page is on top, or no dialog is open', () => {
    const page = render(open(false));
    press('OrderListTab');
    page.rerender(open(false, { visible: false }));
    press('InquiryTab');
    expect(leave).toHaveBeenCalledTimes(2);
    expect(close.outer).not.toHaveBeenCalled();
  });
});

test('what is still on its way in takes no press', () => {
  let arrive: () => void = () => undefined;
  // Keeps the end callback instead of running an animation, so the dialog stays on its way in
  // until `arrive` is called.
  const start = (onEnd: (end: { finished: boolean }) => void) => {
    arrive = () => onEnd({ finished: true });
  };
  const way = jest.spyOn(Animated, 'parallel').mockReturnValue({ start, stop: () => undefined } as never);
  const choose = jest.fn();
  // The repeat guard is off, so that only the dialog itself can hold back a press.
  const sheet = (
    <Touchable onPress={choose} isPreventDouble={false}>
      <Text>choose</Text>
    </Touchable>
  );
  render(dialog('sheet', { motion: 'slideUp', children: sheet }));
  fireEvent.press(screen.getByText('choose'));
  expect(choose).not.toHaveBeenCalled();
  act(() => arrive());
  fireEvent.press(screen.getByText('choose'));
  expect(choose).toHaveBeenCalledTimes(1);
  // `Animated` is shared with the tests below, which need the real `parallel` again.
  way.mockRestore();
});

describe('the system windows of iOS', () => {
  const isUp = (name: string) => screen.queryByTestId(name) !== null;
  /** The system says that a window has come up; what comes back says that it has gone. */
  const present = (name: string): (() => void) => {
    const window = screen.getByTestId(name);
    // Read while the window is still in the tree: in the first test below the element is already
    // gone when the dismissal is reported.
    const { onDismiss } = window.props;
    fireEvent(window, 'show');
    return () => act(onDismiss);
  };

  test('a dialog that opens as another closes waits until that one has gone', () => {
    const both = (first: boolean) => (
      <>
        {dialog('first', { visible: first })}
        {dialog('second', { visible: !first })}
      </>
    );
    const page = render(both(true));
    const dismissFirst = present('first');
    page.rerender(both(false));
    // The first has left the tree, but its dismissal isn't reported yet, so for a moment neither
    // is up.
    expect([isUp('first'), isUp('second')]).toEqual([false, false]);
    dismissFirst();
    expect(isUp('second')).toBe(true);
  });

  test('a dialog goes only after the one that stands over it', () => {
    const nested = (visible: boolean) => dialog('sheet', { visible, children: dialog('question') });
    const page = render(nested(true));
    const dismissSheet = present('sheet');
    const dismissQuestion = present('question');
    page.rerender(nested(false));
    // Only the sheet was told to close, yet the question within it goes first, and the sheet stays
    // until that dismissal is reported.
    expect([isUp('sheet'), isUp('question')]).toEqual([true, false]);
    dismissQuestion();
    expect(isUp('sheet')).toBe(false);
    // Windows are remembered beyond one rendered tree, as the next test shows, so the last one is
    // reported gone as well.
    dismissSheet();
  });

  test('a dialog whose page has gone does not keep the others waiting', () => {
    jest.useFakeTimers();
    const page = render(dialog('lost'));
    // The returned function is left unused on purpose: this window never reports its dismissal,
    // and only the passing of time lets the next dialog up.
    present('lost');
    page.unmount();
    render(dialog('next'));
    expect(isUp('next')).toBe(false);
    act(() => jest.advanceTimersByTime(1000));
    expect(isUp('next')).toBe(true);
  });
});
