/*
 * Drives the payment methods pages in a browser: cards and bank accounts are added, verified, made
 * the default and removed, and the outcome is read off the page. The shared setup signs Ava in and
 * opens the list, so a test can act at once. The CVC typed decides how a save ends: 999 is
 * refused, 998 ends unsure and 123 succeeds. Where timing matters, holdRequests keeps matching
 * requests back until the function it returned is called, and the test looks at the page in
 * between.
 */
import type { Page } from '@playwright/test';
import { expect, holdRequests, shoppers, signIn, test } from './fixtures';
import { openOrder, startPaying } from './orders';

/**
 * A string must match the whole name, case included. Playwright ignores exact for a regular
 * expression, so the patterns passed here carry their own ^ and $. Hidden matches are dropped
 * before the last one is taken, because a page that was left can stay in the document.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

/**
 * Only fills the fields; the caller presses save. The expiry 1230 comes back in the list as
 * 12/2030.
 */
async function typeCard(page: Page, cvc = '123'): Promise<void> {
  await page.getByTestId('cardNumber').fill('4242424242424242');
  await page.getByTestId('expiry').fill('1230');
  await page.getByTestId('cvc').fill(cvc);
}

// The deposits test verifies its account right after adding it, so it can't wait for them to
// arrive.
test.use({ serverOptions: { depositsAfterMs: 0 }, toggles: '-paymentMethodsDesignV2' });

test.beforeEach(async ({ page }) => {
  await signIn(page, shoppers.ava);
  await page.getByTestId('accountTab').click();
  await page.getByText('Payment methods', { exact: true }).click();
  // Holds every test back until the list has loaded.
  await expect(page.getByText('Cobalt Credit')).toBeVisible();
});

test('a card is refused, fails, and is added in the end with everything still typed', async ({ page }) => {
  await button(page, 'Add card').click();
  await typeCard(page, '999');
  await page.getByTestId('saveCard').click();
  await expect(page.getByText('Your card issuer declined this card. Please try another one.')).toBeVisible();
  // Only the CVC is typed again. The number and expiry have to outlive the refusal, or this save
  // couldn't get as far as the next message.
  await page.getByTestId('cvc').fill('998');
  await page.getByTestId('saveCard').click();
  await expect(page.getByText(/^We’re not sure yet if your card was saved/)).toBeVisible();
  // The field groups the digits it was given without spaces.
  await expect(page.getByTestId('cardNumber')).toHaveValue('4242 4242 4242 4242');
  await page.getByTestId('cvc').fill('123');
  // Two quick clicks must still leave one card in the list, hence the exact count below.
  await page.getByTestId('saveCard').dblclick();
  await expect(page.getByText('•••• 4242, expires 12/2030')).toHaveCount(1);

  // Gathers the recorded partner calls and both browser storages into one string, so a single
  // search covers them all.
  const told = await page.evaluate(() =>
    JSON.stringify([Reflect.get(globalThis, 'partnerCalls'), localStorage, sessionStorage]),
  );
  // Proves that calls were recorded at all; without it, the check for the number would pass on an
  // empty record.
  expect(told).toContain('/v1/card/');
  // Eight digits in a row, with or without the space, give the number away. The last four alone
  // are allowed, since the list shows them.
  expect(told).not.toMatch(/4242 ?4242/);
});

test('a card that is saved late moves nobody off the page that they have gone to', async ({ page }) => {
  // Has to be in place before the save. The pattern ends at the slash or a query, so longer paths
  // below v1/card/ go through.
  const answer = await holdRequests(page, /v1\/card\/(\?|$)/);
  await button(page, 'Add card').click();
  await typeCard(page);
  await page.getByTestId('saveCard').click();
  await page.goBack();
  await page.getByText('Cobalt Credit').click();
  await expect(button(page, 'Remove card')).toBeVisible();
  answer();
  await expect(page.getByText('Your card has been added.')).toBeVisible();
  // The page of Cobalt Credit is in front, so the new row need only be in the document, not
  // visible.
  await expect(page.getByText('•••• 4242, expires 12/2030')).toBeAttached();
  // Checked again after the news of the save: the shopper must still be on the same page.
  await expect(button(page, 'Remove card')).toBeVisible();
});

test('a list that is slow to show a new card says so', async ({ page }) => {
  await button(page, 'Add card').click();
  await typeCard(page);
  // Set once the form is filled, and for GET only: the card itself is sent, while the list that
  // should show it has to wait.
  const answer = await holdRequests(page, /\/v\d\//, { method: 'GET' });
  await page.getByTestId('saveCard').click();
  await expect(page.getByText(/^Updating this list/)).toBeVisible();
  answer();
  await expect(page.getByText('•••• 4242, expires 12/2030')).toBeVisible();
  await expect(page.getByText(/^Updating this list/)).toHaveCount(0);
});

test('a card tells its fee before it takes over the scheduled payments', async ({ page }) => {
  await page.getByText('Cobalt Credit').click();
  // Nothing is confirmed afterwards; picking the option must be enough to show the fee.
  await page.getByRole('radio', { name: /^Scheduled payments/ }).click();
  await expect(page.getByText(/Paying with this card adds \$1\.50 per payment/)).toBeVisible();
});

test('a card and its address are added on the way to a payment, and it is the chosen one', async ({
  page,
}) => {
  await page.getByTestId('ordersTab').click();
  await openOrder(page, 'Northfold Outfitters');
  await startPaying(page, 2);
  await page.getByTestId('order-payment-method').filter({ visible: true }).last().click();
  await button(page, 'Add a card').click();
  await typeCard(page);
  await page.getByTestId('addAddress').click();
  await page.getByTestId('street').fill('12');
  await page.getByText('12 Main Street, Austin, TX, US').click();
  // Picking the suggestion fills in the rest of the address. Saving before the city is there could
  // send half of it.
  await expect(page.getByTestId('city')).toHaveValue('Austin');
  await page.getByTestId('saveAddress').click();

  // Listening starts before the click and is awaited after it, or a quick request would be missed.
  const sent = page.waitForRequest(/v1\/card\/(\?|$)/);
  await page.getByTestId('saveCard').click();
  expect((await sent).postDataJSON()).toMatchObject({ pan: '4242424242424242', address_city: 'Austin' });
  const row = page.getByRole('radio', { name: /4242/ });
  await expect(row).toBeChecked();
  // A checked row could still be scrolled out of sight, which toBeVisible wouldn't notice.
  await expect(row).toBeInViewport();
});

test('a card that is added from the choice of a default leads back to the payment methods', async ({
  page,
}) => {
  await button(page, /^First payment, /).click();
  await button(page, 'Add a payment method').click();
  await typeCard(page);
  await page.getByTestId('saveCard').click();
  // The button's name carries the current default, so this shows that the new card was also
  // chosen.
  await expect(button(page, /^First payment, •••• 4242$/)).toBeVisible();
});

test('a bank account is linked by signing in to the bank', async ({ page }) => {
  await button(page, 'Add bank account').click();
  await button(page, /^Sign in to my bank/).click();
  await button(page, 'Sign in to my bank').click();
  await button(page, 'Harborview Bank').click();
  await expect(page.getByText('•••• 4444').last()).toBeVisible();
});

test('a bank account is added by its numbers, and two deposits prove whose it is', async ({ page }) => {
  await button(page, 'Add bank account').click();
  await button(page, /^Enter my account details/).click();
  await page.getByTestId('accountNumber').fill('0012 3456 1212');
  await page.getByTestId('routingNumber').fill('000000000');
  await page.getByTestId('addBankAccount').click();
  await expect(page.getByText(/^We don’t support this bank yet/)).toBeVisible();
  // Only the routing number is replaced; the account number has to survive the refusal.
  await page.getByTestId('routingNumber').fill('121000358');
  await page.getByTestId('addBankAccount').click();

  await page.getByText('•••• 1212').click();
  await button(page, 'Verify').click();
  // A wrong pair comes first, to show that a failed try leaves the form open for the right one, 45
  // and 32.
  await page.getByTestId('deposit1').fill('11');
  await page.getByTestId('deposit2').fill('12');
  await page.getByTestId('verifyAccount').click();
  await expect(page.getByText(/^These amounts don’t match/)).toBeVisible();
  await page.getByTestId('deposit1').fill('45');
  await page.getByTestId('deposit2').fill('32');
  await page.getByTestId('verifyAccount').click();
  await expect(page.getByText(/^Your bank account has been verified/)).toBeVisible();
});

test('a card that pays first payments is removed once another one does', async ({ page }) => {
  await page.getByText('Cobalt Credit').click();
  // Makes this card the default for first payments, so that removing it has to ask for a
  // successor.
  await page.getByRole('radio', { name: /^First payment/ }).click();
  await button(page, /^(OK|Yes|Continue)$/).click();
  await expect(page.getByRole('radio', { name: /^First payment/ })).toBeChecked();

  await button(page, 'Remove card').click();
  await page.getByRole('radio', { name: /4417/ }).click();
  await button(page, 'Confirm').click();
  await button(page, 'Remove').click();
  await expect(page.getByText('Default payment methods')).toBeVisible();
  await expect(page.getByText('Cobalt Credit')).toHaveCount(0);
  await expect(button(page, /^First payment, •••• 4417$/)).toBeVisible();
});

test('reloading a saved card or the form for a new one leads back to the payment methods', async ({
  page,
}) => {
  await button(page, 'Add card').click();
  await expect(page.getByTestId('cardNumber')).toBeVisible();
  await page.reload();
  await page
    .getByText(/^••••\s\d{4}, expires/)
    .first()
    .click();
  // Waits until the card's own page has replaced the list; otherwise the reload could hit the list
  // and prove nothing.
  await expect(button(page, 'Add card')).toBeHidden();
  await page.reload();
  await expect(button(page, 'Add card')).toBeVisible();
  await expect(page).toHaveURL(/\/account\/payment-methods$/);
});
