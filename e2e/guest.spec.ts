/*
 * Signs guests in from inside the app, where the sign-in is a sheet over the tab they were on. The
 * tests check that the tab stays put through wrong codes, second thoughts and a lost connection.
 * signInFromOrders shares the way to the PIN and changes the answer to it, so that further steps
 * can be tried. The last group does the same on a phone in French, where an American number
 * switches the language on the way.
 */
import type { Page } from '@playwright/test';
import { CODE, expect, openOrders, PIN, sendNumber, shoppers, test, typeCode } from './fixtures';

test('a guest signs in from the account tab without leaving it', async ({ page }) => {
  await page.goto('/');
  // A second click while the first is still at work must do no harm; the button that sends the
  // number below is tried in the same way.
  await page.getByTestId('continue-as-guest-button').dblclick();
  await page.getByTestId('accountTab').click();
  // A guest has no payment methods, so their appearance further down shows that the sign-in
  // reached this page.
  await expect(page.getByText('Payment methods')).toHaveCount(0);
  await expect(page).toHaveURL(/\/account$/);

  await page.getByRole('button', { name: 'Get started', exact: true }).last().click();
  const sheet = page.getByTestId('modal-host');
  await sheet.getByRole('button', { name: 'Continue' }).click();
  await sheet.getByTestId('phoneInput').fill(shoppers.ava);
  await sheet.getByTestId('verifyPhoneSubmit').dblclick();
  await typeCode(page, '000000');
  await expect(sheet.getByText('That code isn’t right.').first()).toBeVisible();
  // typeCode first waits for a focused cell, so after the wrong code the cells have to take the
  // focus back, ready for a new one.
  await typeCode(page, CODE);
  await sheet.getByTestId('pinInput').fill('1379');
  await expect(sheet.getByText('That PIN isn’t right.').first()).toBeVisible();
  await sheet.getByTestId('pinInput').fill(PIN);

  await expect(page.getByText('Payment methods')).toBeVisible();
  await expect(sheet).toHaveCount(0);
  await expect(page).toHaveURL(/\/account$/);
  await page.getByTestId('ordersTab').click();
  await expect(page.getByTestId('order-row').filter({ hasText: 'Saltmarsh Surf' }).first()).toBeVisible();
  // The reload shows that the session was kept and not just held in memory.
  await page.reload();
  await expect(page.getByTestId('order-row').filter({ hasText: 'Saltmarsh Surf' }).first()).toBeVisible();
});

test('a guest who turns back halfway is asked, and stays where they are', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('continue-as-guest-button').click();
  await openOrders(page);
  await page.getByRole('button', { name: 'Get started', exact: true }).last().click();
  const sheet = page.getByTestId('modal-host');
  await sheet.getByRole('button', { name: 'Continue' }).click();
  await sheet.getByTestId('phoneInput').fill(shoppers.ava);
  await sheet.getByTestId('verifyPhoneSubmit').click();
  // Three of six digits leave the code unfinished, so closing now has something to lose and has to
  // ask.
  await typeCode(page, '123');
  await sheet.getByRole('button', { name: 'Close' }).click();
  await sheet.getByRole('button', { name: 'No, keep going' }).click();
  // Choosing to go on must lead back to the code step, not to the start of the sheet.
  await expect(sheet.getByTestId('code-3')).toBeVisible();
  await sheet.getByRole('button', { name: 'Close' }).click();
  await sheet.getByRole('button', { name: 'Yes, leave' }).click();
  await expect(sheet).toHaveCount(0);
  // Leaving the sheet must not end the guest's own session, which has to survive a reload.
  await page.reload();
  await expect(page.getByTestId('ordersTab')).toBeVisible();
});

test('without a line a guest is told, and can try again', async ({ page, context }) => {
  await page.goto('/');
  await expect(page.getByTestId('continue-as-guest-button')).toBeVisible();
  // Whatever the first page still loads has to be there before the connection goes. Otherwise a
  // missing file could fail the test instead of the guest's request.
  await page.waitForLoadState('networkidle');
  await context.setOffline(true);
  await page.getByTestId('continue-as-guest-button').click();
  await expect(page.getByText('We couldn’t open the shop for you.')).toBeVisible();
  await context.setOffline(false);
  await page.getByTestId('continue-as-guest-button').click();
  await expect(page.getByTestId('ordersTab')).toBeVisible();
});

/** As a guest who turns out to have an account, of which the service still wants to know something. */
async function signInFromOrders(page: Page, nextStep: string): Promise<void> {
  // Has to be in place before the PIN is typed. The back end still checks the PIN and signs the
  // shopper in; the answer is passed on with go_to replaced, so the app believes that a step
  // remains.
  await page.route('**/auth/pin', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: { ...(await response.json()), go_to: nextStep } });
  });
  await page.goto('/');
  await page.getByTestId('continue-as-guest-button').click();
  await openOrders(page);
  await page.getByRole('button', { name: 'Get started', exact: true }).last().click();
  await page.getByTestId('modal-host').getByRole('button', { name: 'Continue' }).click();
  await sendNumber(page, shoppers.ava);
  await typeCode(page, CODE);
  await page.getByTestId('pinInput').fill(PIN);
}

test('a step that the sheet lacks goes on over the whole screen', async ({ page }) => {
  await signInFromOrders(page, 'billing_address_form');
  await page.getByTestId('fullName').fill('Ava Reed');
  await page.getByTestId('phone').fill(shoppers.ava);
  // Part of a street is enough to bring up suggestions. Choosing one fills in the rest, as the
  // city shows.
  await page.getByTestId('street').fill('12 Main');
  await page.getByText('12 Main Street, Austin, TX, US').click();
  await expect(page.getByTestId('city')).toHaveValue('Austin');
  await page.getByRole('button', { name: 'Add address' }).click();
  // This step leaves the sheet, so the shopper ends in the shop and has to open the orders again.
  await expect(page).toHaveURL(/\/shop$/);
  await openOrders(page);
  await expect(page.getByTestId('order-row').filter({ hasText: 'Saltmarsh Surf' }).first()).toBeVisible();
});

test('a home address that is asked for on the way is saved, and its page goes', async ({ page }) => {
  await signInFromOrders(page, 'residency_address_form');
  await page.getByTestId('street').fill('12 Main');
  await page.getByText('12 Main Street, Austin, TX, US').click();
  await expect(page.getByTestId('city')).toHaveValue('Austin');
  await page.getByRole('button', { name: 'Continue' }).click();
  // Here the shopper ends on the orders where they began, with neither the address page nor the
  // sheet left over.
  await expect(page.getByTestId('street')).toHaveCount(0);
  await expect(page.getByTestId('order-row').filter({ hasText: 'Saltmarsh Surf' }).first()).toBeVisible();
  await expect(page.getByTestId('modal-host')).toHaveCount(0);
});

test.describe('on a phone in French', () => {
  test.use({ locale: 'fr-CA' });

  // Makes one test for each of the two tabs, with the tab in its title.
  for (const tab of ['accountTab', 'ordersTab'])
    test(`the sheet of the ${tab} stays open when a number brings another language`, async ({ page }) => {
      await page.goto('/');
      await page.getByTestId('continue-as-guest-button').click();
      await page.getByTestId(tab).click();
      await page.getByRole('button', { name: 'Commencer', exact: true }).last().click();
      await page.getByTestId('modal-host').getByRole('button', { name: 'Continuer' }).click();
      await sendNumber(page, shoppers.ava);
      await page.getByRole('button', { name: 'Continuer avec un numéro américain' }).click();
      // From here the texts are English, because the number is American. The sheet has to live
      // through that change, or the code would have nowhere to go.
      await expect(page.getByText('Check your texts')).toBeVisible();
      await typeCode(page, CODE);
      await page.getByTestId('pinInput').fill(PIN);
      await expect(page.getByTestId('modal-host')).toHaveCount(0);
      await page.getByTestId('accountTab').click();
      await expect(page.getByText('Payment methods')).toBeVisible();
    });

  test.describe('with all that the shop has to say', () => {
    // The prompts are wanted here, unlike in the other tests, as the last expectation waits for
    // one of them.
    test.use({ prompts: true });

    test('who signs in on the way to a spending power is offered to add a card first', async ({ page }) => {
      await page.goto('/');
      await page.getByTestId('continue-as-guest-button').click();
      // Restricts the match to a tile that is on screen, in case the page holds a hidden one as
      // well.
      await page.getByTestId('get-started-tile').locator('visible=true').click();
      // The two introductions come one after the other, so the second is looked for after the
      // first was continued.
      for (const name of [/^Découvrez/, /^Profitez/])
        await page.getByRole('dialog', { name }).getByRole('button', { name: 'Continuer' }).click();
      await sendNumber(page, shoppers.dan);
      await page.getByRole('button', { name: 'Continuer avec un numéro américain' }).click();
      await typeCode(page, CODE);
      await page.getByTestId('pinInput').fill(PIN);
      await expect(page.getByTestId('cardNumber')).toBeVisible();
      await page.getByRole('button', { name: 'Close' }).click();
      // The shop's own prompt has its turn once the offer to add a card is closed.
      await expect(page.getByRole('heading', { name: 'Don’t miss a thing' })).toBeVisible();
    });
  });
});
