/*
 * Plays the life of a paid plan in a browser: joining, a refused card, offers, a change of plan,
 * cancelling, reactivating and the waitlist. What a shopper starts with comes from who signs in
 * and from the cohorts set in serverOptions, which reach only the tests of their own describe
 * block. Where a plan changes, the test first waits for the words on the page and then compares
 * plansHeld with the expected list. That order matters, because plansHeld asks the back end once
 * and doesn't retry.
 */
import type { Page } from '@playwright/test';
import type { Order } from '@/features/paying/orders/model/types';
import type { UserSubscription } from '@/features/paying/plans/model/types';
import { expectNoFaults } from './everyScreen/faults';
import { expect, holdRequests, shoppers, signIn, signInToShop, test } from './fixtures';
import { leaveStore, storeName } from './inAppBrowser';
import { ask } from './orders';

/**
 * Without exact, a string matches any part of a name and ignores case, so 'Select' would also find
 * a longer label. The last match wins, which suits a dialog that comes after the page in the
 * document.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
/**
 * Visibility is filtered before the last match is taken, so a hidden copy further down can't be
 * picked. Because of last, a count on the result is 0 or 1.
 */
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).last();

/** The plans that the back end has on its books. */
async function plansHeld(page: Page) {
  // Turns each subscription into a line such as 'Vorpla Premium, Monthly, active'. Comparing the
  // whole list also catches a plan too many, and an empty list means that no plan is held. A
  // subscription without a Plan reads as undefined instead of throwing.
  const held = await ask<UserSubscription[]>(page, '/v1/subscription/v1/users/me/subscriptions');
  return held.map(({ Plan, Status }) => `${Plan?.Name}, ${Plan?.Frequency}, ${Status}`);
}

/**
 * The row is the button on the account page that leads to the plans, and its label depends on what
 * the shopper holds: 'See plans' or, for a member, 'Premium membership'.
 */
async function openFromAccount(page: Page, shopper: string, row: string) {
  await signIn(page, shopper);
  await page.getByTestId('accountTab').click();
  await button(page, row).click();
}

/** Looks through the shop, whose sections come and move while it loads. */
async function pressStore(page: Page, name: RegExp): Promise<void> {
  // A locator is looked up anew at each use, so it finds the tile even after the sections have
  // been redrawn.
  const store = page.getByRole('button', { name }).first();
  // Repeats the whole search, without a pause, until a click has gone through. A tile that
  // vanishes between the count and the click just costs one more round.
  await expect(async () => {
    if (!(await store.count())) {
      await page.getByTestId('shop-sections').evaluate((list) => {
        // Moves down 400 pixels a round and returns to the top from the end, as sections above may
        // have loaded meanwhile. The 2 pixels allow for rounding: in a list 3000 high with 800 in
        // view, a scrollTop of 2199 already counts as the end.
        const isAtEnd = list.scrollTop + list.clientHeight > list.scrollHeight - 2;
        // The framework's own `scrollTo` takes the place of the browser's, with other arguments.
        list.scrollTop = isAtEnd ? 0 : list.scrollTop + 400;
      });
    }
    // Clicks from inside the page, because Playwright's own click would wait for a moving tile to
    // hold still. The undefined fills the place of the function's argument so that the options
    // come third. After 250 ms the try is given up and the search goes on.
    await store.evaluate((tile) => (tile as HTMLElement).click(), undefined, { timeout: 250 });
  }).toPass({ intervals: [0] });
}

test('Ava joins with a trial, and a store that was locked opens', async ({ page }) => {
  await signIn(page, shoppers.ava);
  await page.getByTestId('shopTab').click();
  await pressStore(page, /^Cinder Cycles/);

  // The cells of the bill run together when read as text, so there is no space between 'Due today'
  // and '$0.00'.
  await expect(page.getByTestId('planBill')).toContainText(
    /7 days free.*Due today\$0\.00Then \$12\.99\/month/,
  );
  // Pressed without consent on purpose: it may only bring up the reminder, and the books must stay
  // empty.
  await button(page, 'Start free trial').click();
  await expect(shown(page, 'Check the box to join.')).toBeVisible();
  expect(await plansHeld(page)).toEqual([]);
  await page.getByRole('checkbox').click();
  await button(page, 'Start free trial').click();
  await expect(shown(page, /You pay nothing today\. Then \$12\.99\/month/)).toBeVisible();
  expect(await plansHeld(page)).toEqual(['Vorpla Premium, Monthly, active']);
  await button(page, 'Let’s go').click();

  // The same tile that led to the bill before now has to open the store.
  await pressStore(page, /^Cinder Cycles/);
  await expect(storeName(page, 'Cinder Cycles')).toBeVisible();
  await leaveStore(page);
  await page.getByTestId('accountTab').click();
  await button(page, 'Premium membership').click();
  await expect(shown(page, /^Renews on/)).toBeVisible();
});

test('a store where only Lumivo pays invites to the plan', async ({ page }) => {
  await signInToShop(page, shoppers.ava);
  await page.goto('/shop/stores?code=11');
  await button(page, /^B-Side Vinyl/).click();
  await expect(storeName(page, 'B-Side Vinyl')).toBeVisible();
  // Ava holds no plan here, so the pay button must lead to the invitation instead of a payment.
  await page.getByTestId('pay-with-button').click();
  await expect(page.getByRole('heading', { name: 'Pay later at B-Side Vinyl' })).toBeVisible();
  await expectNoFaults(page, 'the invitation to Lumivo');
  await button(page, 'Continue').click();
  await expect(page.getByTestId('planBill')).toContainText('Lumivo, per month');
});

test('a refused card is told in the server’s words, and another one joins', async ({ page }) => {
  // Changes the card on the join page and waits until the row shows its digits, so that the join
  // that follows is charged to the right one.
  const payWith = async (digits: string) => {
    await page.getByTestId('planPaymentMethod').click();
    await button(page, 'Use another card').click();
    await page.getByRole('radio', { name: new RegExp(digits) }).click();
    await button(page, 'Use this card').click();
    await expect(page.getByTestId('planPaymentMethod')).toContainText(digits);
  };
  await openFromAccount(page, shoppers.ava, 'See plans');
  await expect(page.getByTestId('joinPlanButton')).toContainText('$19.99 $9.99 due today');
  // The card ending in 0002 is the one that gets declined. The books are read afterwards to show
  // that a refusal leaves no plan behind.
  await payWith('0002');
  await page.getByTestId('joinPlanButton').click();
  await expect(shown(page, 'Your bank declined this card. Choose another one to join.')).toBeVisible();
  await expectNoFaults(page, 'the refusal');
  expect(await plansHeld(page)).toEqual([]);
  // Closing the refusal leads back to the same join page, where another card can be chosen.
  await button(page, 'Done').click();

  await payWith('4417');
  await page.getByTestId('joinPlanButton').click();
  await expect(shown(page, /You paid \$9\.99 today\. Then \$19\.99\/month/)).toBeVisible();
  expect(await plansHeld(page)).toEqual(['Vorpla Lumivo, Monthly, active']);
});

test('Ben claims his renewal offer, changes his price plan, cancels and reactivates', async ({ page }) => {
  await openFromAccount(page, shoppers.ben, 'Premium membership');
  // Ben starts with a plan that is set to end, which is why the page offers to reactivate it.
  await expect(shown(page, /^Ends on/)).toBeVisible();
  await button(page, 'Reactivate membership').click();
  // $10.39 is the monthly $12.99 less 20%.
  await expect(shown(page, 'Stay for $10.39')).toBeVisible();
  await button(page, 'Claim offer and reactivate').click();
  await expect(shown(page, /^Premium renews on .* for \$10\.39\./)).toBeVisible();
  expect(await plansHeld(page)).toEqual(['Vorpla Premium, Monthly, active']);
  await button(page, 'Let’s go').click();

  await button(page, 'Change plan').click();
  await button(page, 'Select').click();
  await button(page, 'Switch to $119.99/year').click();
  // The claimed offer has to survive the switch to yearly billing: $119.99 less 20% is $95.99 for
  // the next renewal, and the full price follows.
  await expect(shown(page, /^Pay \$95\.99 on .*, then \$119\.99\/year\.$/)).toBeVisible();
  // The discounted wording has to replace the plain one, not stand beside it.
  await expect(shown(page, /^You’ll pay/)).toHaveCount(0);
  expect(await plansHeld(page)).toEqual(['Vorpla Premium, Annual, active']);
  await button(page, 'Done').click();

  await button(page, 'Cancel membership').click();
  await page.getByRole('radio', { name: 'It costs too much' }).click();
  // Same label as the button that opened this step, but this press comes after the reason is
  // chosen and does the cancelling.
  await button(page, 'Cancel membership').click();
  await expect(shown(page, 'Premium is canceled')).toBeVisible();
  // A cancelled plan stays on the books with its own status, and the page then tells when it ends.
  expect(await plansHeld(page)).toEqual(['Vorpla Premium, Annual, active-cancelled']);
  await button(page, 'Done').click();

  await expect(shown(page, /^Ends on/)).toBeVisible();
  await button(page, 'Reactivate membership').click();
  // The second reactivation comes without a price to claim, so the button to press has another
  // label as well.
  await expect(shown(page, 'You won’t be charged before your plan renews.')).toBeVisible();
  await button(page, 'Reactivate Premium').click();
  await expect(shown(page, 'Welcome back, Ben')).toBeVisible();
  expect(await plansHeld(page)).toEqual(['Vorpla Premium, Annual, active']);
  await button(page, 'Done').click();
  await expect(shown(page, /^Renews on/)).toBeVisible();
});

test.describe(() => {
  // Makes Ava a premium member who qualifies for the renewal offer; without these cohorts she
  // begins with no plan.
  test.use({ serverOptions: { cohorts: { vorpla_premium_member: true, renewal_offer_eligible: true } } });

  test('a member who cancels turns the offer down, and says why', async ({ page }) => {
    await signIn(page, shoppers.ava);
    await page.goto('/plans/premium/manage');
    await button(page, 'Cancel membership').click();
    // The offer comes between the wish to cancel and the question about the reason, so it has to
    // be declined first.
    await expect(shown(page, 'Stay and save 20% on your next renewal')).toBeVisible();
    await button(page, 'No, thanks').click();
    await page.getByRole('radio', { name: 'Something else' }).click();
    await button(page, 'Send').click();
    await expect(shown(page, 'Thank you for telling us')).toBeVisible();
    await button(page, 'Done').click();
    await expect(shown(page, /^Ends on/)).toBeVisible();
    expect(await plansHeld(page)).toEqual(['Vorpla Premium, Monthly, active-cancelled']);
  });
});

test.describe(() => {
  // Ava is a member of Lumivo here, with both previews turned off.
  const cohorts = { vorpla_lumivo_member: true, vorpla_lumivo_preview: false, vorpla_premium_preview: false };
  test.use({ serverOptions: { cohorts } });

  test('a member of Lumivo stays for a perk, at the second try', async ({ page }) => {
    await signIn(page, shoppers.ava);
    await page.goto('/plans/lumivo/manage');
    await button(page, 'Cancel membership').click();
    await expect(shown(page, 'Stay 30 days, get $10')).toBeVisible();
    // Cuts the connection before the claim, so the app can't learn whether it went through and has
    // to say so.
    await page.context().setOffline(true);
    await button(page, 'Claim perk and reactivate').click();
    await expect(shown(page, /^We couldn’t confirm that your plan is active again/)).toBeVisible();
    // The connection must be back before the second press. Playwright waits for a covered button
    // to come free, so the short timeout makes the click fail if the message lies on top, even if
    // it would go away later.
    await page.context().setOffline(false);
    // What is told mustn't lie over the button that it is about.
    await button(page, 'Claim perk and reactivate').click({ timeout: 1500 });
    await expect(shown(page, 'Welcome back to')).toBeVisible();
    // Two tries at the perk must still leave one active plan.
    expect(await plansHeld(page)).toEqual(['Vorpla Lumivo, Monthly, active']);
    await button(page, 'Let’s go').click();
    await expect(shown(page, '6 days')).toBeVisible();
    await expectNoFaults(page, 'a perk on its way');
  });
});

test('a guest is offered to sign in, not to join', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('continue-as-guest-button').click();
  // Waits until the guest has arrived in the shop, since the next goto loads the app anew.
  await expect(page.getByTestId('shopTab')).toBeVisible();
  await page.goto('/plans/join');
  await expect(button(page, 'Sign in or sign up')).toBeVisible();
  // Comes after the sign-in button is seen; on a page still loading, a count of zero would prove
  // nothing.
  await expect(page.getByTestId('joinPlanButton')).toHaveCount(0);
});

test.describe(() => {
  test.use({ serverOptions: { orders: 25 } });

  test('a payment that can’t be moved any more leads to premium, which lets it move', async ({ page }) => {
    await signIn(page, shoppers.ava);
    // Asks for as many orders as the server was given, so the one looked for is on the first page.
    // Its id is needed to open it directly.
    const { orders } = await ask<{ orders: Order[] }>(page, '/v2/users/me/orders?per_page=25');
    const order = orders.find(({ merchant_name }) => merchant_name === 'Puddle Parade')!;
    await page.goto(`/orders/${order.order_uuid}`);
    await button(page, 'Reschedule').click();
    await button(page, /^Unlock/).click();
    await page.getByRole('checkbox').click();
    await button(page, 'Start free trial').click();
    await button(page, 'Let’s go').click();
    // The button that led to the plan before must now lead to the choice of a payment.
    await button(page, 'Reschedule').click();
    await expect(shown(page, 'Which payment do you want to reschedule?')).toBeVisible();
  });
});

test.describe('on a phone in French', () => {
  test.use({ locale: 'fr-CA' });

  test('Chloé is offered the Canadian plan, and joins it', async ({ page }) => {
    await openFromAccount(page, shoppers.chloe, 'Voir les forfaits');
    // Checks the French form of the amount rather than its value: a decimal comma, and a space
    // before the dollar sign.
    await expect(page.getByTestId('planBill')).toContainText(/À payer aujourd’hui\d+,\d\d\s\$/);
    await expectNoFaults(page, 'the Canadian plan');
    await page.getByRole('checkbox').click();
    await button(page, /^M’abonner pour/).click();
    await expect(shown(page, /^Vous avez payé/)).toBeVisible();
    expect(await plansHeld(page)).toEqual(['Vorpla Canada Premium, Monthly, active']);
  });
});

test('both plans can be read and joined in the dark look', async ({ page }) => {
  // Runs ahead of the page's own scripts at every load, so the look is already set when the app
  // starts. It has to be registered before signing in opens the first page.
  await page.addInitScript(() => Object.assign(globalThis, { EXPERIMENTS: { premium_lumivo_join: 'Dark' } }));
  await openFromAccount(page, shoppers.ava, 'See plans');
  // The browser reports computed colours in rgb form, so white has to be written this way.
  await expect(shown(page, /^What you get/)).toHaveCSS('color', 'rgb(255, 255, 255)');
  await expectNoFaults(page, 'Lumivo in the dark');
  await page.getByRole('radio', { name: /Premium/ }).click();
  await page.getByRole('link', { name: /^Compare/ }).click();
  await expectNoFaults(page, 'premium in the dark');
  await page.getByTestId('joinPlanButton').click();
  await expect(shown(page, /^You pay nothing today/)).toBeVisible();
  expect(await plansHeld(page)).toEqual(['Vorpla Premium, Monthly, active']);
});

test.describe(() => {
  const cohorts = { vorpla_premium_preview: true, vorpla_lumivo_preview: true, premium_monthly_trial: true };
  test.use({ serverOptions: { cohorts } });

  test('Dan has no card: on the page with the toggle, adding one starts his trial', async ({ page }) => {
    // Triples the time limit, as this test saves an address, a card and a plan in one go.
    test.slow();
    await page.addInitScript(() =>
      Object.assign(globalThis, { EXPERIMENTS: { premium_lumivo_join: 'Control' } }),
    );
    await signInToShop(page, shoppers.dan);
    await page.goto('/account/profile');
    // The address is saved up front, so that the card form can later show a billing address.
    await page.getByTestId('addAddress').click();
    await page.getByTestId('street').fill('12');
    await page.getByText('12 Main Street, Austin, TX, US').click();
    await expect(page.getByTestId('city')).toHaveValue('Austin');
    await page.getByTestId('saveAddress').click();
    // Waits for the saved address to be listed before the next goto, which would cut off a request
    // still under way.
    await expect(button(page, /^12 Main Street.* Edit$/)).toBeAttached();

    await page.goto('/plans/join');
    await page.getByRole('checkbox').click();
    await page.getByRole('radio', { name: /Premium/ }).click();
    // The consent was given to another price.
    await expect(page.getByRole('checkbox')).not.toBeChecked();
    await page.getByRole('checkbox').click();
    await button(page, 'Start free trial').click();
    await expect(shown(page, /^You pay nothing for the first 7 days/)).toContainText('$12.99/month');
    await button(page, 'Add a card').click();
    await expect(page.getByTestId('billingAddress')).toBeVisible();
    await expectNoFaults(page, 'the card that joins');
    await page.getByTestId('cardNumber').fill('4242424242424242');
    await page.getByTestId('expiry').fill('1230');
    await page.getByTestId('cvc').fill('123');
    // With the card typed but not sent, no plan may be held yet; only the last press joins.
    expect(await plansHeld(page)).toEqual([]);

    // Whoever left now would join all the same, and not hear of it.
    const sheet = page.getByRole('dialog').filter({ has: page.getByTestId('cardNumber') });
    // Holds only the sending of the card, which keeps the sheet in its waiting state while Close
    // and Escape are tried.
    const answer = await holdRequests(page, /\/v1\/card\//, { method: 'POST' });
    await button(page, 'Join Vorpla Premium for $0.00 today').click();
    await expect(sheet.getByRole('button', { name: 'Close' })).toBeDisabled();
    await page.keyboard.press('Escape');
    await expect(sheet).toBeVisible();
    answer();
    // Once released, the card has to be saved before the plan can be joined, hence the longer
    // wait.
    await expect(shown(page, /^You pay nothing today/)).toBeVisible({ timeout: 20_000 });
    expect(await plansHeld(page)).toEqual(['Vorpla Premium, Monthly, active']);
  });
});

test('Dan can’t join yet, and stays on the waitlist once he has asked', async ({ page }) => {
  await signInToShop(page, shoppers.dan);
  await page.goto('/plans/join');
  await expect(shown(page, 'This plan isn’t available to you yet')).toBeVisible();
  await page.goto('/plans/waitlist/lumivo');
  await button(page, 'Notify me').click();
  await expect(shown(page, /^You’re on the list/)).toBeVisible();
  // A reload empties the page's memory, so the message can only return if his request was kept
  // elsewhere.
  await page.reload();
  await expect(shown(page, /^You’re on the list/)).toBeVisible();
});

test.describe(() => {
  // Gives Ava an Orbix plan to move up from.
  test.use({ serverOptions: { cohorts: { vorpla_orbix_member: true, vorpla_premium_preview: false } } });

  test('a member of Orbix moves up with a credit, and is led to the new plan', async ({ page }) => {
    await openFromAccount(page, shoppers.ava, 'Orbix membership');
    await button(page, 'Join Lumivo').click();
    // The credit comes off the price: $19.99 less $4.00 leaves the $15.99 due today.
    await expect(page.getByTestId('planBill')).toContainText(
      /Credit for your current plan.*\$4\.00Due today\$15\.99/,
    );
    await page.getByRole('checkbox').click();
    await button(page, 'Join for $15.99 today').click();
    await button(page, 'Let’s go').click();
    // The way on leads back to the offer of Lumivo, which must now recognise her as a member and
    // point to her plan.
    await expect(shown(page, 'You’re already with Lumivo')).toBeVisible();
    await button(page, 'See your plan').click();
    await expect(shown(page, 'Your Lumivo benefits')).toBeVisible();
    // A single entry shows that Lumivo took the place of Orbix and wasn't added to it.
    expect(await plansHeld(page)).toEqual(['Vorpla Lumivo, Monthly, active']);
  });
});
