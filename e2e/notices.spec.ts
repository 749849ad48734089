/*
 * Drives the notifications screen in a browser: notices that lead elsewhere, notices that are
 * deleted, and a list that can't be loaded. Each test signs in and opens the list through
 * openNotices, then finds a row by its header through notice. That locator is looked up anew at
 * each use, so it still works after a navigation or a reload. Where the back end has to fail, a
 * route is set before the step that sends the request.
 */
import type { Page } from '@playwright/test';
import { expect, shoppers, signInToShop, test } from './fixtures';

const notice = (page: Page, header: string) =>
  page.getByTestId('notices').getByRole('button', { name: header });

async function openNotices(page: Page, shopper = shoppers.ava): Promise<void> {
  await signInToShop(page, shopper);
  await page.getByRole('button', { name: /^Notifications/ }).click();
  await expect(page).toHaveURL(/\/notifications$/);
}

async function swipeLeft(page: Page, header: string, distance: number): Promise<void> {
  // The marketing card comes in above the rows, and moves them.
  await expect(page.getByTestId('notices-cards')).toBeVisible();
  await notice(page, header).hover({ position: { x: 330, y: 20 } });
  // Measured after the hover, which scrolls the row into view and waits until it stands still. The
  // mouse below moves in viewport coordinates, so an older box would miss the row.
  const { x, y } = (await notice(page, header).boundingBox())!;
  await page.mouse.down();
  // For a row at x 16 and a distance of 100, the drag runs from 346 to 246. The twelve steps give
  // the page moves in between, as a finger would, and not one jump.
  await page.mouse.move(x + 330 - distance, y + 20, { steps: 12 });
  await page.mouse.up();
}

test('a failed-payment notice leads to its order, and is read from then on', async ({ page }) => {
  await openNotices(page);
  const failed = notice(page, 'A payment failed');
  await expect(failed.getByLabel('Unread')).toBeVisible();
  // The wait starts before the click, or a quick answer could be missed. It is awaited before the
  // page is left for the list, which would otherwise be loaded while the click is still being
  // recorded.
  const marked = page.waitForResponse(/\/notifications\/\d+\/click$/);
  await failed.click();
  await expect(page).toHaveURL(/\/orders\/[0-9a-f-]{36}$/);
  await expect(
    page
      .getByText(/failed/i)
      .filter({ visible: true })
      .first(),
  ).toBeVisible();
  await marked;

  await page.goto('/notifications');
  await expect(failed).toBeVisible();
  await expect(failed.getByLabel('Unread')).toHaveCount(0);
});

test('notices lead to screens of the app and to pages outside it', async ({ page }) => {
  await openNotices(page);
  const opened = page.context().waitForEvent('page');
  await notice(page, 'Follow us on Instagram').click();
  await expect(await opened).toHaveURL(/\/pages\/go\/instagram$/);

  await notice(page, 'Add a bank for scheduled payments').click();
  await expect(page).toHaveURL(/\/account\/payment-methods$/);
});

test('a notice is swiped away, and comes back when it can’t be deleted', async ({ page }) => {
  await openNotices(page);
  const header = 'A payment method was declined';
  await swipeLeft(page, header, 100);
  // A drag of 100 is too short to delete, so the row slides back to its resting place at 16.
  // Polled because it may still be moving.
  await expect.poll(async () => (await notice(page, header).boundingBox())?.x).toBe(16);
  await expect(page).toHaveURL(/\/notifications$/);

  // One delete is dropped and the next reaches the back end. The last star stands for an id, so
  // loading the list itself isn't touched.
  await page.route('**/v1/notifications/*', (route) => route.abort(), { times: 1 });
  await swipeLeft(page, header, 280);
  await expect(page.getByText('We couldn’t delete that notification.')).toBeVisible();
  await expect(notice(page, header)).toBeInViewport({ ratio: 0.99 });

  await swipeLeft(page, header, 280);
  await expect(notice(page, header)).toHaveCount(0);
  // Below the list's first rows, where the finger isn't.
  expect((await page.getByText('Notification deleted').boundingBox())?.y).toBeGreaterThan(500);
  await page.reload();
  // Waits for a row that must be there. Before the list has loaded, a count of zero would prove
  // nothing about the deleted one.
  await expect(notice(page, 'A payment failed')).toBeVisible();
  await expect(notice(page, header)).toHaveCount(0);

  await notice(page, 'A payment failed').press('Delete');
  await expect(notice(page, 'A payment failed')).toHaveCount(0);
});

test('a failed load isn’t taken for having no notices', async ({ page }) => {
  // Set before the screen opens, and in force until it is taken away, so a repeated load by the
  // app fails as well. The pattern has no star at its end and leaves requests for single notices
  // alone.
  await page.route('**/v1/notifications', (route) => route.fulfill({ status: 500 }));
  await openNotices(page, shoppers.dan);
  await expect(page.getByText('We couldn’t load your notifications.')).toBeVisible();
  await page.unroute('**/v1/notifications');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('You’re all caught up')).toBeVisible();
});
