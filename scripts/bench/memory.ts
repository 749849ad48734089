import type { Browser, Page } from '@playwright/test';
import { newPage } from './browser';
import { SETTLE_MS } from './scrolling';
import { signIn } from './signIn';

const ROUNDS = 20;
const TABS = ['productsTab', 'ordersTab', 'vorplaCardTab', 'earnTab', 'accountTab', 'shopTab'];

const button = (page: Page, name: RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last();

/** A store that opens in the app. */
export const storeTile = (page: Page) =>
  page
    .getByTestId('carousel-shop-again')
    .getByRole('button', { name: /^Pixel & Pine/ })
    .first();

/** Into a store's site and out again. */
async function visitStore(page: Page): Promise<void> {
  await storeTile(page).click();
  await page.locator('iframe').contentFrame().getByText('Our favorites').waitFor();
  await page.getByTestId('close-browser').click();
  await button(page, /^Leave$/).click();
  await page.locator('iframe').waitFor({ state: 'detached' });
}

/** Up to the loan's terms, without taking it. */
async function visitCheckout(page: Page): Promise<void> {
  await page.getByTestId('vorplaCardTab').click();
  await button(page, /^Request an amount$/).click();
  await page.getByTestId('currency-input').fill('200.00');
  await button(page, /^Continue$/).click();
  await page.getByTestId('agreements-checkbox').waitFor();
  await page.getByTestId('close-checkout').click();
  // The amount is still there, for whoever thinks again.
  await page.getByTestId('currency-input').press('Escape');
  await page.getByTestId('currency-input').waitFor({ state: 'detached' });
}

async function visitTabs(page: Page): Promise<void> {
  for (const tab of TABS) {
    await page.getByTestId(tab).click();
    await page.waitForTimeout(SETTLE_MS / 5);
  }
}

/** By how much the script heap grows from the second round through the app to the last. */
export async function measureMemory(
  browser: Browser,
  url: string,
): Promise<{ growth: number; megabytes: number }> {
  const page = await newPage(browser, { isSlow: false });
  const session = await page.context().newCDPSession(page);
  await signIn(page, url);
  const heap: number[] = [];
  for (let round = 1; round <= ROUNDS; round += 1) {
    await visitStore(page);
    await visitCheckout(page);
    await visitTabs(page);
    await page.waitForTimeout(SETTLE_MS);
    await session.send('HeapProfiler.collectGarbage');
    heap.push((await session.send('Runtime.getHeapUsage')).usedSize);
  }
  await page.context().close();
  return { growth: heap[ROUNDS - 1] / heap[1], megabytes: heap[ROUNDS - 1] / 1e6 };
}
