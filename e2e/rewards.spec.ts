/*
 * Drives a browser through the payment streak, its tiers, the inviting of friends and the exchange
 * of points for credit. Each test signs in for itself and then works as one chain: what an early
 * step changes, such as a paid instalment, is what the later steps look for on other screens. The
 * two locator helpers pass over hidden matches, so a screen that is covered but still in the page
 * doesn't disturb a press or a count. Tests that depend on a language, a viewport or a permission
 * stand in a group that sets it for them alone.
 */
import type { Page } from '@playwright/test';
import { expectNoFaults } from './everyScreen/faults';
import { CODE, expect, PIN, shoppers, signIn, signInToShop, test, typeCode } from './fixtures';
import { openOrder, payWith, startPaying } from './orders';

/**
 * A plain string matches any part of a text, in either case: "2 / 15" would also be found in "12 /
 * 15". Two visible matches make toBeVisible fail, as it wants exactly one.
 */
const shown = (page: Page, text: string) => page.getByText(text).filter({ visible: true });
/**
 * The name may be just a part of the button's name. Where several visible buttons fit, the caller
 * has to pick one with first() or last(), because a click on more than one match throws.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });

// Called outside a test, this triples the time limit of each test here.
test.slow();

test('an instalment that is paid on time makes the streak grow', async ({ page }) => {
  await signIn(page, shoppers.ava);
  await page.goto('/payment-streak');
  // The count before the payment. Without it, the 3 further down wouldn't prove that this payment
  // added one.
  await expect(shown(page, '2 / 15')).toBeVisible();
  await page.goto('/orders');
  await openOrder(page, 'Northfold Outfitters');
  await startPaying(page, 2);
  await payWith(page, /4417/);
  await page.getByTestId('confirm-payment').click();
  await page.getByTestId('payment-success-done').click();

  await page.getByTestId('accountTab').click();
  // No reload is asked for after the payment, so the tile has to fetch the new count by itself.
  // The expectation is retried until it does.
  await expect(page.getByTestId('payment-streak-tile')).toContainText('3 / 15');
  await page.getByTestId('payment-streak-tile').click();
  // The order is that of the introduction's pages. Playwright also calls a heading visible when it
  // lies outside the window, so only toBeInViewport shows that the last press really brought this
  // page forward.
  for (const heading of ['Pay on time', 'Climb six tiers', 'Get more with each tier']) {
    await expect(page.getByRole('heading', { name: heading })).toBeInViewport();
    await button(page, 'Continue').click();
  }
  await button(page, 'See my streak').click();
  await expect(shown(page, '3 / 15')).toBeVisible();
  await button(page, 'Streak activity').click();
  await button(page, /Northfold Outfitters.*Payment 2 of 4/).click();
  // nth counts from zero, so 1 is the second instalment, the "Payment 2 of 4" that was pressed.
  await expect(page.getByTestId('order-payment').nth(1)).toContainText('Paid');
  await page.goBack();
  await expect(button(page, /Northfold Outfitters.*Payment 2 of 4/)).toHaveCount(1);

  // Back at the tile, the introduction is over.
  await page.goto('/account');
  await page.getByTestId('payment-streak-tile').click();
  await expect(page).toHaveURL(/\/payment-streak$/);
});

test('the tiers are compared, and lead to what they bring', async ({ page }) => {
  await signInToShop(page, shoppers.ava);
  await page.goto('/payment-streak');
  await button(page, 'Compare all tiers').click();
  // Nothing was pressed in the comparison yet, so the shopper's own tier has to be open from the
  // start.
  await expect(button(page, /Gold.*Your tier/)).toHaveAttribute('aria-expanded', 'true');
  await button(page, 'Diamond').click();
  await expect(button(page, 'Diamond')).toHaveAttribute('aria-expanded', 'true');
  await expectNoFaults(page, 'the tiers');
  await button(page, /Invite friends/)
    .first()
    .click();
  await expect(button(page, 'How it works')).toBeVisible();
});

test('a tier that ends soon is told of', async ({ page }) => {
  await signInToShop(page, shoppers.ben);
  await page.goto('/payment-streak');
  await expect(page.getByTestId('streak-deadline')).toContainText('Ben, time is running out');
  await expectNoFaults(page, 'the deadline of a tier');
  await button(page, 'Make a payment').last().click();
  await expect(page).toHaveURL(/\/orders$/);
});

test('a guest hears of streaks, and signs in to their own', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('continue-as-guest-button').click();
  await page.getByTestId('payment-streak-tile').click();
  await expect(page.getByRole('heading', { name: 'Paying on time pays off' })).toBeVisible();
  await expectNoFaults(page, 'the welcome to streaks');
  await button(page, 'Sign in or sign up').click();
  // The sign-in runs in a sheet over the welcome. Searching inside the sheet keeps a button with
  // the same name behind it from being pressed.
  const sheet = page.getByTestId('modal-host');
  await sheet.getByRole('button', { name: 'Continue' }).click();
  await sheet.getByTestId('phoneInput').fill(shoppers.ava);
  await sheet.getByTestId('verifyPhoneSubmit').click();
  await typeCode(page, CODE);
  await sheet.getByTestId('pinInput').fill(PIN);
  // This isn't the heading that the guest saw, so the expectation can't be met by the welcome that
  // stood behind the sheet.
  await expect(page.getByRole('heading', { name: 'Pay on time, start a streak' })).toBeVisible();
});

test.describe('inviting friends', () => {
  // The test reads the clipboard itself further down, and the browser would refuse that without a
  // grant.
  test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

  test('the notice leads there; the link is copied, and a contact gets it by text message', async ({
    page,
  }) => {
    await signInToShop(page, shoppers.ava);
    await page.goto('/notifications');
    await page.getByTestId('notices').getByRole('button', { name: 'Invite your friends' }).click();
    await button(page, 'How it works').click();
    await button(page, 'Copy').click();
    await expect(page.getByText('Link copied')).toBeVisible();
    await expectNoFaults(page, 'how inviting works');
    const link = await page.evaluate(() => navigator.clipboard.readText());
    expect(link).toContain('invited_by=ava');
    await page.keyboard.press('Escape');

    // An sms: address is handed to the system and doesn't load as a page, so waiting for a new
    // address would find nothing. Chromium's own protocol reports the request all the same, once
    // its Page events are enabled. This ties the test to Chromium.
    const browser = await page.context().newCDPSession(page);
    await browser.send('Page.enable');
    // The listener is in place as soon as the promise is made, which has to be before the press.
    // The promise keeps the first address it gets, so it can be awaited twice below.
    const opened = new Promise<string>((resolve) =>
      browser.on('Page.frameRequestedNavigation', ({ url }) => resolve(url)),
    );
    await page.getByRole('textbox', { name: /name or number/ }).fill('maya');
    // Waits until the search has narrowed the contacts to a single one.
    await expect(button(page, /^Invite: /)).toHaveCount(1);
    await button(page, 'Invite: Maya Torres').click();
    expect(await opened).toMatch(/^sms:4155550117&body=/);
    // The message is percent-encoded within the address, so the link can be found only after
    // decoding.
    expect(decodeURIComponent(await opened)).toContain(link);
  });
});

test.describe('in Canada', () => {
  test.use({ locale: 'fr-CA' });

  test('Chloé comes back to the rewards, and turns points into credit', async ({ page }) => {
    await signInToShop(page, shoppers.chloe);
    await page.goto('/account/rewards');
    await button(page, 'Adhérer gratuitement').click();
    // The same label stands on both screens. Without waiting for the address, the second press
    // could hit the first screen's button again.
    await expect(page).toHaveURL(/\/join-rewards$/);
    await expectNoFaults(page, 'joining the rewards');
    await button(page, 'Adhérer gratuitement').click();
    await expect(page).toHaveURL(/\/account\/rewards$/);
    const redeem = button(page, 'Échanger 5 $');
    await redeem.click();
    await expectNoFaults(page, 'the question before points are redeemed');
    // The second press of the double click must not redeem again: the message still has to speak
    // of 5 $, and the button for redeeming has to end up disabled.
    await button(page, 'Échanger maintenant').dblclick();
    await expect(page.getByText('5 $ de plus dans votre Vorpla Spend')).toBeVisible();
    await expect(button(page, 'Échanger des points')).toBeDisabled();
    await button(page, /Vorpla Spend.*5,00 \$/).click();
    await expect(page.getByText('Points de fidélité').first()).toBeVisible();
  });
});

test.describe('on a small phone in Spanish', () => {
  // The narrow window leaves long words little room, which is what the measurements below are
  // about.
  test.use({ locale: 'es-US', viewport: { width: 320, height: 640 } });

  test('the tiers’ names are whole, and a title leaves room for its neighbours', async ({ page }) => {
    await signInToShop(page, shoppers.ava);
    await page.goto('/payment-streak/activity');
    const names = page.getByText(/^(puntos|Diamante)$/);
    // evaluateAll doesn't wait for elements, and an empty list would have nothing cut off. The
    // count makes sure that there are names to measure.
    await expect(names).toHaveCount(7);
    // Runs inside the browser, so it can't use anything declared outside it.
    const findCutOff = (lines: Element[]) =>
      lines.flatMap((line) => {
        // A range round the contents measures the text itself, even where its element is narrower.
        // A word of 62.5 in a box of 60 gives 2.5 missing and is reported; a difference of 0.01
        // passes as rounding.
        const letters = document.createRange();
        letters.selectNodeContents(line);
        const missing = letters.getBoundingClientRect().width - line.getBoundingClientRect().width;
        // flatMap drops the empty arrays, so a failure lists just the words that are cut off.
        return missing > 0.02 ? line.textContent : [];
      });
    await expect.poll(() => names.evaluateAll(findCutOff)).toEqual([]);

    await page.goto('/invite');
    const title = page.getByRole('heading', { name: 'Invita a amigos' });
    // The right edge of the title: one that starts at 60 and is 200 wide ends at 260. There is no
    // box while the title isn't visible; the result is then null, and the poll asks again.
    const endOfTitle = async () => {
      const box = await title.boundingBox();
      return box && box.x + box.width;
    };
    const share = await button(page, 'Compartir').boundingBox();
    // If the button has no box, Number(undefined) is NaN. No number is less than NaN, so a missing
    // button fails the test instead of slipping through.
    await expect.poll(endOfTitle).toBeLessThan(Number(share?.x));
  });
});
