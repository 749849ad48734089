import type { Browser } from '@playwright/test';
import { median, newPage } from './browser';
import { storeTile } from './memory';
import { timePressOn } from './painting';
import { SETTLE_MS } from './scrolling';
import { signIn } from './signIn';

const VISITS = 5;

/** The presses of which most visits consist: each for the first time, but for the shop, which has been drawn long before. */
async function visit(browser: Browser, url: string) {
  const page = await newPage(browser);
  await signIn(page, url);
  await page.getByTestId('content-card').first().waitFor();
  await page.waitForTimeout(SETTLE_MS);
  const orders = await timePressOn(page.getByTestId('ordersTab'), '[data-testid="order-row"]');
  const shop = await timePressOn(page.getByTestId('shopTab'), '[data-testid="shop-sections"]');
  const store = await timePressOn(storeTile(page), 'iframe');
  await page.context().close();
  return { orders, shop, store };
}

/** The medians of some visits. */
export async function measurePresses(browser: Browser, url: string) {
  const visits: Awaited<ReturnType<typeof visit>>[] = [];
  while (visits.length < VISITS) visits.push(await visit(browser, url));
  const of = (press: keyof (typeof visits)[0]) => median(visits.map((times) => times[press]));
  return { orders: of('orders'), shop: of('shop'), store: of('store') };
}
