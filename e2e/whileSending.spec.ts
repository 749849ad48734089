/*
 * Checks that a shopper who is interrupted while something is being sent still hears how it ended.
 * Each test holds back the request, presses the button that sends it, and then opens a pushed
 * message or leaves the screen. After the request is released, the outcome has to appear. Where a
 * message was opened, its page comes last. The hold must be in place before the press, or the
 * answer could arrive before the interruption.
 */
import type { Page } from '@playwright/test';
import { expect, holdRequests, shoppers, signInToShop, test } from './fixtures';
import { site } from './inAppBrowser';
import { push } from './push';

/**
 * Screens and sheets can lie over each other with buttons of the same name, so the last visible
 * match is taken.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last();

/** A tapped message that leads to the payment methods. */
const openMessage = (page: Page) =>
  push(page, { data: { link: 'https://www.vorpla.example/customer/payment-methods' } });
/**
 * The message links to /customer/payment-methods, and the app shows that page at its own address
 * under /account.
 */
const arrive = (page: Page) => expect(page).toHaveURL(/\/account\/payment-methods$/);

test('a message that is opened while a sheet sends waits until the shopper knows the outcome', async ({
  page,
}) => {
  await signInToShop(page, shoppers.ava);
  await page.goto('/account/spend?promo=VORPL-AGOOD-00010');
  const answer = await holdRequests(page, /create-using-promo-code/);
  await button(page, 'Redeem').click();
  await openMessage(page);
  // Longer than a message that doesn't wait takes.
  await page.waitForTimeout(1000);
  answer();
  await expect(page.getByText('$10.00 is yours to spend.')).toBeVisible();
  // Checked after the outcome: the message is delayed, not lost.
  await arrive(page);
});

test('who leaves while a plan is being joined hears that it has started', async ({ page }) => {
  await signInToShop(page, shoppers.ava);
  await page.goto('/plans/join');
  // Limited to POST, so that merely reading the subscription isn't held up.
  const answer = await holdRequests(page, /\/subscription$/, { method: 'POST' });
  await page.getByTestId('joinPlanButton').click();
  await openMessage(page);
  await button(page, 'Close').click();
  // Makes sure that the shopper has left before the answer is released.
  await expect(page.getByTestId('joinPlanButton')).toHaveCount(0);
  answer();
  await expect(page.getByText('Your plan has started')).toBeVisible();
  await arrive(page);
});

test.describe('who goes back', () => {
  test.use({ serverOptions: { cohorts: { vorpla_premium_member: true } } });
  test.beforeEach(({ page }) => signInToShop(page, shoppers.ava));

  /** Holds back the request that a press sends, and answers how to wait for it. */
  const hold = async (page: Page, method: string, address: RegExp) => ({
    answer: await holdRequests(page, address, { method }),
    isSent: page.waitForRequest((request) => request.method() === method && address.test(request.url())),
  });

  // Each row gives a test its title, the address, the buttons to press in order, the method and
  // address of the request to hold, and the text that tells the outcome. The last button is the
  // one that sends: "Redeem now" follows "Redeem $…".
  for (const [what, address, presses, method, sends, said] of [
    [
      'while points are redeemed',
      '/account/rewards',
      [/^Redeem \$/, 'Redeem now'],
      'POST',
      /redemptions\/redeem/,
      /is now in your Vorpla Spend/,
    ],
    [
      'while a plan is ended',
      '/plans/premium/manage',
      ['Cancel membership'],
      'DELETE',
      /\/subscription/,
      /^Your plan is canceled/,
    ],
  ] as const)
    test(`${what} hears of it`, async ({ page }) => {
      await page.goto(address);
      // Awaiting this sets up the hold but doesn't wait for the request: isSent comes back as a
      // promise inside the object, already listening before the first press.
      const { answer, isSent } = await hold(page, method, sends);
      for (const name of presses) await button(page, name).click();
      // Going back before the request has left would test a cancelled press, not an unfinished
      // one.
      await isSent;
      await button(page, 'Back').click();
      await expect(page).not.toHaveURL(new RegExp(`${address}$`));
      answer();
      await expect(page.getByText(said)).toBeVisible();
    });

  test('while a credit is moved to the balance hears of it', async ({ page }) => {
    await page.getByTestId('accountTab').click();
    await button(page, 'Vorpla Spend').click();
    await button(page, /^Saltmarsh Surf/).click();
    await page.getByRole('link', { name: 'Move it to my balance' }).click();
    const { answer, isSent } = await hold(page, 'POST', /convert/);
    await button(page, 'Move $7.50').click();
    await isSent;
    // The sheet holds the shopper, but not the browser's own button.
    await page.evaluate(() => history.back());
    await expect(page).toHaveURL(/\/account$/);
    answer();
    await expect(page.getByText('It’s in your balance now')).toBeVisible();
  });
});

test('a message that is opened while a checkout pays takes nobody away from it', async ({ page }) => {
  await signInToShop(page, shoppers.ben);
  await page.goto('/virtual-card');
  await button(page, 'Shop online').click();
  await button(page, /Create a single-use card/).click();
  await page.getByTestId('currency-input').fill('$64.00');
  await button(page, 'Continue').click();
  // Held only now, when the amount is entered and the pay press is the next step.
  const answer = await holdRequests(page, '**/pages/checkout/*/pay');
  await site(page).getByRole('button').click();
  await openMessage(page);
  await expect(site(page).getByText('One moment…')).toBeVisible();
  // Gives a message that wrongly doesn't wait the time to take the shopper away before the answer
  // comes.
  await page.waitForTimeout(1000);
  answer();
  // The new card has to be seen before the message's page takes over.
  await expect(page.getByRole('dialog')).toContainText(/4000 0012 3456 \d{4}/);
  await arrive(page);
});

test('a message that is opened while the app’s own checkout decides waits for the order', async ({
  page,
}) => {
  await signInToShop(page, shoppers.ava);
  await page.getByTestId('vorplaCardTab').click();
  await button(page, 'Request an amount').click();
  await page.getByTestId('currency-input').fill('$60.00');
  await button(page, 'Continue').click();
  await page.getByTestId('agreements-checkbox').click();
  const answer = await holdRequests(page, /decide-auth/);
  await page.getByTestId('complete-order-btn').click();
  await openMessage(page);
  await page.waitForTimeout(1000);
  answer();
  // The $60.00 was already typed in during the checkout, so the amount counts as an outcome only
  // after the checkout's button has gone.
  await expect(page.getByTestId('complete-order-btn')).toBeHidden();
  await expect(page.getByText('$60.00').filter({ visible: true }).first()).toBeVisible();
  await arrive(page);
});
