/*
 * Moves payments to other days and splits an order into payments, starting each time from an
 * opened order. The sheets replace one another inside `modal-host`, so the tests look there for
 * the current step and check that going back or leaving doesn't pile them up. Double presses on
 * the main buttons show that a hasty shopper gets the same result as a careful one.
 */
import { expect, shoppers, signIn, test } from './fixtures';
import { site } from './inAppBrowser';
import { openOrder, pressAnotherDay } from './orders';

test.beforeEach(({ page }) => signIn(page, shoppers.ava));

test('a payment goes to another day, and the order shows it', async ({ page }) => {
  await openOrder(page, 'Northfold Outfitters');
  const payment = page.getByTestId('order-payment').nth(1);
  // If both presses opened a sheet, the next step would find two buttons to continue with, and
  // Playwright refuses to click when a locator matches more than one element.
  await payment.getByTestId('reschedule-payment-2-button').dblclick();
  const sheet = page.getByTestId('modal-host');
  // No other day has been chosen yet, so continuing gives an alert and the calendar stays open for
  // the choice below.
  await sheet.getByTestId('reschedule-date-continue').click();
  await expect(sheet.getByRole('alert')).toBeVisible();
  await pressAnotherDay(page, payment);
  await sheet.getByTestId('reschedule-date-continue').click();
  await expect(page.getByTestId('move-amounts')).toContainText('Free');
  await page.getByTestId('reschedule-submit').dblclick();
  await page.getByTestId('payment-reschedule-successful-done-button').click();
  await expect(payment).toContainText('Rescheduled');
});

test('each sheet leads back to the one before it', async ({ page }) => {
  await openOrder(page, 'Northfold Outfitters');
  await page.getByTestId('make-a-payment').click();
  const sheet = page.getByTestId('modal-host');
  // No payment is chosen here either: the alert appears in the same sheet, which can still be used
  // to reschedule.
  await sheet.getByTestId('continue-with-payment-button').dblclick();
  await expect(sheet.getByRole('alert')).toBeVisible();
  await sheet.getByRole('button', { name: 'Reschedule' }).click();
  await sheet.getByTestId('reschedule-payment-3').click();
  await sheet.getByTestId('reschedule-select-continue').click();
  await expect(sheet.getByTestId('reschedule-date-continue')).toBeVisible();
  // While one sheet gives way to another, both can be in the document for a moment, and the last
  // one is pressed. The count of 1 below shows that the other has gone.
  const back = () => sheet.last().getByRole('button', { name: 'Back' }).click();
  await back();
  await expect(sheet.getByTestId('reschedule-select-continue')).toBeVisible();
  await expect(sheet).toHaveCount(1);
  await back();
  await expect(sheet.getByTestId('continue-with-payment-button')).toBeVisible();
});

test('who doesn’t want the plan that moves payments can still pay', async ({ page }) => {
  // Nothing of any order can be moved.
  await page.route('**/v2/users/me/orders/*', async (route) => {
    const answer = await route.fetch();
    // Works on the text of the answer, so it reaches every payment however deeply it lies in the
    // order. The route has to be in place before the order is opened, or the order would be
    // fetched unchanged.
    const text = (await answer.text()).replaceAll('"can_be_rescheduled":true', '"can_be_rescheduled":false');
    await route.fulfill({ response: answer, body: text });
  });
  await openOrder(page, 'Northfold Outfitters');
  await page.getByTestId('make-a-payment').click();
  const sheet = page.getByTestId('modal-host');
  await sheet.getByRole('button', { name: 'Reschedule' }).click();
  // Turning the plan down leads back to a sheet with the same Reschedule button, so the offer can
  // be opened again and taken.
  await sheet.getByRole('button', { name: 'No thanks' }).click();
  await sheet.getByRole('button', { name: 'Reschedule' }).click();
  await sheet.getByRole('button', { name: 'Unlock Premium' }).click();
  await expect(page).toHaveURL(/premium/);
  await expect(sheet).toHaveCount(0);
});

test('an order is split on the checkout page, also after a first look at it', async ({ page }) => {
  await openOrder(page, 'Harvest & Hearth');
  await page.getByTestId('pay-later-button').click();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByText('Your order wasn’t split')).toBeVisible();
  await page.getByRole('button', { name: 'Done' }).click();

  await page.getByTestId('pay-later-button').click();
  // `site` finds the frame only once the app takes presses. The first look was closed without
  // splitting, and the second has to work all the same.
  await site(page).getByRole('button').click();
  await expect(page.getByText('Your $216.00 order is split into 4 payments')).toBeVisible();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByTestId('order-payment')).toHaveCount(4);
});
