import { Platform } from 'react-native';

import type { Remove } from '@/platform/remove';

/** iOS ignores a modal that is presented before the last one has gone from the screen. */
const SYSTEM_EXIT = Platform.OS === 'ios' ? 60 : 0;

let running = 0;
const waiting = new Set<() => void>();

/** A modal begins to close. Call the answer once it has left the tree. */
export function beginExit(): Remove {
  let isOver = false;
  running += 1;
  return () => {
    if (isOver) return;
    isOver = true;
    setTimeout(() => {
      running -= 1;
      if (running > 0) return;
      const tasks = [...waiting];
      waiting.clear();
      tasks.forEach((task) => task());
    }, SYSTEM_EXIT);
  };
}

export const mustWaitForExit = () => Platform.OS === 'ios' && running > 0;

/** Runs the task at once, or when nothing closes any more where the system can't do both. */
export function afterExits(task: () => void): Remove {
  if (!mustWaitForExit()) {
    task();
    return () => undefined;
  }
  waiting.add(task);
  return () => waiting.delete(task);
}
