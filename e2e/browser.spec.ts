import type { Page } from '@playwright/test';
import { expectNoFaults } from './everyScreen/faults';
import { expect, shoppers, signInToShop, signOut, test } from './fixtures';
import { leaveStore, site, storeName } from './inAppBrowser';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).first();
const link = (page: Page, name: string | RegExp) => site(page).getByRole('link', { name }).first();
const heading = (page: Page, name: string) => site(page).getByRole('heading', { name });

async function openStore(page: Page, name: string): Promise<void> {
  await page.goto('/shop/stores?code=1');
  await button(page, new RegExp(`^${name}`)).click();
  // Its gift cards are offered first.
  await button(page, 'Continue').click();
  await expect(storeName(page, name)).toBeVisible();
}

test('a shopper looks around in a store, and is asked before the cart is lost', async ({ page }) => {
  await signInToShop(page, shoppers.ben);
  await openStore(page, 'Juniper Skin');
  await expect(button(page, 'Previous page')).toBeDisabled();
  const loads: string[] = [];
  page.on('request', (request) => void (request.isNavigationRequest() && loads.push(request.url())));

  await link(page, /The Classic/).click();
  await expect(heading(page, 'The Classic')).toBeVisible();
  expect(loads).toEqual([expect.stringMatching(/\/product\/[^/]+$/)]);
  await link(page, 'Add to cart').click();
  await expect(heading(page, 'Cart')).toBeVisible();
  await expect(link(page, 'Remove')).toBeVisible();
  await link(page, 'Check out').click();
  await expect(heading(page, 'Checkout')).toBeVisible();
  await button(page, 'Previous page').click();
  await expect(heading(page, 'Cart')).toBeVisible();

  await page.getByTestId('close-browser').click();
  await expect(page.getByText('You may lose what’s in your cart.')).toBeVisible();
  await button(page, 'Stay').click();
  await expect(heading(page, 'Cart')).toBeVisible();
  await leaveStore(page);
  await expect(page).toHaveURL(/\/shop\/stores/);
  // The store's pages left nothing in the way back.
  await button(page, /back/i).click();
  await expect(page).toHaveURL(/\/shop$/);
});

test('a store is saved from its page, which stays as it is', async ({ page }) => {
  await signInToShop(page, shoppers.ben);
  await openStore(page, 'Juniper Skin');
  await expectNoFaults(page, 'a store in the browser');
  const saved = page.waitForResponse('**/favorite');
  await page.getByTestId('browser-menu').click();
  await expectNoFaults(page, 'the menu of the browser');
  await page.getByText('Save to favorites').click();
  await expect(page.getByText('Saved to favorites')).toBeVisible();
  expect((await saved).ok()).toBe(true);
  await expect(storeName(page, 'Juniper Skin')).toBeVisible();
});

test('pages stay open between visits, and are gone after signing out', async ({ page }) => {
  test.slow();
  await signInToShop(page, shoppers.ben);
  await openStore(page, 'Juniper Skin');
  await link(page, /The Classic/).click();
  await expect(heading(page, 'The Classic')).toBeVisible();
  await openStore(page, 'Brightside Coffee');

  const tabs = page.getByTestId('open-tabs');
  await expect(tabs).toHaveText('2');
  await tabs.click();
  await expectNoFaults(page, 'the open pages');
  await expect(page.getByText('(Screenshot: NO)')).toHaveCount(0);
  await button(page, 'Show The Classic').click();
  await expect(heading(page, 'The Classic')).toBeVisible();
  await tabs.click();
  await button(page, 'Close The Classic').click();
  await button(page, 'Done').click();
  await expect(storeName(page, 'Brightside Coffee')).toBeVisible();

  await page.goto('/shop');
  await signOut(page);
  await signInToShop(page, shoppers.ben);
  await openStore(page, 'Juniper Skin');
  await expect(tabs).toHaveText('1');
});

test('each open page is its own store’s, also when it comes to paying', async ({ page }) => {
  await signInToShop(page, shoppers.ava);
  await page.goto('/shop/stores?code=2');
  await button(page, /^Tansy Leather/).click();
  await button(page, 'Online').click();
  await expect(storeName(page, 'Tansy Leather')).toBeVisible();
  const tabs = page.getByTestId('open-tabs');
  await tabs.click();
  await button(page, 'Open another store').click();
  await page.locator('input:visible').first().fill('Saltmarsh');
  await expect(page.getByTestId('matching-stores')).toContainText('Saltmarsh Surf');
  await button(page, /^Saltmarsh Surf/).click();
  await expect(storeName(page, 'Saltmarsh Surf')).toBeVisible();
  const cashback = page.getByText('Up to 6% back');
  await expect(cashback).toBeVisible();

  await tabs.click();
  await button(page, 'Show Tansy Leather').click();
  await expect(storeName(page, 'Tansy Leather')).toBeVisible();
  await expect(cashback).toBeHidden();
  await page.getByTestId('pay-with-button').click();
  await expect(page.getByText('Fill your cart at Tansy Leather')).toBeVisible();
});

test('a store that is closed to the shopper says so at “Pay with”', async ({ page }) => {
  await signInToShop(page, shoppers.rosa);
  await page.goto('/shop/stores?code=1');
  await button(page, /^Ridgeway Fitness/).click();
  await page.getByTestId('pay-with-button').click();
  await expect(page.getByText('You can’t pay with Vorpla here')).toBeVisible();
  await expectNoFaults(page, 'the notice of a closed store');
  await button(page, 'Got it').click();
  await expect(storeName(page, 'Ridgeway Fitness')).toBeVisible();
});

test('who may have the card and never asked for it gets it at the first “Pay with”', async ({ page }) => {
  await signInToShop(page, shoppers.rosa);
  await page.goto('/shop/stores?code=1');
  await button(page, /^Saltmarsh Surf/).click();
  await page.getByTestId('pay-with-button').click();
  await expect(page.getByText('Split any purchase')).toBeVisible();
  await expect(page.getByText('You need a Vorpla card to pay here')).toBeHidden();
});

test.describe('where Lumivo costs a service fee', () => {
  test.use({
    serverOptions: { cohorts: { vorpla_lumivo_fee_member: true }, flags: { mobile_5697_asf: true } },
  });

  test('its members ask for a card of its own for each purchase', async ({ page }) => {
    await signInToShop(page, shoppers.ava);
    await page.goto('/shop/stores?code=1');
    await button(page, /^Saltmarsh Surf/).click();
    await page.getByTestId('pay-with-button').click();
    await button(page, 'New card').click();
    await expect(page.getByTestId('currency-input')).toBeVisible();
    await expectNoFaults(page, 'the amount of a member with a service fee');
  });
});

test('cards that didn’t load aren’t taken for none, and the next press finds them', async ({ page }) => {
  await signInToShop(page, shoppers.ava);
  await page.goto('/shop/stores?code=1');
  const cards = /virtualcard|purchase-request/;
  await page.route(cards, (route) => route.abort());
  await button(page, /^Saltmarsh Surf/).click();
  const pay = page.getByTestId('pay-with-button');
  await pay.click();
  await expect(page.getByText(/We couldn’t load your cards/)).toBeVisible();
  await page.unroute(cards);
  await pay.click();
  await expect(page.getByText('Your approved amounts')).toBeVisible();
});

test.describe('on a small phone', () => {
  test.use({ viewport: { width: 375, height: 667 } });

  test('a double press on “Cancel” only asks whether to cancel an amount', async ({ page }) => {
    await signInToShop(page, shoppers.ava);
    await page.goto('/shop/stores?code=1');
    await button(page, /^Saltmarsh Surf/).click();
    await page.getByTestId('pay-with-button').click();
    await button(page, /^Cancel \$/).dblclick();
    await expect(button(page, 'Yes, cancel it')).toBeVisible();
  });
});

test('a page that can’t be had says so, and leads back', async ({ page, context }) => {
  await signInToShop(page, shoppers.ben);
  await openStore(page, 'Juniper Skin');
  await context.setOffline(true);
  await link(page, /The Classic/).click();
  await expect(page.getByRole('heading', { name: 'This page didn’t open' })).toBeVisible();
  await expect(page.getByText('Check your connection and try again.')).toBeVisible();
  await context.setOffline(false);
  await button(page, 'Go back').click();
  await expect(storeName(page, 'Juniper Skin')).toBeVisible();
});

test('a legal text opens over the sign-in, without a way to pay', async ({ page }) => {
  await page.goto('/sign-in');
  await page.getByTestId('phoneInput').fill('4155550132');
  await page.getByRole('link', { name: 'User Agreement' }).click();
  await expect(site(page).getByRole('heading').first()).toBeVisible();
  await expectNoFaults(page, 'a legal text before signing in');
  await expect(page.getByTestId('pay-with-button')).toHaveCount(0);
  await page.getByTestId('close-browser').click();
  await expect(page.getByTestId('phoneInput')).toHaveValue(/415.*555.*0132/);
});

test('terms that a checkout links to lie over it, and leave it as it is', async ({ page }) => {
  await signInToShop(page, shoppers.ava);
  await page.getByTestId('vorplaCardTab').click();
  await button(page, 'Request an amount').click();
  await page.getByTestId('currency-input').fill('200.00');
  await page.getByRole('button', { name: 'Continue', exact: true }).last().click();
  await page.getByRole('link', { name: 'User Terms' }).last().click();
  await expect(heading(page, 'User agreement')).toBeVisible();
  await page.getByTestId('close-browser').click();
  await expect(page.getByTestId('complete-order-btn')).toBeVisible();
});
