/*
 * Follows credits from where they come from to where they can be used: codes, cashback and the
 * reward of an order. Before each test Ava is signed in and brought to her credits, and the total
 * of $32.98 has been seen. Later totals are reckoned from that sum, so a change to her credits on
 * the server changes the expected figures here as well. Several tests click twice or lose an
 * answer on purpose, to show that a credit is still counted once.
 */
import type { Page } from '@playwright/test';
import { dueInDays } from '../server/time';
import { expectNoFaults } from './everyScreen/faults';
import { expect, holdRequests, shoppers, signInToShop, test } from './fixtures';
import { site } from './inAppBrowser';
import { openOrder } from './orders';

/**
 * Keeps to what is showing, as an element can be in the page and hidden. Several matches are still
 * possible, so some callers add last().
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
const summary = (page: Page) => page.getByTestId('spend-summary').filter({ visible: true });

async function redeem(page: Page, code: string) {
  await page.getByTestId('promo-code-input').fill(code);
  // Sends the code twice in quick succession. A good code must still give one credit and its
  // message, not the complaint that it has been used.
  await page.getByTestId('redeem-promo-code-button').dblclick();
}

test.beforeEach(async ({ page }) => {
  test.slow();
  await signInToShop(page, shoppers.ava);
  await page.goto('/account/spend');
  await expect(summary(page)).toContainText('$32.98');
});

test('a code adds a credit once, and says so only for the code that did', async ({ page }) => {
  await button(page, 'Redeem a code').click();
  await redeem(page, 'nonsense');
  await expect(page.getByText(/We don’t recognize this code/)).toBeVisible();
  await redeem(page, 'VORPL-AGOOD-00010');
  await expect(page.getByText('$10.00 is yours to spend')).toBeVisible();
  await expectNoFaults(page, 'a redeemed code');
  await button(page, 'Done').dblclick();

  // The empty field shows that the form is ready for another code. The same code is then refused,
  // and the total of $42.98 is $32.98 with the $10.00 added once.
  await expect(page.getByTestId('promo-code-input')).toHaveValue('');
  await redeem(page, 'VORPL-AGOOD-00010');
  await expect(page.getByText(/This code has already been used/)).toBeVisible();
  await page.goBack();
  await expect(summary(page)).toContainText('$42.98');
  await expect(button(page, /^Promo code.*\$10\.00$/)).toBeVisible();
});

test('a code of a link whose answer is lost is found all the same', async ({ page }) => {
  await page.goto('/account/spend?promo=VORPL-AGOOD-00010');
  // The fetch lets the server do its work, and the abort then keeps the answer from the page. The
  // code is thus used up while the app sees a failure, and it must still find out that the credit
  // was given.
  await page.route(/create-using-promo-code/, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await expect(page.getByRole('textbox', { name: 'Promo Code' })).toHaveValue('VORPL-AGOOD-00010');
  await expectNoFaults(page, 'the sheet for a code');
  await button(page, 'Redeem').last().click();
  await expect(page.getByText('$10.00 is yours to spend.')).toBeVisible();
  await button(page, 'Great').click();
  await expect(summary(page)).toContainText('$42.98');
});

test('cashback moves to the balance', async ({ page }) => {
  await button(page, /^Saltmarsh Surf/).click();
  await expectNoFaults(page, 'the details of a spend');
  // Uses the key instead of a click, so the link has to work from the keyboard.
  await page.getByRole('link', { name: 'Move it to my balance' }).press('Enter');
  await expect(page.getByText(/\$7\.50 moves to your Vorpla balance/)).toBeVisible();
  await button(page, 'Move $7.50').dblclick();
  await button(page, 'See my balance').click();
  await expect(page.getByText('$55.70')).toBeVisible();
  await page.goto('/account/spend');
  // $32.98 less the $7.50 that moved. The credit itself has to be gone from the list, too.
  await expect(summary(page)).toContainText('$25.48');
  await expect(button(page, /^Saltmarsh Surf/)).toHaveCount(0);
});

test('cancelled cashback comes page by page, each once', async ({ page }) => {
  // Notes which page each request for cancelled cashback asks for, in the order they are sent.
  const asked: (string | null)[] = [];
  page.on('request', (request) => {
    const url = new URL(request.url());
    if (url.searchParams.has('only_disqualified')) asked.push(url.searchParams.get('page'));
  });
  await page.getByTestId('spend-tab-pending').click();
  await page.getByRole('link', { name: 'See canceled cashback' }).press('Enter');
  await expect(page.locator(':focus')).toHaveRole('heading');
  // Formatted as the list shows its dates, and reckoned from today, so the test doesn't age.
  const oldest = new Date(dueInDays(-164)).toLocaleDateString('en-US', { dateStyle: 'medium' });
  const last = page.getByText(oldest);
  // Scrolls again after each short look, until the oldest entry is there. One scroll might come
  // before the next page has been added to the list.
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(last).toBeVisible({ timeout: 300 });
  }).toPass();
  // Three pages in order, each asked for once, however often the wheel turned.
  expect(asked).toEqual(['1', '2', '3']);
});

test('who leaves a code on its way is told when it counts', async ({ page }) => {
  const answer = await holdRequests(page, /create-using-promo-code/);
  await button(page, 'Redeem a code').click();
  await redeem(page, 'VORPL-AGOOD-00010');
  await page.goBack();
  await page.getByTestId('ordersTab').click();
  // The answer is let go after the shopper has left the form and changed tabs, so the message must
  // come up away from where the code was typed.
  answer();
  await expect(page.getByText('$10.00 is yours to spend.')).toBeVisible();
  await button(page, 'Great').click();
  await expect(page.getByText('$10.00 is yours to spend.')).toBeHidden();
});

test('an order’s reward leads to its credit', async ({ page }) => {
  await page.getByTestId('ordersTab').click();
  await openOrder(page, 'Fern Street Shoes');
  await button(page, /\$2\.48/).click();
  await page.getByRole('link', { name: 'Vorpla Spend' }).click();
  await page.getByTestId('spend-filter-specific-stores').click();
  // The same $2.48 that the order promised is found among the credits for particular stores.
  await expect(button(page, /^At Fern Street Shoes.*\$2\.48$/)).toBeVisible();
});

test('a credit leads to its store', async ({ page }) => {
  await page.getByTestId('spend-filter-specific-stores').click();
  await button(page, /^At Northfold Outfitters/).click();
  await expectNoFaults(page, 'the store of a spend');
  await button(page, 'Shop at Northfold Outfitters').click();
  await expect(site(page).getByText('Northfold Outfitters').first()).toBeVisible();
});
