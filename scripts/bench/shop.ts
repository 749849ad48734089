import type { Browser } from '@playwright/test';
import { newPage } from './browser';
import { scrollToEnd, SETTLE_MS } from './scrolling';
import { signIn } from './signIn';

/** The longest task while the shop is scrolled from its top to its last category. */
export async function measureShop(browser: Browser, url: string): Promise<number> {
  const page = await newPage(browser);
  await signIn(page, url);
  // The last of the home data to come.
  await page.getByTestId('content-card').first().waitFor();
  await page.waitForTimeout(SETTLE_MS);
  const longestTask = await scrollToEnd(page, 'shop-sections');
  // A shop that stopped short would have been quick too.
  await page.getByTestId('carousel-11').waitFor();
  await page.context().close();
  return longestTask;
}
