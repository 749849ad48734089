/*
 * Drives modals on a fake clock: a test draws one, moves time on, then checks the screen, the
 * callbacks or the store. The cases for the host cover how it opens, leaves and makes room for
 * others; those for the sheets cover the ways out and what becomes of a toast. Sheets are drawn
 * inside a Redux provider by a helper that hands back the store, so that a test can dispatch to it
 * and redraw around the same one. Timers stand still until a test moves them on, so every wait is
 * written out.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { Text } from 'react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { Provider } from 'react-redux';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { runAfterInteractions } from '@/platform/interactions';

import { setToastMessage, snackBarSlice } from '../snackBar/snackBarSlice';
import { PageButton } from '../page/PageButton';
import { Sheet } from '../page/Sheet';
import { FocusModal } from './FocusModal';
import { ModalHost } from './ModalHost';
import { PressShield } from './PressShield';
import { SliceUpModal } from './SliceUpModal';

/**
 * Also how finely a test can tell times apart: a length that is no multiple of it is rounded up,
 * so 120 would move the clock by 150.
 */
const STEP = 50;
/**
 * Queries skip what is hidden from screen readers unless they get this. A backdrop or a modal on
 * its way out may be hidden so.
 */
const hidden = { includeHiddenElements: true };

/** In steps, so that what one timer draws can start the next. */
function pass(milliseconds: number) {
  // Each step has an act of its own. React then draws and runs effects between two steps, and a
  // timer set by such an effect is there for the next one. A single jump over the whole time would
  // draw once, at its end.
  for (let time = 0; time < milliseconds; time += STEP) act(() => jest.advanceTimersByTime(STEP));
}

/**
 * The toast's reducer is the real one, while `forceCloseModals` is fixed for the life of the
 * store. A rerender replaces the whole tree, so the test has to wrap its element in a Provider
 * with the returned store again.
 */
function renderWithStore(element: ReactNode, forceCloseModals = false) {
  const store = configureStore({
    reducer: { snackBarSlice: snackBarSlice.reducer, storeDirectorySlice: () => ({ forceCloseModals }) },
  });
  render(<Provider store={store}>{element}</Provider>);
  return store;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe('ModalHost', () => {
  it('leaves a shield for the second press when it is removed while open', () => {
    // The shield stands outside the condition: it has to outlive the modal, which is taken away
    // here without ever getting `isVisible={false}`.
    const app = (isOpen: boolean) => (
      <>
        {isOpen && (
          <ModalHost isVisible>
            <Text>Pay again?</Text>
          </ModalHost>
        )}
        <PressShield />
      </>
    );
    render(app(true));
    pass(400);
    // An open modal needs no shield. It comes with the removal and is gone again within 300 ms, or
    // it would go on swallowing presses.
    expect(screen.queryByTestId('press-shield')).toBeNull();
    screen.rerender(app(false));
    expect(screen.getByTestId('press-shield')).toBeTruthy();
    pass(300);
    expect(screen.queryByTestId('press-shield')).toBeNull();
  });

  it('stays until its exit animation is over, and holds back what waits for animations', () => {
    const onModalHide = jest.fn();
    const next = jest.fn();
    const host = (isVisible: boolean) => (
      <ModalHost isVisible={isVisible} onModalHide={onModalHide}>
        <Text>Your plan</Text>
      </ModalHost>
    );
    render(host(true));
    pass(400);
    screen.rerender(host(false));
    // Queued after the redraw on purpose: the exit has begun by then, so there is something to
    // wait for. Queued before it, `next` could run at once and the test would show nothing.
    runAfterInteractions(next);
    pass(200);
    // 200 ms into the exit the content is still drawn; after 150 more it is gone. The end of the
    // animation, `onModalHide` and the waiting callback thus all fall between 200 and 350 ms.
    expect(screen.getByText('Your plan', hidden)).toBeOnTheScreen();
    expect(next).not.toHaveBeenCalled();
    pass(150);
    expect(screen.queryByText('Your plan')).toBeNull();
    expect(onModalHide).toHaveBeenCalledTimes(1);
    expect(next).toHaveBeenCalledTimes(1);
  });

  it('gives way to a screen that opens over its own, and is there again afterwards', () => {
    // `isVisible` stays true throughout, and the first screen stays in the stack below the second.
    // What hides the modal and brings it back is therefore the navigation and not its prop.
    const Stack = createNativeStackNavigator();
    const container = createNavigationContainerRef<{ Offer: undefined; Order: undefined }>();
    render(
      <NavigationContainer ref={container}>
        <Stack.Navigator>
          <Stack.Screen name="Offer">
            {() => (
              <ModalHost isVisible>
                <Text>Your plan</Text>
              </ModalHost>
            )}
          </Stack.Screen>
          <Stack.Screen name="Order">{() => <Text>Your order</Text>}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>,
    );
    pass(400);
    expect(screen.getByText('Your plan')).toBeOnTheScreen();
    act(() => container.navigate('Order'));
    pass(400);
    expect(screen.queryByText('Your plan')).toBeNull();
    act(() => container.goBack());
    pass(400);
    expect(screen.getByText('Your plan')).toBeOnTheScreen();
  });

  it('opens a modal only after the last one has closed: iOS would drop it', () => {
    function Flow() {
      const [step, setStep] = useState(1);
      // The second modal comes first in the tree, the harder order: its effects run before those
      // of the first in the commit that opens one and closes the other. It must wait even so.
      return (
        <>
          {step === 2 && (
            <ModalHost isVisible>
              <Text>Second</Text>
            </ModalHost>
          )}
          <ModalHost isVisible={step === 1}>
            <Text onPress={() => setStep(2)}>First</Text>
          </ModalHost>
        </>
      );
    }
    render(<Flow />);
    pass(400);
    fireEvent.press(screen.getByText('First'));
    expect(screen.queryByText('Second')).toBeNull();
    // Long enough for both in turn: the exit of the first, then the opening of the second.
    pass(500);
    expect(screen.queryByText('First')).toBeNull();
    expect(screen.getByText('Second')).toBeOnTheScreen();
  });
});

describe('Sheet', () => {
  // Functions, because their queries must look at the screen at the moment of leaving, long after
  // this table is built. The drag ends 200 points down, well past the 50 that count as a swipe.
  const ways: [string, () => void][] = [
    ['its close button', () => fireEvent.press(screen.getByRole('button', { name: 'Close' }))],
    ['a press beside it', () => fireEvent(screen.getByTestId('plan-backdrop', hidden), 'responderRelease')],
    ['Escape', () => fireEvent(screen.getByTestId('plan').parent!.parent!, 'accessibilityEscape')],
    ['its other button', () => fireEvent.press(screen.getByRole('button', { name: 'Not now' }))],
    [
      'a drag',
      () =>
        fireGestureHandler(getByGestureTestId('sheet-drag'), [
          { state: State.BEGAN, translationY: 0 },
          { state: State.ACTIVE, translationY: 200 },
          { state: State.END, translationY: 200 },
        ]),
    ],
  ];

  it.each(ways)('is left by %s, but not while it sends', async (_way, leave) => {
    const onClose = jest.fn();
    // The sheet itself gets no word of the sending. A loading button among its children has to be
    // enough to block every way out, the other button included.
    const sheet = (isSending: boolean) => (
      <Sheet isVisible title="Your plan" testID="plan" onClose={onClose}>
        <PageButton title="Join for $9.99" isLoading={isSending} />
        <PageButton title="Not now" onPress={onClose} />
      </Sheet>
    );
    const store = renderWithStore(sheet(true));
    pass(400);
    // Moving the fake clock doesn't settle promises. This lets pending ones finish, and draws what
    // they change, before the sheet is left.
    await act(async () => undefined);
    leave();
    // The end of a drag reaches `onClose` through a scheduled call. Without this wait, "not
    // called" could just mean "not yet".
    pass(50);
    expect(onClose).not.toHaveBeenCalled();
    screen.rerender(<Provider store={store}>{sheet(false)}</Provider>);
    pass(50);
    await act(async () => undefined);
    leave();
    pass(50);
    // Counted over both attempts: the one made while sending must be dropped, not kept and carried
    // out later.
    expect(onClose).toHaveBeenCalledTimes(1);
  });

  it('takes its message along, and leaves a newer one', () => {
    const sheet = (isOpen: boolean) => isOpen && <SliceUpModal title="Your card" />;
    const store = renderWithStore(sheet(true));
    const message = () => store.getState().snackBarSlice.toastMessage;
    const show = (isOpen: boolean) => screen.rerender(<Provider store={store}>{sheet(isOpen)}</Provider>);
    // `void` keeps the dispatched action from becoming the callback's result, which act would look
    // at to see whether it has to wait.
    act(() => void store.dispatch(setToastMessage('Card number copied')));
    pass(1000);
    show(false);
    pass(2900);
    // The message outlives its sheet for a while. It is still there 2900 ms after the removal,
    // 3900 after it was set, and gone 200 ms later.
    expect(message()).toBe('Card number copied');
    pass(200);
    expect(message()).toBe('');

    show(true);
    act(() => void store.dispatch(setToastMessage('Card number copied')));
    show(false);
    // Set after the sheet has gone, while the clearing of its own message is still due. That
    // clearing must look at what the store holds by then, or it would wipe this one.
    act(() => void store.dispatch(setToastMessage('Expiry copied')));
    pass(5000);
    expect(message()).toBe('Expiry copied');
  });
});

describe('SliceUpModal', () => {
  // Columns are the distance, then the expected calls for down and up. The limit itself doesn't
  // count: 50 is not more than 50, so nothing is called, while 51 calls `onSwipeDown` once and -51
  // `onSwipeUp`.
  it.each([
    [50, 0, 0],
    [51, 1, 0],
    [-50, 0, 0],
    [-51, 0, 1],
  ])('a drag by %i points on its head', (translationY, downs, ups) => {
    const onSwipeDown = jest.fn();
    const onSwipeUp = jest.fn();
    renderWithStore(<SliceUpModal title="Plan" onSwipeDown={onSwipeDown} onSwipeUp={onSwipeUp} />);
    fireGestureHandler(getByGestureTestId('sheet-drag'), [
      { state: State.BEGAN, translationY: 0 },
      { state: State.ACTIVE, translationY },
      { state: State.END, translationY },
    ]);
    pass(50);
    expect(onSwipeDown).toHaveBeenCalledTimes(downs);
    expect(onSwipeUp).toHaveBeenCalledTimes(ups);
  });

  it('closes when the app asks all sheets to', () => {
    const onSwipeDown = jest.fn();
    // The flag is already set at the first drawing, and no time passes before the check: the sheet
    // has to answer on mounting, not just when the flag changes.
    renderWithStore(<SliceUpModal onSwipeDown={onSwipeDown} />, true);
    expect(onSwipeDown).toHaveBeenCalledTimes(1);
  });

  it('shows the toast and empties it when it is closed, unless told not to', () => {
    const store = renderWithStore(<SliceUpModal />);
    act(() => void store.dispatch(setToastMessage('Card number copied')));
    expect(screen.getByText('Card number copied')).toBeOnTheScreen();
    fireEvent.press(screen.getByTestId('dismiss-button'));
    expect(store.getState().snackBarSlice.toastMessage).toBe('');

    // A second tree with its own store. From here on `screen` looks at this one, so the toast of
    // the first can't be found by mistake.
    const silent = renderWithStore(<SliceUpModal isSnackBarDisabled />);
    act(() => void silent.dispatch(setToastMessage('Card number copied')));
    expect(screen.queryByText('Card number copied')).toBeNull();
  });

  // An empty title draws nothing at first, so the sheet mounts after the message was set. With
  // "Your card" the same sheet stays mounted and just changes its title, so it can't rely on a
  // fresh start to drop the old toast.
  it.each([
    ['before it came up', ''],
    ['in the step before', 'Your card'],
  ])('doesn’t lay on its buttons what was said %s', (_, before) => {
    const store = renderWithStore(before ? <SliceUpModal title={before} /> : null);
    act(() => void store.dispatch(setToastMessage('Card number copied')));
    screen.rerender(
      <Provider store={store}>
        <SliceUpModal title="Cancel this card?" />
      </Provider>,
    );
    pass(200);
    expect(screen.queryByText('Card number copied')).toBeNull();
  });
});

// Needs neither store nor clock: the press has to reach its callback at once. Both callbacks are
// checked, so buttons with their sides swapped would fail.
it('FocusModal runs the press of its buttons', () => {
  const onCancel = jest.fn();
  const onRemove = jest.fn();
  render(
    <FocusModal
      headerTitle="Remove this card?"
      buttonsOrientation="bordered"
      titleSideBySideLeftButton="Cancel"
      onPressSideBySideLeftButton={onCancel}
      titleSideBySideRightButton="Remove"
      onPressSideBySideRightButton={onRemove}
    />,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Remove' }));
  expect(onRemove).toHaveBeenCalledTimes(1);
  expect(onCancel).not.toHaveBeenCalled();
});
