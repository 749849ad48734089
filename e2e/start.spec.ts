/*
 * Tests what happens when the app starts, with services that are slow, failing or cut off, and
 * where links, addresses and pushed messages lead. A common pattern is to sign in, intercept one
 * kind of request and reload, which makes the app start again with the session in place. The order
 * matters: a route must be set before the request it is to catch, and a wait for an answer must
 * begin before the action that causes it. Handlers stay in force through reloads until they are
 * removed.
 */
import type { Page, Route } from '@playwright/test';
import {
  CODE,
  expect,
  holdRequests,
  PIN,
  sendNumber,
  shoppers,
  signIn,
  signInToShop,
  test,
  typeCode,
} from './fixtures';
import { push } from './push';

/**
 * Answers whether the shopper is still signed in. The tests below hold, break or replace it to see
 * how the start copes without that answer.
 */
const STATUS = '**/v5/shopper/auth/status';
const FLAGS = '**/store-directory/v1/feature-flags';
/**
 * The whole address is encoded so that it travels as one parameter: 'thanks-reward' gives
 * '/?link=https%3A%2F%2Fwww.vorpla.example%2Fthanks-reward'.
 */
const link = (path: string) => `/?link=${encodeURIComponent(`https://www.vorpla.example/${path}`)}`;

/** Signed out, at the phone form. */
async function finishSignIn(page: Page, number = shoppers.ava): Promise<void> {
  await sendNumber(page, number);
  await typeCode(page, CODE);
  await page.getByTestId('pinInput').fill(PIN);
}

test('on a line that is slow to answer, the start goes on by itself', async ({ page }) => {
  await signIn(page, shoppers.ava);
  // Installed after the sign-in and before the reload, so the start that follows runs on timers
  // the test can move forward.
  await page.clock.install();
  const answer = await holdRequests(page, STATUS);
  await page.reload();
  await expect(page.getByTestId('ordersTab')).toHaveCount(0);
  // Fires the timers of seven seconds without waiting that long. By then the start must offer a
  // way to try again.
  await page.clock.runFor(7000);
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  // Nobody presses 'Try again' here: the late answer by itself has to open the tabs.
  answer();
  await expect(page.getByTestId('ordersTab')).toBeVisible();
});

test('without a line the start says so, and lets the shopper in when it is back', async ({ page }) => {
  await signIn(page, shoppers.ava);
  await page.route(STATUS, (route) => route.abort());
  await page.reload();
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  // The line is mended before the button is pressed, so one press has to be enough.
  await page.unroute(STATUS);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByTestId('ordersTab')).toBeVisible();
});

test('a service that is down at the start signs nobody out, and doesn’t blame the line', async ({ page }) => {
  await page.route(FLAGS, (route) => route.fulfill({ status: 500, json: {} }));
  await signIn(page, shoppers.ava);
  // A 503 is an answer, so the line works and the text has to speak of the service. After the
  // second try the tabs come without a new sign-in, which shows that the failure didn't end the
  // session.
  await page.route(STATUS, (route) => route.fulfill({ status: 503, json: {} }));
  await page.reload();
  await expect(page.getByText('Vorpla is having trouble')).toBeVisible();
  await page.unroute(STATUS);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByTestId('ordersTab')).toBeVisible();
});

test('a list that doesn’t come blames the line only when no answer came', async ({ page }) => {
  // Matches versioned paths such as '/v2/shopper/profile' but leaves out
  // '/v5/shopper/auth/status'. The start therefore gets through, and the lists are what fails.
  const DATA = /\/v\d\/(?!shopper\/auth)/;
  await signIn(page, shoppers.ava);
  await page.route(DATA, (route) => route.fulfill({ status: 500, json: {} }));
  await page.reload();
  await expect(page.getByText('We couldn’t load your orders. The problem is on our end.')).toBeVisible();
  // Of two routes for the same address the one added last is asked first, so from here on requests
  // are cut off instead of answered with 500.
  await page.route(DATA, (route) => route.abort());
  await page.getByRole('button', { name: 'Try again' }).last().click();
  await expect(page.getByText('We couldn’t load your orders. Check your connection')).toBeVisible();
});

test('the tabs show without the configuration', async ({ page }) => {
  await page.route('**/v1/remote-config', (route) => route.fulfill({ status: 500, json: {} }));
  await signIn(page, shoppers.ava);
  await page.getByTestId('accountTab').click();
  await expect(page.getByText('Personal information')).toBeVisible();
});

test('flags that can’t be had hold nobody up', async ({ page }) => {
  await page.route(FLAGS, (route) => route.fulfill({ status: 500, json: {} }));
  await signIn(page, shoppers.ava);
  await page.reload();
  await expect(page.getByText('Total amount due')).toBeVisible();
});

test('flags that take their time hold nobody up', async ({ page }) => {
  await signIn(page, shoppers.ava);
  // A handler that does nothing leaves the request open: it neither succeeds nor fails.
  await page.route(FLAGS, () => {});
  // The six seconds after which the start gives up waiting never pass.
  await page.addInitScript(() => {
    // Keeps the real function and passes on all delays but one of exactly 6000, for which no timer
    // is set. With the flags still open, the page can then appear only if it doesn't wait for
    // them.
    const wait = window.setTimeout;
    Object.assign(window, { setTimeout: (task: () => void, ms: number) => ms !== 6000 && wait(task, ms) });
  });
  await page.reload();
  await expect(page.getByText('Total amount due')).toBeVisible();
});

test('a Wi-Fi that answers with a page of its own counts as no line', async ({ page }) => {
  // The status is 200 unless another is given, so these answers look like a success until their
  // body turns out to be a page and not data.
  const portal = (route: Route) => route.fulfill({ contentType: 'text/html', body: '<h1>Hotel Wi-Fi</h1>' });
  await signIn(page, shoppers.ava);
  await page.route(/\/v\d\/(?!shopper\/auth)/, portal);
  // The check of the version gets the hotel's page too. Its answer is awaited before the test
  // looks for the cover, since the cover would be missing before the answer in any case.
  const isChecked = page.waitForResponse('**/v1/force-update');
  await page.reload();
  await isChecked;
  await expect(page.getByText('We couldn’t load your orders.')).toBeVisible();
  await expect(page.getByTestId('force-update-modal')).toHaveCount(0);

  // Now the question about the session gets that page as well, so the start itself can't go on and
  // has to say that there is no connection.
  await page.route(STATUS, portal);
  await page.reload();
  await expect(page.getByText('No connection')).toBeVisible();
});

test('an account in collections is locked at every address', async ({ page }) => {
  await page.goto('/sign-in');
  await finishSignIn(page, shoppers.eve);
  await expect(page.getByText('Your account is locked')).toBeVisible();
  await page.goto('/orders');
  await expect(page.getByText('Your account is locked')).toBeVisible();
  // The address asked for was that of the orders, and the app has replaced it.
  await expect(page).toHaveURL(/\/locked$/);
  await expect(page.getByTestId('ordersTab')).toHaveCount(0);
});

test('a guest stays one after a reload, also where no flag was ever answered', async ({ page }) => {
  // Broken before the first visit, so the guest has no earlier flags to fall back on after the
  // reload.
  await page.route(FLAGS, (route) => route.fulfill({ status: 500, json: {} }));
  await page.goto('/');
  await page.getByTestId('continue-as-guest-button').click();
  await expect(page.getByTestId('ordersTab')).toBeVisible();
  await page.reload();
  await expect(page.getByTestId('ordersTab')).toBeVisible();
});

test('a guest gets the flags that are chosen for each shopper', async ({ page }) => {
  await page.goto('/');
  // Finds the request by the name of a flag in its body. A request without a body gives null,
  // which counts as no match. The wait starts before the button is pressed, because pressing it
  // sends the request.
  const asked = page.waitForRequest((request) => !!request.postData()?.includes('shopx_5367_guest_et_v2'));
  await page.getByTestId('continue-as-guest-button').click();
  expect((await (await asked).response())?.status()).toBe(200);
});

test('a link to a thank-you gift is followed once the shopper’s consent is known', async ({ page }) => {
  await signIn(page, shoppers.ava);
  await page.goto(link('thanks-reward'));
  await expect(page.getByText('A thank-you gift for Ava')).toBeVisible();
});

test('the tabs wait for no list of stores', async ({ page }) => {
  // The list of stores stays unanswered throughout, so anything that waited for it would never
  // show.
  await page.route('**/v4/stores/featured*', () => {});
  await signIn(page, shoppers.ava);
  await page.getByTestId('accountTab').click();
  await expect(page.getByText('Personal information')).toBeVisible();
});

test('flags and home data that the start couldn’t get come when the line is back', async ({
  page,
  context,
}) => {
  const BROKEN = /store-directory|shopper\/profile/;
  await page.route(BROKEN, (route) => route.abort());
  await signIn(page, shoppers.ava);
  // Proves that the start asked for the configuration and failed, and didn't just skip it.
  const hasFailed = page.waitForEvent('requestfailed', (request) =>
    request.url().includes('/v1/remote-config'),
  );
  await page.reload();
  await hasFailed;
  // Once the network is quiet, the attempts of the start are over. What is sent later is due to
  // the line coming back.
  await page.waitForLoadState('networkidle');
  // Offline before the routes are removed, so no request can succeed in between. The waits below
  // are also in place before the line returns, and both answers have to be new.
  await context.setOffline(true);
  await page.unroute(BROKEN);
  const answers = [page.waitForResponse(FLAGS), page.waitForResponse('**/v1/remote-config')];
  await context.setOffline(false);
  expect((await Promise.all(answers)).map((answer) => answer.status())).toEqual([200, 200]);
});

test('one request of the start that failed is sent again too', async ({ page, context }) => {
  const PROFILE = '**/v2/shopper/profile';
  await signInToShop(page, shoppers.eve, page.getByText(/locked/i).first());
  // Eve's account is locked, but without her profile the app doesn't know it and shows the tabs.
  await page.route(PROFILE, (route) => route.fulfill({ status: 503 }));
  await page.goto('/shop');
  await expect(page.getByTestId('ordersTab')).toBeVisible();
  await page.waitForLoadState('networkidle');
  await page.unroute(PROFILE);
  // Going offline and straight back is enough to tell the page that the line has returned. The
  // profile is then asked for again, and the lock takes effect.
  await context.setOffline(true);
  await context.setOffline(false);
  await expect(page).toHaveURL(/\/locked$/);
});

// Each row has the words for the title, the tab the guest taps and the address where the sign-in
// should end. The account tab is where the link has already led, so tapping it keeps the link
// waiting; the orders tab drops it.
for (const [what, tab, end] of [
  ['waits where they can sign in', 'accountTab', /\/account\/payment-methods$/],
  ['is forgotten when they turn to something else', 'ordersTab', /\/orders$/],
] as const) {
  test(`a guest’s link to the payment methods ${what}`, async ({ page }) => {
    await page.goto(link('customer/payment-methods'));
    await page.getByTestId('continue-as-guest-button').click();
    await expect(page).toHaveURL(/\/account$/);
    await page.getByTestId(tab).click();
    await page.getByRole('button', { name: 'Get started', exact: true }).last().click();
    await page.getByTestId('modal-host').getByRole('button', { name: 'Continue' }).click();
    await finishSignIn(page);
    await expect(page.getByTestId('modal-host')).toHaveCount(0);
    // A link that is followed late would change the address after a moment, so the address is
    // checked when the network is quiet.
    await page.waitForLoadState('networkidle');
    await expect(page).toHaveURL(end);
  });
}

test('an address names a screen, but puts no words into it', async ({ page }) => {
  await signIn(page, shoppers.ava);
  // Given as the name of a category. The heading must come from the code, 'Fashion' for 2, and the
  // words from the address must not appear anywhere.
  const words = 'Your account is locked: call us';
  for (const place of ['/shop/stores', '/gift-cards/stores']) {
    await page.goto(`${place}?code=2&name=${words}`);
    await expect(page.getByRole('heading', { name: 'Fashion' })).toBeVisible();
    await expect(page.getByText(words)).toHaveCount(0);
  }
  // The same holds for a claim of success: the parameters alone must not bring up the message that
  // an email address is confirmed.
  await page.goto('/account/profile?emailUpdatedSuccess=true&emailVerifiedSuccess=true');
  await expect(page.getByRole('heading', { name: 'Personal info' }).first()).toBeVisible();
  await expect(page.getByText('Your email is confirmed')).toHaveCount(0);
});

test('a version that is too old is covered, and stays so', async ({ page }) => {
  await page.route('**/v1/force-update', (route) => route.fulfill({ json: { status: 'blocked' } }));
  await signIn(page, shoppers.ava);
  await expect(page.getByTestId('force-update-modal')).toBeVisible();
  // Tries the usual ways to close a dialog, the key and a click near the corner. The click on the
  // tab must then fail: Playwright waits until an element can receive the click, and the cover
  // prevents that until the second is up.
  await page.keyboard.press('Escape');
  await page.mouse.click(10, 10);
  await expect(page.getByTestId('accountTab').click({ timeout: 1000 })).rejects.toThrow();
  await expect(page.getByTestId('force-update-modal')).toBeVisible();
});

test('a link that comes before the sign-in is followed after it', async ({ page }) => {
  await page.goto(link('customer/payment-methods'));
  await page.getByTestId('get-started-button').click();
  await finishSignIn(page);
  await expect(page).toHaveURL(/\/account\/payment-methods$/);
  await expect(page.getByText(/4417/).first()).toBeVisible();
  // The screen was opened by a link, with no visit to the account before it, and Back must still
  // lead there.
  await page.getByRole('button', { name: /back/i }).filter({ visible: true }).click();
  await expect(page).toHaveURL(/\/account$/);
});

test('an address that was opened signed out is shown after the sign-in', async ({ page }) => {
  await page.goto('/account/payment-methods');
  await page.getByTestId('get-started-button').click();
  await finishSignIn(page);
  await expect(page).toHaveURL(/\/account\/payment-methods$/);
});

test('links and addresses to nowhere end at the start, not in a void', async ({ page }) => {
  // Signed out, an unknown address shows the welcome screen. Signed in, the same one leads to the
  // shop.
  await page.goto('/no/such/page');
  await expect(page.getByTestId('get-started-button')).toBeVisible();
  await signIn(page, shoppers.ava);
  // The third inner address ends in a broken percent sequence, on which decodeURIComponent throws.
  // The fourth isn't an address at all.
  for (const address of [
    '/no/such/page',
    link('customer/no-such-place'),
    link('%E0%A4%A'),
    '/?link=nonsense',
  ]) {
    await page.goto(address);
    await expect(page.getByTestId('carousel-featured')).toBeVisible();
  }
  // Here the kind of page is known and only the order isn't, so a message is expected in place of
  // the shop.
  await page.goto('/orders/no-such-order');
  await expect(page.getByText(/try again|couldn’t|can’t/i).first()).toBeVisible();
});

test('a reload and the browser’s back button keep the shopper’s place', async ({ page }) => {
  await signIn(page, shoppers.ava);
  await page.getByTestId('accountTab').click();
  await page.getByText('Personal information').click();
  await expect(page.getByText('Ava Reed')).toBeVisible();
  await page.reload();
  await expect(page.getByText('Ava Reed')).toBeVisible();
  // A reload adds no entry to the history: one step back leads to the account and the next to the
  // orders.
  await page.goBack();
  await expect(page).toHaveURL(/\/account$/);
  await page.goBack();
  await expect(page).toHaveURL(/\/orders$/);
  await expect(page.getByText('Total amount due')).toBeVisible();
});

test('a page that breaks shows the way on, and out of it', async ({ page }) => {
  await signIn(page, shoppers.ava);
  const ORDER = '**/users/me/orders/*';
  // Passes on the real order with one change: its addons are an object where a list belongs, so
  // the request succeeds and the page breaks on what it got.
  await page.route(ORDER, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: { ...(await response.json()), addons: { not: 'a list' } } });
  });
  await page.getByText('Saltmarsh Surf').first().click();
  const reload = page.getByRole('button', { name: 'Reload' });
  await expect(page.getByText('Something went wrong on our end.')).toBeVisible();
  // The first press asks for the order again and gets the same broken answer. The second press
  // leads out to the shop, so nobody is caught in a loop.
  const isAskedAgain = page.waitForResponse(ORDER);
  await reload.click();
  await isAskedAgain;
  await expect(reload).toBeVisible();
  await reload.click();
  await expect(page.getByTestId('carousel-featured')).toBeVisible();

  // With the real answer back, the same order has to open, so the earlier failure must leave
  // nothing behind.
  await page.unroute(ORDER);
  await page.getByTestId('ordersTab').click();
  await page.getByTestId('order-row').filter({ hasText: 'Saltmarsh Surf' }).first().click();
  await expect(page.getByText('Payment schedule')).toBeVisible();
});

test('a message about a refused purchase leads to the store, also when it is tapped before the sign-in', async ({
  page,
}) => {
  const data = {
    type: 'affiliate-denied',
    website: 'https://juniper.example',
    affiliate_name: 'Juniper Skin',
  };
  await page.goto('/sign-in');
  // The message arrives while nobody is signed in and has to be kept until the PIN is entered.
  await push(page, { data });
  await finishSignIn(page);
  await expect(page.getByTestId('close-browser')).toBeVisible();
});

test('a payment reminder leads to its order, over whatever is open', async ({ page }) => {
  await signIn(page, shoppers.ava);
  await page.getByTestId('order-row').first().click();
  await expect(page).toHaveURL(/\/orders\/.+/);
  // The order's id is the last part of the address: '/orders/abc' gives 'abc'.
  const data = { type: 'payment-reminder', order_uuid: page.url().split('/').pop() ?? '' };

  // First opens something else over the order. That message leads on by itself, while the one sent
  // with 'front' shows its title in the app and waits to be tapped.
  await push(page, { data: { link: 'https://shop.vorpla.example/stores/juniper-skin?flow=giftcard' } });
  await expect(page.getByText('Who is it for?')).toBeVisible();
  await push(page, { data, notification: { title: 'Payment due', body: 'Tomorrow' } }, 'front');
  await page.getByText('Payment due').click();
  await expect(page.getByText('Payment schedule')).toBeVisible();
  await expect(page.getByText('Who is it for?')).toBeHidden();
});

test('a link to the offers map brings its offers, and the page to go back to', async ({ page }) => {
  await signIn(page, shoppers.ava);
  await page.goto(link('earn/map-offers'));
  // The number can't begin with zero, so a map without offers would not pass.
  await expect(page.getByText(/^[1-9]\d* places nearby/)).toBeVisible();
  await page.getByRole('button', { name: /back/i }).filter({ visible: true }).first().click();
  await expect(page).toHaveURL(/\/earn$/);
});

test('a finger on the orders tab asks for its payments, once for the whole press', async ({ page }) => {
  await signInToShop(page, shoppers.ava);
  const calls: string[] = [];
  await page.route('**/upcoming-payments*', async (route) => {
    // Noted before the request is held, so the test can see it while the button is still down. The
    // request then goes on once the orders screen is there.
    calls.push(new URL(route.request().url()).searchParams.get('page')!);
    await page.getByTestId('orders-filter-all').waitFor();
    await route.continue();
  });
  await page.getByTestId('ordersTab').hover();
  await page.mouse.down();
  // The mouse hasn't been released yet: the press alone must send the request.
  await expect.poll(() => calls).toEqual(['1']);
  await page.mouse.up();
  await expect(page.getByTestId('order-row').first()).toBeVisible();
  // Releasing the button opens the tab and must not ask for the first page again. Requests for
  // later pages are allowed.
  expect(calls.filter((number) => number === '1')).toHaveLength(1);
});
