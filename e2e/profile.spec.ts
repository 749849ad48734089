/*
 * Drives the personal information page in a browser: addresses, the link that confirms an e-mail
 * address, and closing the account. The address tests share a setup that signs Ben in and stops at
 * the account tab, so that a test can tamper with requests before it opens the page. Requests are
 * held back to show a waiting state, or answered with an error to show a failed one.
 */
import type { Page } from '@playwright/test';
import { expect, holdRequests, PIN, shoppers, signIn, test } from './fixtures';

/**
 * Matches the two address lists by the end of their URL; a path that goes on to a single address
 * isn't caught.
 */
const ADDRESSES = /billing-address$|residency-address$/;
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
const openProfile = (page: Page) => page.getByText('Personal information').click();

test.describe('addresses', () => {
  test.beforeEach(async ({ page }) => {
    await signIn(page, shoppers.ben);
    await page.getByTestId('accountTab').click();
  });

  test('an address is found by its first digits, added once, and deleted on a slow line', async ({
    page,
  }) => {
    await openProfile(page);
    await page.getByTestId('addAddress').click();
    await page.getByTestId('street').fill('12');
    await page.getByText('12 Main Street, Austin, TX, US').click();
    await expect(page.getByTestId('city')).toHaveValue('Austin');
    // Two quick clicks must save one address, which the count further down confirms.
    await page.getByTestId('saveAddress').dblclick();
    await expect(button(page, /^12 Main Street.* Edit$/)).toBeAttached();
    await page.keyboard.press('Escape');
    await expect(page.getByText('12 Main Street')).toHaveCount(1);

    // The dot asks for something after the slash, so requests for one address are held and the
    // list isn't.
    const answer = await holdRequests(page, /billing-address\/./);
    await button(page, 'Delete, 12 Main Street').click();
    await button(page, 'Yes').click();
    // Until the answer comes, the row stays in place but can't be used.
    await expect(button(page, /^12 Main Street.* Edit$/)).toBeDisabled();
    answer();
    await expect(page.getByText('12 Main Street')).toHaveCount(0);
  });

  test('addresses that could not be loaded do not pass for none', async ({ page }) => {
    await page.route(ADDRESSES, (route) => route.fulfill({ status: 500 }));
    await openProfile(page);
    await expect(page.getByText('We couldn’t load your addresses.')).toBeVisible();
    // The real answers must be back before the retry.
    await page.unroute(ADDRESSES);
    await button(page, 'Try again').click();
    // Ben does have an address, so an empty list would have been untrue.
    await expect(button(page, / Edit$/)).toBeVisible();
    await expect(page.getByText('We couldn’t load your addresses.')).toHaveCount(0);
  });
});

test('a link that confirms an e-mail address leaves nothing behind in the way back', async ({ page }) => {
  await signIn(page, shoppers.ava);
  await page.goto('/account/verify-email/demo-verify-email');
  await button(page, 'Done').click();
  await button(page, 'Back').click();
  await expect(page).toHaveURL(/\/account$/);
  await expect(page.getByText('Personal information')).toBeVisible();
});

test('an account is closed with its PIN, and a wrong one is named as the reason', async ({ page }) => {
  await signIn(page, shoppers.dan);
  await page.getByTestId('accountTab').click();
  await openProfile(page);
  const closeWith = async (pin: string) => {
    await button(page, 'Close my account').click();
    // The keyboard types into whatever has the focus, so the PIN would be lost if the field
    // weren't ready.
    await expect(page.getByTestId('pinInput')).toBeFocused();
    await page.keyboard.type(pin);
    await page.getByTestId('closeAccount').click();
  };
  await closeWith('1111');
  await expect(page.getByText(/^That PIN isn’t right/)).toBeVisible();
  // A wrong PIN also closes the form, so the next try starts again from the button.
  await expect(page.getByTestId('closeAccount')).toHaveCount(0);
  await closeWith(PIN);
  await expect(page.getByTestId('get-started-button')).toBeVisible();
});
