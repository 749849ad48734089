/*
 * Signs shoppers in by phone number, texted code and PIN, and checks what happens when a step goes
 * wrong. Tests walk these steps in that order and end at the shop or its tabs. Along the way they
 * count requests, hold answers back, cut the connection or listen to what the page sends out.
 * Listeners and waits for requests are set up before the press that triggers them, or the event
 * could be missed. The rest covers a Google account, the choice of language and country, and the
 * window that returns from Google.
 */
import type { Page } from '@playwright/test';
import {
  CODE,
  expect,
  holdRequests,
  openOrders,
  PIN,
  sendNumber,
  shoppers,
  signIn,
  startSigningIn,
  test,
  typeCode,
} from './fixtures';

/** How often the page has asked for an address. */
function countCalls(page: Page, path: RegExp): () => number {
  // Counts from the moment of the call, so set it up before the first press.
  let count = 0;
  page.on('request', (request) => {
    // A browser may send an OPTIONS request ahead of the real one, which would count a single call
    // twice. The pattern sees the path without its query, so an ending such as phone$ still
    // matches.
    if (request.method() !== 'OPTIONS' && path.test(new URL(request.url()).pathname)) count += 1;
  });
  // A function, because a plain number would stay at the 0 of this moment.
  return () => count;
}

test('a known shopper is in within four screens, and stays in', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('get-started-button').click();
  await sendNumber(page, shoppers.ava);
  await typeCode(page, CODE);
  await page.getByTestId('pinInput').fill(PIN);
  await expect(page.getByTestId('carousel-featured')).toBeVisible();
  await openOrders(page);
  await expect(page.getByTestId('order-row').filter({ hasText: 'Saltmarsh Surf' }).first()).toBeVisible();
  // The page starts afresh here, so the orders show only if the sign-in was kept outside its
  // memory.
  await page.reload();
  await expect(page.getByTestId('order-row').filter({ hasText: 'Saltmarsh Surf' }).first()).toBeVisible();
});

test('wrong codes and PINs stand at the field and sign nobody out', async ({ page }) => {
  await startSigningIn(page, shoppers.ava);
  await typeCode(page, '111111');
  await expect(page.getByText('That code isn’t right.')).toBeVisible();
  // The right code goes into the same field after the wrong one, without starting over; the PIN
  // below is treated alike.
  await typeCode(page, CODE);
  await page.getByTestId('pinInput').fill('1379');
  await expect(page.getByText('That PIN isn’t right.')).toBeVisible();
  await page.getByTestId('pinInput').fill(PIN);
  await expect(page.getByTestId('ordersTab')).toBeVisible();
});

test.describe('a number that is refused', () => {
  // Pairs of a number and the text it should bring. They run one after another in the same form,
  // so each message must replace the last. '12' stands between the two that share a text, so the
  // message has to change and come back.
  const refusals = [
    ['', 'Mobile Number is required'],
    ['12', 'Phone number is invalid'],
    ['hello', 'Mobile Number is required'],
    ['416 555 0145', 'Incorrect country US selected.'],
    ['212 555 0190', 'Please use the number of your mobile phone.'],
    ['212 555 0191', 'Get help signing in'],
    ['212 555 0192', 'Too many attempts. Try again in a bit.'],
  ] as const;
  test('hears why, and what to do', async ({ page }) => {
    await page.goto('/sign-in');
    for (const [number, explanation] of refusals) {
      // The empty number would leave the step without a title, so it gets one in words.
      await test.step(number || 'no number', async () => {
        await sendNumber(page, number);
        await expect(page.getByText(explanation).first()).toBeVisible();
      });
    }
    // After all those refusals a good number still goes through, so none of them blocks the form.
    await sendNumber(page, shoppers.ava);
    await expect(page).toHaveURL(/\/sign-in\/code$/);
  });

  test('goes on as a Canadian one with a press', async ({ page }) => {
    await page.goto('/sign-in');
    await sendNumber(page, shoppers.chloe);
    await page.getByText('Continue with a Canadian number').click();
    await expect(page).toHaveURL(/\/sign-in\/code$/);
  });

  test('is tried once more where the phone wasn’t vouched for', async ({ page }) => {
    // There is no check of its own here: the test passes if the helper gets through with this
    // number.
    await startSigningIn(page, '2125550193');
  });
});

test('a press too many sends nothing twice', async ({ page }) => {
  // Matches auth/phone as well as auth/simple/phone, so a second call is counted whichever way it
  // goes.
  const phoneCalls = countCalls(page, /auth\/(simple\/)?phone$/);
  const codeCalls = countCalls(page, /auth\/(simple\/)?otp$/);
  const pinCalls = countCalls(page, /auth\/(simple\/)?pin$/);
  await page.goto('/sign-in');
  await page.getByTestId('phoneInput').fill(shoppers.ava);
  await page.getByTestId('verifyPhoneSubmit').dblclick();
  // One digit too many, which must not send the code a second time.
  await typeCode(page, `${CODE}7`);
  // Its answer waits, or the form would be gone before the second press.
  const answer = await holdRequests(page, /auth\/(simple\/)?pin$/);
  // Filling in the whole PIN already sends it, so Enter is the press too many.
  await page.getByTestId('pinInput').fill(PIN);
  await page.getByTestId('pinInput').press('Enter');
  answer();
  await expect(page.getByTestId('ordersTab')).toBeVisible();
  // Compared after the tabs have appeared, when all three steps have been answered.
  expect([phoneCalls(), codeCalls(), pinCalls()]).toEqual([1, 1, 1]);
});

test('without a line each step says so, and goes on when it is back', async ({ page, context }) => {
  // Looked up anew at each use, so one locator serves all three steps. The filter passes over
  // messages of screens that are hidden.
  const problem = page
    .getByText(/Check your connection/i)
    .filter({ visible: true })
    .first();
  await page.goto('/sign-in');
  await page.getByTestId('phoneInput').fill(shoppers.ava);
  await context.setOffline(true);
  await page.getByTestId('verifyPhoneSubmit').click();
  await expect(problem).toBeVisible();
  await context.setOffline(false);
  await page.getByTestId('verifyPhoneSubmit').click();

  // The next step must be open before the line is cut again, or the answer that leads to it would
  // be lost.
  await expect(page).toHaveURL(/\/sign-in\/code$/);
  await context.setOffline(true);
  await typeCode(page, CODE);
  await expect(problem).toBeVisible();
  await context.setOffline(false);
  // The same code is typed once more, since the first try never reached the back end.
  await typeCode(page, CODE);

  await expect(page.getByTestId('pinInput')).toBeVisible();
  await context.setOffline(true);
  await page.getByTestId('pinInput').fill(PIN);
  await expect(problem).toBeVisible();
  await context.setOffline(false);
  await page.getByTestId('pinInput').fill(PIN);
  await expect(page.getByTestId('ordersTab')).toBeVisible();
});

test('a code that leads to no page ends the waiting', async ({ page }) => {
  await startSigningIn(page, shoppers.ava);
  // The made-up answer names a step that the app has no page for. It is held back so that the
  // waiting can be seen before it ends.
  const answer = await holdRequests(page, '**/auth/otp', {
    answer: { json: { flow: 'login', go_to: 'shipping_address_form' } },
  });
  await typeCode(page, CODE);
  await expect(page.getByLabel('Checking your code')).toBeVisible();
  answer();
  await expect(page.getByLabel('Checking your code')).toHaveCount(0);
});

test('no token, code or PIN reaches an address, an event or the console', async ({ page }) => {
  const told: string[] = [];
  // Bodies are read in the background while the sign-in goes on, so their promises are gathered
  // here and awaited at the end.
  const answers: Promise<string[]>[] = [];
  page.on('console', (message) => told.push(message.text()));
  page.on('framenavigated', (frame) => told.push(frame.url()));
  page.on('request', (request) => {
    told.push(request.url());
    // Only events have their body searched, as the sign-in requests must carry the code and the
    // PIN.
    if (request.url().includes('/event-service/')) told.push(request.postData() ?? '');
  });
  page.on('response', (response) => {
    if (!/\/auth\/.*(phone|otp|pin)/.test(response.url())) return;
    answers.push(response.json().then((step) => [step.access_token, step.refresh_token]));
  });
  await signIn(page, shoppers.ava);
  // Pressing the tab below sends an event; waiting for it makes sure that at least one is among
  // the texts.
  const isTold = page.waitForRequest('**/event-service/v1/event');
  await page.getByTestId('accountTab').click();
  await isTold;

  // The code and the PIN are searched with quotes around them, as they would stand in JSON. The
  // bare digits could turn up by chance inside a time or an id.
  const secrets = [...(await Promise.all(answers)).flat(), `"${CODE}"`, `"${PIN}"`];
  // Three answers with two tokens each, plus the code and the PIN, make eight different values.
  // Without this check the next one would pass even if no answer had been caught.
  expect(new Set(secrets).size).toBe(8);
  // Keeps the secrets that were found somewhere, so a failure shows which ones got out.
  expect(secrets.filter((secret) => told.some((text) => text.includes(secret)))).toEqual([]);
});

test('a Google account goes along only while the form shows it', async ({ page }) => {
  const sendCode = async () => {
    await sendNumber(page, shoppers.ava);
    // The wait starts before the code is typed and is awaited after the PIN field shows, so the
    // request can't slip by.
    const request = page.waitForRequest('**/auth/otp');
    await typeCode(page, CODE);
    await expect(page.getByTestId('pinInput')).toBeVisible();
    return (await request).postDataJSON() as object;
  };
  // Screens underneath may keep a Back button of their own, so only the visible one is pressed.
  const goBack = () => page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
  await page.goto('/');
  await page.getByTestId('get-started-button').click();
  await page.getByRole('button', { name: 'Continue with Google' }).click();
  const isChecked = page.waitForResponse('**/auth/oauth');
  await page.getByText('Noah Lind').click();
  await isChecked;
  await expect(page.getByText('noah.lind@example.com', { exact: true })).toBeVisible();
  expect(await sendCode()).toHaveProperty('oauth_data');
  // One step back from the PIN leads to the number, past the code, and the next one to the start.
  // The form that opens from there no longer shows the account.
  await goBack();
  await expect(page).toHaveURL(/\/sign-in$/);
  await goBack();
  await page.getByTestId('get-started-button').click();
  expect(await sendCode()).not.toHaveProperty('oauth_data');
});

test('the back end learns which language the shopper reads', async ({ page }) => {
  const isTold = page.waitForRequest((request) => /locale$/.test(new URL(request.url()).pathname));
  await page.goto('/sign-in');
  await sendNumber(page, shoppers.chloe);
  await page.getByRole('button', { name: 'Continue with a Canadian number' }).click();
  await typeCode(page, CODE);
  await page.getByTestId('pinInput').fill(PIN);
  // Other fields of the request are ignored. The language is English and the region Canada, which
  // comes with the number's country.
  expect((await isTold).postDataJSON()).toMatchObject({ locale: 'en-CA' });
  await expect(page.getByTestId('ordersTab')).toContainText('Orders');
});

test.describe('on a phone in French', () => {
  test.use({ locale: 'fr-CA' });

  test('a country that brings another language stays chosen', async ({ page }) => {
    await page.goto('/');
    await page.getByTestId('country-selector').click();
    await page.getByRole('radio', { name: 'États-Unis' }).click();
    // The same choice is now named in English, so the language changed at once.
    await expect(page.getByRole('radio', { name: 'United States' })).toBeVisible();
    await page.reload();
    // The browser still asks for French, so English here means that the choice was stored.
    await expect(page.getByTestId('get-started-button')).toHaveText('Get started');
  });

  test('a number from the States goes on with the sign-in it began', async ({ page }) => {
    const isAskedAgain = countCalls(page, /\/auth\/status$/);
    await page.goto('/');
    await page.getByTestId('get-started-button').click();
    await sendNumber(page, shoppers.ava);
    await page.getByRole('button', { name: 'Continuer avec un numéro américain' }).click();
    await expect(page.getByText('Check your texts')).toBeVisible();
    await typeCode(page, CODE);
    await page.getByTestId('pinInput').fill(PIN);
    await expect(page.getByText('Featured')).toBeVisible();
    // Switching the country must go on with the sign-in under way, without asking for the number's
    // status again.
    expect(isAskedAgain()).toBe(0);
    await page.reload();
    await expect(page.getByText('Featured')).toBeVisible();
  });
});

test('a page that Google’s window comes back to hands its answer to the app that waits, and starts nothing', async ({
  page,
  baseURL,
}) => {
  await page.goto('/');
  // Not awaited yet, because the promise settles only when the popup's message arrives, and the
  // popup has to be caught in the meantime.
  const answer = page.evaluate(
    () =>
      new Promise((resolve) => {
        // Both windows share this storage. The popup finds the waiting sign-in by the state in its
        // address, here 'asked', so the entries must exist before it opens.
        localStorage.setItem('ExpoWebBrowserRedirectHandle', 'asked');
        localStorage.setItem('ExpoWebBrowser_RedirectUrl_asked', `${location.host}/`);
        // Listens before the window opens, so that a quick answer isn't missed.
        window.addEventListener('message', ({ data }) => resolve(data.url));
        window.open('/?code=granted&state=asked');
      }),
  );
  const popup = await page.waitForEvent('popup');
  // The address arrives whole, with the code and the state that the app needs to go on.
  expect(await answer).toBe(`${baseURL}/?code=granted&state=asked`);
  // The popup must not show the start screen, as the app is already running in the window that
  // opened it.
  await expect(popup.getByTestId('get-started-button')).toBeHidden();
});
