/*
 * Checks the spending power that a shopper sees on the tile, on its own screen and in the counter
 * offer, and when it is withheld or not there yet. Amounts are read out of the page's text as
 * whole cents and compared with one another, so the tests depend on sums that agree more than on
 * fixed figures. Ben has spending power, Ava is overdue, and Dan starts without a card.
 */
import type { Page } from '@playwright/test';
import { expectNoFaults } from './everyScreen/faults';
import { typeFirstCard } from './firstCard';
import { expect, shoppers, signInToShop, test } from './fixtures';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
/**
 * Returns the amounts in the order of the text, so callers can take them apart by position.
 * '$1,800.00' gives 180000; an amount without two decimals is passed over. Whole cents add up
 * exactly, which fractions of a dollar might not.
 */
const centsIn = (text: string) =>
  [...text.matchAll(/\$([\d,]+)\.(\d\d)/g)].map(([, whole, part]) => Number(whole.replace(/,/g, '') + part));

// Outside a test this triples the time limit for the whole file.
test.slow();

test('Ben reads his spending power and the counter offer, and frees an amount', async ({ page }) => {
  await signInToShop(page, shoppers.ben);
  const tile = page.getByTestId('spending-power-tile');
  await expect(tile).toContainText('$');
  const [available] = centsIn(await tile.innerText());
  await tile.click();
  const figures = async () => centsIn(await page.getByTestId('available-power').innerText());
  // Reads the figures again until they agree with the tile, since the screen may still be loading.
  // There must be exactly two: what is available, and $1,800.00.
  await expect.poll(figures).toEqual([available, 180000]);

  await button(page, /Need a little more/).click();
  const steps = page.getByTestId('counter-offer-step');
  await expect(steps).toHaveText([/Today/, /2 weeks/, /4 weeks/, /6 weeks/]);
  // Relies on the dialog's order: the increase, the present amount, the order it would allow, then
  // the payments. If $200.00 were available and the increase $50.00, the order would have to be
  // $250.00, and the payments would have to add up to it to the cent.
  const [increase, current, order, ...payments] = centsIn(await page.getByRole('dialog').innerText());
  expect([current, order]).toEqual([available, available + increase]);
  expect(payments.reduce((sum, cents) => sum + cents)).toBe(order);
  await expectNoFaults(page, 'the counter offer');
  await button(page, 'Got it').click();

  await page.getByRole('link', { name: 'What does this mean?' }).click();
  await expect(page.getByRole('dialog')).toContainText('It comes back as you pay.');
  await button(page, 'Close').last().click();

  await button(page, /^\$125\.00/).click();
  await button(page, 'Cancel card').click();
  await button(page, 'Yes, cancel card').click();
  // Cancelling the card of $125.00 gives back 12500 cents. The second figure stays as it was.
  await expect.poll(figures).toEqual([available + 12500, 180000]);
  await expect(page.getByRole('dialog')).toBeHidden();

  await button(page, 'Make a payment').click();
  await expect(page).toHaveURL(/\/orders$/);
});

test('Ava is overdue: also after a reload she sees her streak, and no spending power', async ({ page }) => {
  await signInToShop(page, shoppers.ava);
  // Not even while the count of her missed payments is on its way.
  await page.route('**/missed-payments*', () => undefined);
  await page.goto('/account');
  await expect(page.getByTestId('payment-streak-tile')).toBeVisible();
  // The absence is checked after the streak has appeared, because a page that has drawn nothing
  // yet would pass as well.
  await expect(page.getByTestId('spending-power-tile')).toHaveCount(0);
  await page.unroute('**/missed-payments*');
  // The wait is set up before the reload, so a quick answer can't be missed. The tile must stay
  // away after the count is known, too.
  const counted = page.waitForResponse('**/missed-payments*');
  await page.reload();
  await counted;
  await expect(page.getByTestId('payment-streak-tile')).toBeVisible();
  await expect(page.getByTestId('spending-power-tile')).toHaveCount(0);

  await page.goto('/spending-power');
  await expect(page.getByText('Your spending power is on hold')).toBeVisible();
  await button(page, 'Make a payment').click();
  await expect(page).toHaveURL(/\/orders$/);
});

test.describe('without streaks', () => {
  test.use({ serverOptions: { cohorts: { payment_streak_visible: false } } });

  for (const tab of ['shopTab', 'accountTab'])
    test(`Dan adds his first card from the ${tab}, is told so, and has spending power`, async ({ page }) => {
      await signInToShop(page, shoppers.dan);
      await page.getByTestId(tab).click();
      await page.getByTestId('get-started-banner').locator('visible=true').click();
      await button(page, 'Continue').click();
      await expect(page.getByTestId('cardNumber')).toBeEditable();
      await expectNoFaults(page, 'the first card’s sheet');
      await typeFirstCard(page);
      // Either name may be on the button that ends the sheet, and saving a card gets up to twenty
      // seconds.
      await page
        .getByRole('dialog')
        .getByRole('button', { name: /Done|See my spending power/ })
        .click({ timeout: 20_000 });
      await page.getByTestId('spending-power-banner').locator('visible=true').click();
      // The digit after the dollar sign can't be zero, so '$0.00' would not pass.
      await expect(page.getByTestId('available-power')).toContainText(/\$[1-9]/);
    });
});

test('Dan, led to the screen without a card, is shown the way to one', async ({ page }) => {
  await signInToShop(page, shoppers.dan);
  await page.goto('/spending-power');
  await button(page, 'Get started').click();
  await expect(page.getByRole('dialog')).toContainText('Unlock your spending power');
  await expectNoFaults(page, 'the call for a payment method');
  await button(page, 'Connect a payment method').click();
  await expect(page.getByText('Add your first card')).toBeVisible();
});
