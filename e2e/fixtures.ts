import { test as base, expect, type Page } from '@playwright/test';
import type { ServerOptions } from '../server/options';
import { startTestServer } from '../server/testing';

type Fixtures = { serverOptions: Partial<ServerOptions> };

/** Each journey has a back end of its own, with fresh seeds. `test.use({ serverOptions })` sets it up. */
export const test = base.extend<Fixtures>({
  serverOptions: [{}, { option: true }],
  baseURL: async ({ serverOptions }, use) => {
    const server = await startTestServer(serverOptions);
    await use(server.url);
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
  finn: '6175550171',
};

/** Types into the code cells that are on screen, as the phone's keyboard would. */
export async function typeCode(page: Page, code: string): Promise<void> {
  await page.keyboard.type(code, { delay: 20 });
}
