/*
 * Follows one task through overlapping sendings on a fake clock, up to the moment it may run.
 */
import { afterSending, beginSending, READING_MS } from './sending';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.runAllTimers();
  jest.useRealTimers();
});

const nextFrame = () => jest.advanceTimersByTime(20);

test('what opens by itself waits for all that is being sent, and until its outcome was read', () => {
  const task = jest.fn();
  const takenBack = jest.fn();
  const endFirst = beginSending();
  const endSecond = beginSending();
  afterSending(task);
  afterSending(takenBack)();
  endFirst();
  // Ending the same sending twice must not count as the end of the second one.
  endFirst();
  jest.advanceTimersByTime(2 * READING_MS);
  expect(task).not.toHaveBeenCalled();
  endSecond();
  // One millisecond short of the reading time, so a new sending still holds the task back.
  jest.advanceTimersByTime(READING_MS - 1);
  // The shopper has sent something else at once.
  const endThird = beginSending();
  jest.advanceTimersByTime(2 * READING_MS);
  expect(task).not.toHaveBeenCalled();
  endThird();
  jest.advanceTimersByTime(READING_MS);
  nextFrame();
  expect(task).toHaveBeenCalledTimes(1);
  expect(takenBack).not.toHaveBeenCalled();

  const later = jest.fn();
  afterSending(later);
  // With nothing under way and the reading time over, a frame is enough.
  nextFrame();
  expect(later).toHaveBeenCalledTimes(1);
});
