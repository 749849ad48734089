import type { Browser, Page, Response } from '@playwright/test';
import { median, newPage } from './browser';
import { timePressOn } from './painting';
import { scrollToEnd, SETTLE_MS } from './scrolling';
import { signIn } from './signIn';

export const ORDERS = 1000;
export const VISITS = 3;

const isPageOfOrders = (response: Response) => new URL(response.url()).pathname.endsWith('/users/me/orders');

/** The list of all orders, at its top. */
export async function openAllOrders(page: Page, url: string): Promise<void> {
  await signIn(page, url);
  await page.getByTestId('ordersTab').click();
  await page.getByTestId('order-row').first().waitFor();
  const answer = page.waitForResponse(isPageOfOrders);
  await page.getByTestId('orders-filter-all').click();
  await answer;
  await page.getByTestId('order-row').first().waitFor();
  await page.waitForTimeout(SETTLE_MS);
}

/** Turns the wheel until the last page has come and the list's end is in sight. Answers the longest task on the way. */
export async function scrollToLastOrder(page: Page): Promise<number> {
  let lastOrder = 0;
  page.on('response', (response) => {
    if (!isPageOfOrders(response) || !response.ok()) return;
    const query = new URL(response.url()).searchParams;
    lastOrder = Number(query.get('page')) * Number(query.get('per_page'));
  });
  return scrollToEnd(page, 'orders-list', () => lastOrder >= ORDERS);
}

/** Scrolls all orders from top to bottom, then opens one: the first order of a visit, which is the slowest to open. */
async function visitOrders(browser: Browser, url: string) {
  const page = await newPage(browser);
  await openAllOrders(page, url);
  const longestTask = await scrollToLastOrder(page);
  const opening = await timePressOn(
    page.getByTestId('order-row').nth(-3),
    '[data-testid="order-details-header"]',
  );
  await page.context().close();
  return { longestTask, opening };
}

/** The medians of some visits. */
export async function measureOrders(browser: Browser, url: string) {
  const visits = [];
  while (visits.length < VISITS) visits.push(await visitOrders(browser, url));
  return {
    longestTask: median(visits.map((visit) => visit.longestTask)),
    opening: median(visits.map((visit) => visit.opening)),
  };
}
