/*
 * Shops in stores whose pages open over the app, from filling a cart to finding the order. Most
 * tests share one path: the cart is filled, the pay button opens a sheet over the store's page, an
 * amount is agreed to on the service's page, and the card is filled into the store's form.
 * Variations try discount codes, lose the connection, begin as a guest, or switch server options
 * for gift cards and for the checkout as a page. The app's own controls are found on the page
 * itself, and the store's through site(page), whose last match is the page on top.
 */
import type { Page } from '@playwright/test';
import type { Order } from '@/features/paying/orders/model/types';
import { expectNoFaults } from './everyScreen/faults';
import { CODE, expect, openOrders, PIN, shoppers, signInToShop, test, typeCode } from './fixtures';
import { typeFirstCard } from './firstCard';
import { fillCart, leaveStore, site } from './inAppBrowser';
import { ask } from './orders';

/**
 * Exact applies to plain names alone. A pattern matches anywhere in the name, which is why callers
 * anchor theirs with ^ where it matters.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** From the shop's rows, which are drawn when they come near. */
async function openStore(page: Page, name: string): Promise<void> {
  // The button's name starts with the store's and may go on after it. The name becomes part of a
  // pattern, so signs with a meaning there would need escaping.
  const store = button(page, new RegExp(`^${name}`)).first();
  await expect(async () => {
    // Scrolls only while no such button exists, since count answers at once without waiting. A
    // store that is already drawn is left where it is, and the click below brings it into view.
    if (!(await store.count()))
      await page.getByTestId('shop-sections').evaluate((list) => list.scrollBy(0, 400));
    await expect(store).toBeVisible({ timeout: 250 });
  }).toPass({ intervals: [0] });
  await store.click();
}

/**
 * Opens the sheet over a store's page. Where that sheet already shows a card, a second press leads
 * on to the amount for a new one.
 */
const payWith = (page: Page) => page.getByTestId('pay-with-button').click();
/** On the service's page, which lies over the store's. */
const agree = (page: Page) => site(page).last().locator('#pay').click();

/**
 * Returns as soon as the trial has begun, not when it is over, so callers wait for the outcome
 * they expect. The cart has to be filled, as the offer of codes appears after that.
 */
async function tryCodes(page: Page): Promise<void> {
  await expect(page.getByText('We have codes for this store')).toBeVisible();
  await button(page, 'Apply').click();
  await expect(page.getByText('Trying codes for you')).toBeVisible();
}

test('a shopper saves with a code, pays with a single-use card, and finds the order', async ({ page }) => {
  await signInToShop(page, shoppers.ben);
  const spendingPower = page.getByTestId('spending-power-tile');
  // Waits for an amount to be shown, because the next line reads the text once and would take
  // whatever stands there.
  await expect(spendingPower).toContainText('$');
  const powerBefore = (await spendingPower.textContent()) ?? '';
  await fillCart(page, 'Pixel & Pine', 'Fieldstone Pocket Speaker, Moss');
  await tryCodes(page);
  await expect(page.getByText('You saved $4.90')).toBeVisible();
  await button(page, 'Continue').click();
  // The trial's sheet has to be gone before the store's fields can be used.
  await expect(page.getByTestId('coupon-progress')).toBeHidden();

  const shop = site(page);
  // The offer to fill in contact details comes up once a field of that kind has the focus.
  await shop.getByLabel('Email').click();
  await button(page, 'Fill in my contact details').click();
  await expect(shop.getByLabel('Email')).toHaveValue(/@/);
  await page.getByTestId('pay-with-button').click();
  await button(page, 'Autofill').click();
  // This field is filled last, so once it holds something the rest of the card is in place and the
  // order can be placed.
  await expect(shop.getByLabel('Security code')).not.toHaveValue('');
  await shop.getByRole('button', { name: 'Place order' }).click();
  await expect(shop.getByText('Thank you!')).toBeVisible();
  // The card is used up.
  await expect(page.getByText('$125.00 to spend with this card')).toBeHidden();

  await page.getByTestId('close-browser').click();
  await button(page, 'Leave').click();
  await button(page, 'Go back').click();
  // The purchase took less than the amount that was set aside for it.
  await expect(spendingPower).not.toHaveText(powerBefore);
  await openOrders(page);
  await button(page, /Pixel & Pine/)
    .first()
    .click();
  await expect(page.getByTestId('order-details-header').getByText('$50.05')).toBeVisible();
  await expect(page.getByText('Payment 2 of 4')).toBeVisible();
});

test.describe('in Canada', () => {
  // The app speaks English here while the store writes French, so the totals have to be read in
  // the store's notation and not the app's.
  test.use({ locale: 'en-CA' });

  test('the best of several codes is left, though each reloads the page and totals are French', async ({
    page,
  }) => {
    await signInToShop(page, shoppers.chloe);
    await fillCart(page, 'Érable & Cie', 'Le classique');
    await tryCodes(page);
    // Takes longer than the usual wait, as the store's page loads again for each code.
    await expect(page.getByText('You saved $9.00')).toBeVisible({ timeout: 30_000 });
    await expect(site(page).getByText('Appliqué : ERABLE20')).toBeVisible();
    // French puts a comma before the cents and a space before the dollar sign. That space is often
    // a non-breaking one, which \s matches and a plain space in the pattern would not.
    await expect(site(page).locator('[data-total]')).toHaveText(/^41,95\s\$$/);
  });
});

test('a trial that is closed types no further code', async ({ page }) => {
  await signInToShop(page, shoppers.ben);
  const typed: string[] = [];
  // Notes the code from each checkout address that carries one: /checkout?code=KETTLE15 adds
  // KETTLE15, while an address without a code gives null and is skipped. Listening starts before
  // the cart is filled, so the first code can't be missed.
  page.on('request', (request) => {
    const code = new URL(request.url()).searchParams.get('code');
    if (code && request.url().includes('/checkout')) typed.push(code);
  });
  await fillCart(page, 'Kettle Creek Home', 'Marina Table Lamp, Midnight');
  await tryCodes(page);
  // Closes the trial only once the first code has gone out; sooner, there would be no running
  // trial to stop.
  await expect.poll(() => typed).toEqual(['KETTLE15']);
  await page.getByTestId('coupon-progress').getByRole('button', { name: 'Close' }).click();
  // A request that doesn't come can't be waited for, so a fixed pause gives the next code time to
  // be sent before the list is compared again.
  await page.waitForTimeout(6000);
  expect(typed).toEqual(['KETTLE15']);
});

test('a trial that loses the page doesn’t speak of the best price', async ({ page, context }) => {
  await signInToShop(page, shoppers.ben);
  await fillCart(page, 'Kettle Creek Home', 'Marina Table Lamp, Midnight');
  await tryCodes(page);
  // Cuts the line while codes are being tried, so the trial can't finish and has to end with a
  // message instead of a saving.
  await context.setOffline(true);
  await expect(page.getByText('We couldn’t check this store’s codes')).toBeVisible({ timeout: 30_000 });
});

test('a card is made for the total, filled in, and the order is paid in four', async ({ page }) => {
  // Triples the time limit, as this test goes through a whole purchase with long waits in it.
  test.slow();
  await signInToShop(page, shoppers.ben);
  await fillCart(page, 'Pixel & Pine', 'Harbor Headphones, Plum');
  // Read from the store's own page, then used as the expected amount in the app, on the new card
  // and in the order.
  const total = (await site(page).locator('[data-total]').textContent()) ?? '';

  // There is a card already, for another amount.
  await payWith(page);
  await expect(page.getByText('$125.00 to spend with this card')).toBeVisible();
  await expectNoFaults(page, 'the cards over a store’s page');
  // Passes over the card that exists and asks for another one.
  await payWith(page);
  // The amount is already filled in and has to equal the store's total to the cent, written the
  // same way.
  await expect(page.getByTestId('currency-input')).toHaveValue(total);
  await button(page, 'Continue').click();
  await agree(page);

  await expect(page.getByText(`${total} to spend with this card`)).toBeVisible({ timeout: 15_000 });
  await button(page, 'Autofill').click();
  // A 4 and 15 more digits make the 16 of a card number. Just the form is checked, since a new
  // card's number isn't known beforehand.
  await expect(site(page).getByLabel('Card number')).toHaveValue(/^4\d{15}$/);
  // Filled last: until then each field takes the focus in its turn.
  await expect(site(page).getByLabel('Security code')).toHaveValue(/^\d{3}$/);
  await site(page).getByLabel('Email').click();
  await button(page, 'Fill in my contact details').click();
  await site(page).getByRole('button', { name: 'Place order' }).click();
  await expect(site(page).getByText('Thank you!')).toBeVisible();

  await page.getByTestId('close-browser').click();
  await button(page, 'Leave').click();
  await openOrders(page);
  await page.getByTestId('order-row').filter({ hasText: 'Pixel & Pine' }).first().click();
  await expect(page.getByTestId('order-payment')).toHaveCount(4);
  // Asks the back end directly, with a large page so that the new order isn't cut off by older
  // ones.
  const { orders } = await ask<{ orders: Order[] }>(page, '/v2/users/me/orders?per_page=100');
  // "$19.99" becomes 19.99 and then 1999. Without rounding the product would be 1998.9999999999998
  // and equal no whole number of cents.
  const cents = Math.round(Number(total.replace('$', '')) * 100);
  // Exactly one: none would mean that the order was lost, and two that it was made twice.
  expect(orders.filter((order) => order.total_amount_in_cents === cents)).toHaveLength(1);
});

test('a store that refuses an order leaves its form as it was filled in', async ({ page }) => {
  // Opens the store's page by itself, without the app around it, so its fields are found on the
  // page directly.
  await page.goto('/pages/stores/wren-willow/cart?add=8');
  await page.getByRole('link', { name: 'Check out' }).click();
  await page.getByLabel('Credit or debit card').click();
  await page.getByLabel('Card number').fill('4000001234562048');

  await button(page, 'Place order').click();
  await expect(page.getByRole('alert')).toHaveText('Please fill in every field.');
  // The form isn't touched between the two presses. Only the broken request turns the complaint
  // about empty fields into the general message.
  await page.route('**/orders?*', (route) => route.abort());
  await button(page, 'Place order').click();
  await expect(page.getByRole('alert')).toHaveText(/^Something went wrong/);
  // Neither refusal may reload or clear the form.
  await expect(page.getByLabel('Card number')).toHaveValue('4000001234562048');
});

test('who has everything approved pays with that, also at the next visit', async ({ page }) => {
  await signInToShop(page, shoppers.rosa);
  await fillCart(page, 'Pixel & Pine', 'Fieldstone Pocket Speaker, Moss');
  await payWith(page);
  await button(page, 'Request an amount').click();
  await page.getByTestId('currency-input').fill('$600');
  await button(page, 'Continue').click();
  await agree(page);
  await expect(page.getByText('$600.00')).toBeVisible({ timeout: 20_000 });

  // Loads the app anew, so the approved amount can't come from what the earlier page held in
  // memory.
  await page.goto('/orders');
  await fillCart(page, 'Kettle Creek Home', 'Marina Table Lamp, Midnight');
  await payWith(page);
  // The second store differs from the first, which shows that the amount isn't tied to where it
  // was requested.
  await expect(page.getByRole('dialog')).toContainText('$600.00');
  await expect(button(page, 'Fill in at checkout')).toBeVisible();
});

test('a newcomer buys at the first store that the shop shows', async ({ page }) => {
  test.slow();
  await signInToShop(page, shoppers.dan);
  await page.getByTestId('carousel-featured').getByRole('button').first().click();
  await site(page).locator('.item').first().click();
  await site(page).getByRole('link', { name: 'Add to cart' }).click();
  await site(page).getByRole('link', { name: 'Check out' }).click();
  // The first press leads a newcomer to adding a card of their own; the one after Done gets to the
  // payment itself.
  await payWith(page);
  await typeFirstCard(page);
  await button(page, 'Done').click();
  await payWith(page);
  await button(page, 'Request an amount').click();
  // The proposed amount is taken as it stands.
  await button(page, 'Continue').click();
  await agree(page);
  // The button appears once the new card is ready, hence the longer wait.
  await button(page, 'Autofill').click({ timeout: 20_000 });
  await expect(site(page).getByLabel('Security code')).toHaveValue(/^\d{3}$/);
  await site(page).getByLabel('Email').click();
  await button(page, 'Fill in my contact details').click();
  await site(page).getByRole('button', { name: 'Place order' }).click();
  await expect(site(page).getByText('Thank you!')).toBeVisible();

  await leaveStore(page);
  await openOrders(page);
  // A single purchase gives three rows, so the list counts payments and not orders.
  await expect(page.getByTestId('order-row').filter({ hasText: 'Northfold Outfitters' })).toHaveCount(3);
  // One payment for each stretch of two weeks.
  for (const place of [1, 2, 3])
    await expect(page.getByTestId('total-amount-due-title').nth(place)).toHaveText(/^\$[1-9]/);
});

test('a guest is asked to sign in at “Pay with”, and stays on the store’s page', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('continue-as-guest-button').click();
  await page.getByTestId('shopTab').click();
  await openStore(page, 'Kettle Creek Home');
  await site(page).locator('.item').first().click();
  await payWith(page);
  const sheet = page.getByTestId('modal-host');
  await sheet.getByRole('button', { name: 'Continue' }).click();
  await sheet.getByTestId('phoneInput').fill(shoppers.ben);
  await sheet.getByTestId('verifyPhoneSubmit').click();
  await typeCode(page, CODE);
  await sheet.getByTestId('pinInput').fill(PIN);
  await expect(sheet).toHaveCount(0);
  // The item's page is still there after the sign-in, so the shopper hasn't lost their place in
  // the store.
  await expect(site(page).locator('#add-to-cart')).toBeVisible();
  await payWith(page);
  await expect(page.getByText('$125.00 to spend with this card')).toBeVisible();
});

test.describe('a premium member without single-use cards', () => {
  // The page may read the clipboard only with these permissions, and the test compares what was
  // copied by reading it back.
  test.use({
    serverOptions: { giftCardAfterMs: 1000, cohorts: { on_demand_vc: false } },
    permissions: ['clipboard-read', 'clipboard-write'],
  });

  test('buys a gift card over the store’s page, and copies its number and PIN', async ({ page }) => {
    test.slow();
    await signInToShop(page, shoppers.ben);
    await openStore(page, 'Juniper Skin');
    await button(page, 'Continue').click();
    await expect(site(page).locator('.item').first()).toBeVisible();
    await payWith(page);
    await button(page, 'Continue').click();
    await page.getByTestId('currency-input').fill('$30');
    await page.getByRole('checkbox').click();
    await button(page, 'Continue').click();
    await agree(page);
    await button(page, 'Done').click({ timeout: 20_000 });

    await payWith(page);
    await button(page, 'View Gift cards').click();
    // Run again at each poll, because copying finishes some time after the press.
    const copied = () => page.evaluate(() => navigator.clipboard.readText());
    await button(page, /^Card number/).click();
    await expect.poll(copied).toMatch(/^\d{16}$/);
    // The card number is still on the clipboard at first. Its 16 digits can't match the four of a
    // PIN, so the check passes only after the second copy.
    await button(page, /^PIN/).click();
    await expect.poll(copied).toMatch(/^\d{4}$/);
  });
});

test.describe('with the checkout as a page', () => {
  test.use({ serverOptions: { cohorts: { native_pr_checkout_test: false } } });

  test('a shopper joins a store’s plan on the way, and fills in the lasting card there', async ({ page }) => {
    test.slow();
    await signInToShop(page, shoppers.ava);
    // The pattern takes an item by the dollar sign in its text instead of by its name.
    await fillCart(page, 'Copperline Kitchen', /\$/);
    await payWith(page);
    await page.getByRole('checkbox').click();
    await page.getByTestId('joinPlanButton').click();
    await button(page, 'Let’s go').click();

    await expect(page.getByText('How much will you spend at Copperline Kitchen?')).toBeVisible();
    await button(page, 'Continue').click();
    await agree(page);
    await button(page, 'Autofill').click();
    // The lasting card has a known number, so it is compared in full, where a single-use card is
    // checked by its form.
    await expect(site(page).getByLabel('Card number')).toHaveValue('4000001234562048');
  });
});
