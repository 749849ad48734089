/*
 * Drives the checkout that the app shows in an iframe, from typing an amount to what the shopper
 * sees afterwards. The helpers lead from the amount field to a framed site that shows the amount.
 * A test then presses the pay button and checks the app around the frame. What mostly sets the
 * tests apart is the fate of the one pay request: held, dropped, answered with an error, or left
 * hanging. Whatever interferes with that request has to be in place before the press.
 */
import type { Page, Route } from '@playwright/test';
import { expectNoFaults } from './everyScreen/faults';
import { expect, holdRequests, shoppers, signIn, signInToShop, test } from './fixtures';
import { site } from './inAppBrowser';
import { openOrder, readOrder } from './orders';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
/**
 * No name is given, and a Playwright click refuses a locator that matches several elements, so
 * this works only while the framed page shows a single button.
 */
const pay = (page: Page) => site(page).getByRole('button').click();
const newCard = (page: Page) => button(page, /Create a single-use card/);

const entry = (page: Page) => page.getByTestId('currency-input');

/**
 * Starts at an amount field that is already open, so it also serves after a checkout was closed.
 * Waiting for the amount inside the frame makes sure that the site has loaded before anybody
 * presses there.
 */
async function askFor(page: Page, amount: string) {
  await entry(page).fill(amount);
  await button(page, 'Continue').click();
  await expect(site(page).getByText(amount)).toBeVisible();
}

/**
 * The default start is built from the page of the same call. Shoppers who begin from another
 * button pass their own.
 */
async function checkOut(page: Page, amount: string, start = newCard(page)) {
  await start.click();
  await expect(entry(page)).toBeFocused();
  await askFor(page, amount);
}

// Triples the time limit of every test in the file.
test.slow();

test.describe('Ben', () => {
  test.beforeEach(async ({ page }) => {
    await signInToShop(page, shoppers.ben);
    await page.getByTestId('vorplaCardTab').click();
    await button(page, 'Shop online').click();
  });

  test('can’t leave the page while it pays, and gets his card', async ({ page }) => {
    // The request stays open until answer() is called, which keeps the page in its paying state
    // for as long as the checks need.
    const answer = await holdRequests(page, '**/pages/checkout/*/pay');
    await checkOut(page, '$64.00');
    await expect(button(page, 'Close')).toHaveCount(1);
    await pay(page);
    await expect(button(page, 'Close')).toHaveCount(0);
    // With the Close button gone, the browser's own way back is what remains to try. The frame has
    // to survive it.
    await page.goBack();
    await expect(site(page).getByText('One moment…')).toBeVisible();
    answer();
    await expect(page.getByRole('dialog')).toContainText('$64.00');
    await expect(page.getByRole('dialog')).toContainText(/4000 0012 3456 \d{4}/);
    await expect(page.locator('iframe')).toHaveCount(0);
  });

  test('closes one checkout, is refused in the next, and has no new card', async ({ page }) => {
    await checkOut(page, '$70.00');
    await button(page, 'Close').click();
    // Whole dollars come back without their cents, $70.00 as $70, while $64.13 below keeps them.
    await expect(entry(page)).toHaveValue('$70');
    // No route is set in this test: the refusal comes with the amount of $64.13.
    await askFor(page, '$64.13');
    await pay(page);
    await expect(page.locator('iframe')).toHaveCount(0);
    await expect(page.getByRole('heading', { name: 'We couldn’t finish this checkout' })).toBeVisible();
    await expectNoFaults(page, 'the failed checkout');
    await button(page, 'Go back').click();
    await expect(entry(page)).toHaveValue('$64.13');
    await page.goto('/virtual-card');
    // An older card has to show first. On a list that is still loading, the next check would find
    // no match and pass too early.
    await expect(button(page, /\$125\.00/)).toBeVisible();
    await expect(button(page, /\$64\.13|\$70\.00/)).toHaveCount(0);
  });

  for (const [what, answer] of [
    ['is lost', (call: Route) => call.abort()],
    ['is a gateway’s error', (call: Route) => call.fulfill({ status: 502 })],
  ] as const) {
    test(`gets the card of a purchase whose answer ${what}, once`, async ({ page }) => {
      await page.route('**/pages/checkout/*/pay', async (call) => {
        // Lets the purchase reach the server and drops the reply. Only then does the page get its
        // lost connection or its 502, so something was bought although the page can't tell.
        await call.fetch();
        await answer(call);
      });
      await checkOut(page, '$64.00');
      // Two quick presses must still end in one purchase, which the count of $64.00 cards at the
      // end proves.
      await site(page).getByRole('button').dblclick();
      await expect(page.getByRole('dialog')).toContainText('$64.00');
      await expect(page.getByRole('dialog')).toContainText(/4000 0012 3456 \d{4}/);
      await page.goto('/virtual-card');
      await expect(button(page, /\$64\.00/)).toHaveCount(1);
    });
  }

  test('loses the line at the press, and learns that nothing was bought once it is back', async ({
    page,
    context,
  }) => {
    await checkOut(page, '$64.00');
    // Cut only after the framed site has loaded, since it could not load without a connection.
    await context.setOffline(true);
    await pay(page);
    await expect(page.getByText('We couldn’t confirm your order')).toBeVisible();
    await expectNoFaults(page, 'a checkout that nobody can confirm');
    await button(page, 'Check again').click();
    // Still offline, so the check fails. The button has to become usable again, or the shopper
    // could not ask once the line is back.
    await expect(button(page, 'Check again')).toBeEnabled();
    await context.setOffline(false);
    await button(page, 'Check again').click();
    await expect(page.getByRole('heading', { name: 'We couldn’t finish this checkout' })).toBeVisible();
    await button(page, 'Go back').click();
    await expect(newCard(page)).toBeVisible();
  });

  test('gets out of a page that never answers, and hears later what it has bought', async ({ page }) => {
    await checkOut(page, '$64.00');
    // Installed after the site has loaded at real speed, but before the press, so that time limits
    // started by paying follow the fake clock.
    await page.clock.install();
    // The promise's resolve is itself the route handler: it keeps the request and answers nothing,
    // so the page waits until its time is up.
    const paying = new Promise<Route>((resolve) => page.route('**/pages/checkout/*/pay', resolve));
    await pay(page);
    await expect(button(page, 'Close')).toHaveCount(0);
    await page.clock.fastForward('03:00');
    await expect(page.getByText('We couldn’t confirm your order')).toBeVisible();
    await button(page, 'Close').click();
    await expect(entry(page)).toHaveValue('$64');
    // Only now does the held request reach the server. Its response isn't passed to the page, so
    // the news of the purchase has to come to the app another way.
    await (await paying).fetch();
    await page.clock.fastForward('00:05');
    await expect(page.getByText('Your earlier request for $64.00 went through after all.')).toBeVisible();
  });

  test('pays by keyboard, with large text on a small phone', async ({ page }) => {
    await checkOut(page, '$64.00');
    // Opens the address of the first child frame as a page of its own, so that the viewport, the
    // added style and the search for faults apply to the site itself. The style follows the
    // navigation, which would have discarded it.
    await page.goto(page.frames()[1].url());
    await page.setViewportSize({ width: 320, height: 640 });
    await page.addStyleTag({ content: 'html { font-size: 200% }' });
    await expectNoFaults(page, 'the service’s checkout');
    await button(page, 'Complete order').press('Enter');
    await expect(page.getByRole('heading', { name: 'You’re approved for $64.00' })).toBeFocused();
    await expectNoFaults(page, 'its end');
  });

  test('reads the user agreement, and comes back to the checkout', async ({ page }) => {
    await checkOut(page, '$64.00');
    await expect(button(page, 'Back')).toHaveCount(0);
    await site(page).getByRole('link', { name: 'User agreement' }).click();
    // The amount has to disappear first. Otherwise its return after Back would prove nothing.
    await expect(site(page).getByText('$64.00')).toHaveCount(0);
    await button(page, 'Back').click();
    await expect(site(page).getByText('$64.00')).toBeVisible();
    await expect(button(page, 'Back')).toHaveCount(0);
  });

  test('gets out of a page that dies while paying', async ({ page }) => {
    await checkOut(page, '$64.16');
    await pay(page);
    // No route is set here either: with $64.16 the frame goes away by itself, and the shopper is
    // back at the amount.
    await expect(page.locator('iframe')).toHaveCount(0);
    await expect(entry(page)).toHaveValue('$64.16');
  });
});

test.describe('Ava, outside the native checkout’s cohort', () => {
  test.use({ serverOptions: { cohorts: { native_pr_checkout_test: false } } });

  test('has an amount approved for her card', async ({ page }) => {
    await signInToShop(page, shoppers.ava);
    await page.getByTestId('vorplaCardTab').click();
    await checkOut(page, '$64.00', button(page, 'Request an amount'));
    await pay(page);
    await expect(page.getByRole('dialog')).toContainText('$64.00');
    await expect(page.locator('iframe')).toHaveCount(0);
  });
});

test.describe('Ava, with single-use cards', () => {
  test.use({ serverOptions: { cohorts: { native_pr_checkout_test: false, on_demand_vc: true } } });

  test('joins the plan on the page, and gets its lasting card in place of a single-use one', async ({
    page,
  }) => {
    await signInToShop(page, shoppers.ava);
    await page.getByTestId('vorplaCardTab').click();
    await button(page, 'Shop online').click();
    await checkOut(page, '$64.00');
    await site(page)
      .getByRole('checkbox', { name: /Lumivo.*\$9\.99 today, then \$19\.99 a month/ })
      .check();
    // The first of four payments plus the plan's first fee: $64.00 / 4 = $16.00, and $16.00 +
    // $9.99 = $25.99.
    await expect(site(page).getByText('Today: $25.99')).toBeVisible();
    await pay(page);
    await expect(page).toHaveURL(/\/virtual-card$/);
    await expect(button(page, 'Cancel $64.00')).toBeVisible();
  });
});

test('Ava splits an order, and learns of it though the page lost the answer', async ({ page }) => {
  await signIn(page, shoppers.ava);
  const order = await openOrder(page, 'Harvest & Hearth');
  await page.getByTestId('pay-later-button').click();
  await expect(site(page).getByRole('button')).toBeVisible();
  const [shown, tabs] = [
    await page.locator('iframe').boundingBox(),
    await page.getByRole('tablist').boundingBox(),
  ];
  // The gap between the frame's lower edge and the tabs. A frame at y 60 that is 700 high ends at
  // 760, so tabs at 762 leave 2 pixels and pass, and tabs at 763 fail.
  expect(Math.round(tabs!.y - shown!.y - shown!.height)).toBeLessThan(3);
  await page.route('**/pages/checkout/*/pay', async (call) => {
    await call.fetch();
    await call.abort();
  });
  await pay(page);
  await expect(page.getByText('Your $216.00 order is split into 4 payments')).toBeVisible();
  await button(page, 'Done').click();
  await expect(page.getByTestId('order-payment')).toHaveCount(4);
  // The order has its four payments, yet none of them counts as paid.
  expect((await readOrder(page, order)).paid).toHaveLength(0);
});
