/*
 * Takes an amount from the request to the booked loan inside the app, with promo codes, other
 * plans, declines, new payment methods and consents on the way. Most tests ask for the amount,
 * change something on the terms, tick the agreements and then complete the order. What the lender
 * booked is read from the answer to that last request and compared in cents, so the screen and the
 * booking are checked separately.
 */
import type { Page } from '@playwright/test';
import { expectNoFaults } from './everyScreen/faults';
import { expect, shoppers, signInToShop, test } from './fixtures';
import { readBalance } from './orders';

// Gives each test in the file three times the usual time limit.
test.slow();

/**
 * A string must be the whole name, while a regular expression may match part of it. The last
 * visible match wins.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
const sheet = (page: Page) => page.getByRole('dialog');

async function openCardTab(page: Page, shopper: string): Promise<void> {
  await signInToShop(page, shopper);
  await page.getByTestId('vorplaCardTab').click();
}

/** From the button that opens the amount's sheet to the loan terms. */
async function askFor(page: Page, opener: string | RegExp, amount: string): Promise<void> {
  await button(page, opener).click();
  // The sheet puts the focus in the field by itself. Filling waits for that, so the amount isn't
  // typed while the sheet is still opening.
  await expect(page.getByTestId('currency-input')).toBeFocused();
  await page.getByTestId('currency-input').fill(amount);
  // Matches both "Continue" and "Continuer", so the helper also serves the French test.
  await button(page, /^Continuer?$/).click();
  await expect(page.getByTestId('close-checkout')).toBeVisible();
}

async function askOnLastingCard(page: Page, amount: string): Promise<void> {
  await openCardTab(page, shoppers.ava);
  await askFor(page, 'Request an amount', amount);
}

/** Answers the payments that the lender has booked. */
async function complete(page: Page): Promise<number[]> {
  // Starts to listen before the press and is awaited after it. Awaited right here, it would hold
  // up the press it is waiting for. Started after the press, it could miss a quick answer.
  const answer = page.waitForResponse(/checkout\/finalize/);
  await page.getByTestId('complete-order-btn').click();
  const booking = await (await answer).json();
  // Goes on only when the terms have left the screen. That holds for an order that goes through,
  // so the tests that expect a refusal first press the button themselves.
  await expect(page.getByTestId('complete-order-btn')).toBeHidden();
  return booking.payments_in_cents;
}

async function choosePlan(page: Page, plan: RegExp): Promise<void> {
  await button(page, 'Change plan').click();
  await page.getByRole('radio', { name: plan }).click();
  await expectNoFaults(page, 'the plans to choose from');
  await button(page, 'Continue').click();
  await expect(sheet(page)).toHaveCount(0);
}

test('Ava checks out with a promo code, her spends and her balance, and what she saw is booked', async ({
  page,
}) => {
  await askOnLastingCard(page, '200.00');
  await page.getByTestId('promo-code-button').click();
  await expect(page.getByTestId('promo-code-input')).toBeFocused();
  await page.getByTestId('promo-code-input').fill('NOPE');
  await page.getByTestId('apply-promo-code').click();
  await expect(page.getByText('Promo code invalid')).toBeVisible();
  // `fill` replaces the refused code, so nothing has to be cleared first.
  await page.getByTestId('promo-code-input').fill('SAVE10');
  await page.getByTestId('apply-promo-code').click();
  await page.getByTestId('vorpla-spend-toggle').click();
  await page.getByTestId('vorpla-balance-toggle').click();
  await page.getByTestId('down-payment-method').click();
  await page.getByRole('radio', { name: /9021/ }).click();
  await expect(page.getByTestId('down-payment-method')).toContainText('9021');
  await page.getByTestId('agreements-checkbox').click();
  // The code, the spends and the balance together take $70.70 off the $200.00. Waiting for this
  // total also makes sure that the steps read below are the final ones, as reading them doesn't
  // wait.
  await expect(page.getByTestId('order-total')).toContainText('$129.30');
  await expectNoFaults(page, 'the checkout');

  const steps = await page.getByTestId(/installment-step/).allInnerTexts();
  // Takes the first dollar amount of each step and drops everything but its digits: "$29.30"
  // becomes 2930 cents. A step without an amount gives NaN, which fails the comparison.
  const shown = steps.map((step) => Number(/\$[\d.]+/.exec(step)?.[0].replace(/\D/g, '')));
  // Four payments of $50.00 would make up the $200.00. The $70.70 comes off from the end: the
  // fourth payment falls to 0, and the third loses the remaining $20.70 and is $29.30.
  expect(shown).toEqual([5000, 5000, 2930, 0]);
  expect(await complete(page)).toEqual(shown);
  await expect(sheet(page)).toContainText('$200.00');
  // The balance was used up, and this is read anew after the booking.
  expect(await readBalance(page)).toBe(0);
});

test('Ava joins a plan on the way, is declined, and gets through on her second try', async ({ page }) => {
  await signInToShop(page, shoppers.ava);
  await page.goto('/virtual-card/find-store');
  await askFor(page, /for any store/, '120.14');
  await choosePlan(page, /5 payments/);
  // The plan is joined before the order is sent, and the decline must not undo that: the message
  // after the second try still says that she has joined.
  await page.getByTestId('upsell-yes').click();
  await button(page, 'Awesome!').click();
  await page.getByTestId('agreements-checkbox').click();
  await page.getByTestId('complete-order-btn').click();
  await expect(page.getByText('We couldn’t complete this order')).toBeVisible();
  await expectNoFaults(page, 'a decline');
  await button(page, 'Try again').click();
  await expect(page.getByText('You’ve joined Vorpla Lumivo')).toBeVisible();
  // Four payments of $24.03 leave $24.02 of the $120.14 for the fifth. It is booked at $9.02, so
  // $15.00 has come off the last payment and $105.14 is paid in all.
  expect(await complete(page)).toEqual([2403, 2403, 2403, 2403, 902]);
  // As a member she has it on her lasting card.
  await expect(button(page, 'Cancel $120.14')).toBeVisible();
  await expect(page.getByText('Your card is ready')).toBeVisible();
  // The message lies on no button, though a note about late payments stands on the tab bar.
  await expect(button(page, 'Not now')).toBeVisible();
  // A trial does all the checks of a click, also whether something covers the button, but doesn't
  // press it. The short limit makes a covered button fail soon.
  await button(page, 'Request an amount').click({ trial: true, timeout: 1500 });
});

test('a declined amount leads back to where it was asked for', async ({ page }) => {
  await askOnLastingCard(page, '80.13');
  // The amount itself brings the decline here, without any agreement being ticked. Going back has
  // to close the checkout and show the card tab again.
  await button(page, 'Go back').click();
  await expect(page.getByTestId('close-checkout')).toBeHidden();
  await expect(page.getByText('$360.50 in total')).toBeVisible();
});

test('what is paid in full stands in the card tab as one payment', async ({ page }) => {
  await askOnLastingCard(page, '75');
  // Anchored at the start, so that only a plan whose name begins with "1 payment" fits.
  await choosePlan(page, /^1 payment/);
  await expect(page.getByTestId('due-today')).toContainText('$75.00');
  await page.getByTestId('agreements-checkbox').click();
  // One entry in the list means that nothing is left for a later day.
  expect(await complete(page)).toEqual([7500]);
  await expect(sheet(page)).toContainText('$75.00');
  await button(page, 'Continue').click();
  await button(page, /^\$75\.00/).click();
  await expect(sheet(page)).toContainText('One payment for what you spend.');
});

test('a bank account that is added in the checkout pays its later payments', async ({ page }) => {
  await askOnLastingCard(page, '80');
  await page.getByTestId('scheduled-payment-method').click();
  await button(page, 'Add a bank account').click();
  await button(page, 'Sign in to my bank').click();
  await expect(page.getByText('Link your bank account in three steps')).toBeVisible();
  await button(page, 'Sign in to my bank').click();
  await button(page, 'Harborview Bank').click();
  // Adding the account doesn't yet change what pays. The checkout behind the sheet still shows
  // 6789, and turns to 4444 only after the shopper says what the account is for.
  await expect(page.getByTestId('scheduled-payment-method')).toContainText('6789');
  await button(page, 'Use for scheduled payments').click();
  await button(page, 'Done').click();
  await expect(page.getByTestId('scheduled-payment-method')).toContainText('4444');
  await page.getByTestId('agreements-checkbox').click();
  // The new method changes nothing about the amounts: $80.00 stays four payments of $20.00.
  expect(await complete(page)).toEqual([2000, 2000, 2000, 2000]);
});

test('a card that is added in the checkout pays today', async ({ page }) => {
  await askOnLastingCard(page, '80');
  await page.getByTestId('down-payment-method').click();
  await button(page, 'Add a card').click();
  await page.getByTestId('cardNumber').fill('4242424242424242');
  await page.getByTestId('expiry').fill('1230');
  await page.getByTestId('cvc').fill('123');
  await page.getByTestId('saveCard').click();
  await button(page, 'Done').click();
  // The added card is taken for today's payment without being chosen from the list again.
  await expect(page.getByTestId('down-payment-method')).toContainText('4242');
});

test.describe('for shoppers who have been given this checkout', () => {
  test.use({ serverOptions: { cohorts: { native_pr_checkout_test: true } } });

  test('Ben’s card needs the store pass, which is only added when he says so', async ({ page }) => {
    await openCardTab(page, shoppers.ben);
    await page.goto('/virtual-card/find-store');
    await askFor(page, /for any store/, '80.23');
    await page.getByTestId('agreements-checkbox').click();
    // Pressed directly, as this first try brings the offer of the store pass and not a booking.
    // The pass stays off until its own checkbox is ticked.
    await page.getByTestId('complete-order-btn').click();
    await expect(page.getByText('Join Orbix to complete this order.')).toBeVisible();
    await expectNoFaults(page, 'the offer of the store pass');
    await page.getByTestId('store-pass-checkbox').click();
    await expect(page.getByTestId('order-total')).toContainText('$82.22');
    // $80.23 in four parts is three times $20.06 and once $20.05, and the last is booked $3.00
    // lower at $17.05. The payments add up to $77.23, which is not the $82.22 shown as the total,
    // so the two can't be compared with each other.
    expect(await complete(page)).toEqual([2006, 2006, 2006, 1705]);
    // The first twelve digits are fixed and the last four may be any.
    await expect(sheet(page)).toContainText(/4000 0012 3456 \d{4}/);
  });

  test.describe('in French', () => {
    test.use({ locale: 'fr-CA' });

    test('Chloé’s order waits for her three consents', async ({ page }) => {
      await openCardTab(page, shoppers.chloe);
      await askFor(page, 'En magasin', '90');
      await expect(
        page.getByRole('heading', { name: 'Vérifiez les conditions de votre prêt' }),
      ).toBeVisible();
      // A quarter of 90 is 22,50, written with a comma. `\s` also accepts the non-breaking space
      // that French puts before the dollar sign.
      await expect(page.getByTestId('installment-step-1')).toContainText(/22,50\s\$/);
      await page.getByTestId('agreements-checkbox-1').click();
      await page.getByTestId('agreements-checkbox-2').click();
      // Two consents out of three must not be enough. The check has to stand before the third
      // press, since after it the button works.
      await expect(page.getByTestId('complete-order-btn')).toBeDisabled();
      await page.getByTestId('agreements-checkbox-3').click();
      await expectNoFaults(page, 'the Canadian checkout');
      expect(await complete(page)).toEqual([2250, 2250, 2250, 2250]);
    });
  });
});
