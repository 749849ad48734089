/*
 * Changes settings of the account and checks that they last, mostly by reloading the page or
 * opening the screen again. openAccount brings a shopper to one row of the account, and restartBy
 * covers the changes of language, which make the app load anew. A saved setting is waited for at
 * its call before the reload, which could otherwise cut the call off. Groups set the language of
 * the phone, a toggle or a server flag where a test needs one, so the other tests keep the usual
 * values.
 */
import type { Page } from '@playwright/test';
import { expectNoFaults } from './everyScreen/faults';
import { expect, shoppers, signInToShop, test } from './fixtures';

/**
 * exact holds for strings only; patterns say with ^ and $ how much of the name they mean.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const radio = (page: Page, name: RegExp) => page.getByRole('radio', { name });
/**
 * Fails just the next matching call, so the try after it gets through. It has to be awaited before
 * the press that makes the call.
 */
const refuse = (page: Page, call: RegExp) =>
  page.route(call, (route) => route.fulfill({ status: 500 }), { times: 1 });

async function openAccount(page: Page, shopper: string, row: string | RegExp): Promise<void> {
  await signInToShop(page, shopper);
  await page.getByTestId('accountTab').click();
  await button(page, row).click();
}

/** Until the app has started anew. */
async function restartBy(page: Page, press: () => Promise<void>): Promise<void> {
  // Both start together, the waiting first. If it began after the press, a quick load could be
  // over already and the wait would run out.
  await Promise.all([page.waitForEvent('load'), press()]);
}

test.describe('language', () => {
  test('Spanish comes through the disclaimer, which isn’t shown again', async ({ page }) => {
    // The app starts four times.
    test.slow();
    await openAccount(page, shoppers.rosa, 'Language');
    await radio(page, /^Español/).click();
    // Turning the disclaimer down must leave the choice as it was.
    await button(page, 'Keep English').click();
    await expect(radio(page, /^System default/)).toBeChecked();

    await radio(page, /^Español/).click();
    await refuse(page, /users\/locale/);
    await button(page, 'Cambiar a español').click();
    await expect(page.getByText(/We couldn’t switch to Spanish/)).toBeVisible();
    await expectNoFaults(page, 'the disclaimer');
    // The failed try leaves the disclaimer open, so the same button is pressed again. This time
    // the call gets through and the app restarts.
    await restartBy(page, () => button(page, 'Cambiar a español').click());
    await expect(page.getByRole('heading', { name: 'Idioma' })).toBeVisible();
    // A language stands alone in its own tongue and has its translation beside it otherwise, as in
    // "English (Inglés)". The closing $ therefore also shows which language the app is in.
    await expect(radio(page, /^Español$/)).toBeChecked();

    await restartBy(page, () => radio(page, /^English \(Inglés\)/).click());
    await expect(radio(page, /^English$/)).toBeChecked();
    await page.getByTestId('accountTab').click();
    await page.getByTestId('languageMenuItem').click();
    // The press on the choice itself restarts the app now. If the disclaimer came again, no load
    // would follow and the wait would fail.
    await restartBy(page, () => radio(page, /^Español/).click());
    await expect(page.getByRole('heading', { name: 'Idioma' })).toBeVisible();
  });

  test.describe(() => {
    test.use({ locale: 'es-US' });
    test('a phone in Spanish is asked once after signing in', async ({ page }) => {
      await signInToShop(page, shoppers.rosa, button(page, 'Keep English'));
      await restartBy(page, () => button(page, 'Keep English').click());
      await page.getByTestId('accountTab').click();
      await page.getByTestId('languageMenuItem').click();
      // The answer to the question is kept as a choice of its own, although the phone is still in
      // Spanish.
      await expect(radio(page, /^English$/)).toBeChecked();
      await expect(button(page, 'Keep English')).toHaveCount(0);
    });

    test('and stays in Spanish once the shopper has accepted', async ({ page }) => {
      await signInToShop(page, shoppers.rosa, button(page, 'Keep English'));
      await restartBy(page, () => button(page, 'Cambiar a español').click());
      await page.getByTestId('accountTab').click();
      await page.getByTestId('languageMenuItem').click();
      // Accepting goes along with the phone, so the system's language stays checked, and not
      // Spanish as such.
      await expect(radio(page, /^Idioma del sistema/)).toBeChecked();
    });
  });
});

test('a home address is confirmed, at the second try', async ({ page }) => {
  await openAccount(page, shoppers.uma, 'Personal information');
  const question = page.getByRole('dialog', { name: 'Is this where you live?' });
  // The question comes up by itself at first. It is closed here, so that the button on the page
  // can be shown to bring it back.
  await question.getByRole('button', { name: 'Close' }).click();
  await expect(question).toHaveCount(0);
  await button(page, 'Please confirm your home address').click();

  await refuse(page, /residency-address/);
  await button(page, 'Confirm').click();
  await expect(question.getByText(/We couldn’t confirm your address/)).toBeVisible();
  await expectNoFaults(page, 'the question about the home address');
  await button(page, 'Confirm').click();
  await expect(button(page, 'Please confirm your home address')).toBeHidden();
  await expect(question).toHaveCount(0);
  await page.reload();
  // Waits for the reloaded page to have its addresses. Before that, the count of zero below would
  // hold for an empty page too.
  await expect(page.getByText('317 Alder Court')).toHaveCount(2);
  await expect(page.getByTestId('confirm-residence-address-modal')).toHaveCount(0);
});

test.describe(() => {
  test.use({ toggles: '-addressManagementRedesign' });
  test('the older list edits an address on a screen of its own', async ({ page }) => {
    await openAccount(page, shoppers.ben, 'Personal information');
    const addresses = button(page, /^75 Rookery Street.* Edit$/);
    // The home and the billing address read the same, so only their order tells them apart:
    // first() below is the home address.
    await expect(addresses, 'the home address stands above the same billing address').toHaveCount(2);
    await addresses.first().click();
    await expect(page.getByRole('heading', { name: 'Edit home address' })).toBeVisible();
    await page.getByTestId('street2').fill('Apt 4');
    await page.getByTestId('saveAddress').click();
    // One match and not two: the change went to the home address and left the billing address
    // alone.
    await expect(button(page, /^75 Rookery Street.*Apt 4.* Edit$/)).toHaveCount(1);
  });
});

test('the push setting and the opt-out are kept', async ({ page }) => {
  await openAccount(page, shoppers.ben, 'Notifications');
  const offers = button(page, 'Offers and news');
  await expect(offers).toHaveAttribute('aria-pressed', 'true');
  await Promise.all([page.waitForResponse(/push-subscription/), offers.click()]);
  await page.reload();
  // Waits until the button can be used, so that its state is read after the setting has loaded.
  await expect(offers).toBeEnabled();
  await expect(offers).toHaveAttribute('aria-pressed', 'false');

  await page.getByTestId('accountTab').click();
  await button(page, 'Privacy choices').click();
  const optOut = button(page, /^Don’t sell or share/);
  await Promise.all([page.waitForResponse(/auth\/consent$/), optOut.click()]);
  await page.reload();
  await expect(optOut).toHaveAttribute('aria-pressed', 'true');
});

test.describe(() => {
  test.use({ locale: 'en-CA' });
  test('a refusal of tracking outlasts the next start', async ({ page }) => {
    await openAccount(page, shoppers.chloe, 'Tracking settings');
    const allow = button(page, 'Allow tracking technologies');
    await expect(allow).toHaveAttribute('aria-pressed', 'true');
    await Promise.all([page.waitForResponse(/cookie-consent/), allow.click()]);
    // The app reports the consent again when it starts. Waiting for that call shows that the start
    // doesn't turn the refusal back into a yes.
    await Promise.all([page.waitForResponse(/cookie-consent/), page.reload()]);
    await expect(allow).toBeEnabled();
    await expect(allow).toHaveAttribute('aria-pressed', 'false');
  });
});

test('a member picks an icon', async ({ page }) => {
  await openAccount(page, shoppers.ben, 'App icon');
  await radio(page, /Peach/).click();
  // The text is run as an expression in the page. The name may be stored a moment after the press,
  // hence the poll.
  await expect.poll(() => page.evaluate(`localStorage.getItem('current_icon_name')`)).toBe('Peach');
  await page.reload();
  await expect(radio(page, /Peach/)).toBeChecked();
});

test('the checklist leads to the form for a first card', async ({ page }) => {
  await openAccount(page, shoppers.dan, /^Finish setting up/);
  await expect(page.getByText('Add a card first.')).toBeVisible();
  await button(page, 'Add a card for first payments').click();
  await expect(page.getByRole('dialog').getByLabel('Card number')).toBeVisible();
});

test('the last step of the checklist is celebrated, and its banner goes', async ({ page }) => {
  await openAccount(page, shoppers.ben, /^Finish setting up/);
  // This is the only step this shopper has left, so finishing it completes the checklist.
  await button(page, 'Turn on notifications').click();
  await button(page, 'Continue').click();
  await expect(page.getByText('You’re all set. Happy shopping!')).toBeVisible();
  await button(page, 'Close').click();
  await expect(page).toHaveURL(/\/account$/);
  // The account has to be on screen before the missing banner is counted.
  await expect(button(page, 'Personal information')).toBeVisible();
  await expect(page.getByTestId('checklistBanner')).toHaveCount(0);
});

test.describe('with the account out of the bar', () => {
  test.use({ serverOptions: { flags: { mobile_4654_acc_t_prf: true } } });

  test('it opens from the name icon, and leads back', async ({ page }) => {
    await signInToShop(page, shoppers.ben);
    await expect(page.getByTestId('accountTab')).toHaveCount(0);
    await page.getByTestId('ordersTab').click();
    // Several screens may carry this icon at once; the last visible one is taken.
    await page.getByTestId('nameIcon').filter({ visible: true }).last().click();
    await button(page, 'Personal information').click();
    await expect(page.getByText('@bencole')).toBeVisible();
    // Two screens with a Back button lie on each other here, and the last is the one on top. The
    // next Back needs no last(), as only one remains.
    await button(page, 'Back').last().click();
    await expect(page.getByText('@bencole')).toHaveCount(0);
    await button(page, 'Back').click();
    await expect(page.getByTestId('logoutMenuItem')).toHaveCount(0);
    await expect(page).toHaveURL(/\/orders$/);
  });

  test('the introduction tells where the account and the earn tab are, once', async ({ page }) => {
    await signInToShop(page, shoppers.ava);
    // The phone counts as one that has seen it.
    await page.addInitScript(() => {
      // This runs at every load of the page, but the note may be removed only once, or the
      // introduction would come back each time. The mark in sessionStorage outlasts reloads in
      // this tab, so the second load leaves the note alone.
      if (!sessionStorage.getItem('forgot')) localStorage.removeItem('intro_guide_shown');
      sessionStorage.setItem('forgot', 'yes');
    });
    await page.reload();
    const account = page.getByText('Your account is up here');
    const earn = page.getByText('Earn while you shop');
    await expect(account).toBeVisible();
    await button(page, 'Next').click();
    // Also where the bar had another note.
    await expect(earn).toBeVisible();
    await expect(account).toBeHidden();
    // Other screens have a Back button too, so it is looked for inside the note that holds this
    // text.
    await page.getByRole('alert').filter({ has: earn }).getByRole('button', { name: 'Back' }).click();
    await button(page, 'Next').click();
    await page.getByTestId('ordersTab').click();
    await expect(earn).toBeHidden();
    await page.getByTestId('shopTab').click();
    // Coming back to the shop must not start the introduction again.
    await expect(account).toBeHidden();
  });

  test('an address of the account still opens its screen', async ({ page }) => {
    await signInToShop(page, shoppers.ben);
    await page.goto('/account/legal');
    // The bar has to be in the page but may be covered by the opened screen, so it isn't required
    // to be visible. It also shows that the app has loaded before the missing tab is counted.
    await expect(page.getByTestId('ordersTab')).toBeAttached();
    await expect(page.getByTestId('accountTab')).toHaveCount(0);
    await expect(button(page, 'Privacy Policy')).toBeVisible();
  });
});
