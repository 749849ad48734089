import { Platform } from 'react-native';

import type { Remove } from '@/platform/remove';

/** iOS ignores a modal that is presented before the last one has gone from the screen. */
const SYSTEM_EXIT = Platform.OS === 'ios' ? 60 : 0;

let running = 0;
const waiting = new Set<() => void>();

/** Calls back when the system has taken down a modal that has just left the tree. */
export function afterSystemExit(callback: () => void): void {
  if (SYSTEM_EXIT) setTimeout(callback, SYSTEM_EXIT);
  else callback();
}

/** A modal begins to close. Call the answer when it leaves the tree. */
export function beginExit(): Remove {
  let isOver = false;
  running += 1;
  return () => {
    if (isOver) return;
    isOver = true;
    running -= 1;
    if (running > 0 || waiting.size === 0) return;
    const tasks = [...waiting];
    waiting.clear();
    afterSystemExit(() => tasks.forEach((task) => task()));
  };
}

const mustWaitForExit = () => Platform.OS === 'ios' && running > 0;

/** Runs the task at once, or when nothing closes any more where the system can't do both. */
export function afterExits(task: () => void): Remove {
  if (!mustWaitForExit()) {
    task();
    return () => undefined;
  }
  let isWanted = true;
  const start = () => {
    if (isWanted) task();
  };
  waiting.add(start);
  return () => {
    isWanted = false;
    waiting.delete(start);
  };
}
