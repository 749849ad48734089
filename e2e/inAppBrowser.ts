import type { FrameLocator, Locator, Page } from '@playwright/test';
import { expect } from './fixtures';

/**
 * The page of the web that the app shows, once it takes presses: the app holds them back for a moment after a screen
 * opens, and a press on a frame that is covered counts as done.
 */
export const site = (page: Page): FrameLocator =>
  page.frameLocator('body:not(:has([data-testid="press-shield"])) iframe:visible');

/** A store of the local back end has its name at the top of each page. */
export const storeName = (page: Page, store: string): Locator =>
  site(page).getByRole('link', { name: store }).first();

export const expectSiteAt = (page: Page, address: RegExp) =>
  expect.poll(() => page.frames().map((frame) => frame.url())).toContainEqual(expect.stringMatching(address));

/** Back to where the store was opened from. */
export async function leaveStore(page: Page): Promise<void> {
  await page.getByTestId('close-browser').click();
  await page.getByRole('button', { name: 'Leave', exact: true }).click();
  await expect(page.locator('iframe')).toHaveCount(0);
}

/** From the list of stores to the checkout, with one thing in the cart. */
export async function fillCart(page: Page, store: string, item: string | RegExp): Promise<void> {
  await page.goto('/shop/stores?code=1');
  await page
    .getByRole('button', { name: new RegExp(`^${store}`) })
    .first()
    .click();
  await site(page).getByRole('link', { name: item }).first().click();
  await site(page)
    .getByRole('link', { name: /Add to cart|Ajouter au panier/ })
    .click();
  await site(page)
    .getByRole('link', { name: /Check out|Passer à la caisse/ })
    .click();
}
