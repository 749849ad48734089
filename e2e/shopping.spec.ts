import type { FrameLocator, Page } from '@playwright/test';
import { expect, openOrders, shoppers, signInToShop, test } from './fixtures';

const site = (page: Page): FrameLocator => page.frameLocator('iframe:visible');
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** From the list of stores to the checkout, with one thing in the cart. */
async function fillCart(page: Page, store: string, item: string): Promise<void> {
  await page.goto('/shop/stores?code=1');
  await button(page, new RegExp(`^${store}`))
    .first()
    .click();
  await site(page).getByRole('link', { name: item }).click();
  await site(page)
    .getByRole('link', { name: /Add to cart|Ajouter au panier/ })
    .click();
  await site(page)
    .getByRole('link', { name: /Check out|Passer à la caisse/ })
    .click();
}

async function tryCodes(page: Page): Promise<void> {
  await expect(page.getByText('We have codes for this store')).toBeVisible();
  await button(page, 'Apply').click();
  await expect(page.getByText('Trying codes for you')).toBeVisible();
}

test('a shopper saves with a code, pays with a single-use card, and finds the order', async ({ page }) => {
  await signInToShop(page, shoppers.ben);
  await fillCart(page, 'Pixel & Pine', 'Fieldstone Pocket Speaker, Moss');
  await tryCodes(page);
  await expect(page.getByText('You saved $4.90')).toBeVisible();
  await button(page, 'Continue').click();
  await expect(page.getByTestId('coupon-progress')).toBeHidden();

  const shop = site(page);
  await shop.getByLabel('Email').click();
  await button(page, 'Fill in my contact details').click();
  await expect(shop.getByLabel('Email')).toHaveValue(/@/);
  await page.getByTestId('pay-with-button').click();
  await button(page, 'Autofill').click();
  await expect(shop.getByLabel('Security code')).not.toHaveValue('');
  await shop.getByRole('button', { name: 'Place order' }).click();
  await expect(shop.getByText('Thank you!')).toBeVisible();
  // The card is used up.
  await expect(page.getByText('$125.00 to spend with this card')).toBeHidden();

  await page.getByTestId('close-browser').click();
  await button(page, 'Leave').click();
  await openOrders(page);
  await button(page, /Pixel & Pine/)
    .first()
    .click();
  await expect(page.getByTestId('order-details-header').getByText('$50.05')).toBeVisible();
  await expect(page.getByText('Payment 2 of 4')).toBeVisible();
});

test.describe('in Canada', () => {
  test.use({ locale: 'en-CA' });

  test('the best of several codes is left, though each reloads the page and totals are French', async ({
    page,
  }) => {
    await signInToShop(page, shoppers.chloe);
    await fillCart(page, 'Érable & Cie', 'Le classique');
    await tryCodes(page);
    await expect(page.getByText('You saved $9.00')).toBeVisible({ timeout: 30_000 });
    await expect(site(page).getByText('Appliqué : ERABLE20')).toBeVisible();
    await expect(site(page).locator('[data-total]')).toHaveText(/^41,95\s\$$/);
  });
});

test('a trial that is closed types no further code', async ({ page }) => {
  await signInToShop(page, shoppers.ben);
  const typed: string[] = [];
  page.on('request', (request) => {
    const code = new URL(request.url()).searchParams.get('code');
    if (code && request.url().includes('/checkout')) typed.push(code);
  });
  await fillCart(page, 'Kettle Creek Home', 'Marina Table Lamp, Midnight');
  await tryCodes(page);
  await expect.poll(() => typed).toEqual(['KETTLE15']);
  await page.getByTestId('coupon-progress').getByRole('button', { name: 'Close' }).click();
  await page.waitForTimeout(6000);
  expect(typed).toEqual(['KETTLE15']);
});
