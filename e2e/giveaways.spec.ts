/*
 * Follows links into giveaways and money lessons, as a guest and as a member. Most tests go
 * through follow, which opens the app with a link in its address, and complete the steps of a draw
 * with subscribe before they enter. Two shoppers are told apart by whether they have an earn tab,
 * since a giveaway has to open for both. The last test turns lesson points into a credit.
 */
import type { Page } from '@playwright/test';
import { CODE, expect, PIN, sendNumber, shoppers, signInToShop, test, typeCode } from './fixtures';
import { site } from './inAppBrowser';

/**
 * The target is a value inside another address, so its colon and slashes have to be encoded:
 * giveaways/1 ends as %2Fgiveaways%2F1. Each call loads the app anew.
 */
const follow = (page: Page, path: string) =>
  page.goto(`/?link=${encodeURIComponent(`https://www.vorpla.example/${path}`)}`);

/**
 * Returns when the step can't be pressed any more, so that calls can follow one another and the
 * draw is entered with the steps done.
 */
async function subscribe(page: Page, step: number) {
  await page.getByTestId(`giveaway-step-${step}`).click();
  await page.getByRole('button', { name: 'Subscribe', exact: true }).click();
  await expect(page.getByTestId(`giveaway-step-${step}`)).toBeDisabled();
}

test('a guest follows the link to a giveaway, signs up there and enters', async ({ page }) => {
  // Signing up takes two codes, one for the number and one for the email, before the steps even
  // begin, so the test gets 90 seconds.
  test.setTimeout(90_000);
  await follow(page, 'giveaways/1');
  await page.getByTestId('continue-as-guest-button').click();
  await expect(page.getByRole('heading', { name: 'Win a weekend away' })).toBeVisible();
  await page.getByRole('button', { name: 'Enter the draw' }).click();

  const sheet = page.getByTestId('modal-host');
  await sheet.getByRole('button', { name: 'Continue' }).click();
  await sheet.getByTestId('phoneInput').fill('2125550173');
  await sheet.getByTestId('verifyPhoneSubmit').click();
  await typeCode(page, CODE);
  await sheet.getByRole('textbox').first().fill('nora@example.com');
  await sheet.getByRole('button', { name: 'Continue' }).click();
  await typeCode(page, CODE);
  await expect(sheet).toHaveCount(0);

  // As a guest everything looked ready. A member has steps of their own.
  await expect(page.getByRole('button', { name: 'Finish steps 1 and 2' })).toBeDisabled();
  await subscribe(page, 1);
  await subscribe(page, 2);
  await page.getByRole('button', { name: 'Enter the draw' }).click();
  await expect(page.getByRole('heading', { name: 'You’re in' })).toBeVisible();
  await expect(page.getByTestId('giveaway-entries')).toContainText('001/100');
  await expect(page.getByTestId('giveaway-step-1')).toHaveCount(0);
});

test('a guest from where there is no earn tab can still enter the draw that they came for', async ({
  page,
}) => {
  await follow(page, 'giveaways/1');
  await page.getByTestId('continue-as-guest-button').click();
  await page.getByRole('button', { name: 'Enter the draw' }).click();
  await page.getByTestId('modal-host').getByRole('button', { name: 'Continue' }).click();
  await sendNumber(page, shoppers.chloe);
  await page.getByRole('button', { name: 'Continue with a Canadian number' }).click();
  await typeCode(page, CODE);
  await page.getByTestId('pinInput').fill(PIN);
  await subscribe(page, 1);
  await subscribe(page, 2);
  await page.getByRole('button', { name: 'Enter the draw' }).click();
  await expect(page.getByRole('heading', { name: 'You’re in' })).toBeVisible();
  // The click on the shop tab proves that the tab bar is there. Without it, the count of zero
  // below would also pass on a page that has no tabs.
  await page.getByTestId('shopTab').click();
  await expect(page.getByTestId('earnTab')).toHaveCount(0);
});

test('a giveaway that is over, closed or unknown says so or leads on', async ({ page }) => {
  await signInToShop(page, shoppers.ava);
  await follow(page, 'giveaways/3');
  await expect(page.getByText(/^Ended /)).toBeVisible();
  await expect(page.getByText('Maya R.')).toBeVisible();
  await expect(page.getByTestId('giveaway-step-1')).toHaveCount(0);
  await follow(page, 'giveaways/4');
  await expect(page.getByText('This giveaway isn’t open to you')).toBeVisible();
  await follow(page, 'giveaways/99');
  // An unknown giveaway has nothing to show, so the shopper lands in the shop.
  await expect(page).toHaveURL(/\/shop$/);
});

test.describe('where there is no earn tab', () => {
  // The language region fits the Canadian number. Otherwise the app would ask to go on with that
  // number, as in the guest's test above, and signInToShop has no step for that.
  test.use({ locale: 'en-CA' });

  test('a giveaway opens in the shop, and whom it isn’t for is led to stores that pay back', async ({
    page,
  }) => {
    await signInToShop(page, shoppers.chloe);
    await follow(page, 'giveaways/1');
    await expect(page.getByRole('heading', { name: 'Win a weekend away' })).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).click();
    await expect(page).toHaveURL(/\/shop$/);
    await follow(page, 'giveaways/4');
    await page.getByRole('button', { name: 'See ways to earn' }).click();
    await expect(page).toHaveURL(/\/account\/spend\/earn$/);
  });
});

test('a lesson brings points, and points become a credit once', async ({ page }) => {
  await signInToShop(page, shoppers.ava);
  await follow(page, 'tallyra');
  await expect(page.getByTestId('lesson-points')).toHaveText('700 points');
  const lessons = site(page);
  // The lesson is read inside the embedded site while the points stand outside it. They rise from
  // 700 to 750, so this one brings 50.
  await lessons.getByText('Interest', { exact: true }).click();
  await lessons.getByRole('button', { name: 'When you pay back early' }).click();
  await expect(page.getByTestId('lesson-points')).toHaveText('750 points');

  await page.getByTestId('redeem-lesson-points').click();
  // Two quick clicks must redeem once. 750 points give $7.50, which is 100 points to the dollar.
  await page.getByTestId('redeem-sheet').getByRole('button', { name: 'Redeem', exact: true }).dblclick();
  await expect(page.getByText('$7.50 is yours')).toBeVisible();
  await page.getByRole('button', { name: 'See my Vorpla Spend' }).click();
  await expect(page.getByText('Money lessons').last()).toBeVisible();
  // Loading the page by its address shows that the 0 isn't just something the open page
  // remembered.
  await page.goto('/account/lessons');
  await expect(page.getByTestId('lesson-points')).toHaveText('0 points');
  await expect(page.getByTestId('redeem-lesson-points')).toBeDisabled();
});
