/*
 * Looks for products and stores, and follows them to a product's page, a store's site or a
 * collection. What the back end answers is the measure in the price test: the first row of the
 * sorted answer is compared with the card, the address, the list of prices and finally the store's
 * own page. Waits for a call are set up before the press that causes it. Several tests also go
 * back or reload, to see that a search or a collection is kept.
 */
import type { Page } from '@playwright/test';
import { expectNoFaults } from './everyScreen/faults';
import { expect, shoppers, signIn, signInToShop, test } from './fixtures';
import { expectSiteAt, leaveStore, site } from './inAppBrowser';

/**
 * Takes the first match, so a second button with the same name goes unnoticed. exact counts for
 * strings only.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).first();
const cards = (page: Page) => page.getByTestId('product-card').filter({ visible: true });
/**
 * Reads the first dollar amount in a text: "Best price $89.50" gives 89.5. A text without an
 * amount gives NaN.
 */
const dollarsIn = (text: string) => Number(/\$([\d.]+)/.exec(text)?.[1]);

async function openProducts(page: Page) {
  await signInToShop(page, shoppers.ava);
  await page.getByTestId('productsTab').click();
  await expect(page).toHaveURL(/\/products$/);
}

test('a shopper searches, filters, compares prices and opens the cheapest store', async ({ page }) => {
  await openProducts(page);
  await page.getByRole('textbox', { name: 'Search products' }).fill('headph');
  await expect(cards(page).first()).toContainText('Headphones');

  await page.getByTestId('filterMenu').click();
  await expect(page.getByRole('checkbox', { name: /^Tidewater Audio/ })).toBeVisible();
  await expectNoFaults(page, 'the sheet that sorts and filters');
  await button(page, 'Price: low to high').click();
  // Begins to listen before the press, so a quick answer isn't missed. The answer to the sorting
  // alone doesn't fit, as it names no store; the pattern also needs the two parameters in this
  // order.
  const filtered = page.waitForResponse(/v1\/products\?.*sort-direction=asc.*store-names=Tidewater/);
  await page.getByRole('checkbox', { name: /^Tidewater Audio/ }).click();
  // The first row is the cheapest only because the answer is sorted upwards. An answer without
  // rows leaves this undefined, and the next use of it throws.
  const [cheapest] = (await (await filtered).json()).rows;
  await button(page, 'View results').click();
  // The two are the sorting and the store.
  await expect(button(page, 'Sort and filter, 2 on')).toBeVisible();
  await expect(cards(page).first()).toContainText(cheapest.title);

  // A double click must open the product just once, and must not leave any text selected on the
  // page that opens.
  await cards(page).first().dblclick();
  await expect(page).toHaveURL(new RegExp(`/products/${cheapest.id}$`));
  expect(await page.evaluate(() => String(getSelection()))).toBe('');
  await button(page, 'Show 2 more').click();
  const rows = page.getByTestId('store-price');
  // Reading the texts below doesn't wait for rows, so the full number has to be there first: the
  // two more bring it to five.
  await expect(rows).toHaveCount(5);
  const prices = (await rows.allInnerTexts()).map(dollarsIn);
  // sort changes the array it is called on, so a copy is sorted; otherwise the list would be
  // compared with itself. Without the comparison function, numbers are sorted as text, with 100
  // before 20.
  expect(prices).toEqual([...prices].sort((a, b) => a - b));
  // The answer counts in cents, the page in dollars: 8950 / 100 is 89.5.
  expect(prices[0]).toBe(cheapest.min_shopper_price_in_cents / 100);
  await expect(rows.first()).toContainText('Best price');

  await rows.first().click();
  await expectSiteAt(page, new RegExp(`/product/${cheapest.id}$`));
  // toFixed brings back the zero that the number lost: 89.5 becomes "$89.50".
  await expect(site(page).locator('.price')).toHaveText(`$${prices[0].toFixed(2)}`);
});

test('a report about a product is thanked for only when it has arrived', async ({ page }) => {
  await signInToShop(page, shoppers.ava);
  await page.goto('/products/2');
  await page.getByTestId('store-price').first().click();
  await leaveStore(page);

  await button(page, /Report an issue/).click();
  await page.getByRole('radio', { name: 'The price is different' }).click();
  await expectNoFaults(page, 'the report of a problem');
  // Fails only the first report. The second press gets through to the back end.
  await page.route('**/products/issue', (call) => call.fulfill({ status: 500 }), { times: 1 });
  await button(page, 'Send report').click();
  await expect(page.getByText(/Your report wasn’t sent/)).toBeVisible();
  // An absent text passes at once, so this means something only after the error has appeared.
  await expect(page.getByText('Thanks for telling us')).toBeHidden();

  const sent = page.waitForRequest('**/products/issue');
  await button(page, 'Send report').click();
  // Other fields in the report are allowed. The shopper's words have to arrive as the back end's
  // own term for them.
  expect((await sent).postDataJSON()).toMatchObject({ product_id: 2, issue_type: 'incorrect_pricing' });
  await expect(page.getByText('Thanks for telling us')).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // Once a report has arrived, the product offers no second one.
  await expect(button(page, /Report an issue/)).toBeHidden();
});

test('three letters find a store and its things; all its stores open on top, and leave the search as it was', async ({
  page,
}) => {
  await signInToShop(page, shoppers.ava);
  await button(page, 'Search').click();
  const field = page.getByRole('textbox', { name: 'Search stores and products' });
  await expect(field).toBeFocused();
  await expect(page.getByRole('heading', { name: 'Popular searches' })).toBeVisible();
  await expectNoFaults(page, 'the suggestions');

  await field.fill('nor');
  await expect(page.getByTestId('matching-stores')).toContainText('Northfold Outfitters');
  await expect(cards(page).first()).toContainText('Rain Jacket');
  await expectNoFaults(page, 'the stores and products of a search');

  await button(page, 'View all: Stores').click();
  await expect(page.getByText('Stores for “nor”')).toBeVisible();
  await expect(button(page, 'Northfold Outfitters')).toBeVisible();
  await page.goBack();
  // Going back must bring the search as it was left, with the letters still in the field and the
  // stores below it.
  await expect(field).toHaveValue('nor');
  await expect(page.getByTestId('matching-stores')).toBeVisible();
});

test('a collection opens over the products, outlasts a reload, and can be left', async ({ page }) => {
  await openProducts(page);
  await button(page, 'Daily deals').click();
  await expect(page).toHaveURL(/collectionID=1/);
  // The collection is part of the address, so it has to be found again after everything in memory
  // is lost.
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Daily deals' })).toBeVisible();
  await button(page, 'Leave Daily deals').click();
  await expect(page.getByRole('heading', { name: 'Picked for you' })).toBeVisible();
  await expect(page).toHaveURL(/\/products$/);
});

test('a product below an order opens at its store', async ({ page }) => {
  await signIn(page, shoppers.ava);
  // Any order that isn't marked as being in trouble will do, since the address checked below fits
  // any store and product.
  await page
    .getByTestId('order-row')
    .filter({ hasNotText: /overdue|failed|late/i })
    .first()
    .click();
  await page.getByTestId('order-products').getByTestId('product-card').first().click();
  await expectSiteAt(page, /\/pages\/stores\/.+\/product\/\d+$/);
});

test('a flick to the very end of the products brings page after page', async ({ page }) => {
  await openProducts(page);
  await expect(cards(page).first()).toBeVisible();
  const list = page.getByTestId('products-list');
  const flick = () =>
    list.evaluate((box) => {
      // The browser stops at the lowest possible position, so the full height leads to the very
      // end. The height returned is the one before the next page of products arrives.
      box.scrollTop = box.scrollHeight;
      return box.scrollHeight;
    });
  // A page is about 2,750 high.
  await expect.poll(flick, { intervals: [100], timeout: 40_000 }).toBeGreaterThan(8 * 2750);
});
