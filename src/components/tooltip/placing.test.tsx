/*
 * Checks where tooltips and menus are placed, how long a tooltip lives, and when a scrolled
 * section counts as seen. No real layout happens here: views are stood in for by refs that answer
 * `measure` with fixed numbers. The tooltip tests run on fake timers, so fades and durations pass
 * only when a test moves the clock.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { createRef, type RefObject } from 'react';
import { Dimensions, type NativeScrollEvent, type NativeSyntheticEvent, type View } from 'react-native';

import { getMenuCoordinates } from '../focusMenu/getMenuCoordinates';
import { getXPos } from './getXPos';
import { useViewportVisibility } from './useViewportVisibility';
import { VorplaTooltip, type VorplaTooltipHandle } from './VorplaTooltip';

/**
 * Answers at once, in the order of `measure`: x and y in the parent, width, height, then x and y
 * on the page. The two x values differ, 0 and 300, while y is the same in both.
 */
const viewAt = (y: number, height: number) =>
  ({
    current: { measure: (callback: (...place: number[]) => void) => callback(0, y, 50, height, 300, y) },
  }) as unknown as RefObject<View | null>;

it('keeps a bubble inside the window, and its arrow over the target', () => {
  const place = { windowWidth: 400, tooltipWidth: 210 };
  // 300 + 210 passes 400, so the right edges line up: 300 - (210 - 50) = 140. The arrow starts at
  // 300 + 25 - 140 - 8 = 177.
  expect(getXPos({ ...place, x: 300, targetWidth: 50 })).toEqual({ tooltipLeft: 140, triangleLeft: 177 });
  // 20 + 210 fits, so the bubble keeps the target's left edge and the arrow starts at 20 + 20 - 20
  // - 8 = 12.
  expect(getXPos({ ...place, x: 20, targetWidth: 40 })).toEqual({ tooltipLeft: 20, triangleLeft: 12 });
});

it('opens a menu towards the middle of the screen', () => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 400, height: 800, scale: 1, fontScale: 1 });
  const menu = { width: 50, height: 50, menuWidth: 200, menuHeight: 128 };
  // Low on the right, the menu ends at the target's right edge, 340 + 50 - 200 = 190, and sits on
  // top of it, 700 - 128 = 572.
  expect(getMenuCoordinates({ ...menu, x: 340, y: 700 })).toEqual({ x: 190, y: 572 });
  // High on the left, it keeps the target's x and starts below it, at 20 + 50 = 70.
  expect(getMenuCoordinates({ ...menu, x: 10, y: 20 })).toEqual({ x: 10, y: 70 });
  jest.restoreAllMocks();
});

describe('a tooltip', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  // `act` lets the state changes made by the timers render before the next expectation.
  const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

  it('goes by itself, however often its owner draws', () => {
    const onDismiss = jest.fn();
    // Each call makes a new ref and a new `onDismiss`, as an owner does that draws again.
    const bubble = () => (
      <VorplaTooltip targetRef={viewAt(500, 20)} content="New" onDismiss={() => onDismiss()} />
    );
    render(bubble());
    pass(1500);
    expect(screen.getByText('New')).toBeOnTheScreen();
    screen.rerender(bubble());
    pass(1500);
    expect(screen.getByText('New')).toBeOnTheScreen();
    // Brings the clock to 4700 ms, past both fades and the 3000 between them. Had the second
    // drawing restarted the time, the bubble would still be there.
    pass(1700);
    expect(screen.queryByText('New')).toBeNull();
    expect(onDismiss).not.toHaveBeenCalled();
  });

  it('stays without a time until its owner hides it, and then says so', () => {
    const onDismiss = jest.fn();
    const handle = createRef<VorplaTooltipHandle>();
    render(
      <VorplaTooltip
        ref={handle}
        targetRef={viewAt(500, 20)}
        content="New"
        duration={null}
        onDismiss={onDismiss}
      />,
    );
    pass(60000);
    expect(screen.getByText('New')).toBeOnTheScreen();
    act(() => handle.current?.hideTooltip());
    // The fade-out takes 300 ms; the bubble leaves and `onDismiss` runs only at its end.
    pass(300);
    expect(screen.queryByText('New')).toBeNull();
    expect(onDismiss).toHaveBeenCalledTimes(1);
  });

  it('hides at a tap beside it', () => {
    render(<VorplaTooltip targetRef={viewAt(500, 20)} content="New" testID="layer" />);
    pass(1500);
    fireEvent.press(screen.getByTestId('layer'));
    pass(300);
    expect(screen.queryByText('New')).toBeNull();
  });
});

it('reports a section once, when half of it has come into view', () => {
  const onVisibilityChange = jest.fn();
  // Made outside the hook's callback so that the list, and with it the refs, stays the same
  // between renders.
  const trackedElements = [{ id: 'deals', onVisibilityChange, threshold: 0.5, once: true }];
  const { result } = renderHook(() => useViewportVisibility({ trackedElements }));
  // No view is rendered here, so the ref is filled by hand.
  result.current.refs.deals.current = viewAt(1000, 200).current;
  const scrollTo = (y: number) =>
    result.current.handleScroll({
      nativeEvent: { contentOffset: { y }, layoutMeasurement: { height: 600 } },
    } as NativeSyntheticEvent<NativeScrollEvent>);
  // Half of the section is in view at 1000 + 0.5 * 200 = 1100. Scrolled to 499 the viewport ends
  // at 1099, at 500 exactly on the mark; 600 passes it again and must not report twice.
  scrollTo(499);
  expect(onVisibilityChange).not.toHaveBeenCalled();
  scrollTo(500);
  scrollTo(600);
  expect(onVisibilityChange).toHaveBeenCalledTimes(1);
});
