import type { Remove } from './remove';

/** No animation may hold up a task for longer. */
const LONGEST_WAIT = 1000;

const interactions = new Set<object>();
const waiting = new Set<() => void>();

function runWaiting(): void {
  if (interactions.size === 0) [...waiting].forEach((run) => run());
}

/**
 * Runs the task in the next frame, or as soon as the last animation has ended. (The framework's own way waits for
 * nothing any more, and iOS drops a modal that opens over a closing one.)
 */
export function runAfterInteractions(task: () => void): Remove {
  let isOver = false;
  const remove = () => {
    isOver = true;
    waiting.delete(run);
    clearTimeout(timer);
  };
  const run = () => {
    remove();
    task();
  };
  const timer = setTimeout(run, LONGEST_WAIT);
  // An animation that the same press starts has begun by the next frame.
  requestAnimationFrame(() => {
    if (isOver) return;
    waiting.add(run);
    runWaiting();
  });
  return remove;
}

/** For whoever animates: navigators and modals. Ends by itself if the animation never reports its end. */
export function beginInteraction(): Remove {
  const interaction = {};
  const end = () => {
    clearTimeout(timer);
    if (interactions.delete(interaction)) runWaiting();
  };
  const timer = setTimeout(end, LONGEST_WAIT);
  interactions.add(interaction);
  return end;
}
