import type { Browser, Page } from '@playwright/test';
import { newPage } from './browser';
import { SETTLE_MS } from './scrolling';
import { signIn } from './signIn';

export const MAP_OFFERS = 200;
const MARKER = '.leaflet-marker-icon';

async function drag(page: Page, x: number, y: number): Promise<void> {
  await page.mouse.move(195, 220);
  await page.mouse.down();
  await page.mouse.move(195 + x, 220 + y, { steps: 12 });
  await page.mouse.up();
  await page.waitForTimeout(600);
}

/** Moves the map and zooms it with all offers in sight. Answers the longest task meanwhile. */
export async function measureMap(browser: Browser, url: string): Promise<number> {
  const page = await newPage(browser);
  await signIn(page, url);
  // Its address leads nowhere before the app has learnt that there is such a tab.
  await page.getByTestId('earnTab').click();
  await page.getByTestId('earn-page').waitFor();
  await page.goto(`${url}/earn/map`);
  await page.waitForFunction(
    ([marker, least]) => document.querySelectorAll(String(marker)).length >= Number(least),
    // The shopper has claimed some of the offers.
    [MARKER, MAP_OFFERS * 0.9],
    { timeout: 120_000 },
  );
  await page.waitForTimeout(SETTLE_MS);
  await page.evaluate(() => {
    const tasks: number[] = [];
    new PerformanceObserver((list) =>
      tasks.push(...list.getEntries().map((entry) => entry.duration)),
    ).observe({ type: 'longtask' });
    Object.assign(globalThis, { tasks });
  });
  await page.mouse.move(195, 220);
  for (const turn of [400, 400, -400]) {
    await page.mouse.wheel(0, turn);
    await page.waitForTimeout(800);
  }
  for (const [x, y] of [
    [120, 40],
    [-160, 60],
    [60, -120],
  ]) {
    await drag(page, x, y);
  }
  const longest = await page.evaluate(() =>
    Math.max(0, ...(globalThis as unknown as { tasks: number[] }).tasks),
  );
  await page.context().close();
  return longest;
}
