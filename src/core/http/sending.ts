import { runAfterInteractions } from '@/platform/interactions';
import type { Remove } from '@/platform/remove';

/** How long the outcome stays on screen before anything else may open by itself. */
export const READING_MS = 3000;

let running = 0;
let endedAt = -Infinity;
let timer: ReturnType<typeof setTimeout> | undefined;
const waiting = new Set<() => void>();

function runWhenRead(): void {
  clearTimeout(timer);
  if (running > 0 || waiting.size === 0) return;
  timer = setTimeout(() => [...waiting].forEach((run) => run()), endedAt + READING_MS - Date.now());
}

/**
 * Something is being sent that may cost the shopper money or be done twice: whatever goes through `sendOnce`, and a web
 * checkout that pays. Only what ends by itself may say so. Answers how to tell that it has ended.
 */
export function beginSending(): Remove {
  let isOver = false;
  running += 1;
  clearTimeout(timer);
  return () => {
    if (isOver) return;
    isOver = true;
    running -= 1;
    endedAt = Date.now();
    runWhenRead();
  };
}

/** For what takes several requests: the pauses between them count as sending too. */
export async function whileSending<Result>(task: () => Promise<Result>): Promise<Result> {
  const end = beginSending();
  try {
    return await task();
  } finally {
    end();
  }
}

/** Whether something is being sent, or the shopper still reads what came of it. */
export const isSending = () => running > 0 || Date.now() < endedAt + READING_MS;

/**
 * For what opens another screen by itself: links, pushes, prompts. Runs the task once nothing is being sent any more and
 * the shopper has read what came of it, which is nearly always at once.
 */
export function afterSending(task: () => void): Remove {
  let remove: Remove = () => waiting.delete(run);
  const run = () => {
    remove();
    remove = runAfterInteractions(task);
  };
  if (isSending()) {
    waiting.add(run);
    runWhenRead();
  } else run();
  return () => remove();
}
