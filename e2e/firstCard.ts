/*
 * Fills in the form for a first card and saves it, going by way of the address form and back.
 */
import { expect, type Page } from '@playwright/test';

/** With the detour for a billing address. */
export async function typeFirstCard(page: Page): Promise<void> {
  await page.getByTestId('cardNumber').fill('4242424242424242');
  await page.getByTestId('expiry').fill('1230');
  await page.getByTestId('cvc').fill('123');
  await page.getByTestId('addAddress').click();
  await page.getByTestId('street').fill('12');
  await page.getByText('12 Main Street, Austin, TX, US').click();
  await expect(page.getByTestId('city')).toHaveValue('Austin');
  await page.getByTestId('saveAddress').click();
  // The number typed before the detour must still be there, now in groups of four.
  await expect(page.getByTestId('cardNumber')).toHaveValue('4242 4242 4242 4242');
  await page.getByTestId('saveCard').click();
}
