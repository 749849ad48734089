/*
 * Works the app by keyboard alone, or nearly so, and checks where the focus is after each change
 * of screen or sheet. Helpers press Tab until a control is reached, so a control that is left out
 * of the tab order fails the test instead of being clicked anyway. The last group walks to screens
 * that have no address of their own and looks for faults on each, once something on that screen is
 * known to be visible.
 */
import type { Locator, Page } from '@playwright/test';
import { expectNoFaults } from './everyScreen/faults';
import { expect, shoppers, signIn, startSigningIn, test, typeCode } from './fixtures';
import { openOrder, pressAnotherDay, readOrder, startPaying } from './orders';

test('whoever opens a sheet by keyboard goes on from the same place', async ({ page }) => {
  await signIn(page, shoppers.ben);
  await page.getByTestId('accountTab').click();
  await page.getByText('Personal information').click();
  // The locator is looked up anew at each use, so the last check also holds if the row has been
  // drawn again in the meantime.
  const row = page.getByTestId('emailRow');
  await row.press('Enter');
  await expect(page.getByTestId('email')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(row).toBeFocused();
});

/**
 * Whatever has the focus at the moment of the check, not at the moment of the call.
 */
const focused = (page: Page) => page.locator(':focus');

/** With the Tab key alone, as far as the control. */
async function tabTo(page: Page, control: Locator): Promise<void> {
  // Tab passes over a disabled button, so the loop would use up its presses on a control that is
  // merely not ready yet.
  await expect(control).toBeEnabled();
  // `and` matches only when the control itself has the focus, not something inside it. `count`
  // doesn't wait, so the focus is looked at once before each press, and a control that already has
  // it gets no Tab at all. The limit of 60 ends the loop when the control can't be reached.
  for (let presses = 0; presses < 60 && !(await control.and(focused(page)).count()); presses++) {
    await page.keyboard.press('Tab');
  }
  // Fails here if the presses ran out, and otherwise confirms that the focus has stayed.
  await expect(control).toBeFocused();
}

async function pressByKeyboard(page: Page, control: Locator): Promise<void> {
  await tabTo(page, control);
  await page.keyboard.press('Enter');
}

test('two payments are made one after the other by keyboard', async ({ page }) => {
  await signIn(page, shoppers.ava);
  const order = await openOrder(page, 'Northfold Outfitters');
  // Each list is what has been paid after its round, and its length is the payment made in it:
  // `[1, 2]` presses `payment-2-of-4`, and `[1, 2, 3]` presses `payment-3-of-4`. The first payment
  // is already paid when the test begins.
  for (const paid of [
    [1, 2],
    [1, 2, 3],
  ]) {
    for (const step of [
      'make-a-payment',
      `payment-${paid.length}-of-4`,
      'continue-with-payment-button',
      'confirm-payment',
      'payment-success-done',
    ]) {
      await pressByKeyboard(page, page.getByTestId(step));
    }
    // Rows count from 0, so payment 2 is at `nth(1)`. Waiting for the row comes first, because the
    // comparison of the order below is made once and not tried again.
    await expect(page.getByTestId('order-payment').nth(paid.length - 1)).toContainText('Paid');
    expect((await readOrder(page, order)).paid).toEqual(paid);
  }
});

test('a button that opened a sheet stays in the tab order', async ({ page }) => {
  await signIn(page, shoppers.ava);
  await openOrder(page, 'Northfold Outfitters');
  const button = page.getByTestId('make-a-payment');
  await button.press('Enter');
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(button).toBeFocused();
  // One step away and one step back. A button that can hold the focus but has dropped out of the
  // tab order would pass the check above and fail this one.
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Tab');
  await expect(button).toBeFocused();
});

test('what a sheet goes on to has the focus', async ({ page }) => {
  await signIn(page, shoppers.ava);
  await openOrder(page, 'Northfold Outfitters');
  await page.getByTestId('make-a-payment').press('Enter');
  const sheet = page.getByTestId('modal-host');
  await sheet.getByRole('button', { name: 'Reschedule' }).press('Enter');
  // Enter and Space both have to work on these controls: the payment is chosen with Space, and the
  // buttons around it are pressed with Enter.
  await sheet.getByTestId('reschedule-payment-3').press('Space');
  await sheet.getByTestId('reschedule-select-continue').press('Enter');
  await expect(sheet.getByTestId('reschedule-date-continue')).toBeVisible();
  // The button that was pressed belongs to the step before, so the focus has to move into the new
  // step and not get lost with the old one.
  await expect(sheet.getByRole('button', { name: 'Back' })).toBeFocused();
});

test('each screen names the page and takes the focus, and the way back ends where it began', async ({
  page,
}) => {
  await signIn(page, shoppers.ben);
  await expect(page).toHaveTitle('Orders · Vorpla');
  await expect(focused(page)).toHaveRole('heading');

  await page.getByTestId('accountTab').press('Enter');
  await expect(page).toHaveTitle('Account · Vorpla');
  // The orders have to be gone before Tab is used, or the presses could go through controls of the
  // screen that is being left.
  await expect(page.getByTestId('orders-filter-all')).toBeHidden();
  const row = page.getByRole('button', { name: 'Personal information' });
  await pressByKeyboard(page, row);
  await expect(page).toHaveTitle('Personal information · Vorpla');
  await expect(page.getByRole('heading', { name: 'Personal information' })).toBeFocused();

  // Starts from the focused heading: one step backwards has to land on the control that leads back
  // to the account, which Enter then presses.
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Enter');
  await expect(row).toBeFocused();
  await expect(page).toHaveTitle('Account · Vorpla');
});

test('a screen that a sheet leads to gets the focus once the sheet is gone', async ({ page }) => {
  await signIn(page, shoppers.ava);
  await openOrder(page, 'Northfold Outfitters');
  await startPaying(page, 2);
  await expect(focused(page)).toHaveRole('heading');
  // The browser's own way back has to restore the focus too, to the button from which paying
  // began.
  await page.goBack();
  await expect(page.getByTestId('make-a-payment')).toBeFocused();
});

test('code cells that are emptied are not called wrong', async ({ page }) => {
  await startSigningIn(page, shoppers.ben);
  await typeCode(page, '1');
  // Takes the one digit out again. The empty cell keeps the focus, and `aria-invalid` has to be
  // there with the value "false", as a missing attribute would not match.
  await page.keyboard.press('Backspace');
  await expect(focused(page)).toHaveValue('');
  await expect(focused(page)).toHaveAttribute('aria-invalid', 'false');
});

test('the arrow keys turn the slides of the welcome page', async ({ page }) => {
  await page.goto('/');
  await page.waitForLoadState('networkidle');
  const slides = page.getByRole('group', { name: 'What you can do with Vorpla' });
  await tabTo(page, slides);
  await page.keyboard.press('ArrowRight');
  // Polled because scrolling can take a moment to arrive. The position has to be exactly 390
  // pixels, so a slide that stops halfway fails.
  await expect.poll(() => slides.evaluate(({ scrollLeft }) => scrollLeft)).toBe(390);
});

test.describe('in French', () => {
  test.use({ locale: 'fr-CA' });

  test('the page says which language it is in, also after a change', async ({ page }) => {
    await page.goto('/');
    await expect(page.locator('html')).toHaveAttribute('lang', 'fr-CA');
    await page.getByTestId('country-selector').click();
    // The name is French, as the page is still in that language when the country is chosen.
    // Choosing it changes the page to `en-US` without a reload by the test.
    await page.getByRole('radio', { name: 'États-Unis' }).click();
    await expect(page.locator('html')).toHaveAttribute('lang', 'en-US');
  });
});

test.describe('what no address leads to has no faults either', () => {
  test('signing in', async ({ page }) => {
    await page.goto('/');
    await page.getByTestId('country-selector').click();
    await expect(page.getByRole('radio').first()).toBeVisible();
    await expectNoFaults(page, 'the countries');
    await startSigningIn(page, shoppers.ben);
    // The check for faults looks at whatever is on the page when it runs, so each screen is
    // awaited by something that belongs to it.
    await expect(page.getByText('Check your texts')).toBeVisible();
    await expectNoFaults(page, 'the code');
    await typeCode(page, '123456');
    await expect(page.getByTestId('pinInput')).toBeVisible();
    await expectNoFaults(page, 'the PIN');
  });

  test('the calendar', async ({ page }) => {
    await signIn(page, shoppers.ava);
    await openOrder(page, 'Northfold Outfitters');
    await page.getByTestId('reschedule-payment-2-button').click();
    // The helper hands back the day it pressed, and that same day has to be marked as chosen. Row
    // 1 is payment 2, the one whose button opened the calendar.
    const day = await pressAnotherDay(page, page.getByTestId('order-payment').nth(1));
    await expect(day).toHaveAttribute('aria-pressed', 'true');
    await expectNoFaults(page, 'the days');
  });

  test('paying', async ({ page }) => {
    await signIn(page, shoppers.ava);
    await openOrder(page, 'Northfold Outfitters');
    await page.getByTestId('make-a-payment').click();
    await page.getByTestId('payment-2-of-4').click();
    await expectNoFaults(page, 'the payments');
    await page.getByTestId('continue-with-payment-button').click();
    // Waits until the sheet is out of the document, so that the faults looked for are those of the
    // summary and not of the sheet above it.
    await expect(page.getByTestId('modal-host')).toHaveCount(0);
    await expectNoFaults(page, 'the summary');
    await page.getByTestId('order-payment-method').filter({ visible: true }).last().click();
    await page.getByRole('radio', { name: /4417/ }).click();
    await expectNoFaults(page, 'the methods');
    await page.getByRole('button', { name: 'Add a card' }).click();
    await expect(page.getByTestId('cardNumber')).toBeVisible();
    await expectNoFaults(page, 'a new card');
  });

  test('an address', async ({ page }) => {
    await signIn(page, shoppers.ben);
    await page.goto('/account/profile');
    await page.getByTestId('addAddress').click();
    await expect(page.getByTestId('street')).toBeVisible();
    await expectNoFaults(page, 'the form');
    // Only the beginning of the name is fixed, so the button is found whatever follows the word.
    await page.getByRole('button', { name: /^State/ }).click();
    await expect(page.getByRole('menuitem').first()).toBeVisible();
    await expectNoFaults(page, 'the states');
  });
});
