import { expect, type Page } from '@playwright/test';

/** Looks for a store that takes the card. The list is narrowed a moment after typing, and moves under an earlier press. */
export async function searchCardStore(page: Page, text: string): Promise<void> {
  const other = page.getByRole('button', { name: 'Northfold Outfitters' }).filter({ visible: true });
  await expect(other).not.toHaveCount(0);
  await page.getByPlaceholder('Search for a store').fill(text);
  await expect(other).toHaveCount(0);
}
