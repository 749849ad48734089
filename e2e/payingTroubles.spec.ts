/*
 * Breaks a payment at different points and checks that the shopper is told the truth and charged
 * no more than once. Each test starts on the same order of Ava's, with its first instalment paid,
 * and the failure is made with a route, a lost connection or an ended session. Afterwards
 * readOrder asks the back end itself, and the answer is compared with the unpaid or the paid state
 * below.
 */
import { expect, holdRequests, shoppers, signIn, test } from './fixtures';
import { openOrder, payWith, readOrder, startPaying } from './orders';

const CHARGE = /\/v1\/pay-now\/[^/]+\/charge$/;
const unpaid = { paid: [1], cents: 4615 };
/**
 * The second instalment is 46.15 like the first, so the total goes from 46.15 to 92.30. A double
 * charge would show in the cents even if the list of instalments looked right.
 */
const paid = { paid: [1, 2], cents: 9230 };

/**
 * Set anew before each test, and read by the tests as the order to look up.
 */
let order: string;
test.beforeEach(async ({ page }) => {
  await signIn(page, shoppers.ava);
  order = await openOrder(page, 'Northfold Outfitters');
});

test('without a line nothing is charged, and paying goes on when it is back', async ({ page, context }) => {
  await startPaying(page, 2);
  // Cut after the payment page has loaded, so it is the charge that fails.
  await context.setOffline(true);
  await page.getByTestId('confirm-payment').click();
  await expect(page.getByText('We’re not sure yet if you’ve paid')).toBeVisible();
  await page.getByRole('button', { name: 'Go back' }).click();
  // As long as the outcome is unknown, no second payment can be started. The order has to be
  // loaded again first.
  await expect(page.getByTestId('make-a-payment')).toBeDisabled();
  await context.setOffline(false);
  // Read before trying again: the line is back, and the failed charge must not have been sent
  // again by itself.
  expect(await readOrder(page, order)).toEqual(unpaid);

  await page.getByRole('button', { name: 'Try again' }).click();
  await startPaying(page, 2);
  await page.getByTestId('confirm-payment').click();
  await page.getByTestId('payment-success-done').click();
  expect(await readOrder(page, order)).toEqual(paid);
});

test('a page that can’t be loaded is tried again where it is', async ({ page }) => {
  // The pattern ends after the slash, so it stops the loading of the payment page and not a
  // charge. It holds until it is taken away, however often the app tries.
  await page.route(/\/v1\/pay-now\/$/, (route) => route.abort());
  // The steps of startPaying are written out, as that helper waits for a confirm button that can't
  // appear yet.
  await page.getByTestId('make-a-payment').click();
  await page.getByTestId('payment-2-of-4').click();
  await page.getByTestId('continue-with-payment-button').click();
  await expect(page.getByText('We couldn’t load your payment. Check your connection')).toBeVisible();
  await page.unroute(/\/v1\/pay-now\/$/);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByTestId('confirm-payment')).toBeVisible();
});

test('a payment whose answer is lost is found in the order', async ({ page }) => {
  await startPaying(page, 2);
  await page.route(CHARGE, async (route) => {
    // Carries the charge out at the back end, then keeps the answer from the page. For the app
    // this looks just like a charge that never arrived, so it has to look at the order to tell.
    await route.fetch();
    await route.abort();
  });
  await page.getByTestId('confirm-payment').click();
  await expect(page.getByText('You haven’t been charged twice.', { exact: false })).toBeVisible();
  await page.getByTestId('payment-success-done').click();
  await expect(page.getByTestId('order-payment').nth(1)).toContainText('Paid');
  expect(await readOrder(page, order)).toEqual(paid);
});

test('who leaves while a payment runs is told how it ended', async ({ page }) => {
  await startPaying(page, 2);
  // Has to be in place before the press. The charge then waits until the returned function is
  // called, which happens after the shopper has gone back.
  const answer = await holdRequests(page, CHARGE);
  await page.getByTestId('confirm-payment').click();
  await expect(page.getByTestId('confirm-payment')).toBeDisabled();
  await page.goBack();
  await expect(page.getByTestId('make-a-payment')).toBeVisible();
  answer();
  await expect(page.getByText('Your earlier payment')).toBeVisible();
  await expect(page.getByText('It went through.')).toBeVisible();
  await expect(page.getByTestId('order-payment').nth(1)).toContainText('Paid');
  expect(await readOrder(page, order)).toEqual(paid);
});

test('reloading the page of a payment leads back to its order', async ({ page }) => {
  await startPaying(page, 2);
  await page.reload();
  // Waits for the order's four payments first. Without that, the missing confirm button could just
  // mean that nothing had loaded yet.
  await expect(page.getByTestId('order-payment')).toHaveCount(4);
  await expect(page.getByTestId('confirm-payment')).toHaveCount(0);
});

test('a session that ends before a payment says so, and nothing is charged', async ({ page }) => {
  await startPaying(page, 2);
  // Ends the session at the back end and leaves the token in the page's storage, so the app
  // doesn't notice until it tries to charge.
  await page.evaluate(async () => {
    const headers = {
      Authorization: `Bearer ${localStorage.getItem('access_token')}`,
      'Content-Type': 'application/json',
    };
    await fetch('/v4/users/logout', { method: 'POST', headers, body: '{}' });
  });
  await page.getByTestId('confirm-payment').click();
  await expect(page.getByText('You’ve been signed out')).toBeVisible();
  await expect(page.getByTestId('get-started-button')).toBeVisible();
  // The old session has ended, so a new one is needed to ask what was booked.
  await signIn(page, shoppers.ava);
  expect(await readOrder(page, order)).toEqual(unpaid);
});

test('the keyboard alone pays with another card', async ({ page }) => {
  const press = async (name: string | RegExp, key = 'Enter') => {
    // A checkbox is switched with Space and a button pressed with Enter, so the key also tells
    // which role to look for.
    const target = page
      .getByRole(key === 'Space' ? 'checkbox' : 'button', { name })
      .filter({ visible: true });
    // Goes on with Tab from wherever the focus is, at most 60 times. If the target can't be
    // reached that way, the check for focus below fails, and no key is pressed on something else.
    for (let presses = 0; presses < 60; presses += 1) {
      if (await target.last().evaluate((element) => element === document.activeElement)) break;
      await page.keyboard.press('Tab');
    }
    await expect(target.last()).toBeFocused();
    await page.keyboard.press(key);
  };
  await press('Make a payment');
  await press(/Payment 2 of 4/, 'Space');
  await press(/^Pay \$/);
  await expect(page.getByTestId('confirm-payment')).toBeVisible();
  await payWith(page, /9021/);
  await press(/^Pay \$/);
  await expect(page.getByTestId('payment-receipt')).toContainText('9021');
  await press('Done');
  await expect(page.getByTestId('order-payment').nth(1)).toContainText('Paid');
});

test('a double press on “Get a new barcode” makes one, and touches nothing behind it', async ({ page }) => {
  await startPaying(page, 2);
  await payWith(page, /Cash at a store/);
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('button', { name: 'Got it' }).click();
  const BARCODE = /\/v1\/cash-pay\/[^/]+\/barcode$/;
  // Gives a fixed answer when the app asks about the barcode it has, which brings up the offer of
  // a new one. The pattern needs an id after the last slash, so making a barcode still reaches the
  // back end.
  await page.route(/\/v1\/cash-pay\/[^/]+\/barcode\/[^/]+$/, (route) =>
    route.fulfill({ json: { status_code: '9' } }),
  );
  await page.getByRole('button', { name: 'Get a barcode' }).click();
  const again = page.getByRole('button', { name: 'Get a new barcode' });
  await expect(again).toBeVisible();
  // From here on the new barcode gets its real answers.
  await page.unrouteAll();
  let made = 0;
  // Counts from after the first barcode was made, so one request is what the double press may
  // cause.
  page.on('request', (request) => (made += Number(BARCODE.test(request.url()))));
  // The dialog takes presses once it stands.
  await again.click({ trial: true });
  // Taken before the first press, because the button may be gone by the second one, which has to
  // land on the same spot.
  const { x, y, width, height } = (await again.boundingBox())!;
  // A bare mouse click goes to the spot at once. A click on the locator would wait for the button
  // and could not show what a quick second press hits.
  await page.mouse.click(x + width / 2, y + height / 2);
  // Asks what lies on top at that spot after the first press. It has to be the shield, which
  // catches the second press before it reaches the page behind.
  const behind = await page.evaluate(
    ([left, top]) => document.elementFromPoint(left, top)?.getAttribute('data-testid'),
    [x + width / 2, y + height / 2],
  );
  expect(behind).toBe('press-shield');
  await page.mouse.click(x + width / 2, y + height / 2);
  await expect(page.getByTestId('cash-barcode')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(made).toBe(1);
});
