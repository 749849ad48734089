/*
 * Walks through joining the credit-building programme and what members see afterwards. openIntro
 * leads to its start, openSsnStep goes on to the number field of the first version, and verifySsn
 * fills the separate form that asks for the number twice. The groups change the server's options
 * or the toggles to reach a given starting point, such as a missing payment method or a missing
 * SSN. Success shows as a raised limit, and refusals as advice on what to do next.
 */
import type { Page } from '@playwright/test';
import { expectNoFaults } from './everyScreen/faults';
import { expect, shoppers, signIn, signInToShop, test } from './fixtures';

// Joining passes through many screens.
test.describe.configure({ timeout: 120_000 });

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
/**
 * Text that is on the page but hidden doesn't count.
 */
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });

async function openIntro(page: Page, shopper = shoppers.ava): Promise<void> {
  await signInToShop(page, shopper);
  await page.goto('/credit-building');
}

/**
 * The same number goes into both fields, with or without hyphens. The result has to be closed
 * before the caller can go on.
 */
async function verifySsn(page: Page, ssn: string): Promise<void> {
  await page.getByTestId('ssn').fill(ssn);
  await page.getByTestId('confirm_ssn').fill(ssn);
  await button(page, 'Verify').click();
  await page.getByTestId('close-ssn-result').click();
}

test.describe('a premium member', () => {
  test.use({ serverOptions: { cohorts: { vorpla_premium_member: true, vorpla_premium_preview: false } } });

  test('is invited on the orders tab, joins with her SSN and sees her new limit', async ({ page }) => {
    await signIn(page, shoppers.ava);
    await button(page, 'Build credit with Vorpla Up').click();
    await button(page, /^Verify your SSN/).click();
    await verifySsn(page, '219-09-9999');
    // Pressed before the box is ticked, to see that joining is held back.
    await button(page, 'Join Vorpla Up').click();
    await expect(shown(page, 'Check the box to agree first.')).toBeVisible();
    await expectNoFaults(page, 'the intro with its terms');
    await page.getByRole('checkbox').click();
    await button(page, 'Join Vorpla Up').click();
    await expect(shown(page, '$2,550.00')).toBeVisible();
    await expectNoFaults(page, 'the welcome');
    await button(page, 'Close').click();
    await expect(page).toHaveURL(/\/shop/);
    await page.getByTestId('ordersTab').click();
    // The address is awaited first: a check made before the tab has opened would say nothing about
    // its banner.
    await expect(page).toHaveURL(/\/orders$/);
    await expect(page.getByTestId('credit-banner')).toHaveCount(0);
  });

  test('who closes the invitation doesn’t get it again', async ({ page }) => {
    await signIn(page, shoppers.ava);
    await page.getByTestId('credit-banner').getByRole('button', { name: 'Close' }).click();
    await page.reload();
    // An order has to be visible before the banner's absence counts, because a page that is still
    // loading has no banner either.
    await expect(shown(page, 'Northfold Outfitters').first()).toBeVisible();
    await expect(page.getByTestId('credit-banner')).toHaveCount(0);
  });
});

test.describe('the first version', () => {
  test.use({ toggles: '-vorplaUpV2,-isSSNRequiredForVorplaUp' });

  // The filled-in first name shows that the form has its data before Continue is pressed. The
  // returned locator isn't tied to one element, so it also works after the page has been loaded
  // again.
  async function openSsnStep(page: Page) {
    await openIntro(page);
    await button(page, /^Confirm your personal information/).click();
    await expect(page.getByTestId('first_name')).toHaveValue('Ava');
    await button(page, 'Continue').click();
    return page.getByTestId('social_security');
  }

  test('sends the number as it was corrected, and tells the raised limit', async ({ page }) => {
    const field = await openSsnStep(page);
    // Equal bounds select nothing and only place the caret.
    const select = (from: number, to: number) =>
      field.evaluate(
        (input: HTMLInputElement, range) => input.setSelectionRange(range[0], range[1]),
        [from, to],
      );
    await field.pressSequentially('219779999');
    // The digits go from 219779999 to 219099999 when '-09-' replaces the 77 and its hyphens are
    // dropped. With the caret after the second digit, Backspace leaves 29099999, and the 4 goes in
    // at the same place: 249099999. A field that moved the caret to the end while editing would
    // give another number.
    await select(3, 5);
    await page.keyboard.insertText('-09-');
    await select(2, 2);
    await page.keyboard.press('Backspace');
    await page.keyboard.type('4');
    await expectNoFaults(page, 'the SSN step');
    // The method is checked too, so that a request which only reads from the same address isn't
    // taken for the one that joins.
    const sent = page.waitForRequest(
      (request) => request.method() === 'POST' && request.url().endsWith('/vorpla-up'),
    );
    await button(page, 'Join Vorpla Up').click();
    expect((await sent).postDataJSON()).toEqual({ ssn: '249099999', address_id: null, middle_name: '' });

    await expect(shown(page, 'Welcome to Vorpla Up')).toBeVisible();
    // After joining, the number mustn't remain in storage, the address or the page's markup. The
    // pattern finds it with and without hyphens.
    const kept = await page.evaluate(() =>
      JSON.stringify([localStorage, sessionStorage, location.href, document.body.innerHTML]),
    );
    expect(kept).not.toMatch(/249-?09-?9999/);
    await button(page, 'Close').click();
    await expect(shown(page, 'Your new limit is $2,550.00.')).toBeVisible();
    await page.getByTestId('close-raised-limit').click();
    await expect(page).toHaveURL(/\/shop/);
  });

  test('says after each refusal what to do', async ({ page }) => {
    const field = await openSsnStep(page);
    // The last digit picks the refusal: 0 asks for the number again and empties the field, 1 puts
    // the shopper off until tomorrow, and 2 leads to support.
    await field.fill('219090000');
    await button(page, 'Join Vorpla Up').click();
    await expect(shown(page, 'Check the number and enter it again.')).toBeVisible();
    await button(page, 'Try again').click();
    await expect(field).toHaveValue('');
    await field.fill('219090001');
    await button(page, 'Join Vorpla Up').click();
    await expect(shown(page, /try again tomorrow/)).toBeVisible();

    await page.goto('/credit-building/identity');
    await button(page, 'Continue').click();
    await field.fill('219090002');
    await button(page, 'Join Vorpla Up').click();
    await expect(button(page, 'Contact support')).toBeVisible();
  });

  test('joins by an address that is added on the way, also when the answer is empty', async ({ page }) => {
    // The POST still reaches the server, so the shopper really joins, but its answer is replaced
    // by an empty 204. The new limit shown at the end therefore can't come from that answer. Other
    // methods pass through untouched.
    await page.route(/shopper\/vorpla-up$/, async (route) => {
      if (route.request().method() !== 'POST') return route.fallback();
      await route.fetch();
      return route.fulfill({ status: 204 });
    });
    await openSsnStep(page);
    await button(page, 'Use my address instead').click();
    await page.getByTestId('join-address').click();
    await button(page, 'Add a new address').click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await page.getByTestId('street').click();
    await page.getByTestId('addressSearch').fill('12');
    await page.getByText('12 Main Street, Austin, TX, US').click();
    await expect(page.getByTestId('city')).toHaveValue('Austin');
    await page.getByTestId('saveAddress').click();
    // Saving the address isn't enough for this test: the list is opened again, and the address is
    // chosen and confirmed with OK.
    await page.getByTestId('join-address').click();
    await page.getByRole('radio', { name: /Austin/ }).click();
    await expectNoFaults(page, 'the addresses');
    await button(page, 'OK').click();
    await expect(page.getByTestId('join-address')).toContainText('Austin');
    await button(page, 'Join Vorpla Up').click();
    await expect(shown(page, 'Welcome to Vorpla Up')).toBeVisible();
    await button(page, 'Close').click();
    await expect(shown(page, 'Your new limit is $2,550.00.')).toBeVisible();
  });
});

test.describe('with a credit card as the default', () => {
  test.use({ serverOptions: { creditLacks: 'method' } });

  test('the debit card takes its place, and the next step opens', async ({ page }) => {
    await signInToShop(page, shoppers.ava);
    await page.getByTestId('accountTab').click();
    await button(page, /Vorpla.Up/).click();
    await button(page, /^Link your checking account/).click();
    await expect(page.getByRole('radio', { name: /4417/ })).toBeChecked();
    await button(page, 'Continue').click();
    // This second Continue is looked for in the modal, which keeps it apart from the one of the
    // same name just pressed.
    await page.getByTestId('modal-host').getByRole('button', { name: 'Continue' }).click();
    await expect(button(page, /^Verify your SSN/)).toBeVisible();
  });
});

test('a member’s link leads to what was reported', async ({ page }) => {
  await signInToShop(page, shoppers.ben);
  await page.goto(`/?link=${encodeURIComponent('https://www.vorpla.example/customer/vorpla-up')}`);
  await button(page, 'See what we report').click();
  // The check needs exactly one match, so it also proves that a single month was missed, and that
  // it is May.
  await expect(page.getByRole('img', { name: /, Missed$/ })).toHaveAccessibleName(/^May/);
  await expectNoFaults(page, 'the history');
});

test.describe('a member who joined without an SSN', () => {
  test.use({ prompts: true, serverOptions: { creditLacks: 'ssn' } });

  test('is asked for it in the shop', async ({ page }) => {
    // The script runs before the page's own code on each load, so it has to be added before
    // signing in. The entry marks the notification modal as already shown.
    await page.addInitScript(() => localStorage.setItem('notification_modal_shown', 'yes'));
    await signInToShop(page, shoppers.ben, shown(page, 'Keep building your credit'));
    await button(page, 'Verify').click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    const answer = page.waitForResponse(/v2\/shopper\/vorpla-up\/verify-ssn/);
    await verifySsn(page, '219099999');
    expect((await answer).ok()).toBe(true);
    await expect(page).toHaveURL(/\/shop/);
  });
});
