import type { Browser, Page } from '@playwright/test';
import { FIRST_TAB_CONTENT } from '../firstScreens';
import { median, newPage, type Kept } from './browser';
import { signIn } from './signIn';

const PHONE_FORM = '[data-testid="phoneInput"]';
const PATIENTLY = { timeout: 60_000 };

/** One start, from a browser with an empty cache. Answers its figures by name. */
export type Start = (browser: Browser) => Promise<Record<string, number>>;

/** The moment at which `selector` is on the page, by the page's own clock, which starts with its request. */
async function timeOf(page: Page, selector: string): Promise<number> {
  const time = `document.querySelector('${selector}') && Math.round(performance.now())`;
  return Number(await (await page.waitForFunction(time, undefined, PATIENTLY)).jsonValue());
}

/** Leaves the moment at which `selector` is first painted in `paintedAt`. A task asked for within a frame runs after its paint. */
const watchForPaint = (selector: string) => `
  requestAnimationFrame(function look() {
    if (!document.querySelector('${selector}')) requestAnimationFrame(look);
    else scheduler.postTask(() => (globalThis.paintedAt = performance.now()), { priority: 'user-blocking' });
  });`;

/** What the page had asked for by then: every script, whether it was run or only fetched ahead, and the calls. */
async function fetchedUntil(page: Page, time: number) {
  await page.waitForLoadState('networkidle');
  const entries = await page.evaluate(() =>
    (performance.getEntriesByType('resource') as PerformanceResourceTiming[]).map(
      ({ name, startTime, initiatorType, decodedBodySize }) => ({
        name,
        startTime,
        initiatorType,
        decodedBodySize,
      }),
    ),
  );
  const early = entries.filter(({ startTime }) => startTime <= time);
  const scripts = new Map<string, number>();
  for (const { name, decodedBodySize } of early)
    if (name.endsWith('.js')) scripts.set(name, Math.max(decodedBodySize, scripts.get(name) ?? 0));
  return {
    scriptBytes: [...scripts.values()].reduce((sum, bytes) => sum + bytes, 0),
    calls: early.filter(({ initiatorType }) => ['xmlhttprequest', 'fetch'].includes(initiatorType)).length,
  };
}

/** Presses the first screen's button as soon as it is visible, stands still and takes presses. */
async function pressFirstButton(page: Page, url: string): Promise<number> {
  await page.goto(url, { waitUntil: 'commit' });
  await page.getByTestId('get-started-button').tap(PATIENTLY);
  return timeOf(page, `[aria-busy="true"], ${PHONE_FORM}`);
}

const onNewPage =
  (measure: (page: Page) => ReturnType<Start>, kept?: Kept): Start =>
  async (browser) => {
    const page = await newPage(browser, { kept });
    const figures = await measure(page);
    await page.context().close();
    return figures;
  };

export const bareStart = (url: string) =>
  onNewPage(async (page) => ({ answered: await pressFirstButton(page, url) }));

export const startByTheButton = (url: string) =>
  onNewPage(async (page) => ({
    answered: await pressFirstButton(page, url),
    phoneForm: await timeOf(page, PHONE_FORM),
  }));

export const startOnThePhoneForm = (url: string) =>
  onNewPage(async (page) => {
    await page.goto(`${url}/sign-in`, { waitUntil: 'commit' });
    return { phoneForm: await timeOf(page, PHONE_FORM) };
  });

/** Signs in once; each start then finds what that visit has left in the browser. */
export async function signedInStart(browser: Browser, url: string): Promise<Start> {
  const visit = await newPage(browser, { isSlow: false });
  await signIn(visit, url);
  await visit.locator(FIRST_TAB_CONTENT).first().waitFor();
  await visit.waitForLoadState('networkidle');
  const kept = await visit.context().storageState();
  await visit.context().close();

  return onNewPage(async (page) => {
    await page.addInitScript(watchForPaint(FIRST_TAB_CONTENT));
    await page.goto(url, { waitUntil: 'commit' });
    const paintedAt = await page.waitForFunction('globalThis.paintedAt', undefined, {
      ...PATIENTLY,
      polling: 500,
    });
    const painted = Number(await paintedAt.jsonValue());
    return { painted, ...(await fetchedUntil(page, painted)) };
  }, kept);
}

/** Measured in turn, so that whatever else the machine does hits all alike. Answers the median of a start's figure. */
export async function measureInTurn(browser: Browser, starts: Start[], rounds: number) {
  const runs = new Map(starts.map((start) => [start, [] as Record<string, number>[]]));
  // The first round fills the server's caches.
  for (let round = 0; round <= rounds; round += 1) {
    for (const [start, list] of runs) {
      const figures = await start(browser);
      if (round > 0) list.push(figures);
    }
  }
  return (start: Start, figure: string) => median(runs.get(start)!.map((figures) => figures[figure]));
}
