/*
 * Leads the embedded site to a page that asks for everything, and checks that no field there is
 * filled and that the app throws no error.
 */
import { expect, shoppers, signInToShop, test } from './fixtures';
import { site } from './inAppBrowser';

test('a page that asks for everything gets nothing, and the app goes on', async ({ page }) => {
  const faults: Error[] = [];
  // Listens from before the sign-in, so errors of the whole journey count.
  page.on('pageerror', (error) => faults.push(error));
  await signInToShop(page, shoppers.ben);
  await page.goto('/shop/stores?code=1');
  await page
    .getByRole('button', { name: /^Pixel & Pine/ })
    .first()
    .click();
  await expect(site(page).locator('.item').first()).toBeVisible();
  await site(page)
    .locator('body')
    .evaluate(() => location.assign('/pages/stores/hostile'));
  await expect(site(page).getByText('Free prizes')).toBeVisible();
  // Nothing visible marks the end of the page's attempts, so they get a fixed time.
  await page.waitForTimeout(1500);
  await page.getByTestId('pay-with-button').click();
  // The card is shown to the shopper, who can't have it filled in here.
  await expect(page.getByText('$125.00 to spend with this card')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Autofill', exact: true })).toBeHidden();
  const fields = site(page).locator('input');
  // all() doesn't wait, and an empty list would pass the loop unchecked.
  await expect(fields).toHaveCount(3);
  for (const field of await fields.all()) await expect(field).toHaveValue('');
  expect(faults).toEqual([]);
});
