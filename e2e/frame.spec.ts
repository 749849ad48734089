import { expect, shoppers, signIn, test } from './fixtures';
import { openOrder } from './orders';

test.beforeEach(({ page }) => signIn(page, shoppers.ava));

test.describe('in a large window', () => {
  test.use({ viewport: { width: 1440, height: 900 } });

  test('pages, sheets and the tab bar stand in one column', async ({ page }) => {
    const column = { x: 480, width: 480 };
    expect(await page.getByTestId('orders-list').boundingBox()).toMatchObject(column);
    expect(await page.getByTestId('ordersTab').locator('../..').boundingBox()).toMatchObject(column);
    await openOrder(page, 'Northfold Outfitters');
    await page.getByTestId('make-a-payment').click();
    expect(await page.getByTestId('modal-host').boundingBox()).toMatchObject(column);
  });
});

test.describe('with the first design of the payment methods', () => {
  test.use({ toggles: '-paymentMethodsDesignV2' });

  test('the note on an overdue payment leaves a page’s foot free, and leads to the orders', async ({
    page,
  }) => {
    await page.getByTestId('accountTab').click();
    const note = page.getByRole('alert').filter({ hasText: 'You have an overdue payment' });
    await page.getByText('Payment methods', { exact: true }).click();
    await page.getByText('Cobalt Credit').click();
    const button = (await page.getByRole('button', { name: 'Remove card' }).boundingBox())!;
    expect(button.y + button.height).toBeLessThanOrEqual((await note.boundingBox())!.y);

    await note.getByRole('button', { name: 'Pay now' }).click();
    await expect(page).toHaveURL(/\/orders/);
    await expect(note).toHaveCount(0);
  });
});
