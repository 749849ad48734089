/*
 * Opens a sheet from its row with Enter and leaves it with Escape, checking that focus enters the
 * field and then returns to the row.
 */
import { expect, shoppers, signIn, test } from './fixtures';

test('whoever opens a sheet by keyboard goes on from the same place', async ({ page }) => {
  await signIn(page, shoppers.ben);
  await page.getByTestId('accountTab').click();
  await page.getByText('Personal information').click();
  const row = page.getByTestId('emailRow');
  await row.press('Enter');
  await expect(page.getByTestId('email')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(row).toBeFocused();
});
