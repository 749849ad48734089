/*
 * Adds, verifies, replaces and removes the cards and bank accounts that a shopper pays with, and
 * loads and spends the balance. The tests start from the account pages, from a direct address or
 * from a guest's sign-in, and mostly end by reading the name of a method's button, which tells
 * both its last digits and what it is used for. Several leave a form for another screen and come
 * back, to see that the form is still there. Amounts read through the helpers are in cents.
 */
import type { Page } from '@playwright/test';
import { expectNoFaults } from './everyScreen/faults';
import { CODE, expect, PIN, sendNumber, shoppers, signIn, test, typeCode } from './fixtures';
import { typeFirstCard } from './firstCard';
import { openOrder, readBalance, readOrder, startPaying } from './orders';

/**
 * `exact` counts for strings only. A regular expression may match any part of the name, so
 * `/9021/` finds the card whatever its button says around the digits.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
/**
 * The last dialog in the document, for the moments when more than one is there.
 */
const sheet = (page: Page) => page.getByRole('dialog').last();

async function openAccountPage(page: Page, row: string): Promise<void> {
  await signIn(page, shoppers.ava);
  await page.getByTestId('accountTab').click();
  await page.getByText(row, { exact: true }).click();
}

test('the default card is replaced and deleted while orders are open', async ({ page }) => {
  await openAccountPage(page, 'Payment methods');
  await button(page, /9021/).click();
  await button(page, 'Use for first payments').click();
  await button(page, 'Done').click();

  await button(page, /First payment.*9021/).click();
  await button(page, 'Remove payment method').click();
  // A default card can't go without a successor: the button stays disabled until another card is
  // chosen.
  await expect(button(page, 'Replace and remove •••• 9021')).toBeDisabled();
  await page.getByRole('radio', { name: /4417/ }).click();
  await expectNoFaults(page, 'the choice of another default card');
  // A second press right after the first must not spoil the outcome, which is one message and one
  // card gone.
  await button(page, 'Replace and remove •••• 9021').dblclick();
  // The `s` flag lets the dots run over line breaks, since the two statements may stand on
  // separate lines.
  await expect(sheet(page)).toContainText(/9021 has been replaced and removed.*First payments.*4417/s);
  await button(page, 'Done').click();
  await expect(button(page, /First payment.*4417/)).toBeVisible();
  await expect(page.getByText(/9021/)).toHaveCount(0);
});

test('a bank account is verified by its deposits and made the default', async ({ page }) => {
  await openAccountPage(page, 'Payment methods');
  const row = button(page, /Verify your account/);
  // The digits are read before the row is pressed, because its name is different once the account
  // is verified. They identify the account at the end. A row without four digits in sequence stops
  // the test here.
  const digits = /\d{4}/.exec(await row.innerText())![0];
  await row.click();
  await page.getByTestId('deposit1').fill('32');
  await page.getByTestId('deposit2').fill('45');
  await page.getByTestId('verifyAccount').click();
  await button(page, 'Use for scheduled payments').click();
  await button(page, 'Done').click();
  // After a reload the page has lost what it held in memory, so the new default must have been
  // saved.
  await page.reload();
  await expect(button(page, new RegExp(`Scheduled payments.*${digits}`))).toBeVisible();
});

test('the sheet makes room for the bank’s sign-in, and comes back with the new account', async ({ page }) => {
  await openAccountPage(page, 'Payment methods');
  await button(page, /Add bank$/).click();
  await button(page, 'Sign in to my bank').click();
  // The next button has the same name as the one just pressed. Without this wait the second press
  // could hit the first button again.
  await expect(page.getByText('Link your bank account in three steps')).toBeVisible();
  await button(page, 'Sign in to my bank').click();
  await button(page, 'Harborview Bank').click();
  await button(page, 'Use for scheduled payments').click();
  await button(page, 'Done').click();
  await expect(button(page, /Scheduled payments.*4444/)).toBeVisible();
});

test('$25 are loaded once, and pay an instalment', async ({ page }) => {
  await openAccountPage(page, 'Vorpla balance');
  await button(page, 'Add money').click();
  await button(page, '$25.00').click();
  await page.getByTestId('load-method').click();
  await expect(page.getByRole('radio', { name: /4417/ })).toBeVisible();
  // The absence of 9021 says something only once the list is there, which the line above waits
  // for. An empty list would pass as well.
  await expect(page.getByRole('radio', { name: /9021/ })).toHaveCount(0);
  await page.getByRole('radio', { name: /4417/ }).click();
  await page.getByTestId('continue-with-method').click();
  await expect(page.getByTestId('load-method')).toContainText('4417');
  await page.getByTestId('continue-load').click();
  await expect(button(page, 'Pay $25.00')).toBeVisible();
  await expectNoFaults(page, 'the confirmation of a load');
  await button(page, 'Pay $25.00').dblclick();
  await expect(button(page, 'Done')).toBeVisible();
  await expect(page.getByText('Your new balance')).toHaveCount(0);
  await button(page, 'Done').click();
  // $73.20 is $48.20 and one load of $25.00. Had the double press loaded twice, it would be
  // $98.20.
  await expect(page.getByTestId('balance-amount')).toContainText('$73.20');
  await expect(page.getByTestId('balance-movement').first()).toContainText('+$25.00');

  // The account pages are still open here, so the way to an order starts with the tab of the
  // orders.
  await page.getByTestId('ordersTab').click();
  const order = await openOrder(page, 'Northfold Outfitters');
  await startPaying(page, 2);
  await page.getByTestId('order-payment-method').filter({ visible: true }).last().click();
  await page.getByTestId('use-stored-balance').click();
  await page.getByTestId('continue-with-method').click();
  await page.getByTestId('confirm-payment').click();
  await page.getByTestId('payment-success-done').click();
  expect((await readOrder(page, order)).paid).toEqual([1, 2]);
  // The instalment of $46.15 comes wholly from the balance: 7320 − 4615 leaves 2705 cents.
  expect(await readBalance(page)).toBe(7320 - 4615);
});

test('a first card is added with its billing address, and nothing has to be typed twice', async ({
  page,
}) => {
  await signIn(page, shoppers.dan);
  await page.goto('/account/payment-methods');
  await button(page, 'Add card').click();
  // The form is filled once. The message about 4242 has to follow without another request for the
  // card or its address.
  await typeFirstCard(page);
  await expect(sheet(page)).toContainText('4242 has been added and is now used for first payments');
  await button(page, 'Done').click();
  await expect(button(page, /First payment.*4242/)).toBeVisible();
});

test.describe(() => {
  // The permission is given before the page opens, so the browser doesn't stop the scanner with a
  // question.
  test.use({ permissions: ['camera'] });

  test('the card form comes back from the scanner, with a card or without', async ({ page }) => {
    await signIn(page, shoppers.dan);
    await page.goto('/account/payment-methods');
    await button(page, 'Add card').click();
    await page.getByTestId('scan-card-button').click();
    // The scanner needs the sheet out of its way, so no dialog may be left. Closing the scanner
    // brings the form back with an empty number, and the second visit brings it back with a card.
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await button(page, 'Close').click();
    await expect(page.getByTestId('cardNumber')).toHaveValue('');

    await page.getByTestId('scan-card-button').click();
    await button(page, 'Use a test card').click();
    await expect(page.getByTestId('cardNumber')).toHaveValue('4242 4242 4242 4242');
    // The spaces around the slash are optional, so both "12/30" and "12 / 30" pass.
    await expect(page.getByTestId('expiry')).toHaveValue(/^12 ?\/ ?30$/);
  });
});

test.describe('in Canada', () => {
  test.use({ locale: 'fr-CA' });

  // Two ways to the same bank form. The key becomes part of the test's title and the function does
  // the presses, so another way needs only another entry.
  const ways = {
    'the management sheet': async (page: Page) => {
      await page.goto('/account/payment-methods');
      await button(page, 'Ajouter un compte bancaire').click();
    },
    'the choice of what pays': async (page: Page) => {
      await page.goto('/account/balance/add');
      await page.getByTestId('load-method').click();
      await button(page, /Ajouter un compte/).click();
    },
  };
  for (const [name, openForm] of Object.entries(ways)) {
    test(`${name} makes room for the debit agreement, and keeps what was typed`, async ({ page }) => {
      await signIn(page, shoppers.chloe);
      await openForm(page);
      await page.getByTestId('accountNumber').fill('1234567');
      await page.getByTestId('institutionNumber').fill('003');
      await page.getByTestId('transitNumber').fill('00012');
      await page.getByTestId('padAgreement').click();
      await button(page, 'J’accepte').click();
      // The agreement takes the place of the form for a while. What was typed before it was opened
      // has to be there after it is accepted.
      await expect(page.getByTestId('accountNumber')).toHaveValue('1234567');
      await page.getByTestId('addBankAccount').click();
      await button(page, 'Terminé').click();
      // The new account is known by the end of its number: 1234567 is shown with 4567.
      await expect(page.getByText(/4567/)).toBeVisible();
    });
  }
});

test('a guest whose account has no card is offered one before the sign-in sheet ends', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('continue-as-guest-button').click();
  await page.getByTestId('accountTab').click();
  await button(page, 'Get started').click();
  await sheet(page).getByRole('button', { name: 'Continue' }).click();
  await sendNumber(page, shoppers.dan);
  await typeCode(page, CODE);
  await page.getByTestId('pinInput').fill(PIN);
  // Nothing is pressed between the PIN and the card, so the form has to come up by itself. The
  // sheet may close only after the card is in.
  await typeFirstCard(page);
  await expect(page.getByTestId('modal-host')).toHaveCount(0);
  await page.getByText('Payment methods', { exact: true }).click();
  await expect(button(page, /First payment.*4242/)).toBeVisible();
});
