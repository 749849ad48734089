/*
 * Checks that the tabs of one browser agree on who is signed in, and that signing out removes the
 * cookie even when the back end fails. The tabs share a context, and with it cookies and storage,
 * so one tab changes the session with signIn or signOut while the other is watched. openRoom then
 * shows whose account a tab holds.
 */
import type { BrowserContext, Page } from '@playwright/test';
import { expect, shoppers, signIn, signOut, test } from './fixtures';

async function openRoom(page: Page, room: string): Promise<void> {
  await page.getByTestId('accountTab').click();
  await page.getByText(room, { exact: true }).last().click();
}

/**
 * `prepare` runs in the page before its own scripts, on each load.
 */
async function openTab(context: BrowserContext, prepare?: () => void): Promise<Page> {
  const tab = await context.newPage();
  if (prepare) await tab.addInitScript(prepare);
  // Playwright presses "Not now" whenever the notice turns up in the way of an action. Added
  // before goto, so that it covers the first loading too.
  await tab.addLocatorHandler(tab.getByText('Payment overdue'), () =>
    tab.getByRole('button', { name: 'Not now' }).click(),
  );
  await tab.goto('/');
  return tab;
}

// Two tabs, and several sign-ins in each journey.
test.slow();

test('a session that ends or begins in one tab does so in the other', async ({ page, context }) => {
  await signIn(page, shoppers.ava);
  const other = await openTab(context);
  await openRoom(other, 'Personal information');
  await expect(other.getByText('ava.reed@example.com')).toBeVisible();

  await signOut(page);
  // Nothing is pressed or reloaded in this tab, so the news has to reach it by itself.
  await expect(other.getByTestId('get-started-button')).toBeVisible();
  await expect(other.getByText('ava.reed@example.com')).toHaveCount(0);

  await signIn(page, shoppers.dan);
  await openRoom(other, 'Personal information');
  await expect(other.getByText('Dan Fox')).toBeVisible();
});

test('opening a second tab leaves the first as it is', async ({ page, context }) => {
  await signIn(page, shoppers.dan);
  await openRoom(page, 'Personal information');
  // A mark on window is lost when the page is loaded anew, so finding it later proves that the
  // first tab wasn't reloaded.
  await page.evaluate(() => Object.assign(window, { isSamePage: true }));
  await openRoom(await openTab(context), 'Personal information');
  await expect(page.getByText('Dan Fox')).toBeVisible();
  expect(await page.evaluate(() => 'isSamePage' in window)).toBe(true);
});

test('a tab that slept through the change saves no card to the next shopper', async ({ page, context }) => {
  await signIn(page, shoppers.ava);
  const asleep = await openTab(context, () => {
    // These listeners come before the page's own and stop both events when they are aimed at
    // window itself, so the tab hears of no change. Focus on a field has the field as its target
    // and passes, which keeps the form usable.
    for (const event of ['storage', 'focus'])
      window.addEventListener(
        event,
        (heard) => heard.target === window && heard.stopImmediatePropagation(),
        true,
      );
  });
  await openRoom(asleep, 'Payment methods');
  await asleep
    .getByRole('button', { name: 'Add card', exact: true })
    .filter({ visible: true })
    .last()
    .click();
  await asleep.getByTestId('cardNumber').fill('4242424242424242');
  await asleep.getByTestId('expiry').fill('1230');
  await asleep.getByTestId('cvc').fill('123');
  // Lets earlier calls finish, so that `sent` holds what follows the change of shopper.
  await asleep.waitForLoadState('networkidle');
  const sent: string[] = [];
  asleep.on('request', (request) => sent.push(request.postData() ?? ''));

  await signOut(page);
  await signIn(page, shoppers.dan);
  await asleep.getByTestId('saveCard').click();
  await expect(asleep.getByTestId('cardNumber')).toHaveCount(0);
  await openRoom(asleep, 'Personal information');
  await expect(asleep.getByText('Dan Fox')).toBeVisible();
  expect(sent.join()).not.toContain('4242424242424242');
});

// A script can remove the first kind of cookie but not an httpOnly one, which only an answer from
// the server can clear. So the first case fails every XHR call, and the second only the logout
// call.
for (const [whose, httpOnly] of [
  ['sign-in', false],
  ['page that was opened signed in', true],
] as const) {
  test(`the cookie of a ${whose} goes, though the logout call fails`, async ({ page, context }) => {
    await signIn(page, shoppers.dan);
    const [cookie] = await context.cookies();
    await context.addCookies([{ ...cookie, httpOnly }]);
    // Calls made through context.request carry the context's cookies but pass by page.route, so
    // this gets the back end's real answer.
    const askByCookie = async () => (await context.request.post('/v5/shopper/auth/status')).status();
    expect(cookie.name).toBe('access_token');

    // What a script can remove, it removes without the back end.
    await page.getByTestId('accountTab').click();
    await page.route(httpOnly ? '**/v4/users/logout' : '**/*', (route) =>
      route.request().resourceType() === 'xhr' ? route.fulfill({ status: 500, json: {} }) : route.continue(),
    );
    await page.getByTestId('logoutMenuItem').click();
    await expect.poll(() => context.cookies()).toEqual([]);
    expect(await askByCookie()).toBe(401);
  });
}
