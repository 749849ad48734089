import {
  type APIRequestContext,
  type BrowserContext,
  expect,
  type Locator,
  type Page,
} from '@playwright/test';
import type { Order } from '@/features/paying/orders/model/types';

type StorageState = Awaited<ReturnType<BrowserContext['storageState']>>;

function headersFrom({ origins }: StorageState) {
  const token = origins
    .flatMap(({ localStorage }) => localStorage)
    .find(({ name }) => name === 'access_token')?.value;
  return { Authorization: `Bearer ${token}` };
}

const headersOf = async (page: Page) => headersFrom(await page.context().storageState());

/** Asks the back end itself, with a session that was stored. */
export async function askAs<T>(state: StorageState, request: APIRequestContext, path: string): Promise<T> {
  const answer = await request.get(path, { headers: headersFrom(state) });
  expect(answer.status()).toBe(200);
  return answer.json();
}

/** Asks the back end itself, as the signed-in shopper. */
export const ask = async <T>(page: Page, path: string): Promise<T> =>
  askAs(await page.context().storageState(), page.request, path);

/** Changes something at the back end, as the signed-in shopper. */
export async function arrange(page: Page, path: string, data: object): Promise<void> {
  await expect(await page.request.put(path, { data, headers: await headersOf(page) })).toBeOK();
}

/** What the back end has booked for an order: the instalments that are paid, and everything that was taken for it. */
export async function readOrder(page: Page, uuid: string) {
  const order = await ask<Order>(page, `/v2/users/me/orders/${uuid}`);
  const paid = order.payment_details.filter(({ paid_date }) => paid_date);
  return {
    paid: paid.map(({ installment_number }) => installment_number),
    cents: order.paid_amount_in_cents,
  };
}

export async function readBalance(page: Page): Promise<number> {
  return (await ask<{ available_balance_in_cents: number }>(page, '/vorpla-balance/account'))
    .available_balance_in_cents;
}

/** From the first tab to the order of a store. Answers its id. */
export async function openOrder(page: Page, store: string): Promise<string> {
  const all = page.getByTestId('orders-filter-all');
  await all.click();
  await expect(all).toHaveAttribute('aria-selected', 'true');
  await page.getByTestId('order-row').filter({ hasText: store }).first().click();
  await expect(page.getByTestId('order-payment').first()).toBeVisible();
  return new URL(page.url()).pathname.split('/').pop()!;
}

/** From an order to the page that pays its next instalments, up to and with the given one. */
export async function startPaying(page: Page, upTo: number): Promise<void> {
  await page.getByTestId('make-a-payment').click();
  await page.getByTestId(`payment-${upTo}-of-4`).click();
  await page.getByTestId('continue-with-payment-button').click();
  await expect(page.getByTestId('confirm-payment')).toBeVisible();
}

/** On that page: another method. */
export async function payWith(page: Page, method: string | RegExp): Promise<void> {
  await page.getByTestId('order-payment-method').filter({ visible: true }).last().click();
  const sheet = page.getByTestId('modal-host');
  await sheet.getByRole('radio', { name: method }).click();
  await sheet.getByTestId('continue-with-method').click();
  await expect(sheet).toHaveCount(0);
}

/** Presses the first day in the calendar to which a payment can go: the one that it is due on is no choice. */
export async function pressAnotherDay(page: Page, payment: Locator): Promise<Locator> {
  const [due] = /\w{3} \d+, \d{4}/.exec(await payment.innerText())!;
  const dueDay = new Date(due).toLocaleDateString('en-US', {
    month: 'long',
    day: 'numeric',
    year: 'numeric',
  });
  const day = page
    .getByRole('button', { name: /^\w+day, /, disabled: false })
    .and(page.locator(`:not([aria-label$=" ${dueDay}"])`))
    .first();
  await day.tap();
  return day;
}
