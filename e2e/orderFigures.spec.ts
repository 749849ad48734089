/*
 * Compares the amounts that the screens show with what the back end has booked, to the cent.
 * Screen texts go through amountsIn and the back end's figures come from ask, so both sides are
 * plain numbers whatever the locale. Screens that may still be loading are polled, while the
 * booked figures are read once, after the step that changes them. The other two tests follow a
 * long list through a lost request, and a purchase that costs less than was approved.
 */
import type { Locator, Page, Route } from '@playwright/test';
import type { Order, OrderTotals, PaymentDetail } from '@/features/paying/orders/model/types';
import { expect, openOrders, shoppers, signIn, signInToShop, test } from './fixtures';
import { fillCart, leaveStore, site } from './inAppBrowser';
import { ask, openOrder, readBalance, startPaying } from './orders';

// Triples the time limit of the tests in this file, which walk through many screens.
test.slow();

/** The amounts of a text, in cents: "$1,554.62" and "1 554,62 $" are the same. */
const amountsIn = async (place: Locator) =>
  [...(await place.innerText()).matchAll(/\d[\d\s,.]*[.,]\d\d\b/g)].map(([text]) =>
    Number(text.replace(/\D/g, '')),
  );
/**
 * Undefined when the text has no amount. Bare numbers such as the "2 of 4" of an instalment don't
 * count, as two decimals are needed. Two amounts need a currency sign or a word between them:
 * "50.00 20.00" would be read as one number.
 */
const lastAmountIn = async (place: Locator) => (await amountsIn(place)).at(-1);

const summary = (page: Page) => page.getByTestId('order-summary').filter({ visible: true });
const totalDue = (page: Page) => page.getByTestId('total-amount-due-title').first();

/**
 * Leaves the list on the filter for all orders. Whoever reads the total due afterwards has to go
 * back to the upcoming payments first.
 */
async function rowOf(page: Page, store: string): Promise<Locator> {
  await page.getByTestId('orders-filter-all').click();
  const row = page.getByTestId('order-row').filter({ hasText: store }).first();
  await expect(row).toBeVisible();
  return row;
}

const cases = [
  { name: 'Ava', phone: shoppers.ava, store: 'Northfold Outfitters', locale: 'en-US' },
  { name: 'Ben', phone: shoppers.ben, store: 'Cinder Cycles', locale: 'en-US' },
  { name: 'Chloé', phone: shoppers.chloe, store: 'Lac Bleu Plein Air', locale: 'fr-CA' },
];
// One group for each shopper, because the locale is set for a group and not inside a test.
for (const { name, phone, store, locale } of cases)
  test.describe(name, () => {
    test.use({ locale });

    test('reads the same of a payment in the list, the order, the receipt and the books', async ({
      page,
    }) => {
      await signIn(page, phone);
      const booked = () => ask<OrderTotals>(page, '/v2/users/me/order-totals');
      const { total_in_cents: owed } = await booked();
      await expect.poll(() => amountsIn(totalDue(page))).toEqual([owed]);
      const listed = await lastAmountIn(await rowOf(page, store));
      const uuid = await openOrder(page, store);
      const read = () => ask<Order>(page, `/v2/users/me/orders/${uuid}`);
      const before = await read();
      expect(listed).toBe(before.unpaid_amount_in_cents);
      await expect.poll(() => lastAmountIn(summary(page))).toBe(listed);

      await startPaying(page, 2);
      // Read before the press, since the receipt then takes the place of this page.
      const charge = await lastAmountIn(page.getByTestId('confirm-payment'));
      await page.getByTestId('confirm-payment').click();
      await expect.poll(() => lastAmountIn(page.getByTestId('payment-receipt'))).toBe(charge);
      await page.getByTestId('payment-success-done').click();

      const after = await read();
      // The second instalment, the one just paid: startPaying went up to 2 and the first was paid
      // before.
      const paid = after.payment_details[1];
      expect(paid.payment_amount_in_cents + paid.fee_amount_in_cents).toBe(charge);
      // The fee is part of the charge but not of the debt. With an instalment of 46.15 and a fee
      // of 1.00, say, the charge is 47.15 and the order goes down by 46.15.
      const left = before.unpaid_amount_in_cents - paid.payment_amount_in_cents;
      expect(after.unpaid_amount_in_cents).toBe(left);
      await expect.poll(() => lastAmountIn(summary(page))).toBe(left);
      await openOrders(page);
      // Each try presses the filter and finds the row again, so a list that is loaded anew in the
      // meantime does no harm.
      await expect.poll(async () => lastAmountIn(await rowOf(page, store))).toBe(left);
      await page.getByTestId('orders-filter-upcoming-payments').click();
      const dueNow = owed - paid.payment_amount_in_cents;
      await expect.poll(() => amountsIn(totalDue(page))).toEqual([dueNow]);
      expect((await booked()).total_in_cents).toBe(dueNow);
    });
  });

test('every upcoming payment is listed, wherever the shopper was while the list loaded', async ({ page }) => {
  await signIn(page, shoppers.ava);
  const { upcoming_payments: owed } = await ask<{ upcoming_payments: PaymentDetail[] }>(
    page,
    '/v1/shopper/upcoming-payments?per_page=100&page=1',
  );
  // The last of the payments, taken from one large page, is the row that appears only if every
  // smaller page has arrived in the app. The list must not be empty.
  const { merchant_name, installment_number } = owed.at(-1)!;
  const slowly = (end: 'abort' | 'continue') => async (route: Route) => {
    await new Promise((resolve) => setTimeout(resolve, 300));
    await route[end]();
  };
  await page.route(/upcoming-payments/, slowly('continue'));
  // Routes set later are tried first, so the first request that matches is held for 300 ms and
  // dropped. After that one time, the route above lets the repeated request through.
  await page.route(/upcoming-payments.*page=2/, slowly('abort'), { times: 1 });
  const lost = page.waitForEvent('requestfailed', (request) => /page=2/.test(request.url()));
  await page.reload();
  await page.waitForRequest(/upcoming-payments.*page=2/);
  // The tab is changed while the second page is still held, so the request fails when the list is
  // out of sight.
  await page.getByTestId('accountTab').click();
  await lost;
  await openOrders(page);
  // The text is built with "th", so the last payment has to be one such as the 4th, not a 1st, 2nd
  // or 3rd.
  const lastRow = page
    .getByTestId('order-row')
    .filter({ hasText: merchant_name })
    .filter({ hasText: `${installment_number}th payment` });
  // The wheel turns whatever is under the mouse, so the mouse has to be over the list first.
  await page.getByTestId('orders-list').hover();
  // The first turns of the wheel come while the list is loaded anew.
  await expect(async () => {
    await page.mouse.wheel(0, 4000);
    // The short limit gives the loop many turns of the wheel within its ten seconds. Each can
    // bring in more rows.
    await expect(lastRow).toBeInViewport({ timeout: 200 });
  }).toPass({ timeout: 10_000 });
});

test('who buys for less than was approved gets back only the credit that is left', async ({ page }) => {
  const button = (name: string) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
  await signInToShop(page, shoppers.ava);
  await page.getByTestId('vorplaCardTab').click();
  await button('Request an amount').click();
  await page.getByTestId('currency-input').fill('80.00');
  await button('Continue').click();
  await page.getByTestId('vorpla-spend-toggle').click();
  await page.getByTestId('vorpla-balance-toggle').click();
  await page.getByTestId('agreements-checkbox').click();
  await page.getByTestId('complete-order-btn').click();
  // The button goes once the request is through. The balance below is read a single time and would
  // be too early without this wait.
  await expect(page.getByTestId('complete-order-btn')).toBeHidden();
  expect(await readBalance(page)).toBe(0);

  await fillCart(page, 'Wren & Willow', /\$52\.00/);
  await page.getByTestId('pay-with-button').click();
  await button('Fill in at checkout').click();
  // Waits until the app has filled in the card before the other fields are typed, so the two don't
  // get in each other's way.
  await expect(site(page).getByLabel('Security code')).toHaveValue(/^\d{3}$/);
  await site(page).getByLabel('Email or phone').fill('ava@example.com');
  await site(page).getByLabel('Last name').fill('Reed');
  await site(page).getByRole('button', { name: 'Place order' }).click();
  await expect(site(page).getByText('Thank you!')).toBeVisible();
  await leaveStore(page);

  await openOrders(page);
  await openOrder(page, 'Wren & Willow');
  await expect.poll(() => amountsIn(summary(page))).toEqual([5795, 0, 5795, 5795, 0, 0]);
  // The order of 57.95 is made up of 12.50 and of 45.45 from the stored balance.
  await expect.poll(() => amountsIn(page.getByTestId('order-total'))).toEqual([1250, 4545]);

  await page.getByTestId('vorplaCardTab').click();
  // 80.00 was approved and 57.95 spent, which leaves 22.05 to cancel.
  await button('Cancel $22.05').click();
  await button('Yes, cancel it').click();
  // The balance was 48.20 before and 45.45 of it was spent, so 2.75 comes back and not the whole
  // 22.05.
  await expect.poll(() => readBalance(page)).toBe(4820 - 4545);
});
