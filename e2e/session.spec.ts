/*
 * Follows a session through its end, its refusal, a restart and a lost connection, and checks that
 * signing out leaves nothing of the shopper behind. For that, readMemory turns the app's state,
 * its cached answers and the browser's storage into one text, which is searched for known marks or
 * for everything that hearAnswers collected. Each search for nothing has a counterpart that must
 * find something, so a search that has gone blind fails. Other tests hold back the app's calls, so
 * that a refusal arrives at a chosen moment.
 */
import type { Page } from '@playwright/test';
import { addressOf } from '@/navigation/routes/treeHelpers';
import { screenInFront } from './everyScreen/navigator';
import { routeNodes, sampleParams } from './everyScreen/routes';
import {
  CODE,
  expect,
  holdRequests,
  PIN,
  shoppers,
  openOrders,
  signIn,
  signInToShop,
  signOut,
  startSigningIn,
  test,
  typeCode,
} from './fixtures';
import { ask } from './orders';

/** The app's state and kept answers, found by way of its components, and what is stored. */
function readMemory(page: Page): Promise<string> {
  // The function is sent to the browser as text. That is why its types and helpers stand inside
  // it.
  return page.evaluate(() => {
    type Fiber = { memoizedProps?: Record<string, unknown>; child?: Fiber; sibling?: Fiber };
    type Source = { getState?: () => object; getQueryCache?: () => { getAll: () => { state: unknown }[] } };
    // React keeps its tree on the root element, under a key that ends in random characters, so the
    // key is found by its beginning.
    const root = document.getElementById('root') as unknown as Record<string, Fiber>;
    const found: Record<string, unknown> = {};
    // Walks along the siblings in the loop and down to the children by calling itself, which
    // covers the whole tree.
    const visit = (fiber: Fiber | undefined) => {
      for (let next = fiber; next; next = next.sibling) {
        const { store, client } = (next.memoizedProps ?? {}) as { store?: Source; client?: Source };
        // The store and the query client are recognised by their methods, among the props of
        // whichever component hands them down. ??= keeps the first one found.
        if (store?.getState) found.state ??= store.getState();
        if (client?.getQueryCache) {
          found.answers ??= client
            .getQueryCache()
            .getAll()
            .map((query) => query.state);
        }
        visit(next.child);
      }
    };
    visit(root[Object.keys(root).find((key) => key.startsWith('__reactContainer'))!]);
    // Without this, a tree in which nothing was recognised would look like a clean memory, and
    // each search for leftovers would pass.
    if (!found.state || !found.answers) throw new Error('The app has no state');
    return JSON.stringify({ ...found, storage: { ...localStorage, ...sessionStorage } });
  });
}

/**
 * The added g makes match return all the hits and not just the first. No hit gives null, of which
 * the Set makes an empty list. Repeats are dropped and the rest is sorted, so the result can be
 * compared as a whole.
 */
const findInMemory = async (page: Page, marks: RegExp): Promise<string[]> =>
  [...new Set((await readMemory(page)).match(new RegExp(marks, 'g')))].sort();

/** Collects all ids, numbers, dates and the like that the back end answers from now on. */
function hearAnswers(page: Page): Set<string> {
  const heard = new Set<string>();
  const collect = (value: unknown): void => {
    // Takes texts of eight characters or more that hold a digit but no blank or slash: "ord_12345"
    // counts, "4417" is too short, and a sentence or an address is passed over. These are unlikely
    // to turn up in memory by chance. Bare numbers are left out.
    if (typeof value === 'string' && value.length > 7 && /^[^\s/]*\d[^\s/]*$/.test(value)) heard.add(value);
    else if (value && typeof value === 'object') Object.values(value).forEach(collect);
  };
  page.on('response', (response) => {
    // Asked for by the screens of signing in, for whoever comes next.
    if (response.url().endsWith('/auth/link-token')) return;
    // Settings are everybody's, and stay.
    if (response.url().endsWith('-config') || !response.headers()['content-type']?.includes('json')) return;
    // An answer that comes while its page goes can't be read.
    response.json().then(collect, () => {});
  });
  // The listener goes on adding to this set after it is returned, so the caller sees later answers
  // too.
  return heard;
}

/** Ends the shopper's session at the back end, as another phone can. */
async function endSessionElsewhere(page: Page): Promise<void> {
  // The call is made from the page with the app's token, but past the app's own code. The app
  // therefore learns of the end only when its next call is refused.
  const status = await page.evaluate(async () => {
    const token = localStorage.getItem('access_token');
    const headers = { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' };
    return (await fetch('/v4/users/logout', { method: 'POST', headers, body: '{}' })).status;
  });
  // If the session hadn't ended, the test that follows would prove nothing.
  expect(status).toBe(204);
}

test('the next shopper on the same phone finds nothing of the last one', async ({ page }) => {
  // Without a reload, which would empty the memory of what the sign-in left there.
  await signInToShop(page, shoppers.ava);
  await openOrders(page);
  await page.getByTestId('order-row').filter({ hasText: 'Saltmarsh Surf' }).first().click();
  await expect(page).toHaveURL(/\/orders\/.+/);
  await page.getByTestId('accountTab').click();
  // Each room loads its own details of the shopper, which gives the later search something to
  // miss.
  for (const room of ['Personal information', 'Payment methods', 'Security']) {
    await page.getByText(room, { exact: true }).last().click();
    await expect(page).toHaveURL(/\/account\/.+/);
    await page.goBack();
    await expect(page).toHaveURL(/\/account$/);
  }
  // The \b keeps "Available" from counting as the name.
  const ofAva = /\bAva\b|Reed|ava\.reed|4417|6789/;
  // Shows that the marks can be found while the shopper is signed in. Only then does the empty
  // list after signing out say anything.
  expect(await findInMemory(page, ofAva)).toEqual(['4417', '6789', 'Ava', 'Reed', 'ava.reed']);

  await signOut(page);
  expect(await findInMemory(page, ofAva)).toEqual([]);
  // An emptied token may stay as a key. The pattern needs at least one character of a value.
  expect(await findInMemory(page, /"(access|refresh)_token":"[^"]/)).toEqual([]);

  await signInToShop(page, shoppers.dan);
  await page.getByTestId('accountTab').click();
  await page.getByText('Personal information').click();
  await expect(page.getByText('Dan Fox')).toBeVisible();
  expect(await findInMemory(page, ofAva)).toEqual([]);
  // The phone number is looked for only now, as it may be kept after signing out until somebody
  // else signs in.
  expect(await findInMemory(page, new RegExp(shoppers.ava))).toEqual([]);
});

test('every screen of the shopper has been open, and signing out leaves nothing of them', async ({
  page,
}) => {
  // Five minutes, since dozens of screens are opened in turn and each one waits for its calls.
  test.setTimeout(300_000);
  await page.goto('/');
  await expect(page.getByTestId('get-started-button')).toBeVisible();
  await signInToShop(page, shoppers.ava);
  // Starts after the sign-in and before the first screen is opened, so the screens' answers are
  // all heard.
  const heard = hearAnswers(page);
  for (const node of routeNodes) {
    if (!addressOf(node) || !node.way.includes('ProtectedMainStack')) continue;
    const { name } = node.row;
    const params = await sampleParams(name, (path) => ask(page, path));
    // Moves within the running app. Opening an address would reload the page and empty the very
    // memory under test. The detour through JSON leaves plain data that can be handed to the
    // browser.
    await page.evaluate(screenInFront, { name, params: params && JSON.parse(JSON.stringify(params)) });
    // Lets the screen's answers arrive before the next one takes its place.
    await page.waitForLoadState('networkidle');
  }
  // The heard texts that can still be found in memory or storage at this moment.
  const isKept = async () => {
    const memory = await readMemory(page);
    return [...heard].filter((text) => memory.includes(text));
  };
  // Guards the check after signing out: if hearing or reading failed, nothing would be found there
  // either.
  expect((await isKept()).length).toBeGreaterThan(200);

  await page.evaluate(screenInFront, { name: 'Menu' });
  await page.getByTestId('logoutMenuItem').click();
  await expect(page.getByTestId('get-started-button')).toBeVisible();
  // Their number is offered to them again.
  expect((await isKept()).filter((text) => text !== `+1${shoppers.ava}`)).toEqual([]);
  // The browser's own list is asked, which also holds the cookies that a script in the page can't
  // read.
  expect(await page.context().cookies()).toEqual([]);
});

test('a session that ended elsewhere leads back to the start', async ({ page }) => {
  await signIn(page, shoppers.ava);
  await page.getByTestId('accountTab').click();
  await page.getByText('Personal information').click();
  await expect(page.getByText('ava.reed@example.com')).toBeVisible();
  await page.goBack();
  // The app's calls wait for the end, so that none in the background can take the menu away before the press.
  const release = await holdRequests(page, /\/v\d\/(?!users\/logout)/);
  await page.getByText('Payment methods').click();
  // The pattern above lets this one call through. If it were held as well, it would wait for a
  // release that comes only after it.
  await endSessionElsewhere(page);
  // From here the held calls go out with a token that is no longer valid.
  release();
  await expect(page.getByTestId('get-started-button')).toBeVisible();
  expect(await findInMemory(page, /Reed/)).toEqual([]);
  await signIn(page, shoppers.ava);
});

// Makes one test for each step. as const keeps each pair as a text and a pattern, so that address
// has the right type below.
for (const [step, address] of [
  ['otp', /\/sign-in\/code$/],
  ['billing_address', /\/sign-up\/billing-address$/],
] as const) {
  test(`a session that needs the step "${step}" again leads there`, async ({ page }) => {
    await signIn(page, shoppers.ava);
    await page.getByTestId('accountTab').click();
    // The start asks for the payment methods too, late: the refusal waits for the press.
    const release = await holdRequests(page, '**/payment-methods*', {
      answer: { status: 401, json: { go_to: step } },
    });
    await page.getByText('Payment methods').click();
    release();
    // The same 401 without a step would mean the end of the session; go_to sends the shopper to
    // that step instead.
    await expect(page).toHaveURL(address);
    await page.getByRole('button', { name: /back/i }).filter({ visible: true }).click();
    await expect(page.getByTestId('get-started-button')).toBeVisible();
  });
}

test('signing in goes on after a restart', async ({ page }) => {
  await startSigningIn(page, shoppers.ava);
  // Stands for a restart: the app loses its memory and has to find in storage how far the sign-in
  // had come.
  await page.reload();
  await expect(page.getByText('Enter the 6-digit code we sent to your phone')).toBeVisible();
  await typeCode(page, CODE);
  await page.getByTestId('pinInput').fill(PIN);
  await expect(page.getByTestId('ordersTab')).toBeVisible();
});

test('a page that can’t load without a line has a way back, and loads once there is one', async ({
  page,
  context,
}) => {
  await signIn(page, shoppers.ava);
  await page.getByTestId('accountTab').click();
  const row = page.getByText('Build credit with Vorpla Up').filter({ visible: true });
  // Only after the account is on screen, which itself needs the connection.
  await context.setOffline(true);
  await row.click();
  await expect(page.getByText('We couldn’t load this. Check your connection and try again.')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
  await row.click();
  // The row was pressed while still offline. The page has to load by itself once the line is back,
  // without another press.
  await context.setOffline(false);
  await expect(page.getByText('We couldn’t load this.')).toBeHidden();
  await expect(page).toHaveURL(/credit-building/);
});

test('signing out without a line says so, and keeps the shopper in', async ({ page, context }) => {
  await signIn(page, shoppers.ava);
  await page.getByTestId('accountTab').click();
  await context.setOffline(true);
  await page.getByTestId('logoutMenuItem').click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await context.setOffline(false);
  // signOut can work only on a shopper who is still signed in, so it also proves that the failed
  // attempt ended nothing.
  await signOut(page);
});
