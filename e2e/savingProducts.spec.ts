import type { Page } from '@playwright/test';
import { expectNoFaults } from './everyScreen/faults';
import { expect, shoppers, signIn, test } from './fixtures';

const JACKET = 'Favorite: Ridgeline Rain Jacket, Moss';

/** Rows are drawn once they come near. */
async function heartInShop(page: Page) {
  await page.goto('/shop');
  const heart = page.getByRole('button', { name: JACKET }).first();
  await expect(async () => {
    await page.mouse.move(195, 400);
    await page.mouse.wheel(0, 400);
    await expect(heart).toBeVisible({ timeout: 500 });
  }).toPass();
  return heart;
}

test('a product is saved into a new list, is still saved after a reload, and is removed', async ({
  page,
}) => {
  await signIn(page, shoppers.ava);
  await (await heartInShop(page)).click();
  await expect(page.getByRole('button', { name: /Camping trip/ })).toBeVisible();
  await expectNoFaults(page, 'the sheet of a saved product');
  await page.getByRole('button', { name: 'New list' }).click();
  await page.getByTestId('list-name').fill(' Rainy days ');
  const added = page.waitForResponse(/wishlists\/group\/\d+\/products/);
  await page.getByRole('button', { name: 'Create list' }).click();
  expect((await (await added).json()).data).toMatchObject({ name: 'Rainy days', product_count: 1 });

  const heart = await heartInShop(page);
  await expect(heart).toHaveAttribute('aria-pressed', 'true');
  await heart.click();
  await page.getByRole('button', { name: 'Remove', exact: true }).click();
  await expect(page.getByText('Removed from your saved products')).toBeVisible();
  await expect(heart).toHaveAttribute('aria-pressed', 'false');
});
