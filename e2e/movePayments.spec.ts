import { expect, shoppers, signIn, test } from './fixtures';
import { openOrder, pressAnotherDay } from './orders';

test.beforeEach(({ page }) => signIn(page, shoppers.ava));

test('a payment goes to another day, and the order shows it', async ({ page }) => {
  await openOrder(page, 'Northfold Outfitters');
  const payment = page.getByTestId('order-payment').nth(1);
  await payment.getByTestId('reschedule-payment-2-button').click();
  const sheet = page.getByTestId('modal-host');
  await sheet.getByTestId('reschedule-date-continue').click();
  await expect(sheet.getByRole('alert')).toBeVisible();
  await pressAnotherDay(page, payment);
  await sheet.getByTestId('reschedule-date-continue').click();
  await expect(page.getByTestId('move-amounts')).toContainText('Free');
  await page.getByTestId('reschedule-submit').dblclick();
  await page.getByTestId('payment-reschedule-successful-done-button').click();
  await expect(payment).toContainText('Rescheduled');
});

test('an order is split on the checkout page, also after a first look at it', async ({ page }) => {
  await openOrder(page, 'Harvest & Hearth');
  await page.getByTestId('pay-later-button').click();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByText('Your order wasn’t split')).toBeVisible();
  await page.getByRole('button', { name: 'Done' }).click();

  await page.getByTestId('pay-later-button').click();
  await page.frameLocator('iframe').getByRole('button').click();
  await expect(page.getByText('Your $216.00 order is split into 4 payments')).toBeVisible();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByTestId('order-payment')).toHaveCount(4);
});
