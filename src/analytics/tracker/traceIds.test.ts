/*
 * Walks through tabs and checks at which visits the trace id changes.
 */
import { createTraceIds } from './traceIds';

const at = (tab: string, screen: string) => ({
  index: 0,
  routes: [{ name: tab, key: tab, state: { index: 0, routes: [{ name: screen }] } }],
});

test('a way through the app keeps its id until it begins anew', () => {
  let now = 0;
  // Each reading is one later than the last, because a return is recognised only by a strictly
  // earlier time.
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => (now += 1));
  const trace = createTraceIds();
  const visit = (tab: string, screen: string) => {
    const before = trace.getTraceId();
    trace.followNavigation(at(tab, screen), ['Shop']);
    return trace.getTraceId() !== before;
  };
  expect(visit('Home', 'Shop')).toBe(false);
  expect(visit('Order', 'OrderDetails')).toBe(false);
  expect(visit('Card', 'CardRoot')).toBe(false);
  // Order was left for Card, so this is a return. The next tab is new, but Shop is a root page.
  expect(visit('Order', 'OrderDetails')).toBe(true);
  expect(visit('New', 'Shop')).toBe(true);
  trace.followNavigation(undefined, ['Shop']);
  clock.mockRestore();
});
