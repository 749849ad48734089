/*
 * Checks the earn tab: its offers, the gas prices, the map and the way to what was earned. Most
 * runs sign in and then call openEarn, which presses the tab and waits for its page. Network
 * handlers are set before the step that loads the data, and removed again where a retry should
 * succeed. Other cases cover a guest, a first visit and Canada.
 */
import type { Page } from '@playwright/test';
import { expect, shoppers, signInToShop, signOut, test } from './fixtures';

async function openEarn(page: Page): Promise<void> {
  await page.getByTestId('earnTab').click();
  await expect(page.getByTestId('earn-page')).toBeVisible();
}

const heading = (page: Page, name: string) => page.getByRole('heading', { name });

test('the earn tab has claimed offers, gas, stores nearby and the way to what was earned', async ({
  page,
}) => {
  await signInToShop(page, shoppers.ava);
  // The mark is there before the first visit and has to be gone once the tab has been opened.
  await expect(page.getByTestId('earn-tab-new').first()).toBeVisible();
  await openEarn(page);
  await expect(page.getByTestId('earn-tab-new')).toHaveCount(0);
  await expect(page.getByRole('button', { name: /^Copper Pot Kitchen.*left/ })).toBeVisible();
  await expect(heading(page, 'Near you')).toBeVisible();

  await page
    .getByRole('button', { name: /^Juniper Fuel.*25¢\/gal/ })
    .first()
    .click();
  await expect(page.getByRole('button', { name: 'Claim this offer' })).toBeVisible();
  await page.goBack();

  await page.getByTestId('spend-pill').click();
  await expect(page.getByText('Ready to spend')).toBeVisible();
  await page.goBack();
  await expect(heading(page, 'Save on gas')).toBeVisible();
});

test('all offers are a list of their own, the claimed ones first', async ({ page }) => {
  await signInToShop(page, shoppers.ava);
  await openEarn(page);
  // The link is looked for in the heading's parent, which ties 'View all' to the top offers.
  await heading(page, 'Top offers').locator('..').getByRole('link', { name: 'View all' }).click();
  const offers = page.getByTestId('all-offers').getByRole('button', { name: /back|gal/ });
  await expect(offers.first()).toHaveText(/Copper Pot Kitchen/);
  await expect(heading(page, 'Ready to claim')).toBeVisible();
  await page.getByRole('button', { name: 'Search on the map' }).click();
  await expect(page.getByRole('textbox')).toBeVisible();
});

test('without a line the offers are missing, not gone', async ({ page }) => {
  await signInToShop(page, shoppers.ava);
  // Set after signing in and before the tab opens, so the offers are what fails. The page then has
  // to say that loading failed and mustn't claim that there are no offers.
  await page.route('**/rewards/v1/upside/**', (route) => route.abort());
  await openEarn(page);
  await expect(page.getByText(/^We couldn’t load the offers\./)).toBeVisible();
  await expect(page.getByText('No gas offers here')).toBeHidden();
  // With the handler gone, the retry reaches the server. The map below needs a new one for the
  // same reason.
  await page.unrouteAll();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(heading(page, 'Save on gas')).toBeVisible();

  await page.route('**/rewards/v1/upside/**', (route) => route.abort());
  await page.goto('/earn/map');
  await expect(page.getByTestId('map-offers').getByText(/^We couldn’t load/)).toBeVisible();
  await expect(page.getByText('No offers here')).toBeHidden();
  await page.unrouteAll();
  await page.getByTestId('map-offers').getByRole('button', { name: 'Try again' }).click();
  // The number can't start with zero, so '12 places nearby' passes and '0 places nearby' doesn't.
  await expect(page.getByText(/^[1-9]\d* places nearby$/)).toBeVisible();
});

test('icons whose font didn’t come are drawn once the line is back', async ({ page, context }) => {
  const font = /MaterialCommunityIcons[^/]*\.ttf/;
  // Both this listener and the handler below come before the first page load, when the font may
  // already be requested. The failure is awaited before the handler is removed, so the font is
  // sure to have been refused once.
  const isRefused = page.waitForEvent('requestfailed', (request) => font.test(request.url()));
  await page.route(font, (route) => route.abort());
  await signInToShop(page, shoppers.ava);
  await openEarn(page);
  await isRefused;
  await page.unrouteAll();
  const hasCome = page.waitForResponse(font);
  // Going offline and back makes the browser report that the connection has returned. Nothing else
  // is pressed or reloaded, so the font has to be fetched again because of that.
  await context.setOffline(true);
  await context.setOffline(false);
  expect((await hasCome).ok()).toBe(true);
});

test('nothing is near a shopper whose place is unknown', async ({ page }) => {
  await page.route('**/geoip/**', (route) => route.abort());
  await signInToShop(page, shoppers.ava);
  await openEarn(page);
  // Once this message stands, the missing heading is a result and not just a page that is still
  // loading.
  await expect(page.getByText('We don’t know where you are. Tell us where to look.')).toBeVisible();
  await expect(heading(page, 'Near you')).toBeHidden();
});

test('a guest is asked to sign in for what was earned', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('continue-as-guest-button').click();
  await openEarn(page);
  await expect(heading(page, 'Save on gas')).toBeVisible();
  await page.getByTestId('spend-pill').click();
  await expect(page.getByText('Start earning rewards')).toBeVisible();
});

test.describe('at the first visit', () => {
  test.use({ prompts: true });

  test('the introduction ends with the games’ terms, and doesn’t come again', async ({ page }) => {
    await signInToShop(page, shoppers.dan);
    await page.goto('/earn');
    const intro = page.getByTestId('earn-onboarding');
    await intro.getByRole('button', { name: 'Continue' }).click();
    await intro.getByRole('button', { name: 'Continue' }).click();
    await expect(intro.getByText('Terms of the games partner')).toBeVisible();
    await intro.getByRole('button', { name: 'Start earning' }).click();
    await expect(intro).toBeHidden();
    await page.reload();
    // The page has to be there before the introduction's absence counts.
    await expect(heading(page, 'Save on gas')).toBeVisible();
    await expect(intro).toBeHidden();

    await signOut(page);
    // Ava follows Dan in the same browser. She isn't shown the pages with Continue again, but the
    // terms are put to her as well, so one shopper's agreement doesn't count for the next.
    await signInToShop(page, shoppers.ava);
    await page.goto('/earn');
    await expect(intro.getByText('Terms of the games partner')).toBeVisible();
    await expect(intro.getByRole('button', { name: 'Continue' })).toHaveCount(0);
  });
});

test.describe('in Canada', () => {
  test.use({ locale: 'fr-CA', toggles: 'earnTabEnabled' });

  test('there are only the ways to earn, and what was earned', async ({ page }) => {
    await signInToShop(page, shoppers.chloe);
    await page.goto('/account/spend/code');
    await page.getByTestId('promo-code-input').fill('VORPL-AGOOD-00010');
    await page.getByTestId('redeem-promo-code-button').click();
    // The redeemed amount has to show before the page is left, as leaving earlier could cut the
    // request off. It is written with a comma, in the French manner.
    await expect(heading(page, '10,00')).toBeVisible();
    await page.goto('/earn');
    await expect(page.getByTestId('spend-pill')).toContainText('10,00');
    await expect(heading(page, 'D’autres façons de gagner')).toBeVisible();
    await expect(page.getByText('Invitez un ami')).toBeVisible();
    await expect(heading(page, 'Économisez sur l’essence')).toBeHidden();
  });
});
