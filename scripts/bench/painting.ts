import type { Locator, Page } from '@playwright/test';
import { SETTLE_MS } from './scrolling';

declare const scheduler: { postTask: (task: () => void, options: object) => Promise<void> };

type Answer = {
  /** The event that the time counts from. */
  from: 'pointerup' | 'keydown';
  /** A selector whose first match shows once the app has answered. */
  until: string;
};

/** From the shopper's move until the frame with the app's answer is painted. */
export async function timeToPaint(page: Page, answer: Answer, move: () => Promise<void>): Promise<number> {
  await page.evaluate(({ from, until }) => {
    if (document.querySelector(until)?.checkVisibility())
      throw new Error(`"${until}" is there before the move.`);
    const painted = (async () => {
      const event = await new Promise<Event>((resolve) => addEventListener(from, resolve, true));
      do await new Promise((resolve) => requestAnimationFrame(resolve));
      while (!document.querySelector(until)?.checkVisibility());
      // A task that is asked for within a frame runs after its paint.
      await scheduler.postTask(() => undefined, { priority: 'user-blocking' });
      return performance.now() - event.timeStamp;
    })();
    Object.assign(globalThis, { painted });
  }, answer);
  await page.waitForTimeout(SETTLE_MS);
  await move();
  await page.waitForTimeout(SETTLE_MS);
  return page.evaluate(() => (globalThis as unknown as { painted: Promise<number> }).painted);
}

/** The same for a press where the pointer is, counted from the finger's leaving. */
export const timePress = (page: Page, until: string): Promise<number> =>
  timeToPaint(page, { from: 'pointerup', until }, async () => {
    await page.mouse.down();
    await page.waitForTimeout(80);
    await page.mouse.up();
  });

/** The same for a press on `target`. */
export async function timePressOn(target: Locator, until: string): Promise<number> {
  await target.hover();
  return timePress(target.page(), until);
}
