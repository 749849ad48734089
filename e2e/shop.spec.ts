/*
 * Drives the shop screen in a browser as shoppers of several kinds would. One table of visitors
 * yields a test per entry, which reloads the shop while failures are collected and scrolls it to
 * the end; the last test borrows its guest. The other tests break requests on purpose, follow
 * links out of the shop and back, and go through the prompts of a new phone. Since rows are drawn
 * as they come near, tests reach the lower ones through scrollTo, which goes downward. Where a
 * request is to fail, its route is set before the sign-in, reload or navigation that sends it.
 */
import type { Page } from '@playwright/test';
import { expectNoFaults } from './everyScreen/faults';
import { CODE, expect, sendNumber, shoppers, signInToShop, test, typeCode } from './fixtures';

const sections = (page: Page) => page.getByTestId('shop-sections');
/**
 * The row is what follows "carousel-" in the test id, so 'featured' finds carousel-featured. A
 * locator is looked up again at each use, so it stays good after a reload.
 */
const storesOf = (page: Page, row: string) => page.getByTestId(`carousel-${row}`).getByRole('button');

/** Down the shop, a screen at a time, until that has been drawn. */
async function scrollTo(page: Page, testID: string): Promise<void> {
  // Each attempt scrolls 400 pixels first and looks afterwards, so even a row that is there
  // already moves the list once. The 300 ms give a row time to be drawn, and are the only pause
  // because the interval is 0. Attached is enough, as the row may still lie below the screen. With
  // two rows to reach, ask for the upper one first.
  await expect(async () => {
    await sections(page).evaluate((list) => list.scrollBy(0, 400));
    await expect(page.getByTestId(testID).first()).toBeAttached({ timeout: 300 });
  }).toPass({ intervals: [0] });
}

/**
 * The list that is returned goes on filling, so call this before the page loads and read the list
 * at the end.
 */
function watchForFailures(page: Page): string[] {
  const failures: string[] = [];
  // An answer of 404 is kept as "404" and its address, while a redirect is passed over. A request
  // that gets no answer at all raises no such event.
  page.on(
    'response',
    (answer) => answer.status() >= 400 && failures.push(`${answer.status()} ${answer.url()}`),
  );
  page.on('pageerror', (error) => failures.push(error.message));
  return failures;
}

/**
 * The card text is part of the first content card's name, in the visitor's language. The keys
 * become titles of test groups, and 'a guest' is also looked up by name further down.
 */
const visitors: Record<string, { arrive: (page: Page) => Promise<void>; card: string; locale?: string }> = {
  'a guest': {
    card: 'Love it now, pay in 4',
    async arrive(page) {
      await page.goto('/');
      await page.getByTestId('continue-as-guest-button').click();
    },
  },
  'a simple account': {
    card: 'Love it now, pay in 4',
    async arrive(page) {
      await page.goto('/sign-in');
      await sendNumber(page, '4155550199');
      await typeCode(page, CODE);
      await page.getByLabel('Email address').fill('sam@example.com');
      await page.getByRole('button', { name: 'Continue', exact: true }).last().click();
      // Both codes are typed by the same helper, so the second has to wait for the page of the
      // mailed code, or it could land in the first one's field.
      await expect(page).toHaveURL(/\/email-code$/);
      await typeCode(page, CODE);
    },
  },
  'a member': { card: 'Love it now, pay in 4', arrive: (page) => signInToShop(page, shoppers.ava) },
  'a Canadian': {
    card: 'Craquez, payez en 4 versements',
    locale: 'fr-CA',
    arrive: (page) => signInToShop(page, shoppers.chloe),
  },
};

for (const [who, { arrive, card, locale = 'en-US' }] of Object.entries(visitors)) {
  test.describe(who, () => {
    // Stands inside the group so that the language holds for this visitor alone.
    test.use({ locale });
    test(`starts in the shop and scrolls to its end without a failed call`, async ({ page }) => {
      await arrive(page);
      await expect(page).toHaveURL(/\/shop$/);
      // Starts after the arrival, so what happens during sign-in doesn't count; the reload then
      // loads the shop again under watch.
      const failures = watchForFailures(page);
      await page.reload();
      await expect(storesOf(page, 'featured').first()).toBeVisible();
      // The text is used as a pattern, so a card with signs such as $ or ? would need them
      // escaped.
      await expect(page.getByTestId('content-card').first()).toHaveAccessibleName(new RegExp(card));
      // What is far below hasn't been drawn.
      await expect(page.getByTestId('carousel-11')).toHaveCount(0);
      await scrollTo(page, 'carousel-cashback');
      await expectNoFaults(page, 'the middle of the shop');
      await scrollTo(page, 'carousel-11');
      // Read after the last scroll, because rows further down may send their own requests.
      expect(failures).toEqual([]);

      await page.getByTestId('shopTab').click();
      await expect.poll(() => sections(page).evaluate((list) => list.scrollTop)).toBe(0);
    });
  });
}

test('a list that fails leaves the others; a shop that fails offers to try again', async ({ page }) => {
  await signInToShop(page, shoppers.dan);
  // Matches the featured list alone, so the rest of the shop still loads.
  await page.route('**/v4/stores/featured*', (route) => route.fulfill({ status: 500 }));
  await page.reload();
  // Has to come before the next check: a count of 0 also holds on a page that has drawn nothing
  // yet.
  await expect(storesOf(page, 'deal').first()).toBeVisible();
  await expect(page.getByTestId('carousel-featured')).toHaveCount(0);

  await page.route(/\/v4\/(stores|categories)/, (route) => route.fulfill({ status: 500 }));
  await page.reload();
  await expect(page.getByText(/We couldn’t load the shop/)).toBeVisible({ timeout: 20_000 });
  // Lifts the route of the featured list too, without which the last check couldn't pass.
  await page.unrouteAll();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(storesOf(page, 'featured').first()).toBeVisible();
});

test('pictures that failed without a line come once it is back', async ({ page, context }) => {
  // Set before signing in, since the shop asks for its pictures as soon as it opens.
  await page.route(/\/images\/stores\//, (route) => route.abort());
  await signInToShop(page, shoppers.dan);
  const store = storesOf(page, 'featured').first();
  // The letter stands in for the missing picture; an exact match keeps the store's name from
  // counting.
  await expect(store.getByText('N', { exact: true })).toBeVisible();
  await page.unrouteAll();
  // Aborted requests don't tell the browser that it is offline. Going off and on raises the event
  // of a returning line, and the route is gone by then so that new requests get through.
  await context.setOffline(true);
  await context.setOffline(false);
  await expect(store.locator('img').first()).toBeVisible();
  await expect(store.getByText('N', { exact: true })).toHaveCount(0);
});

test('offers opened by their address aren’t called gone when the shop has failed', async ({ page }) => {
  await signInToShop(page, shoppers.dan);
  await page.route(/\/v4\/(stores|categories)/, (route) => route.fulfill({ status: 500 }));
  await page.goto('/shop/offers/1');
  await expect(page.getByText(/We couldn’t load the shop/).last()).toBeVisible({ timeout: 20_000 });
  await page.unrouteAll();
  await page.getByRole('button', { name: 'Try again' }).last().click();
  await expect(page.getByRole('button', { name: 'Shop Northfold Outfitters' })).toBeVisible();
});

test('the daily deal opens its products', async ({ page }) => {
  await signInToShop(page, shoppers.dan);
  // Attached will do, because press focuses the element and sends a key, where a click would wait
  // for it to hold still.
  await expect(page.getByTestId('daily-deals')).toBeAttached();
  // The carousel turns by itself, and rests on the card that has the focus.
  await page.getByTestId('daily-deals').press('Enter');
  await expect(page).toHaveURL(/\/products/);
  await expect(page.getByRole('heading', { name: 'Daily deals' })).toBeVisible();
});

test('a list that is opened while the shop still scrolls leads back to the same rows', async ({ page }) => {
  await signInToShop(page, shoppers.ava);
  await scrollTo(page, 'carousel-deals-of-the-week');
  const viewAll = page.getByRole('button', { name: 'View all: Deals of the week' });
  // Scrolls and clicks in one go inside the page, so the click comes while the shop still has to
  // react to the scroll. Playwright's own click would first wait for the button to rest.
  await viewAll.evaluate((button: HTMLElement) => {
    button.scrollIntoView({ block: 'start' });
    button.click();
  });
  await expect(page).toHaveURL(/deals_of_the_week/);
  await expect(page.getByRole('button', { name: 'Favorite: Kettle Creek Home' })).toBeVisible();
  await page.goBack();
  // Nothing scrolls after going back, so the row shows only if the shop kept its place.
  await expect(storesOf(page, 'deals-of-the-week').first()).toBeVisible();
});

test('the shop’s banner leads to the plan that it offers', async ({ page }) => {
  await signInToShop(page, shoppers.ava);
  await scrollTo(page, 'bannerContentType');
  await page.getByRole('link', { name: /7 days of Premium, free/ }).click();
  // Comes first, since the banner in the shop speaks of Premium as well.
  await expect(page.getByTestId('shop')).toBeHidden();
  await expect(
    page
      .getByText(/Premium/)
      .filter({ visible: true })
      .first(),
  ).toBeVisible();
});

test.describe('a shopper who has to show who they are', () => {
  test.use({ serverOptions: { cohorts: { plaid_identity: true } } });

  test('does so from the banner, also after having closed the check once', async ({ page }) => {
    await signInToShop(page, shoppers.dan);
    const sheet = page.getByTestId('modal-host');
    await page.getByTestId('identity-banner').click();
    await sheet.getByRole('button', { name: 'Close' }).click();
    // The closed sheet must be gone before the banner is pressed again.
    await expect(sheet).toHaveCount(0);
    await page.getByTestId('identity-banner').click();
    await sheet.getByRole('button', { name: 'Continue' }).click();
    await page.getByText('Harborview Bank', { exact: true }).click();
    await expect(page.getByTestId('identity-banner')).toHaveCount(0);
    await expect(sheet).toHaveCount(0);
  });
});

test.describe('on a new phone', () => {
  test.use({ prompts: true });

  test('a member is asked about notifications, once', async ({ page }) => {
    await signInToShop(page, shoppers.dan, page.getByTestId('push-prompt'));
    await expectNoFaults(page, 'the question about notifications');
    await page.getByRole('button', { name: 'Continue' }).click();
    await expect(page.getByTestId('push-prompt')).toHaveCount(0);
    await page.reload();
    // Gives a second question time to turn up; right after the reload its absence would prove
    // nothing.
    await scrollTo(page, 'carousel-11');
    await expect(page.getByTestId('push-prompt')).toHaveCount(0);
  });

  test('the tour follows that question, and a change of tier waits for its end', async ({ page }) => {
    await signInToShop(page, shoppers.ava, page.getByTestId('push-prompt'));
    await page.getByRole('button', { name: 'Continue' }).click();
    // Steps 1 to 3 end with Next and step 4 with Finish, and the news of the tier has to be absent
    // at each of them.
    for (const step of [1, 2, 3, 4]) {
      await expect(page.getByText(`${step} of 4`, { exact: true })).toBeVisible();
      await expect(page.getByTestId('tier-modal')).toHaveCount(0);
      await page.getByRole('button', { name: step < 4 ? 'Next' : 'Finish', exact: true }).click();
    }
    await expect(page.getByTestId('tier-modal')).toContainText('Your Gold streak starts over');
    await expectNoFaults(page, 'the news of a tier');
  });

  test('the tour ends when another screen opens', async ({ page }) => {
    await signInToShop(page, shoppers.ava, page.getByTestId('push-prompt'));
    await page.getByRole('button', { name: 'Continue' }).click();
    await expect(page.getByText('1 of 4', { exact: true })).toBeVisible();
    // The question was left by going back, so it still lies ahead in the history and serves as the
    // other screen.
    await page.goForward();
    await expect(page.getByTestId('push-prompt')).toBeVisible();
    await expect(page.getByText('1 of 4', { exact: true })).toHaveCount(0);
  });

  test('a guest is asked nothing', async ({ page }) => {
    await visitors['a guest'].arrive(page);
    await scrollTo(page, 'carousel-11');
    await expect(page.getByTestId('push-prompt')).toHaveCount(0);
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });
});
