import type { Page } from '@playwright/test';

/** As long as a shopper looks at a list before the next move. */
export const SETTLE_MS = 2000;

/** Turns the wheel until all of a list has come and its end is in sight. Answers the longest task on the way. */
export async function scrollToEnd(page: Page, testID: string, hasAllCome = () => true): Promise<number> {
  // A look-up by locator would itself be a task of the page.
  const list = await page.getByTestId(testID).elementHandle();
  await page.evaluate(() => {
    const tasks: number[] = [];
    new PerformanceObserver((list) =>
      tasks.push(...list.getEntries().map((entry) => entry.duration)),
    ).observe({ type: 'longtask' });
    Object.assign(globalThis, { tasks });
  });
  const isAtEnd = () => list!.evaluate((box) => box.scrollHeight - box.scrollTop - box.clientHeight < 2);
  const giveUpAt = Date.now() + 600_000;
  await page.mouse.move(195, 500);
  for (let still = 0; still < 10;) {
    if (Date.now() > giveUpAt) throw new Error(`The list "${testID}" never came to its end.`);
    await page.mouse.wheel(0, 800);
    await page.waitForTimeout(100);
    still = hasAllCome() && (await isAtEnd()) ? still + 1 : 0;
  }
  return page.evaluate(() => Math.max(0, ...(globalThis as unknown as { tasks: number[] }).tasks));
}
