/*
 * Saves products with their heart button and puts them into lists, then checks what remains after
 * renaming, deleting, reloading and a failed call. The heart is found by one label in the shop, in
 * a list and among the saved products, and its aria-pressed tells whether the product is saved.
 * Sheets open and close with a movement, so the helpers wait for one to be gone or to stand still
 * before the next step. Later steps rely on the lists and products that the earlier ones left.
 */
import type { Page } from '@playwright/test';
import { expectNoFaults } from './everyScreen/faults';
import { expect, shoppers, signInToShop, test } from './fixtures';

const JACKET = 'Favorite: Ridgeline Rain Jacket, Moss';

/** Rows are drawn once they come near. */
async function heartInShop(page: Page) {
  // A locator is looked up anew at each use, so it can be made before the product is in the page.
  // The product may stand in more than one row, hence first().
  const heart = page.getByRole('button', { name: JACKET }).first();
  await expect(async () => {
    // The wheel scrolls whatever lies under the pointer, so the pointer has to be over the shop
    // first.
    await page.mouse.move(195, 400);
    await page.mouse.wheel(0, 400);
    // The short limit matters: a try that finds nothing gives up after half a second, and the next
    // one scrolls another 400 down.
    await expect(heart).toBeVisible({ timeout: 500 });
  }).toPass();
  return heart;
}

/**
 * exact asks for the whole name in the same case, so "Delete" doesn't match "Delete list". It has
 * no effect on a regular expression, which needs its own ^ and $.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const sheet = (page: Page, name: string) => page.getByRole('dialog', { name });

/** A click waits until the sheet stands still. */
async function typeName(page: Page, name: string) {
  await page.getByTestId('list-name').click();
  // fill replaces what the field holds, so a second call doesn't add to the first name.
  await page.getByTestId('list-name').fill(name);
}

async function manage(page: Page, list: string, action: string) {
  // A sheet that is still closing would lie over the button, so all of them have to be gone first.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await button(page, `Manage “${list}”`).click();
  await sheet(page, 'Manage list').getByRole('button', { name: action }).click();
  // The callers go straight on to the next sheet, which must not be confused with this one.
  await expect(sheet(page, 'Manage list')).toBeHidden();
}

test('a product is saved into a new list, which is renamed and deleted; the product stays saved', async ({
  page,
}) => {
  test.slow();
  await signInToShop(page, shoppers.ava);
  await (await heartInShop(page)).click();
  // This shopper already owns a list with this name. The refused renaming below depends on it.
  await expect(page.getByRole('button', { name: /Camping trip/ })).toBeVisible();
  await expectNoFaults(page, 'the sheet of a saved product');
  await button(page, 'New list').click();
  await typeName(page, ' Rainy days ');
  await button(page, 'Create list').click();
  await expect(page.getByRole('heading', { name: 'Rainy days' })).toBeVisible();
  await expect(page.getByText('1 product', { exact: true })).toBeVisible();
  await expect(button(page, JACKET)).toHaveAttribute('aria-pressed', 'true');
  await expectNoFaults(page, 'a list');

  // The blanks typed round the name must have been removed by now: the button is looked up by its
  // exact name, with the quotes right next to the words.
  await manage(page, 'Rainy days', 'Rename');
  await typeName(page, 'Camping trip');
  await button(page, 'Rename list').click();
  await expect(page.getByText('You already have a list with this name.')).toBeVisible();
  // The refusal leaves the sheet open, so another name can be typed without opening it again.
  await typeName(page, 'Wet weather');
  await button(page, 'Rename list').click();
  await expect(page.getByRole('heading', { name: 'Wet weather' })).toBeVisible();

  await manage(page, 'Wet weather', 'Delete list');
  await button(page, 'Delete').click();
  await expect(page.getByTestId('shop')).toBeVisible();

  await page.goto('/shop/saved');
  await expect(button(page, /^Camping trip/)).toBeVisible();
  await expect(button(page, /^Wet weather/)).toHaveCount(0);
  // The list is gone, but the product was saved apart from it and has to stay.
  await expect(button(page, JACKET)).toHaveAttribute('aria-pressed', 'true');
  await button(page, JACKET).click();
  await button(page, 'Remove').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(button(page, JACKET)).toHaveCount(0);
});

test('a new list is filled from the saved products, and deleted with a swipe', async ({ page }) => {
  await signInToShop(page, shoppers.ava);
  await page.getByTestId('shop').getByRole('button', { name: 'Wishlists' }).click();
  await button(page, 'View all: Lists').click();
  await expect(page).toHaveURL(/saved\/lists$/);
  await button(page, 'New list').click();
  await typeName(page, 'Gifts');
  await button(page, 'Create list').click();

  const picker = sheet(page, 'Add saved products');
  // left is how many of ten products are still unpicked: 10 - 9 is one picked, 10 - 8 is two. The
  // count has to be right before the next round, because "the first unpicked one" is looked up
  // again and could otherwise still be the product just pressed.
  for (const left of [9, 8]) {
    await picker.locator('[aria-pressed=false]').first().click();
    await expect(picker.locator('[aria-pressed=true]')).toHaveCount(10 - left);
  }
  await expectNoFaults(page, 'the products to add');
  await button(page, 'Done').click();
  await expect(picker).toBeHidden();
  await expect(page.getByTestId('product-card').filter({ visible: true })).toHaveCount(2);
  await button(page, 'Back').click();

  const row = button(page, /^Gifts\s*2 products/);
  // hover scrolls the row into view and puts the pointer on its middle, where the drag begins. The
  // position is read afterwards, since scrolling changes it.
  await row.hover();
  const { y } = (await row.boundingBox())!;
  await page.mouse.down();
  // The movement is split into ten small ones, as a finger would make, so that it is taken for a
  // swipe. It ends near the left edge, 40 below the top of the row.
  await page.mouse.move(20, y + 40, { steps: 10 });
  await page.mouse.up();
  await button(page, 'Delete list').click();
  await expect(row).toHaveCount(0);
  await page.reload();
  // A page that is still loading shows no lists at all. Waiting for the other list first gives the
  // count of zero its meaning.
  await expect(button(page, /^Camping trip/)).toBeVisible();
  await expect(row).toHaveCount(0);
});

test('with nothing saved, a suggestion is saved and its sheet stays until it is closed', async ({ page }) => {
  await signInToShop(page, shoppers.dan);
  await page.goto('/shop/saved');
  await expect(page.getByText('No saved products yet')).toBeVisible();

  // Makes each call that saves an item fail like a lost connection, until the route is taken away
  // again.
  await page.route(/wishlists\/items$/, (route) => route.abort());
  await button(page, JACKET).click();
  // True when the lower edge of the message lies above the top of the sheet: a message at 100 that
  // is 48 high ends at 148, which is above a sheet at 300. Both may still be moving, so the answer
  // is polled.
  const isMessageAboveSheet = async () => {
    const message = (await page.getByText(/^We couldn’t save this product/).boundingBox())!;
    const saveSheet = (await page.getByTestId('modal-host').boundingBox())!;
    return message.y + message.height < saveSheet.y;
  };
  await expect.poll(isMessageAboveSheet).toBe(true);
  await page.unroute(/wishlists\/items$/);
  await sheet(page, 'Save for later').getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  // The same button can be pressed again under the same name, now that the call gets through.
  await button(page, JACKET).click();
  await expect(page.getByText('Create your first list')).toBeAttached();
  await sheet(page, 'Save for later').getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('heading', { name: 'All saved products' })).toBeVisible();
});
