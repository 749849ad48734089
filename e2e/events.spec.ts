/*
 * Compares what shoppers do with the events told of it. The collector's events are read from the
 * back end, the analytics partner's from a list of calls kept in the page. Events arrive in their
 * own time, so tests poll for one that proves the step was recorded before they count or compare
 * others.
 */
import type { Page } from '@playwright/test';
import { CODE, expect, PIN, shoppers, signIn, signInToShop, signOut, test } from './fixtures';

type Collected = {
  events: { name: string; step?: string; user_id: string; short_term_id?: string }[];
  sessions: { short_term_id: string }[];
};

/**
 * Asked outside the page's own traffic, so a `page.route` handler doesn't touch it.
 */
const collected = async (page: Page) =>
  (await (await page.request.get('/partners/events')).json()) as Collected;

const named = async (page: Page, name: string) =>
  (await collected(page)).events.filter((event) => event.name === name);

/** Names of the events that the analytics partner has heard of. */
const partnerEvents = (page: Page) =>
  page.evaluate<string[]>(
    `partnerCalls.filter((call) => call.partner === 'analytics' && call.call === 'logEvent').map((call) => call.details.name)`,
  );

test('signing in is told step by step, in one session, without code or PIN', async ({ page }) => {
  await signInToShop(page, shoppers.ava);
  // Further events and another order are fine, as long as these three steps are among them.
  await expect
    .poll(async () => (await collected(page)).events.map(({ step }) => step))
    .toEqual(expect.arrayContaining(['phone_otp_verified', 'pin_login_verified', 'pin_login_complete']));

  const { events, sessions } = await collected(page);
  expect(sessions).toHaveLength(1);
  expect(events.at(-1)?.short_term_id).toBe(sessions[0].short_term_id);
  // Code and PIN are sought between quotes, as whole values: their digits may well turn up inside
  // a longer number or id.
  const secrets = new RegExp(`"(${CODE}|${PIN})"|${shoppers.ava}|access_token`);
  expect(JSON.stringify(events)).not.toMatch(secrets);
  expect(await partnerEvents(page)).toContain('shopper_login_v5');
});

test('a store pressed in the list of all stores is told of once', async ({ page }) => {
  await signInToShop(page, shoppers.ava);
  await page.goto('/shop/stores?code=1');
  await page
    .getByRole('button', { name: /^Pixel & Pine/ })
    .first()
    .click();
  // Waits for the event that follows the press. Counting earlier could find an empty list, or miss
  // a second `store_pressed`.
  await expect.poll(async () => (await named(page, 'WebBrowser')).length).toBe(1);
  expect(await named(page, 'store_pressed')).toHaveLength(1);
});

test('after signing out, events are no longer that shopper’s', async ({ page }) => {
  await signIn(page, shoppers.ava);
  await signOut(page);
  await page.getByTestId('get-started-button').click();
  // One comes from signing in, the other from starting again after signing out.
  await expect.poll(async () => (await named(page, 'VerifyPhone')).length).toBe(2);

  // Signing out is still told under the shopper's id. Only the second `VerifyPhone`, at index 1,
  // comes after it.
  expect((await named(page, 'debug_logout')).at(-1)?.user_id).not.toBe('');
  expect((await named(page, 'VerifyPhone'))[1].user_id).toBe('');
});

test('a collector that is down holds nobody up', async ({ page }) => {
  const errors: Error[] = [];
  page.on('pageerror', (error) => errors.push(error));
  // Cut off before signing in, so that no event of the whole sign-in gets through.
  await page.route('**/event-service/**', (route) => route.abort());
  await signIn(page, shoppers.ava);
  expect(errors).toEqual([]);
});

// Language and shopper are the same in both rounds; the city alone decides.
for (const [geoCity, isTold] of [
  ['Toronto', true],
  ['Québec', false],
] as const) {
  test.describe(`in ${geoCity}`, () => {
    test.use({ locale: 'fr-CA', serverOptions: { geoCity } });

    test(`the analytics partner ${isTold ? 'hears' : 'hears nothing'} of a Canadian who was never asked`, async ({
      page,
    }) => {
      await signIn(page, shoppers.chloe);
      // Lets the events of signing in arrive first, or they would be counted as coming from the
      // press below.
      await page.waitForLoadState('networkidle');
      const before = (await partnerEvents(page)).length;
      await page.getByTestId('accountTab').click();
      // Shows that the press has been recorded. Without this wait, "hears nothing" could pass just
      // by looking too early.
      await expect.poll(async () => (await collected(page)).events.at(-1)?.name).toMatch(/Account|Menu/);
      // With 5 calls before, 6 after gives true and 5 gives false, so one line serves both cities.
      expect((await partnerEvents(page)).length > before).toBe(isTold);
    });
  });
}

test('the event inspector is switched on and off in the account', async ({ page }) => {
  const badge = page.getByRole('button', { name: 'Events', exact: true });
  await signIn(page, shoppers.ava);
  await page.getByTestId('accountTab').click();
  await page.getByText('Show event inspector').click();
  await expect(badge).toBeVisible();
  await page.getByText('Hide event inspector').click();
  await expect(badge).toHaveCount(0);
});
