/*
 * Signs a page in through the app's own form, phone number first, then code, then PIN; each step
 * waits for what the one before brings up, so their order is fixed.
 */
import type { Page } from '@playwright/test';
import { markPromptsSeen } from '../promptsSeen';

const DEMO = { phone: '4155550132', code: '123456', pin: '2580' };

/** As the first demo shopper. Ends on the first tab. */
export async function signIn(page: Page, url: string): Promise<void> {
  await page.addInitScript(markPromptsSeen);
  await page.goto(`${url}/sign-in`);
  await page.getByTestId('phoneInput').fill(DEMO.phone);
  await page.getByTestId('verifyPhoneSubmit').click();
  // The code is typed blind through the keyboard, so its field has to hold the focus first.
  await page.locator('input[autocomplete="one-time-code"]:focus').waitFor();
  await page.keyboard.type(DEMO.code, { delay: 20 });
  await page.getByTestId('pinInput').fill(DEMO.pin);
  await page.getByTestId('ordersTab').waitFor();
}
