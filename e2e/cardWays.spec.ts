/*
 * Follows the ways to a virtual card and onward from it: the phone's wallet, an order, a guest's
 * sign-in, links and stores. The shoppers stand for situations: Ava has a lasting card, Ben has
 * single-use ones and Dan has none. The store tests search a list, press a store and go on in the
 * page that site finds, where a card is confirmed or the store itself opens.
 */
import type { Page } from '@playwright/test';
import { stores } from '../server/data/stores';
import { searchCardStore } from './cardStores';
import { expectNoFaults } from './everyScreen/faults';
import { CODE, expect, PIN, shoppers, signIn, signInToShop, test, typeCode } from './fixtures';
import { site } from './inAppBrowser';
import { openOrder } from './orders';

test.slow();

/**
 * Takes the last visible match, so a name that occurs several times doesn't stop a press. A count
 * is therefore one at most, while toHaveCount(0) still proves that no visible button has the name.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
const sheet = (page: Page) => page.getByRole('dialog');
/**
 * The link is encoded because it can carry its own query: in
 * 'purchase-request?amount=12000&type=checkout' a bare & would end the link parameter and cut off
 * the type.
 */
const follow = (page: Page, link: string) => page.goto(`/?link=${encodeURIComponent(link)}`);

async function openCardTab(page: Page, shopper: string) {
  await signInToShop(page, shopper);
  await page.getByTestId('vorplaCardTab').click();
}

async function addToWallet(page: Page) {
  await button(page, /^Add to .*Wallet/).click();
  await button(page, 'Add Vorpla Card').click();
}

test.describe('the phone’s wallet', () => {
  test('takes the lasting card', async ({ page }) => {
    await openCardTab(page, shoppers.ava);
    await addToWallet(page);
    await expect(page.getByText(/^Added to .*Wallet/)).toBeVisible();
  });

  test('takes a single-use card', async ({ page }) => {
    await openCardTab(page, shoppers.ben);
    await button(page, /5520.*\$125\.00/).click();
    await addToWallet(page);
    await button(page, /5520.*\$125\.00/).click();
    await expect(sheet(page).getByText(/^Added to .*Wallet/)).toBeVisible();
  });
});

test('an order’s card names the bank that issued it', async ({ page }) => {
  await signIn(page, shoppers.ava);
  await openOrder(page, 'Cinder Cycles');
  await button(page, 'View card').click();
  await expect(sheet(page)).toContainText(/issued by Harborline Bank/);
});

test('a guest signs in on the card tab and gets the card', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('continue-as-guest-button').click();
  await page.getByTestId('vorplaCardTab').click();
  await expectNoFaults(page, 'a guest’s card tab');
  await button(page, /^Sign/).click();
  // The sign-in steps are looked for inside the modal, apart from the rest of the page. Once the
  // PIN is in, the card has to show without another press.
  const host = page.getByTestId('modal-host');
  await host.getByRole('button', { name: 'Continue' }).click();
  await host.getByTestId('phoneInput').fill(shoppers.ava);
  await host.getByTestId('verifyPhoneSubmit').click();
  await typeCode(page, CODE);
  await host.getByTestId('pinInput').fill(PIN);
  await expect(page.getByText('4000 0012 3456 2048')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Shop in store' })).toBeVisible();
});

test('links lead to the card, its settings, an amount and its checkout', async ({ page }) => {
  await signInToShop(page, shoppers.ava);
  await follow(page, 'vrpl://your-card');
  await expect(page.getByText('4000 0012 3456 2048')).toBeVisible();
  await follow(page, 'https://www.vorpla.example/app?type=vc-settings');
  await expect(page).toHaveURL(/virtual-card\/settings/);
  await expect(button(page, 'Lock card')).toBeVisible();
  // The link counts in cents: 12000 becomes 120 in the field and, with type=checkout, a total of
  // $120.00.
  await follow(page, 'vrpl://purchase-request?amount=12000');
  await expect(page.getByTestId('currency-input')).toHaveValue(/120/);
  await follow(page, 'vrpl://purchase-request?amount=12000&type=checkout');
  await expect(page.getByTestId('order-total')).toContainText('$120.00');
  await page.getByTestId('close-checkout').click();
  // This is still $150.00 and $210.50, so the checkout that was closed has added nothing.
  await expect(page.getByText('$360.50 in total')).toBeVisible();
});

test('Ben makes a card for a store on the service’s page, and cancels it', async ({ page }) => {
  await openCardTab(page, shoppers.ben);
  await button(page, 'Shop online').click();
  await searchCardStore(page, 'amaz');
  await button(page, /^Amazon/).click();
  await button(page, 'Make a new request').click();
  await expect(page.getByTestId('currency-input')).toBeFocused();
  await page.getByTestId('currency-input').fill('$80');
  await button(page, 'Continue').click();
  await site(page).getByRole('button').click();
  await expect(sheet(page)).toContainText('$80.00');
  await button(page, 'Cancel card').click();
  await button(page, 'Yes, cancel card').click();
  await expect(sheet(page)).toBeHidden();
  // Only the $80.00 card is gone; the one of $125.00 that Ben had before is still ready.
  await expect(button(page, /Ready to spend/)).toContainText('$125.00');
});

test('Ben has one card for the till at a time', async ({ page }) => {
  // The amount needs its cents, as the same text is typed and then looked for in the dialog. There
  // it follows 'Ready to spend' without a space, because the text of neighbouring elements is
  // joined as it stands.
  const askInStore = async (amount: string) => {
    await expect(page.getByTestId('currency-input')).toBeFocused();
    await page.getByTestId('currency-input').fill(amount);
    await button(page, 'Continue').click();
    await site(page).getByRole('button').click();
    await expect(sheet(page)).toContainText(`Ready to spend${amount}`);
    await button(page, 'Close').click();
    await expect(sheet(page)).toHaveCount(0);
  };
  await openCardTab(page, shoppers.ben);
  await button(page, 'Shop in store').click();
  await askInStore('$40.00');
  await button(page, 'Shop in store').click();
  // The $40.00 card has to be cancelled here before the field for a new amount comes up.
  await button(page, /^Cancel/).click();
  await askInStore('$55.00');
  await expect(button(page, /\$55\.00/)).toBeVisible();
  await expect(button(page, /\$40\.00/)).toHaveCount(0);
});

test('a store that takes the card introduces it to Dan, who has none', async ({ page }) => {
  await signInToShop(page, shoppers.dan);
  await page.goto('/virtual-card/find-store');
  await searchCardStore(page, 'wren');
  await button(page, /^Wren/).click();
  await expect(page.getByText('See your spending power')).toBeVisible();
  await expectNoFaults(page, 'the retailer’s introduction');
  await button(page, 'Activate the Vorpla Virtual Card').click();
  await expect(button(page, 'Add a card')).toBeVisible();
});

test('Ben’s cards need no introduction: the store opens, also by a card that is tied to it', async ({
  page,
}) => {
  const wren = stores.find(({ name }) => name.startsWith('Wren'));
  // Lets the server answer and then ties each card to the store, so only the body changes. This
  // has to be in place before the tab loads the cards. If no store matched, the undefined id would
  // drop out of the JSON and no card would be tied.
  await page.route('**/v2/virtualcard/purchase-requests?*', async (route) => {
    const response = await route.fetch();
    const cards: { purchase_request: object }[] = await response.json();
    for (const card of cards)
      Object.assign(card.purchase_request, {
        merchant_association: { display_merchant_uuid: wren?.merchant_uuid },
      });
    await route.fulfill({ response, json: cards });
  });
  // A locator searches anew at each use, so this one serves for the store found by search and
  // again for the one opened from the card.
  const storePage = site(page).getByText('Wren & Willow').first();
  await openCardTab(page, shoppers.ben);
  await button(page, 'Shop online').click();
  await searchCardStore(page, 'wren');
  await button(page, /^Wren/).click();
  await expect(storePage).toBeVisible();

  await page.goto('/virtual-card');
  await button(page, /5520.*\$125\.00/).click();
  await button(page, 'Shop now').click();
  await expect(storePage).toBeVisible();
});
