/*
 * Buys, sends and looks up gift cards as one shopper, with the back end set to issue a card after
 * a second. A purchase goes through openStore, the amount and the confirmation to pay, which
 * clicks inside the embedded checkout; presents share fillGiftForm. The tests cover the ways that
 * fail as well: an outage, a refused card, a missing picture and a lost connection. The last group
 * repeats a purchase with a flag switched off.
 */
import type { Page } from '@playwright/test';
import type { Order } from '@/features/paying/orders/model/types';
import { seedUuid } from '../server/ids';
import { expectNoFaults } from './everyScreen/faults';
import { expect, shoppers, signInToShop, test } from './fixtures';
import { site } from './inAppBrowser';
import { arrange, ask } from './orders';

// Presents go out on days in UTC: only there is the first of them always today.
test.use({ serverOptions: { giftCardAfterMs: 1000 }, timezoneId: 'UTC' });

/**
 * Playwright applies exact to text names alone: a text must match the whole name and its case,
 * while a pattern matches as it is written.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: RegExp) => page.getByRole('textbox', { name });
/**
 * Allows 20 seconds where a step waits for something that follows a payment or a reload.
 */
const issued = { timeout: 20_000 };

/**
 * Finds the store by the first six characters of its name, such as "Junipe" for Juniper Skin. The
 * name itself must be complete, because the click matches it exactly.
 */
async function openStore(page: Page, name: string) {
  await page.goto('/gift-cards');
  await page.getByText('Search gift card stores').click();
  await field(page, /Search gift card stores/).fill(name.slice(0, 6));
  // Waits until the filter has taken effect, so that the click doesn't hit a list that is about to
  // change. Petal Press is the store that must vanish, so it can't be the one to open.
  await expect(button(page, /^Petal Press/).filter({ visible: true })).toHaveCount(0);
  await button(page, name).click();
}

/**
 * Clicks inside the embedded site, so the checkout has to be opened by Confirm or Continue first.
 */
const pay = (page: Page) => site(page).locator('#pay').click();

/**
 * The two addresses differ in case alone, and the form has to accept them as the same.
 */
async function fillGiftForm(page: Page) {
  await field(page, /^Their name/).fill('Maya');
  await field(page, /^Their email/).fill('Maya@Example.com');
  await field(page, /^Confirm their email/).fill('maya@example.com');
}

test.beforeEach(async ({ page }) => {
  // Triples the time limit of the test that is about to run, this sign-in included.
  test.slow();
  await signInToShop(page, shoppers.ava);
});

test('a card is bought for the till, shows its barcode and is marked used', async ({ page }) => {
  await openStore(page, 'Juniper Skin');
  // 42 is no multiple of 5, so the amount is turned down; 45 is 9 times 5 and frees the button.
  await field(page, /Gift card amount/).fill('42');
  await expect(page.getByText('This store sells gift cards in $5.00 increments.').first()).toBeVisible();
  await expect(button(page, 'Continue')).toBeDisabled();
  await field(page, /Gift card amount/).fill('45');
  await expectNoFaults(page, 'the amount of a gift card');
  await button(page, 'Continue').click();
  await button(page, 'Confirm').click();
  await pay(page);

  await expect(page.getByTestId('display-giftcard-value')).toHaveText('$45.00', issued);
  await expect(page.getByRole('img', { name: 'Barcode' }).locator('svg')).toBeVisible();
  await expectNoFaults(page, 'a card that was just bought');
  // The wait starts before the click, since an answer that came sooner would be missed.
  const marked = page.waitForResponse(/set-status/);
  await page.getByTestId('giftcard-value-toggle').click();
  await marked;
  await expect(page.getByTestId('display-giftcard-value')).toHaveText('$0');

  const { orders } = await ask<{ orders: Order[] }>(page, '/v2/users/me/orders?per_page=100');
  // Amounts are in cents: 4500 is the $45.00 card and 1125 the quarter of it that is paid already.
  // An array in toMatchObject must have the same length, so a second order of this amount would
  // fail the test.
  expect(orders.filter((order) => order.total_amount_in_cents === 4500)).toMatchObject([
    { merchant_name: 'Juniper Skin', is_gift_card_order: true, paid_amount_in_cents: 1125 },
  ]);
});

test('a new card is sent for a later day', async ({ page }) => {
  await openStore(page, 'Puddle Parade');
  await page.getByRole('radio', { name: /Someone else/ }).click();
  await button(page, 'Continue').click();
  await expect(page.getByTestId('app-frame').getByText('Choose an amount.')).toBeVisible();
  await button(page, /Select an amount/).click();
  await page.getByText('$100.00', { exact: true }).click();
  await fillGiftForm(page);
  await button(page, /^Send on/).click();
  // The arrows are named after the months they lead to.
  await button(page, /^\w+ \d{4}$/)
    .last()
    .click();
  // The space before 15 and the comma after it pick out the day in the button's name. As the
  // calendar was moved to another month first, it doesn't matter whether the 15th of this month is
  // over.
  await button(page, / 15, \d{4}/).click();
  await button(page, 'Save').click();
  await button(page, 'Continue').click();
  await expect(page.getByText('Check your gift')).toBeVisible();
  await expectNoFaults(page, 'the review of a present');
  await button(page, 'Continue').click();
  // A checkout that doesn't load leads one step back, and its message leaves the button free.
  await site(page)
    .locator('#pay')
    .evaluate(() => location.assign('/pages/checkout/autopay'));
  await expect(page.getByText('The checkout didn’t load. Please try again.')).toBeVisible();
  await button(page, 'Continue').click();
  // Set up before paying, because nothing else is clicked to send the present: the request follows
  // the payment by itself.
  const sent = page.waitForRequest(/giftcards\/share\//, issued);
  await pay(page);

  // The address arrives in lower case although the form was given capitals. The date is checked
  // for noon on the 15th, with year and month left open, as they move with the day of the run.
  expect((await sent).postDataJSON()).toMatchObject({
    share_email: 'maya@example.com',
    share_send_date: expect.stringMatching(/-15T12:00/),
  });
  await expect(page.getByText(/Puddle Parade gift card to Maya on \w+ 15, /)).toBeVisible();
  await expectNoFaults(page, 'a present that was sent');
  await button(page, 'Done').click();
  await expect(button(page, /^Puddle Parade.*Gift amount: \$100.00.*Gifted/)).toBeVisible();
});

test('the provider is down: the shopper is warned, and may try anyway', async ({ page }) => {
  await openStore(page, 'Brightside Coffee');
  await expect(page.getByText('This store’s gift cards may be delayed')).toBeVisible();
  await expectNoFaults(page, 'the notice of an outage');
  await button(page, 'Continue').click();
  await field(page, /Gift card amount/).fill('20');
  await button(page, 'Continue').click();
  await button(page, 'Confirm').click();
  await pay(page);
  await expect(page.getByText(/This store’s gift cards aren’t available right now/)).toBeVisible();
  await button(page, 'Go back').click();
  // The failed purchase must not cost the shopper what they typed: the 20 is still in the field.
  await expect(field(page, /Gift card amount/)).toHaveValue(/^\$20/);
});

test('the card that pays is refused: no gift card comes, and the way out is back', async ({ page }) => {
  // The refusal is arranged before the store opens, for one card that is named by the id made from
  // its seed text.
  await arrange(page, '/v1/shopper/payment-method/primary-down', { token: seedUuid('ava card 0002') });
  await openStore(page, 'Lantern Row Books');
  await button(page, 'Continue').click();
  await button(page, 'Confirm').click();
  await pay(page);
  await expect(page.getByText(/We couldn’t complete this purchase/)).toBeVisible();
  await expectNoFaults(page, 'a purchase that was refused');
  await button(page, 'Close').click();
  // Nothing was typed in this test, so 25 is the amount that the form had on its own.
  await expect(field(page, /Gift card amount/)).toHaveValue(/^\$25/);
});

test('a barcode that its provider sends as a picture is drawn when the picture doesn’t come', async ({
  page,
}) => {
  const barcode = page.getByRole('img', { name: 'Barcode' });
  await page.goto(`/gift-cards/card/${seedUuid('gift card 1')}`);
  // A picture has no such height until it has loaded, so passing 40 shows that it really came.
  await expect.poll(async () => (await barcode.locator('img').boundingBox())?.height).toBeGreaterThan(40);
  // Added after the picture was seen once, so the reload shows the same card with its picture cut
  // off. The svg is what stands in for it.
  await page.route('**/barcodes/**', (route) => route.abort());
  await page.reload();
  await expect(barcode.locator('svg')).toBeVisible(issued);
});

test('a card of the wallet is found, copied and given away', async ({ page, context }) => {
  // Without this permission the browser would refuse readText further down.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await page.goto('/gift-cards?key=purchased');
  await button(page, 'Search your gift cards').click();
  await field(page, /Search your gift cards/).fill('zzz');
  await expect(page.getByText('We couldn’t find "zzz"')).toBeVisible();
  await expectNoFaults(page, 'the search of gift cards');
  // Capitals must find Lantern Row Books too, so the search can't depend on case.
  await field(page, /Search your gift cards/).fill('LANTERN');
  await button(page, /^Lantern Row Books/)
    .first()
    .click();
  await button(page, 'Copy: Card number').click();
  await expect(button(page, 'Copied: Card number')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/^\d{16}$/);

  await button(page, /Send as a gift/).click();
  await fillGiftForm(page);
  await expectNoFaults(page, 'the form of a present');
  // Without a connection the app can't tell whether the card was sent, and has to say that instead
  // of reporting a failure. After going back, the form is sent again without being filled in, so
  // it must have kept its values.
  await context.setOffline(true);
  await button(page, 'Send as a gift').click();
  await expect(page.getByText('We’re not sure yet if your gift card was sent')).toBeVisible();
  await context.setOffline(false);
  await button(page, 'Go back').click();
  await button(page, 'Send as a gift').click();
  await expect(page.getByText('We’ll email the Lantern Row Books gift card to Maya today.')).toBeVisible();
  await button(page, 'Done').click();
  await expect(button(page, /^Lantern Row Books.*Gifted/)).toBeVisible();
});

test.describe('in the first design', () => {
  // Takes the place of the whole serverOptions value above and isn't merged with it, which is why
  // the delay is given again, here as 0.
  test.use({ serverOptions: { giftCardAfterMs: 0, flags: { prodmarket_1188_g_c_rd: false } } });

  test('a store’s single value is bought after its instructions', async ({ page }) => {
    await openStore(page, 'Lantern Row Books');
    await page.getByRole('radio', { name: /In store/ }).click();
    await button(page, 'Continue').click();
    // The instructions must fill a page of their own here, with no sheet open.
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expectNoFaults(page, 'the instructions for a store’s till');
    await button(page, 'Get started').click();
    await expect(field(page, /Order total/)).toHaveValue(/^\$25/);
    await button(page, 'Continue').click();
    await button(page, 'Confirm').click();
    await pay(page);
    await expect(page.getByTestId('display-giftcard-value')).toHaveText('$25.00', issued);
    await button(page, 'Done').click();
    await expect(page.getByRole('tab', { name: 'Shop', selected: true }).first()).toBeVisible();
    await expect(page).toHaveURL(/\/gift-cards\?key=shop$/);
  });
});
