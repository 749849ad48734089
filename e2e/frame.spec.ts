/*
 * Measures where things stand on the screen: the single column in a wide window, and the note on
 * an overdue payment, which has to keep clear of other controls. The tests share one start, a
 * sign-in as the same shopper that ends on the orders.
 */
import { expect, shoppers, signIn, test } from './fixtures';
import { openOrder } from './orders';

test.beforeEach(({ page }) => signIn(page, shoppers.ava));

test.describe('in a large window', () => {
  test.use({ viewport: { width: 1440, height: 900 } });

  test('pages, sheets and the tab bar stand in one column', async ({ page }) => {
    // A column of 480 centred in 1440 leaves (1440 - 480) / 2 = 480 on its left, so x and width
    // are equal here. toMatchObject ignores the y and height that boundingBox also returns.
    const column = { x: 480, width: 480 };
    expect(await page.getByTestId('orders-list').boundingBox()).toMatchObject(column);
    expect(await page.getByTestId('ordersTab').locator('../..').boundingBox()).toMatchObject(column);
    await openOrder(page, 'Northfold Outfitters');
    await page.getByTestId('make-a-payment').click();
    expect(await page.getByTestId('modal-host').boundingBox()).toMatchObject(column);
  });
});

test('the note on an overdue payment stays off a gift card at the till, and away after “Not now”', async ({
  page,
}) => {
  const note = page.getByRole('alert').filter({ hasText: 'Payment overdue' });
  await page.goto('/gift-cards?key=purchased');
  await expect(note).toBeVisible();
  await page
    .getByRole('button', { name: /^Lantern Row Books/ })
    .first()
    .click();
  await expect(page.getByRole('img', { name: 'Barcode' })).toBeVisible();
  await expect(note).toHaveCount(0);

  await page.goBack();
  await note.getByRole('button', { name: 'Not now' }).click();
  // The reload drops what the page kept in memory, so the dismissal has to outlast it. Waiting for
  // a quiet network gives a late note its chance to appear before none is counted.
  await page.reload({ waitUntil: 'networkidle' });
  await expect(page.getByTestId('ordersTab')).toBeVisible();
  await expect(note).toHaveCount(0);
});

test.describe('with the first design of the payment methods', () => {
  test.use({ toggles: '-paymentMethodsDesignV2' });

  test('the note on an overdue payment leaves a page’s foot free, and leads to the orders', async ({
    page,
  }) => {
    await page.getByTestId('accountTab').click();
    const note = page.getByRole('alert').filter({ hasText: 'Payment overdue' });
    await page.getByText('Payment methods', { exact: true }).click();
    await page.getByText('Cobalt Credit').click();
    const button = (await page.getByRole('button', { name: 'Remove card' }).boundingBox())!;
    // y grows downwards, so the button's lower edge may touch the note's upper edge but not pass
    // it.
    expect(button.y + button.height).toBeLessThanOrEqual((await note.boundingBox())!.y);

    await note.getByRole('button', { name: 'Pay now' }).click();
    await expect(page).toHaveURL(/\/orders/);
    await expect(note).toHaveCount(0);
  });
});
