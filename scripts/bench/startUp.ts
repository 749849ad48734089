import type { Browser } from '@playwright/test';
import { median, newPage } from './browser';

const ROUNDS = 7;

type StartUp = { milliseconds: number; scriptBytes: number };

/** From the request of the page until its first button can be pressed, and the script that it took. */
async function startOnce(browser: Browser, url: string): Promise<StartUp> {
  const page = await newPage(browser);
  await page.goto(url, { waitUntil: 'commit' });
  await page.getByRole('button').first().waitFor({ state: 'visible', timeout: 60_000 });
  const measured = await page.evaluate(() => ({
    milliseconds: performance.now(),
    scriptBytes: performance
      .getEntriesByType('resource')
      .filter((entry) => /\.js(\?|$)/.test(entry.name))
      .reduce((sum, entry) => sum + (entry as PerformanceResourceTiming).decodedBodySize, 0),
  }));
  await page.context().close();
  return measured;
}

/** Measured in turn, so that whatever else the machine does hits both alike. */
export async function measureStartUp(browser: Browser, urls: { app: string; bare: string }) {
  const app: StartUp[] = [];
  const bare: StartUp[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    app.push(await startOnce(browser, urls.app));
    bare.push(await startOnce(browser, urls.bare));
  }
  const time = (runs: StartUp[]) => median(runs.map(({ milliseconds }) => milliseconds));
  return {
    appTime: time(app),
    bareTime: time(bare),
    appScript: app[0].scriptBytes,
    bareScript: bare[0].scriptBytes,
  };
}
