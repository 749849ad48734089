/*
 * Walks through two ways to earn, each after a sign-in to the shop: a game that is opened from the
 * list and started at the partner, and the stores that pay back, from their introduction to a
 * store's page. Each step needs the screen that the one before it left open.
 */
import { expectNoFaults } from './everyScreen/faults';
import { expect, shoppers, signInToShop, test } from './fixtures';
import { site } from './inAppBrowser';

test('a game opens from the earn tab with its tasks, and starts at the partner', async ({ page }) => {
  await signInToShop(page, shoppers.ava);
  await page.getByTestId('earnTab').click();
  await page.getByTestId('games-row').getByRole('link', { name: 'See all' }).click();
  await page.getByTestId('tab-inProgress').click();
  const begun = page.getByTestId('in-progress-playtime-campaign-card').filter({ hasText: 'Zen Life' });
  await expect(begun).toContainText('$4.50');
  await expect(begun).toContainText('$15.50 to go');
  await begun.getByRole('button', { name: 'Play now' }).click();

  await expect(page.getByRole('heading', { name: 'Tasks' })).toBeVisible();
  await expect(page.getByTestId('task-completed').first()).toContainText('Complete Level 1');
  await expect(page.getByTestId('task-verifying').first()).toContainText('$2.50');
  await expectNoFaults(page, 'a game');
  await page.getByRole('button', { name: 'Play and earn' }).click();
  await expect(page.getByText('Play games, earn rewards').last()).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Tile Garden' }).click();
  await expect(page.getByText('The demo has no games to install.')).toBeVisible();
});

test('the shop leads to all stores that pay back, explains them once, and goes on into one', async ({
  page,
}) => {
  // Has to be registered before the sign-in loads the first page. It runs again on later loads, so
  // the introduction counts as unseen each time.
  await page.addInitScript(() => localStorage.removeItem('cashback_intro_seen'));
  await signInToShop(page, shoppers.ava);
  const row = page.getByText('Cashback offers', { exact: true });
  await row.scrollIntoViewIfNeeded();
  await row.locator('xpath=..').getByRole('button').click();
  await expectNoFaults(page, 'the introduction to cash back');
  // Clicks Next on steps 1 to 4. The fifth step is left by Start shopping, so a bound of 5
  // included would look for a button too many.
  for (let step = 1; step < 5; step += 1) {
    await expect(page.getByText(`Step ${step} of 5`)).toBeVisible();
    await page.getByRole('button', { name: 'Next' }).click();
  }
  await page.getByRole('button', { name: 'Start shopping' }).click();
  await expect(page).toHaveURL(/\/shop\/cashback$/);
  const stores = page.getByTestId('cashback-offers');
  await expect(stores.getByText(/% back$/).first()).toBeVisible();
  await page.getByRole('button', { name: 'How cashback works' }).click();
  await expect(page.getByText('Start from the app')).toBeVisible();
  // The browser's own way back has to close the explanation and show the list again, where the
  // next click looks for a store.
  await page.goBack();
  await stores.getByText('Northfold Outfitters').click();
  await expect(site(page).getByText('Northfold Outfitters').first()).toBeVisible();
});
