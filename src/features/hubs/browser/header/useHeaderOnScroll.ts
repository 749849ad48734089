import { useEffect, useRef, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { Spacing } from '@/components/styles/spacing';

const HEIGHT = 3 * Spacing.TWENTYFOUR;
/** Less than this is an unsteady finger. */
const THRESHOLD = 10;
const HIDE_MS = 50;
const HISTORY_STEP_MS = 1000;
/** So long a move of the header goes on moving the page, too: that is nobody's scrolling. */
const SETTLE_MS = 400;

type Scroll = { last: number; direction: 'up' | 'down' };

/** Scrolling down hides the header, scrolling up brings it back. `null` leaves it as it is. */
export function headerMove({ last, direction }: Scroll, y: number): 'hide' | 'show' | null {
  // From the top there is nowhere to scroll up to: the way out would be gone.
  if (y <= 0) return direction !== 'up' ? 'show' : null;
  if (Math.abs(y - last) <= THRESHOLD) return null;
  if (y > last) return direction !== 'down' ? 'hide' : null;
  return direction !== 'up' ? 'show' : null;
}

export function useHeaderOnScroll() {
  const height = useSharedValue(HEIGHT);
  const [isShown, setShown] = useState(true);
  const scroll = useRef<Scroll>({ last: 0, direction: 'up' });
  const isStepping = useRef(false);
  const movedAt = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const show = () => {
    scroll.current.direction = 'up';
    movedAt.current = Date.now();
    height.set(withSpring(HEIGHT, { dampingRatio: 1, duration: SETTLE_MS / 2, velocity: 0 }));
    setShown(true);
  };
  return {
    isShown,
    style: useAnimatedStyle(() => ({ height: height.get() })),
    onScroll(y: number) {
      // A page that comes back jumps to where it was: nobody scrolls then.
      if (isStepping.current) return;
      if (Date.now() - movedAt.current < SETTLE_MS) {
        scroll.current.last = y;
        if (y <= 0 && scroll.current.direction === 'down') show();
        return;
      }
      const move = headerMove(scroll.current, y);
      if (Math.abs(y - scroll.current.last) > THRESHOLD) scroll.current.last = y;
      if (move === 'show') show();
      if (move !== 'hide') return;
      scroll.current.direction = 'down';
      movedAt.current = Date.now();
      height.set(withTiming(0, { duration: HIDE_MS }));
      setShown(false);
    },
    /** Another page is in front, from its top. */
    reset() {
      scroll.current.last = 0;
      if (scroll.current.direction === 'down') show();
    },
    beginHistoryStep() {
      isStepping.current = true;
    },
    endHistoryStep() {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => {
        isStepping.current = false;
      }, HISTORY_STEP_MS);
    },
  };
}
