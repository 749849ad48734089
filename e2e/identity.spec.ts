/*
 * Takes shoppers through the two ways of showing who they are: a number typed twice, and a check
 * through a bank. Both are refused once and then passed, and a shopper without attempts left is
 * sent back to the shop. The first test records what the page sends, and that record also decides
 * what the profile answers, so the order of its steps matters.
 */
import type { Page } from '@playwright/test';
import { expectNoFaults } from './everyScreen/faults';
import { expect, shoppers, signIn, signInToShop, test } from './fixtures';

/**
 * A string with `exact` has to be the whole name. Of several visible matches the last in the
 * document is taken, so a button of the same name earlier in the page doesn't get the press.
 */
const button = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

async function sendSsn(page: Page, ssn: string): Promise<void> {
  await page.getByTestId('ssn').fill(ssn);
  await page.getByTestId('confirm_ssn').fill(ssn);
  await button(page, 'Verify').click();
}

test('an SSN is refused, then accepted, and the load of the balance goes on', async ({ page }) => {
  const sent: unknown[] = [];
  // Listens before the sign-in, so that no request is missed. The list is read again by the route
  // below each time a profile is fetched.
  page.on('request', (request) => request.url().endsWith('/auth/ssn') && sent.push(request.postDataJSON()));
  // Only Ava has a method to load from, and her number is known already.
  await page.route(/shopper\/profile/, async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    // With no number sent, or only the refused one, the profile says that none is collected. From
    // the second number on, the server's own answer goes through unchanged.
    await route.fulfill({
      response,
      json: sent.length < 2 ? { ...json, ssn_collection_status: 'not_collected' } : json,
    });
  });
  await signIn(page, shoppers.ava);
  await page.getByTestId('accountTab').click();
  await page.getByText('Vorpla balance', { exact: true }).click();
  await button(page, 'Add money').click();
  await button(page, '$25.00').click();
  await page.getByTestId('continue-load').click();
  await page.getByRole('radio', { name: /4417/ }).click();
  await page.getByTestId('continue-with-method').click();

  await sendSsn(page, '219-09-0000');
  await expect(page.getByText(/Check your details/)).toBeVisible();
  await expectNoFaults(page, 'a refused SSN');
  await page.getByTestId('close-ssn-result').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await sendSsn(page, '219-09-9999');
  await expect(page.getByText('Your SSN is verified')).toBeVisible();
  await page.getByTestId('close-ssn-result').click();
  await expect(button(page, 'Pay $25.00')).toBeVisible();
  // The hyphens typed above are gone from what is sent, and each press of Verify has sent one
  // request.
  expect(sent).toEqual([{ ssn: '219090000' }, { ssn: '219099999' }]);
  // Neither number may be left in the stores, the address or the markup. The pattern finds them
  // with hyphens or without.
  const kept = await page.evaluate(() =>
    JSON.stringify([localStorage, sessionStorage, location.href, document.body.innerHTML]),
  );
  expect(kept).not.toMatch(/219-?09-?(0000|9999)/);
});

test('with no attempts left today, the shopper is told so and returns to the shop', async ({ page }) => {
  await signInToShop(page, shoppers.dan);
  await page.goto('/verify-ssn');
  await expect(page.getByTestId('first_name')).toHaveValue('Dan');
  await sendSsn(page, '219090001');
  await expect(page.getByText(/try again tomorrow/)).toBeVisible();
  await page.getByTestId('close-ssn-result').click();
  await expect(page).toHaveURL(/\/shop/);
  await expect(page.getByTestId('ssn')).toHaveCount(0);
});

test.describe('a shopper who has to show who they are', () => {
  test.use({ serverOptions: { cohorts: { plaid_identity: true } } });

  test('fails the check, then passes it', async ({ page }) => {
    // Both rounds start from the banner, so it has to be there still after the failed check is
    // closed.
    const check = async (bank: string) => {
      await page.getByTestId('identity-banner').click();
      await button(page, 'Continue').click();
      // The name has to match exactly, since "Harborview Bank" is also how the other choice
      // begins.
      await page.getByText(bank, { exact: true }).click();
    };
    await signInToShop(page, shoppers.dan);
    await check('Harborview Bank, identity not confirmed');
    await expect(page.getByText('We couldn’t confirm it’s you')).toBeVisible();
    await expectNoFaults(page, 'a failed identity check');
    await button(page, 'OK').click();
    await check('Harborview Bank');
    await expect(page.getByText('You’re verified')).toBeVisible();
    await button(page, 'Done').click();
    await expect(page.getByTestId('shop-sections')).toBeVisible();
    await expect(page.getByTestId('identity-banner')).toHaveCount(0);
  });
});
