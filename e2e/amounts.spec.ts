import type { Page } from '@playwright/test';
import { searchCardStore } from './cardStores';
import { expectNoFaults } from './everyScreen/faults';
import { expect, shoppers, signIn, test } from './fixtures';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

async function openStoreSearch(page: Page) {
  await signIn(page, shoppers.ben);
  await expect(page.getByTestId('vorplaCardTab')).toBeVisible();
  await page.goto('/virtual-card/find-store');
  await expect(button(page, 'Northfold Outfitters')).toBeVisible();
}

async function askFor(page: Page, amount: string) {
  await page.getByTestId('currency-input').fill(amount);
  await button(page, 'Continue').click();
}

async function completeCheckout(page: Page) {
  await page.getByTestId('agreements-checkbox').click();
  await page.getByTestId('complete-order-btn').click();
}

test.describe('Ben', () => {
  test.slow();
  test.use({ serverOptions: { cohorts: { native_pr_checkout_test: true } } });

  test('makes a single-use card for any store', async ({ page }) => {
    await openStoreSearch(page);
    await button(page, 'Create a single-use card for any store').click();
    await askFor(page, '$5');
    await expect(page.getByText('Single-use cards start at $20.00.')).toBeVisible();
    await expectNoFaults(page, 'the sheet that asks for an amount');
    await askFor(page, '$64');
    // Who leaves the checkout finds the amount as it was.
    await page.getByTestId('close-checkout').click();
    await expect(page.getByTestId('currency-input')).toHaveValue('$64');
    await button(page, 'Continue').click();
    await completeCheckout(page);
    await expect(page.getByRole('dialog')).toContainText('$64.00');
    await expect(page.getByRole('dialog')).toContainText(/4000 0012 3456 \d{4}/);
  });

  test('makes a single-use card for a store’s own app, and cancels it', async ({ page }) => {
    await openStoreSearch(page);
    await searchCardStore(page, 'amaz');
    await button(page, 'Amazon').click();
    await expect(button(page, /Ready to spend/)).toContainText('$125.00');
    await expectNoFaults(page, 'the way to a store’s app');
    await button(page, 'Make a new request').click();
    await askFor(page, '$80');
    await completeCheckout(page);

    await expect(page.getByRole('dialog')).toContainText('$80.00');
    await button(page, 'Cancel card').click();
    await button(page, 'Yes, cancel card').click();
    await expect(page.getByRole('dialog')).toBeHidden();
    await expect(button(page, /Ready to spend/)).toContainText('$125.00');
  });

  test('makes a card for the total at a till, and another one for the right total', async ({ page }) => {
    await openStoreSearch(page);
    await searchCardStore(page, 'tansy');
    await button(page, 'Tansy Leather').click();
    await button(page, 'In store').click();
    // The sheet that led here is still leaving, and must let the field have the focus.
    await expect(page.getByLabel('Order total')).toBeFocused();
    await page.keyboard.type('4599');
    await expect(page.getByLabel('Order total')).toHaveValue('$45.99');
    await expectNoFaults(page, 'the order’s total');
    await button(page, 'Continue').click();
    await completeCheckout(page);
    await expect(page.getByRole('dialog')).toContainText('$45.99');

    await button(page, 'Cancel card').click();
    await button(page, 'Yes, cancel card').click();
    await page.getByLabel('Order total').fill('5099');
    await button(page, 'Continue').click();
    await completeCheckout(page);
    await expect(page.getByRole('dialog')).toContainText('$50.99');
  });
});

test.describe('the map', () => {
  test.use({ geolocation: { latitude: 37.7486, longitude: -122.4158 }, permissions: ['geolocation'] });

  test('shows Ava the stores around her, and those of another zip code', async ({ page }) => {
    await signIn(page, shoppers.ava);
    await expect(page.getByTestId('vorplaCardTab')).toBeVisible();
    await page.goto('/virtual-card/stores-nearby');
    await expect(button(page, /120 Market Street, San Francisco.*0\.3mi/)).toBeVisible();

    await button(page, 'Search by ZIP code').click();
    await page.getByLabel('Zip Code', { exact: true }).fill('8020');
    await page.getByRole('button', { name: 'Enter', exact: true }).click();
    await expect(page.getByText('Enter a 5-digit ZIP code.')).toBeVisible();
    await page.getByLabel('Zip Code', { exact: true }).fill('80202');
    await page.keyboard.press('Enter');
    await expect(button(page, /120 Market Street, Denver/)).toBeVisible();
    await expect(button(page, /San Francisco/)).toHaveCount(0);
  });
});
