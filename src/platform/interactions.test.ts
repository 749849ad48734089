/*
 * Drives the task queue with fake timers, so that frames and the one-second limits pass on
 * command. Tasks and animations live in sets shared by the whole module, so each test must leave
 * them empty.
 */
import { beginInteraction, runAfterInteractions } from './interactions';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // Lets animations that a test left open run out, else tasks of the next test would wait for
  // them.
  jest.runAllTimers();
  jest.useRealTimers();
});

/**
 * Longer than one frame of about 16 ms.
 */
const nextFrame = () => jest.advanceTimersByTime(20);

test('a task runs in the next frame when nothing moves, and not once it was taken back', () => {
  const task = jest.fn();
  const takenBack = jest.fn();
  runAfterInteractions(task);
  runAfterInteractions(takenBack)();
  expect(task).not.toHaveBeenCalled();
  nextFrame();
  expect(task).toHaveBeenCalledTimes(1);
  jest.runAllTimers();
  expect(task).toHaveBeenCalledTimes(1);
  expect(takenBack).not.toHaveBeenCalled();
});

test('a task waits for the last animation, even for one that began after it', () => {
  const task = jest.fn();
  const endFirst = beginInteraction();
  runAfterInteractions(task);
  const endSecond = beginInteraction();
  nextFrame();
  endFirst();
  expect(task).not.toHaveBeenCalled();
  endSecond();
  expect(task).toHaveBeenCalledTimes(1);
});

test('an animation that never ends holds a task up for a second, and later ones not at all', () => {
  const task = jest.fn();
  beginInteraction();
  jest.advanceTimersByTime(500);
  runAfterInteractions(task);
  beginInteraction();
  // The first animation expires at 1000, but the second, begun at 500, still blocks. The task,
  // also from 500, runs at 1500 by its own limit.
  jest.advanceTimersByTime(999);
  expect(task).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(task).toHaveBeenCalledTimes(1);

  jest.advanceTimersByTime(1000);
  const later = jest.fn();
  runAfterInteractions(later);
  nextFrame();
  expect(later).toHaveBeenCalledTimes(1);
});
