/*
 * Pays orders from start to end in the browser: with a card and the stored balance, one overdue
 * order after the other, with the bank after a refusal, and in cash. Each test starts with Ava
 * signed in. The steps to an order and to its payment page come from the shared helpers, and the
 * outcome is checked twice, on the screen and in what the back end has booked.
 */
import { expect, shoppers, signIn, test } from './fixtures';
import { openOrder, payWith, readBalance, readOrder, startPaying } from './orders';

test.beforeEach(({ page }) => signIn(page, shoppers.ava));

test('two payments are made with a card and the stored balance', async ({ page }) => {
  const order = await openOrder(page, 'Northfold Outfitters');
  expect(await readOrder(page, order)).toEqual({ paid: [1], cents: 4615 });
  await startPaying(page, 3);
  // The steps of payWith are written out here because the stored balance has to be switched on in
  // the same sheet.
  await page.getByTestId('order-payment-method').filter({ visible: true }).last().click();
  await page.getByTestId('use-stored-balance').click();
  await page.getByRole('radio', { name: /4417/ }).click();
  await page.getByTestId('continue-with-method').click();
  await expect(page.getByTestId('payment-summary')).toContainText('$45.60');
  // A double press must charge once. The receipt and the booked instalments below would show a
  // second charge.
  await page.getByTestId('confirm-payment').dblclick();
  // The balance of 48.20 goes in whole and the card pays the other 45.60 of 93.80. The "s" flag
  // lets the pattern run across lines.
  await expect(page.getByTestId('payment-receipt')).toContainText(/\$45\.60.*\$48\.20.*\$93\.80/s);
  await page.getByTestId('payment-success-done').click();
  await expect(page.getByTestId('order-payment').nth(2)).toContainText('Paid');
  expect((await readOrder(page, order)).paid).toEqual([1, 2, 3]);
  expect(await readBalance(page)).toBe(0);
});

test('who is late pays one overdue order after the other, from the note above the tabs', async ({ page }) => {
  await page.getByTestId('accountTab').click();
  await page.getByRole('alert').getByRole('button', { name: 'Pay now' }).click();
  const overdue = page.getByTestId('pay-overdue');
  // Not the list that is loaded anew by itself.
  await page.getByTestId('orders-filter-all').click();
  // The same button leads to the next overdue order once one is paid. The amount in the name of
  // the pay button tells which order it is, so the sequence is checked too.
  for (const amount of ['$28.20', '$43.00']) {
    await overdue.click();
    await page.getByRole('button', { name: `Pay ${amount}` }).click();
    await page.getByRole('button', { name: 'Done' }).click();
  }
  await expect(overdue).toHaveCount(0);
  await expect(page.getByText('$1,476.42')).toBeVisible();
});

test('a refused card takes nothing, and the bank pays instead', async ({ page }) => {
  const order = await openOrder(page, 'Kettle Creek Home');
  const before = await readOrder(page, order);
  await startPaying(page, 3);
  await payWith(page, /0002/);
  await page.getByTestId('confirm-payment').click();
  await expect(page.getByText('Nothing was charged.', { exact: false })).toBeVisible();
  await page.getByRole('button', { name: 'Go back' }).click();
  // Compared with the whole of what was read before, so neither an instalment nor an amount may
  // have changed.
  expect(await readOrder(page, order)).toEqual(before);

  await startPaying(page, 3);
  // The card was chosen for the refused attempt alone. A new attempt starts with the bank again,
  // without a choice.
  await expect(page.getByTestId('order-payment-method').last()).toContainText('6789');
  await page.getByTestId('confirm-payment').click();
  await page.getByTestId('payment-success-done').click();
  await expect(page.getByTestId('order-payment').nth(2)).toContainText('Paid');
  expect((await readOrder(page, order)).paid).toEqual([1, 2, 3]);
});

test.describe('at a store', () => {
  // Set for this group only. The test does nothing itself to hand over the cash, so the payment
  // has to be booked by the server while the barcode is open.
  test.use({ serverOptions: { cashAfterMs: 0 } });

  test('a payment is made in cash', async ({ page }) => {
    const order = await openOrder(page, 'Kettle Creek Home');
    await startPaying(page, 3);
    await payWith(page, /Cash at a store/);
    await page.getByRole('button', { name: 'Next' }).click();
    await page.getByRole('button', { name: 'Next' }).click();
    await page.getByRole('button', { name: 'Got it' }).click();
    await page.getByRole('button', { name: 'Get a barcode' }).click();
    await expect(page.getByTestId('cash-barcode')).toBeVisible();
    await page.getByTestId('payment-success-done').click();
    await expect(page.getByTestId('order-payment').nth(2)).toContainText('Paid');
    expect((await readOrder(page, order)).paid).toEqual([1, 2, 3]);
  });
});

test('a link to somebody else’s order shows nothing of it', async ({ page, browser, baseURL }) => {
  // A page made from the browser has a context of its own, so Ben's session doesn't replace Ava's
  // in the page under test.
  const other = await browser.newPage({ baseURL });
  await signIn(other, shoppers.ben);
  const order = await openOrder(other, 'Cinder Cycles');
  await other.close();

  // Ava asks for an order that exists but is Ben's. She has to get the same answer as for one that
  // can't be found.
  await page.goto(`/orders/${order}`);
  await expect(page.getByText('We can’t find this order')).toBeVisible();
  await page.getByRole('button', { name: 'See all your orders' }).click();
  await expect(page.getByTestId('order-row').first()).toBeVisible();
});
