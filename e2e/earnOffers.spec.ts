/*
 * Walks the earn offers from the shopper's side: finding one, claiming it, checking in, and being
 * stopped when a claim isn't possible. Each test enters by itself as a shopper or a guest, and all
 * but the last go through `openMap`, which leaves the page on a map with places counted. Steps
 * wait for what the page shows, so their order is that of the screens.
 */
import type { Page } from '@playwright/test';
import { expectNoFaults } from './everyScreen/faults';
import { expect, shoppers, signInToShop, test } from './fixtures';

const list = (page: Page) => page.getByTestId('map-offers');

async function openMap(page: Page): Promise<void> {
  await page.getByTestId('earnTab').click();
  await expect(page.getByTestId('earn-page')).toBeVisible();
  await page.goto('/earn/map');
  // The count may not begin with 0, so "8 places nearby" ends the wait while "0 places nearby"
  // doesn't. Callers can press an offer straight away.
  await expect(page.getByText(/^[1-9]\d* places nearby$/)).toBeVisible();
}

test('an offer is found by address, claimed, and checked in with a receipt', async ({ page }) => {
  await signInToShop(page, shoppers.ava);
  await openMap(page);
  await page.getByRole('button', { name: 'Search by address' }).click();
  await page.getByRole('textbox').fill('foundry');
  await expect(page.getByRole('button', { name: /100 Foundry Square/ })).toBeVisible();
  // The check is soft: a fault fails the test in the end, but the claim below is still tried.
  await expectNoFaults(page, 'the search by address');
  await page.getByRole('button', { name: /100 Foundry Square/ }).click();
  await expect(page.getByText('8 places nearby')).toBeVisible();

  // Looks in the list alone, since the map has buttons of this name too. The `^` also keeps out
  // buttons whose names begin with "Claim:".
  await list(page)
    .getByRole('button', { name: /^Juniper Fuel/ })
    .click();
  await expect(page.getByRole('button', { name: 'Claim this offer' })).toBeVisible();
  await expectNoFaults(page, 'an offer');
  // Two quick presses must still end in one claim. A second confirmation would make the next
  // line's text ambiguous, and Playwright fails on that.
  await page.getByRole('button', { name: 'Claim this offer' }).dblclick();
  await expect(page.getByText('Offer claimed')).toBeVisible();
  await page.getByRole('button', { name: 'Got it' }).click();
  await expect(page.getByText(/left to use it/)).toBeVisible();

  await page.getByRole('radio', { name: /photo of your receipt/ }).click();
  await expectNoFaults(page, 'a claimed offer');
  await page.getByRole('button', { name: 'Add my receipt' }).click();
  await page.getByRole('button', { name: 'Take photo' }).click();
  await expect(page.getByRole('button', { name: 'Send it' })).toBeVisible();
  await expectNoFaults(page, 'the photo of a receipt');
  await page.getByRole('button', { name: 'Send it' }).click();
  await expect(page.getByText('You’re all set')).toBeVisible();
  await page.getByRole('button', { name: 'See pending rewards' }).click();
  await expect(page.getByRole('tab', { name: 'On its way' })).toHaveAttribute('aria-selected', 'true');
  // The name alone isn't enough: four digits that begin with 20, as in a year, must follow it.
  await expect(page.getByRole('button', { name: /^Juniper Fuel .*20\d\d/ })).toBeVisible();
  // Without `exact`, any button with "back" somewhere in its name would match as well.
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page.getByTestId('earn-page')).toBeVisible();
});

test('an offer that is claimed from the map is claimed at once, and the map stays where it was', async ({
  page,
}) => {
  await signInToShop(page, shoppers.ava);
  await openMap(page);
  await page.getByRole('button', { name: 'Search by address' }).click();
  await page.getByRole('textbox').fill('foundry');
  await page.getByRole('button', { name: /100 Foundry Square/ }).click();
  await expect(page.getByText('8 places nearby')).toBeVisible();
  await page
    .getByTestId('offers-map')
    .getByRole('button', { name: /Juniper Fuel/ })
    .first()
    .click();
  // A locator is looked up anew at each use, so the same one serves to press the card and later to
  // see that it is gone.
  const card = page.getByTestId('selected-offer');

  // Must stand before the press, since a route catches only later requests. With these calls cut
  // off, the next screen has to come without their answer.
  await page.route(/upside\/.*claimed/, (call) => call.abort());
  await card.getByRole('button', { name: /^Claim/ }).click();
  await expect(page.getByRole('button', { name: 'I’ve paid' })).toBeVisible();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(card).toHaveCount(0);
  // There were 8 before the claim, and the claimed one has left the count. The address isn't
  // searched for again, so the map must have kept its place.
  await expect(page.getByText('7 places nearby')).toBeVisible();
});

test('who holds an offer of a kind is led to it when they claim another', async ({ page }) => {
  await signInToShop(page, shoppers.ava);
  await openMap(page);
  await page.getByRole('button', { name: 'Restaurants' }).click();
  await page.getByRole('button', { name: 'Claim: Lantern Noodles' }).first().click();
  await expect(page.getByText('You already have one of these')).toBeVisible();
  await page.getByRole('button', { name: 'See my offers' }).click();
  // The `$` matters: without it the map's own address, /earn/map, would pass too.
  await expect(page).toHaveURL(/\/earn$/);
  // Being on the page isn't enough: the offer already held must have been scrolled into view.
  await expect(page.getByRole('button', { name: /^Copper Pot Kitchen.* left/ })).toBeInViewport();
});

test('a guest sees the offers, and is asked to sign in for claiming one', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('continue-as-guest-button').click();
  await expect(page.getByTestId('earnTab')).toBeVisible();
  await openMap(page);
  await page.getByRole('button', { name: 'Claim: Juniper Fuel' }).first().click();
  const sheet = page.getByTestId('modal-host');
  await expect(sheet.getByRole('button', { name: 'Continue' })).toBeVisible();
});

test('an offer’s picture and map that failed without a line come once it is back', async ({
  page,
  context,
}) => {
  const failed = new Set<string>();
  await signInToShop(page, shoppers.ava);
  await page.getByTestId('earnTab').click();
  // Set only now, so that signing in and the earn page load undisturbed, and before the offer is
  // opened, so that its first requests are caught.
  await page.route(/-background\.svg|\/images\/map\//, (route) => {
    failed.add(route.request().url());
    return route.abort();
  });
  await page.getByText('Copper Pot Kitchen').first().click();
  // Both lookaheads must hold for the joined addresses, in whichever order the picture and the map
  // were asked for.
  await expect.poll(() => [...failed].join()).toMatch(/(?=.*copper-pot-kitchen-background)(?=.*\/map\/)/);
  await page.unrouteAll();
  const loaded = new Set<string>();
  // Listens before the line comes back, or a quick reload could be missed. Answers with an error
  // status don't count as loaded.
  page.on('response', (response) => void (response.ok() && loaded.add(response.url())));
  // Going offline and back is what tells the page that the line has returned; nothing is reloaded
  // by hand.
  await context.setOffline(true);
  await context.setOffline(false);
  // Each address that failed must have loaded since. Both sets are read anew at each look, so late
  // answers still count.
  await expect.poll(() => [...failed].filter((url) => !loaded.has(url))).toEqual([]);
});
