import type { Browser } from '@playwright/test';
import { median, newPage } from './browser';

const ROUNDS = 9;

type StartUp = { answered: number; phoneForm: number; scriptBytes: number };

/** The moment at which `selector` is on the page, by the page's own clock, which starts with its request. */
const timeOf = (selector: string) => `document.querySelector('${selector}') && Math.round(performance.now())`;

/** Presses the first screen's button as soon as it is visible, stands still and takes presses. */
async function startOnce(browser: Browser, url: string, isApp: boolean): Promise<StartUp> {
  const page = await newPage(browser);
  await page.goto(url, { waitUntil: 'commit' });
  await page.getByTestId('get-started-button').tap({ timeout: 60_000 });
  const waitFor = async (selector: string) =>
    (await page.waitForFunction(timeOf(selector), undefined, { timeout: 60_000 })).jsonValue();
  const answered = await waitFor('[aria-busy="true"], [data-testid="phoneInput"]');
  const scriptBytes = await page.evaluate(() =>
    (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(({ initiatorType }) => initiatorType === 'script')
      .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0),
  );
  const phoneForm = isApp ? await waitFor('[data-testid="phoneInput"]') : answered;
  await page.context().close();
  return { answered: Number(answered), phoneForm: Number(phoneForm), scriptBytes };
}

/** Measured in turn, so that whatever else the machine does hits both alike. */
export async function measureStartUp(browser: Browser, urls: { app: string; bare: string }) {
  const app: StartUp[] = [];
  const bare: StartUp[] = [];
  // The first round fills the server's caches.
  for (let round = 0; round <= ROUNDS; round += 1) {
    const runs = [await startOnce(browser, urls.app, true), await startOnce(browser, urls.bare, false)];
    if (round > 0) [app, bare].forEach((list, index) => list.push(runs[index]));
  }
  const ratio = (value: (run: StartUp) => number, reduce: (values: number[]) => number) =>
    reduce(app.map(value)) / reduce(bare.map(value));
  const best = (values: number[]) => Math.min(...values);
  return {
    answered: ratio((run) => run.answered, median),
    bestAnswered: ratio((run) => run.answered, best),
    phoneForm: ratio((run) => run.phoneForm, median),
    scripts: ratio((run) => run.scriptBytes, median),
  };
}
