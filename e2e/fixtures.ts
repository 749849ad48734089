import { test as base, expect, type Page, type Route } from '@playwright/test';
import { markPromptsSeen } from '../scripts/promptsSeen';
import type { ServerOptions } from '../server/options';
import { startTestServer } from '../server/testing';

type Fixtures = { serverOptions: Partial<ServerOptions>; toggles: string; prompts: boolean };

/** Another build than the usual one, for whoever tries out changes beside somebody else. */
const buildFolder = process.env.E2E_BUILD;

export const startBackEnd = (options?: Partial<ServerOptions>) =>
  startTestServer({ ...(buildFolder && { buildFolder }), hasTierAlerts: false, ...options });

/**
 * Each journey has a back end of its own, with fresh seeds. `test.use({ serverOptions })` sets it up, flags and
 * cohorts too; `test.use({ toggles: 'one,-other' })` switches the build's toggles. The shop's prompts stay away
 * unless `test.use({ prompts: true })` asks for them.
 */
export const test = base.extend<Fixtures>({
  serverOptions: [{}, { option: true }],
  toggles: ['', { option: true }],
  prompts: [false, { option: true }],
  context: async ({ context, toggles, prompts }, provide) => {
    if (!prompts) await context.addInitScript(markPromptsSeen);
    if (toggles) await context.addInitScript((TOGGLES) => Object.assign(globalThis, { TOGGLES }), toggles);
    await provide(context);
  },
  page: async ({ page }, provide) => {
    await provide(page);
    // A request that is still on its way through a handler would fail the finished journey.
    await page.unrouteAll({ behavior: 'ignoreErrors' });
  },
  baseURL: async ({ serverOptions, prompts }, provide) => {
    const server = await startBackEnd({ hasTierAlerts: prompts, ...serverOptions });
    await provide(server.url);
    await server.stop();
  },
});

export { expect };

export const CODE = '123456';
export const PIN = '2580';

export const shoppers = {
  ava: '4155550132',
  ben: '6465550158',
  chloe: '4165550145',
  dan: '3035550166',
  eve: '3125550154',
  rosa: '3055550183',
  uma: '2065550127',
  finn: '6175550171',
};

/** Types into the code cells that are on screen, as the phone's keyboard would. */
export async function typeCode(page: Page, code: string): Promise<void> {
  await expect(page.locator('input[autocomplete="one-time-code"]:visible')).toBeFocused();
  await page.keyboard.type(code, { delay: 20 });
}

/** Types the number on the phone form and sends it. */
export async function sendNumber(page: Page, number: string): Promise<void> {
  await page.getByTestId('phoneInput').fill(number);
  await page.getByTestId('verifyPhoneSubmit').click();
}

/** To the code step. */
export async function startSigningIn(page: Page, number: string): Promise<void> {
  await page.goto('/sign-in');
  await sendNumber(page, number);
  await expect(page).toHaveURL(/\/sign-in\/code$/);
}

/** For accounts with a PIN. Ends in the shop, or on what is expected to open over it. */
export async function signInToShop(
  page: Page,
  number: string,
  end = page.getByTestId('ordersTab'),
): Promise<void> {
  await startSigningIn(page, number);
  await typeCode(page, CODE);
  await page.getByTestId('pinInput').fill(PIN);
  await expect(end).toBeVisible();
}

/** Ends on the orders, where most journeys begin. By their address, so that no shop with the same store names lies behind. */
export async function signIn(page: Page, number: string): Promise<void> {
  await signInToShop(page, number);
  await page.goto('/orders');
  await expect(page.getByTestId('ordersTab')).toBeVisible();
}

export async function openOrders(page: Page): Promise<void> {
  await page.getByTestId('ordersTab').click();
  await expect(page).toHaveURL(/\/orders$/);
}

/**
 * Holds back the requests to an address until the returned function is called. Then they go on to the back end, or
 * get `answer`.
 */
export async function holdRequests(
  page: Page,
  address: string | RegExp,
  { method, answer }: { method?: string; answer?: Parameters<Route['fulfill']>[0] } = {},
): Promise<() => void> {
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => (release = resolve));
  await page.route(address, async (route) => {
    if (!method || route.request().method() === method) await isReleased;
    await (answer ? route.fulfill(answer) : route.continue());
  });
  return release;
}

/** From any tab to the signed-out start. */
export async function signOut(page: Page): Promise<void> {
  await page.getByTestId('accountTab').click();
  await page.getByTestId('logoutMenuItem').click();
  await expect(page.getByTestId('get-started-button')).toBeVisible();
}
