/*
 * Walks shoppers through the shop in a browser and checks what stands between pressing a store and
 * its site: nothing, a sheet, a plan, a card or directions to an app. Most journeys sign in, bring
 * a store into view with storeIn, press it and wait for the site with expectSite or expectSiteAt.
 * What the back end answers is set at two levels: serverOptions holds for a whole describe block,
 * while a route changes single calls within one test. Such a route has to stand before the loading
 * it is meant to change.
 */
import type { Locator, Page } from '@playwright/test';
import { expectNoFaults } from './everyScreen/faults';
import { expect, holdRequests, shoppers, signIn, signInToShop, test } from './fixtures';
import { expectSiteAt, leaveStore, site, storeName } from './inAppBrowser';

/**
 * A store can be drawn in several rows, and Playwright refuses to press when a locator fits more
 * than one element, so the first is taken. `exact` counts for strings only; a RegExp fits any part
 * of a label unless it is anchored, which is why most patterns here begin with ^.
 */
const button = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true }).first();

/**
 * Returns once the tab is pressed, without waiting for the lists. Whatever comes next has to do
 * its own waiting, as storeIn and the expects do.
 */
async function openShop(page: Page, shopper: string) {
  await signIn(page, shopper);
  await page.getByTestId('shopTab').click();
}

/** Rows and their stores are drawn when they come near: scrolls down to the row, and along it to the store. */
async function storeIn(page: Page, rowId: string, name: string): Promise<Locator> {
  const row = page.getByTestId(`carousel-${rowId}`);
  // The name goes into the pattern unescaped, so it must hold no characters that mean something in
  // a RegExp. The end is left open because a label may go on after the store's name.
  const store = button(row, new RegExp(`^${name}`));
  // Each try scrolls at most once: 400 px down while the row is missing, or 250 px along while the
  // row is there without the store. The short wait then fails the try, and the next starts at
  // once. A store that is drawn after 600 px of its row takes three scrolls: 250, 500, 750. It
  // never scrolls back, so a store that lies behind the present position and isn't drawn would not
  // be found.
  await expect(async () => {
    // count() answers at once with what is drawn now, where an expect would wait for a row that
    // only scrolling can bring.
    if (!(await row.count()))
      await page.getByTestId('shop-sections').evaluate((list) => list.scrollBy(0, 400));
    else if (!(await store.count())) await row.evaluate((list) => list.scrollBy(250, 0));
    await expect(store).toBeVisible({ timeout: 250 });
  }).toPass({ intervals: [0] });
  // The rows that were passed are still being drawn, and move it.
  await expect(async () => {
    // The store counts as still when two measurements 300 ms apart are equal. If it moved, the try
    // fails and both are taken anew. Without this a press could land on whatever has slid into its
    // place.
    const place = await store.boundingBox();
    await page.waitForTimeout(300);
    expect(await store.boundingBox()).toEqual(place);
  }).toPass({ intervals: [0] });
  return store;
}

/**
 * The store is named apart from the control because the control's label may not tell it: "Online"
 * in a sheet leads to Tansy Leather.
 */
async function expectSite(page: Page, control: Locator, store: string): Promise<void> {
  await control.click();
  await expect(storeName(page, store)).toBeVisible();
}

test('a guest opens a store without being asked to sign in, and is told what a favourite needs', async ({
  page,
}) => {
  await page.goto('/');
  await page.getByTestId('continue-as-guest-button').click();
  await page.getByTestId('shopTab').click();
  const store = await storeIn(page, 'deal', 'Pixel & Pine');
  // Collects the addresses of refused calls from here on, so those made while the guest arrived
  // don't count. It is compared at the end, after both the opening and the heart, and a failure
  // then shows which address was refused.
  const refused: string[] = [];
  page.on('response', (answer) => void (answer.status() >= 400 && refused.push(answer.url())));

  await expectSite(page, store, 'Pixel & Pine');
  await leaveStore(page);
  await button(page, 'Favorite: Pixel & Pine').click();
  await expect(page.getByText('Sign in to save your favorite stores.')).toBeVisible();
  await expect(button(page, 'Favorite: Pixel & Pine')).toHaveAttribute('aria-pressed', 'false');
  expect(refused).toEqual([]);
});

test('a favourite is still there after a reload, and goes back when it can’t be saved', async ({ page }) => {
  await openShop(page, shoppers.ava);
  const heart = button(page, 'Favorite: Pixel & Pine');
  // Listening starts before the press, since a quick answer would otherwise be missed. The reload
  // waits for that answer, because leaving the page could cut the call off before the favourite is
  // stored.
  const saved = page.waitForResponse('**/favorite');
  await heart.click();
  await saved;
  await page.reload();
  await expect(heart).toHaveAttribute('aria-pressed', 'true');

  // The heart is on by now, so the next press tries to take the favourite away. Waiting for the
  // message first makes the last check look at the heart after the failure, not before the press
  // has had any effect.
  await page.route('**/favorite', (call) => call.fulfill({ status: 500 }));
  await heart.click();
  await expect(page.getByText(/We couldn’t save that favorite. The problem is on our end/)).toBeVisible();
  await expect(heart).toHaveAttribute('aria-pressed', 'true');
});

test('the saved stores gain a store with its heart, and lose it again', async ({ page }) => {
  await openShop(page, shoppers.ava);
  await expect(page.getByTestId('carousel-shop-again')).toBeAttached();
  const saved = page.getByTestId('saved-stores');
  // The same press turns the heart on in the first round, which gives 1 picture, and off in the
  // second, which gives 0. Northfold is awaited before counting, as a list that is still loading
  // would hold 0 pictures too. The shopper must not have Kettle Creek Home saved at the start.
  for (const count of [1, 0]) {
    await button(page, 'Favorite: Kettle Creek Home').click();
    await button(page, 'Wishlists').click();
    await expect(button(saved, /^Northfold/)).toBeVisible();
    await expect(saved.getByRole('img', { name: 'Kettle Creek Home' })).toHaveCount(count);
    await button(page, 'Back').click();
  }
});

test('a store’s cashback is explained, and leads on to the store', async ({ page }) => {
  await openShop(page, shoppers.ava);
  await button(page.getByTestId('carousel-featured'), /^Cashback at Northfold/).click();
  const sheet = page.getByTestId('cashback-sheet');
  await expect(sheet).toContainText('3% back');
  await expectNoFaults(page, 'the cashback of a store');
  // Looked for within the sheet, as /^Shop/ could fit other buttons of the page below it.
  await expectSite(page, button(sheet, /^Shop/), 'Northfold Outfitters');
});

test('an offer gives its code and leads on to the store', async ({ page, context }) => {
  // The test reads the clipboard back from within the page, which the browser may refuse without
  // this permission.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openShop(page, shoppers.ava);
  await button(page, '10% off audio').click();
  await button(page, 'Copy').click();
  // The changed label shows that the press has taken effect; reading the clipboard sooner could
  // find what was there before.
  await expect(button(page, 'Copied')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('PINE10');
  await expectSite(page, button(page, 'Shop Pixel & Pine'), 'Pixel & Pine');
  await leaveStore(page);

  await button(page.getByTestId('carousel-featured'), 'Offers at Kettle Creek Home').click();
  await expect(page.getByText('Deals available from')).toBeVisible();
  await expectNoFaults(page, 'the offers of a store');
  await expectSite(page, button(page, 'Shop Kettle Creek Home'), 'Kettle Creek Home');
});

test('each kind of store opens its own road', async ({ page }) => {
  // The steps share one page, so each but the last has to end in the shop, where the next one
  // looks for its store. A step that fails ends the whole test.
  await openShop(page, shoppers.ava);

  await test.step('a plan’s store offers the plan', async () => {
    await (await storeIn(page, 'featured', 'Cinder Cycles')).click();
    await expect(page).toHaveURL(/premium/);
    await page.goBack();
  });
  await test.step('a store with shops asks where', async () => {
    await (await storeIn(page, 'featured', 'Tansy Leather')).click();
    await expect(page.getByText('Where are you shopping?')).toBeVisible();
    await expectSite(page, button(page, 'Online'), 'Tansy Leather');
    await leaveStore(page);
  });
  await test.step('a partner opens by its tracked link', async () => {
    await expectSite(page, await storeIn(page, 'featured', 'Tinker Town'), 'Tinker Town');
    // The store's name would be shown for an untracked link too, so the address itself has to
    // carry the mark.
    await expectSiteAt(page, /from=vorpla/);
    await leaveStore(page);
  });
  await test.step('a store that takes the card opens for who has one', async () => {
    await expectSite(page, await storeIn(page, 'recommended', 'Wren & Willow'), 'Wren & Willow');
  });
});

test('the browser’s back button closes a sheet, and asks before a cart is lost', async ({ page }) => {
  // It may lead nowhere, and then nothing loads.
  const pressBack = () => page.goBack({ timeout: 1000 }).catch(() => null);
  await openShop(page, shoppers.ava);
  await (await storeIn(page, 'featured', 'Tansy Leather')).click();
  // Once the sheet stands.
  await button(page, 'Online').hover();
  // pressBack swallows a failed goBack, so only the checks that follow tell what the press did:
  // the sheet is gone and the address still ends in /shop.
  await pressBack();
  await expect(page.getByText('Where are you shopping?')).toBeHidden();
  await expect(page).toHaveURL(/\/shop$/);

  await (await storeIn(page, 'featured', 'Tansy Leather')).click();
  await expectSite(page, button(page, 'Online'), 'Tansy Leather');
  // Goes two pages deep into the site, from the list to an item and on to the cart, so that there
  // is something to go back through.
  await site(page).locator('.item').first().click();
  await site(page).getByRole('link', { name: 'Add to cart' }).click();
  await expect(site(page).getByRole('heading', { name: 'Cart' })).toBeVisible();
  // The browser's button first walks through the store's own pages, here from the cart to the
  // item. "Previous page" then leads from the item to the list. Only from there does another press
  // back mean leaving, and bring up the question about the cart.
  await pressBack();
  await expect(site(page).getByRole('link', { name: 'Add to cart' })).toBeVisible();
  await button(page, 'Previous page').click();
  await expect(site(page).locator('.item').first()).toBeVisible();
  await pressBack();
  await expect(page.getByText('You may lose what’s in your cart.')).toBeVisible();
  await button(page, 'Leave').click();
  await expect(page).toHaveURL(/\/shop$/);
});

test('a member of the plan goes straight into its store', async ({ page }) => {
  await openShop(page, shoppers.ben);
  // The same store sends Ava to the plan's page in the test of the roads. For Ben its site has to
  // open from the one press.
  await expectSite(page, await storeIn(page, 'featured', 'Cinder Cycles'), 'Cinder Cycles');
});

test('a store with shops makes a card for the total at its till', async ({ page }) => {
  await openShop(page, shoppers.ben);
  await (await storeIn(page, 'featured', 'Tansy Leather')).click();
  await button(page, 'In store').click();
  await expect(page.getByText('What’s your total?')).toBeVisible();
  // Waits until no modal is left, since a press back while the sheet still stands could be spent
  // on closing it.
  await expect(page.locator('[aria-modal]')).toHaveCount(0);
  await page.goBack();
  await expect(page.getByTestId('carousel-featured')).toBeVisible();
  // The sheet that led away must not stand open again when the shop returns.
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a store with an app of its own leads a member there', async ({ page }) => {
  await openShop(page, shoppers.ben);
  await (await storeIn(page, '4', 'Amazon')).click();
  await expect(page.getByText('Pay later in the Amazon app')).toBeVisible();
  // Nobody goes back before the page takes presses.
  await expect(page.getByTestId('press-shield')).toHaveCount(0);
  await page.goBack();
  await expect(page.getByTestId('carousel-4')).toBeVisible();
});

test.describe('a member with a lasting card', () => {
  // Ava is no member by herself, as she is offered the plan elsewhere in these tests. The cohort
  // makes her one for this block only.
  test.use({ serverOptions: { cohorts: { vorpla_premium_member: true } } });

  test('copies it for a store’s own app, and sees how an amount is paid back', async ({ page }) => {
    await openShop(page, shoppers.ava);
    await (await storeIn(page, '4', 'Amazon')).click();
    await button(page, /^Ready to spend/).click();
    const card = page.getByTestId('modal-host').last();
    await button(card, /^\$150\.00/).click();
    await button(card, /^Copy.*Security code/).click();
    await expect(page.getByText('Security code copied')).toBeVisible();
    await button(card, /^\$150\.00/).click();
    await expect(page.getByText('Your estimated plan')).toBeVisible();
    // Escape may close the estimated plan but not the card beneath it, whose way on to Amazon must
    // still be there.
    await page.keyboard.press('Escape');
    await expect(button(page, 'Add card on Amazon').last()).toBeVisible();
  });
});

test('who joins a plan for a store with an app of its own goes on there, and back to the shop', async ({
  page,
}) => {
  // Triples the time limit, as the journey leads through sign-in, the plan, its trial and the
  // app's page.
  test.slow();
  // Set before signing in, so that the first stores the shop loads are already changed.
  await page.route(/\/v4\/(stores|categories)/, async (call) => {
    const answer = await call.fetch();
    // The reviver is called for every value in the answer, the inner ones first, and what it
    // returns takes that value's place. So the store is found at whatever depth it lies. null is
    // passed in too, hence the `?.`; anything not named Amazon is handed back unchanged.
    const json: unknown = JSON.parse(await answer.text(), (_, value: { name?: string } | null) =>
      value?.name === 'Amazon' ? { ...value, is_premium: true, is_premium_preview: true } : value,
    );
    // Status and headers stay those of the real answer, and only the body is replaced.
    await call.fulfill({ response: answer, json });
  });
  await signInToShop(page, shoppers.ava);
  await (await storeIn(page, '4', 'Amazon')).click();
  await page.getByRole('checkbox').click();
  await button(page, /^Start free trial/).click();
  await button(page, 'Let’s go').click();
  await expect(page.getByText('Pay later in the Amazon app')).toBeVisible();
  await button(page, /^(Back|Close)$/).click();
  // One press has to lead to the shop itself, not back into the steps of joining the plan.
  await expect(page.getByTestId('shop')).toBeVisible();
});

test.describe('where cards aren’t issued on the way', () => {
  test.use({ serverOptions: { flags: { mobile_4440_ac_vc_auto: false } } });

  test('a press right after a reload waits for the shopper’s card instead of offering one', async ({
    page,
  }) => {
    await openShop(page, shoppers.ava);
    // Held only once the shop has opened, so that it is the reload whose cohorts come late. The
    // store is pressed while they are still held back, and letThrough is called after that.
    const letThrough = await holdRequests(page, '**/v1/cohorts*');
    await page.reload();
    await (await storeIn(page, 'featured', 'Tinker Town')).click();
    letThrough();
    await expectSiteAt(page, /from=vorpla/);
  });

  test('nor does it wait for ever', async ({ page }) => {
    await openShop(page, shoppers.ava);
    // The handler neither answers the call nor passes it on, so it stays open for the rest of the
    // test. The site has to open without that answer.
    await page.route('**/v1/virtualcard/underwriting*', () => {});
    await page.reload();
    await (await storeIn(page, 'featured', 'Tinker Town')).click();
    await expect(page.getByText('Opening Tinker Town…')).toBeVisible();
    await expectSiteAt(page, /from=vorpla/);
  });

  test('a shopper without a card is offered one', async ({ page }) => {
    await openShop(page, shoppers.dan);
    await (await storeIn(page, 'featured', 'Tinker Town')).click();
    await expect(page.getByRole('dialog')).toContainText('Tinker Town');
    await expectNoFaults(page, 'the steps to a card');
    await page.keyboard.press('Escape');

    await (await storeIn(page, 'recommended', 'Wren & Willow')).click();
    await expect(page.getByRole('button', { name: 'Activate the Vorpla Virtual Card' })).toBeVisible();
    await expect(page.getByRole('heading', { name: 'Accepted at Wren & Willow' })).toBeVisible();
    // An absent text is found absent on an empty page too, so this comes after the two checks that
    // the offer is drawn.
    await expect(page.getByText('Target')).toHaveCount(0);
  });
});

test.describe('as a premium member with a card', () => {
  test.use({ serverOptions: { cohorts: { vorpla_premium_member: true, vorpla_premium_preview: false } } });

  test('a linked store’s offer first shows the card to pay with', async ({ page }) => {
    // Nobody who is overdue sees what they can spend.
    const nothingMissed = { payment_details: [], total_record: 0 };
    // Stands before sign-in so that the first question about missed payments already gets the
    // empty list.
    await page.route('**/missed-payments?*', (route) => route.fulfill({ json: nothingMissed }));
    await openShop(page, shoppers.ava);
    await (await storeIn(page, 'deal', 'Free engraving')).click();
    await button(page, 'Shop Quarter Past').click();
    await expect(page.getByRole('dialog')).toContainText('Quarter Past');
    await expectNoFaults(page, 'the card before a linked store');

    await page.getByRole('link', { name: 'See what you can spend here' }).click();
    await expect(page.getByText(/Your spending power at Quarter Past: \$\d/)).toBeVisible();
    await page.getByRole('link', { name: 'Make a payment' }).click();
    await expect(page).toHaveURL(/\/orders$/);
  });
});

test('the search of the open store’s page looks through all stores, whichever list lies below', async ({
  page,
}) => {
  await signIn(page, shoppers.ava);
  // Starts from a list narrowed to deals, so that the search is opened from a store's page with
  // that list below it.
  await page.goto('/shop/stores?code=0&storeType=deal');
  await button(page, /^Pixel & Pine/).click();
  await expect(storeName(page, 'Pixel & Pine')).toBeVisible();
  await button(page, /^Search/).click();
  // Takes either role, since an input of type search is a searchbox to the browser and a plain one
  // a textbox.
  await page.getByRole('searchbox').or(page.getByRole('textbox')).fill('Night Owl');
  await expect(button(page, /^Night Owl Rail/)).toBeVisible();
});
