/*
 * Drives the virtual card tab in a browser and checks what it shows for different shoppers and
 * server decisions. Each test starts with openCardTab or joinByCode, acts on the card, and reads
 * the outcome from the page, the clipboard, browser storage or the request that went out. Server
 * behaviour is set by test.use for a whole group, because Playwright doesn't take such options
 * inside a test.
 */
import type { Page } from '@playwright/test';
import { expectNoFaults } from './everyScreen/faults';
import { typeFirstCard } from './firstCard';
import { expect, shoppers, signInToShop, test } from './fixtures';

// The clipboard helper reads through navigator.clipboard, which the browser can refuse without
// this permission.
test.use({ permissions: ['clipboard-read', 'clipboard-write'] });
test.slow();

const AVAS_NUMBER = '4000 0012 3456 2048';
/**
 * Exact names keep 'Lock' apart from 'Lock card' and 'Unlock card'. A loose match would find
 * several buttons, and Playwright refuses to click then. A pattern isn't bound by exact.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });
const clipboard = (page: Page) => page.evaluate(() => navigator.clipboard.readText());

async function openCardTab(page: Page, shopper: string) {
  await signInToShop(page, shopper);
  await page.getByTestId('vorplaCardTab').click();
}

/**
 * Returns right after the last press, so the caller has to wait for the result.
 */
async function checkOut(page: Page, amount: string) {
  await page.getByTestId('currency-input').fill(amount);
  await button(page, 'Continue').click();
  await page.getByTestId('agreements-checkbox').click();
  await page.getByTestId('complete-order-btn').click();
}

test('Ava asks for an amount, checks out once, and copies her number', async ({ page }) => {
  await openCardTab(page, shoppers.ava);
  await expect(page.getByText('This virtual card is issued by Harborline Bank.')).toBeVisible();
  await expectNoFaults(page, 'the lasting card');
  await button(page, 'Request an amount').click();
  await checkOut(page, '$120');
  await expect(page.getByRole('dialog')).toContainText('$120.00');
  await expect(page.getByTestId('complete-order-btn')).toHaveCount(0);
  await button(page, 'Continue').click();
  // Ava already has amounts of $150.00 and $210.50, which make $360.50. The new $120.00 brings the
  // total to $480.50.
  await expect(page.getByText('$480.50 in total')).toBeVisible();
  await button(page, 'Copy number').click();
  await expect(page.getByText('Card number copied')).toBeVisible();
  // The page groups the digits in fours, but this button copies them as 4000001234562048. The
  // message above is awaited first, so one read of the clipboard is enough.
  expect(await clipboard(page)).toBe(AVAS_NUMBER.replaceAll(' ', ''));

  // By now the number has been shown and copied, so it could have reached the recorded partner
  // calls, storage or the address. The pattern below allows for one space and so finds it grouped
  // or not.
  const told = await page.evaluate(() =>
    JSON.stringify([Reflect.get(globalThis, 'partnerCalls'), localStorage, sessionStorage, location.href]),
  );
  expect(told).not.toMatch(/4000 ?0012/);
});

test('Ava cancels one amount and then the other, and goes to the map', async ({ page }) => {
  await openCardTab(page, shoppers.ava);
  for (const amount of ['$150.00', '$210.50']) {
    // The first Cancel button belongs to the topmost amount that is left, so the loop lists the
    // amounts in page order.
    await button(page, /^Cancel/)
      .first()
      .click();
    await expect(page.getByRole('dialog')).toContainText(amount);
    await page
      .getByRole('dialog')
      .getByRole('button', { name: /cancel/i })
      .click();
    // The next turn needs both waits: while the dialog or the old amount is still there, its first
    // Cancel could be the one just used.
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(page.getByText(amount, { exact: true })).toHaveCount(0);
  }
  await expect(page.getByText('Request an amount before you pay')).toBeVisible();
  await page.getByRole('tab', { name: 'Shop in store' }).click();
  await expect(page).toHaveURL(/stores-nearby/);
});

test('a report goes out whole, and the card then stays locked', async ({ page }) => {
  await openCardTab(page, shoppers.ava);
  await button(page, 'Report a problem').click();
  await page.getByText('A purchase I didn’t make').click();
  await button(page, 'Continue').click();
  await button(page, 'Next').click();
  await expect(page.getByText('Tell us what happened to continue.')).toBeVisible();
  await page.getByRole('textbox').fill('Not mine');
  await button(page, 'Next').click();
  // The answers go to three questions in turn and arrive in the request as true, false, true. The
  // double press on Next mustn't carry over to the question that follows.
  for (const answer of ['Yes', 'No', 'Yes']) {
    await page.getByRole('radio', { name: answer }).click();
    await button(page, 'Next').dblclick();
  }
  await expect(button(page, 'Send report')).toBeVisible();
  // Listening starts before the press, because a request that leaves at once would otherwise be
  // missed.
  const sent = page.waitForRequest(/report-fraud/);
  await button(page, 'Send report').click();
  expect((await sent).postDataJSON()).toMatchObject({
    select_a_problem: 'reportFraudTrx',
    tell_us_more: 'Not mine',
    other_users_access: true,
    written_down_vc_details: false,
    in_store_purchases: true,
  });
  await expect(page.getByText('You reported this card')).toBeVisible();
  await expect(button(page, 'Copy number')).toBeDisabled();
});

test.describe('the plain card', () => {
  test.use({ serverOptions: { flags: { vc_disclosure_consent_required: false } } });

  test('the lock follows the back end, also when it refuses', async ({ page }) => {
    await openCardTab(page, shoppers.ava);
    // The button keeps this name while the card is locked; aria-pressed tells the state.
    const lock = button(page, 'Lock card');
    // Only the first request gets the 500. The handler is then used up, so the second try reaches
    // the server.
    await page.route(/disable-card/, (route) => route.fulfill({ status: 500 }), { times: 1 });
    await lock.click();
    await button(page, 'Lock').click();
    await expect(page.getByText('We couldn’t lock your card.')).toBeVisible();
    await expect(lock).toHaveAttribute('aria-pressed', 'false');
    await expect(page.getByText(AVAS_NUMBER)).toBeVisible();

    await lock.click();
    await button(page, 'Lock').click();
    await expect(button(page, 'Unlock card')).toBeVisible();
    await expect(lock).toHaveAttribute('aria-pressed', 'true');
    await expect(page.getByText(AVAS_NUMBER)).toHaveCount(0);
    await expect(button(page, 'Copy card number')).toHaveCount(0);

    await lock.click();
    await expect(page.getByText(AVAS_NUMBER)).toBeVisible();
    await expect(lock).toHaveAttribute('aria-pressed', 'false');
  });
});

// Each row makes a group with its own decision and a text that has to stand where the card would
// be. The decision also names the group, so it must differ from row to row.
for (const [cardDecision, text] of [
  ['needs_funding', 'Add a payment method to get your virtual card'],
  ['denied', 'We can’t offer you the virtual card'],
  ['voip', '+1 (888) 555-0141'],
  ['exceeded_max_open_orders', 'Pay one off'],
]) {
  test.describe(cardDecision, () => {
    test.use({ serverOptions: { cardDecision, cohorts: { on_demand_vc: false } } });

    test('is explained in place of the card', async ({ page }) => {
      await openCardTab(page, shoppers.ben);
      await expect(page.getByText(text)).toBeVisible();
    });
  });
}

test('Ben copies from his single-use card, and cancels it', async ({ page }) => {
  await openCardTab(page, shoppers.ben);
  const card = button(page, /5520.*\$125\.00/);
  await expect(card).toBeVisible();
  await card.click();
  await button(page, 'Copy: Card number').click();
  // This button keeps the spaces. No message is awaited here, so the clipboard is read until the
  // number arrives.
  await expect.poll(() => clipboard(page)).toBe('4000 0012 3456 5520');
  await expectNoFaults(page, 'a single-use card');
  await button(page, 'Cancel card').click();
  await button(page, 'Yes, cancel card').click();
  await expect(card).toHaveCount(0);
  await button(page, 'Common questions').click();
  await button(page, /How much can I spend/).click();
  await expect(page.getByText(/Your estimated spending power is \$/)).toBeVisible();
});

test('Dan is led to add a card, comes back and activates his own', async ({ page }) => {
  await openCardTab(page, shoppers.dan);
  await expect(button(page, 'Add a card')).toBeVisible();
  await button(page, 'Add a card').click();
  await typeFirstCard(page);
  await expect(button(page, 'Activate my card')).toBeVisible({ timeout: 20_000 });
  await button(page, 'Activate my card').click();
  await expect(page.getByText(/4000 0012 3456 \d{4}/)).toBeVisible();
});

test.describe('Chloé', () => {
  test.use({ locale: 'fr-CA', serverOptions: { cohorts: { native_pr_checkout_test: true } } });

  test('gets the Canadian card', async ({ page }) => {
    await openCardTab(page, shoppers.chloe);
    await button(page, 'En magasin').click();
    await page.getByTestId('currency-input').fill('60');
    await button(page, 'Continuer').click();
    const consents = page.getByRole('checkbox', { name: /^By selecting/ });
    // all() doesn't wait. Without this count the list could still be empty, and the loop would
    // tick nothing.
    await expect(consents).toHaveCount(3);
    for (const consent of await consents.all()) await consent.click();
    await page.getByTestId('complete-order-btn').click();
    await expect(page.getByRole('dialog')).toContainText(/4000 0012 3456 \d{4}/);
    await page.keyboard.press('Escape');
    await expect(button(page, /Canada.*4000 0012 3456/)).toBeVisible();
  });
});

/**
 * The code is typed with spaces, a capital and a hyphen, and has to be accepted like that. The
 * helper stops where the server's decision makes the paths differ.
 */
async function joinByCode(page: Page) {
  await signInToShop(page, shoppers.ava);
  await page.goto('/account/store-code');
  await page.getByRole('textbox').fill(' Vor-pla ');
  await button(page, 'Continue').click();
  await button(page, 'How it works').click();
  await button(page, 'Skip').click();
  await button(page, 'Continue').click();
}

test('a store’s code leads through its programme to the card', async ({ page }) => {
  await joinByCode(page);
  await expect(page.getByText("You've been approved to spend $2500 with Vorpla.")).toBeVisible();
  await button(page, 'Continue').click();
  await expect(page.getByText(AVAS_NUMBER)).toBeVisible();
});

test.describe('without a decision', () => {
  test.use({ serverOptions: { cardDecision: 'checking' } });

  test('a store’s programme congratulates nobody', async ({ page }) => {
    await joinByCode(page);
    // This wait gives the next check its meaning: a page that hasn't loaded congratulates nobody
    // either.
    await expect(page.getByText('We’re checking whether you can get the card')).toBeVisible();
    await expect(page.getByText('Congratulations')).toHaveCount(0);
  });
});
