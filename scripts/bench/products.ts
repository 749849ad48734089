import type { Browser, Page } from '@playwright/test';
import { newPage } from './browser';
import { timePressOn, timeToPaint } from './painting';
import { scrollToEnd, SETTLE_MS } from './scrolling';
import { signIn } from './signIn';

const LEAST_PRODUCTS = 500;

async function openProducts(page: Page, url: string): Promise<void> {
  await page.goto(`${url}/products`);
  await page.getByTestId('product-card').first().waitFor();
  await page.waitForTimeout(SETTLE_MS);
}

/** To the last product. Answers the longest task on the way, and the most cards that were mounted at once. */
async function scrollProducts(page: Page, url: string) {
  let [products, hasAllCome] = [0, false];
  page.on('response', async (response) => {
    const { pathname, searchParams } = new URL(response.url());
    if (!pathname.endsWith('/v1/products') || searchParams.has('remote-config-collection-key')) return;
    const { rows, page: number, total_pages } = await response.json();
    products += rows.length;
    hasAllCome = number === total_pages;
  });
  await openProducts(page, url);
  await page.evaluate(() => {
    const counts: number[] = [];
    setInterval(() => counts.push(document.querySelectorAll('[data-testid="product-card"]').length), 250);
    Object.assign(globalThis, { counts });
  });
  const longestTask = await scrollToEnd(page, 'products-list', () => hasAllCome);
  page.removeAllListeners('response');
  if (products < LEAST_PRODUCTS) throw new Error(`Only ${products} products were scrolled through.`);
  const mostCards = await page.evaluate(() =>
    Math.max(...(globalThis as unknown as { counts: number[] }).counts),
  );
  return { longestTask, mostCards };
}

async function pressHeart(page: Page): Promise<number> {
  const heart = page
    .getByTestId('products-list')
    .locator('[aria-label^="Favorite"][aria-pressed="false"]')
    .last();
  const name = await heart.getAttribute('aria-label');
  return timePressOn(heart, `[aria-label="${name}"][aria-pressed="true"]`);
}

/** React writes the field's attribute when it has taken the letter. */
async function typeLetter(page: Page): Promise<number> {
  await page.getByRole('textbox').focus();
  return timeToPaint(page, { from: 'keydown', until: 'input[value="j"]' }, () => page.keyboard.press('j'));
}

/** Scrolls all products from top to bottom and saves the last one; then begins a search. */
export async function measureProducts(browser: Browser, url: string) {
  const page = await newPage(browser);
  await signIn(page, url);
  const scrolling = await scrollProducts(page, url);
  const heart = await pressHeart(page);
  await openProducts(page, url);
  const letter = await typeLetter(page);
  await page.context().close();
  return { ...scrolling, heart, letter };
}
