/*
 * Changes a shopper's PIN, from the settings and by a link, and checks what a shopper in
 * collections can reach. Both PIN tests first have one attempt refused, go on in the same session,
 * and end in expectNewPin, which signs out and in again to prove the change at the back end. The
 * last test signs in step by step, because that shopper ends at a locked account and not at the
 * tabs.
 */
import type { Page } from '@playwright/test';
import { CODE, expect, PIN, shoppers, signIn, signOut, startSigningIn, test, typeCode } from './fixtures';

/**
 * Has to differ from PIN, or expectNewPin couldn't see the old one refused.
 */
const NEW_PIN = '9753';

/**
 * Needs a shopper who is signed in, as it begins by signing out. It leaves the same shopper signed
 * in with the new PIN.
 */
async function expectNewPin(page: Page): Promise<void> {
  await signOut(page);
  await startSigningIn(page, shoppers.ava);
  await typeCode(page, CODE);
  // The old PIN comes first. If nothing had been changed it would let the shopper in, and the
  // message would never show.
  await page.getByTestId('pinInput').fill(PIN);
  await expect(page.getByText('That PIN isn’t right.').first()).toBeVisible();
  await page.getByTestId('pinInput').fill(NEW_PIN);
  await expect(page.getByTestId('ordersTab')).toBeVisible();
}

test('a shopper changes the PIN, and mistyping the old one signs nobody out', async ({ page }) => {
  await signIn(page, shoppers.ava);
  await page.getByTestId('accountTab').click();
  await page.getByText('Security', { exact: true }).click();
  await page.getByTestId('changePinRow').click();
  await page.getByTestId('current_pin').fill('1379');
  await page.getByTestId('new_pin').fill(NEW_PIN);
  await page.getByTestId('confirm_new_pin').fill(NEW_PIN);
  await page.getByTestId('changePin').click();
  await expect(page.getByText('That PIN isn’t right.').first()).toBeVisible();
  // Only the old PIN is typed again, so the form has to keep both entries of the new one after a
  // refusal.
  await page.getByTestId('current_pin').fill(PIN);
  await page.getByTestId('changePin').click();
  await page.getByRole('button', { name: 'Done' }).click();
  // Going back has to act on the screen, so the dialog must be gone first.
  await expect(page.locator('[aria-modal]')).toHaveCount(0);
  await page.goBack();
  await expectNewPin(page);
});

test('a link sets a new PIN, and one that is refused signs nobody out', async ({ page }) => {
  await signIn(page, shoppers.ava);
  // A 401 is also what an ended session gets. Here it refuses only the link, so the app must not
  // sign the shopper out. The second try reaches the back end.
  await page.route('**/new-pin', (route) => route.fulfill({ status: 401, json: {} }), { times: 1 });
  await page.goto('/account/reset-pin/demo-pin-reset');
  await typeCode(page, NEW_PIN);
  await expect(page.getByText('We couldn’t change your PIN.').first()).toBeVisible();
  // Sends the PIN that was already typed; it isn't asked for again.
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page).toHaveURL(/\/account$/);
  await expectNewPin(page);
});

test('a shopper in collections reaches the agency and the help form, and nothing else', async ({ page }) => {
  await startSigningIn(page, shoppers.eve);
  await typeCode(page, CODE);
  await page.getByTestId('pinInput').fill(PIN);
  await expect(page.getByRole('link', { name: '(800) 555-0114' })).toBeVisible();
  await page.getByTestId('help-request-button').click();
  await page.getByTestId('phone').fill(shoppers.eve);
  await page.getByTestId('firstName').fill('Eve');
  await page.getByTestId('lastName').fill('Hale');
  await page.getByTestId('email').fill('eve@example.com');
  await page.getByTestId('issue-description').fill('I paid last week.');
  await page.getByTestId('send-help-request-button').click();
  await expect(page.getByText('We got your request.').first()).toBeVisible();

  // Opening an address directly must not lead past the lock.
  await page.goto('/account/payment-methods');
  await expect(page.getByTestId('account-locked-label')).toBeVisible();
  // Counted after the lock is on screen, since a page that is still loading has no tabs either.
  await expect(page.getByTestId('accountTab')).toHaveCount(0);
});
