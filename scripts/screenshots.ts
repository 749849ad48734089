import type { Page } from '@playwright/test';
import { startTestServer } from '../server/testing';
import { launch, newPage } from './bench/browser';
import { signIn } from './bench/signIn';
import { ensureWebBuild } from './webBuild';

const STRIP = 'docs/screens.png';

/** In the order of the strip: an address, and what is pressed there first. */
const screens: { path: string; open?: (page: Page) => Promise<void> }[] = [
  { path: '/shop' },
  { path: '/products' },
  { path: '/orders' },
  { path: '/orders', open: (page) => page.getByTestId('order-row').first().click() },
  { path: '/virtual-card' },
  { path: '/earn' },
  { path: '/account' },
];

async function untilDrawn(page: Page): Promise<void> {
  await page.getByTestId('ordersTab').waitFor();
  await page.waitForLoadState('networkidle');
  const spinners = page.getByRole('progressbar').and(page.locator(':not([aria-valuenow])'));
  while (await spinners.filter({ visible: true }).count()) await page.waitForTimeout(100);
  // Pictures fade in, and some numbers count up.
  await page.waitForTimeout(2000);
}

/** `npm run screenshots`: the pictures of the README, as the first demo shopper sees the app. */
async function main(): Promise<void> {
  await ensureWebBuild();
  const server = await startTestServer({ hasTierAlerts: false });
  const browser = await launch();
  try {
    const page = await newPage(browser, { isSlow: false });
    await signIn(page, server.url);
    await page.getByRole('button', { name: 'Not now' }).click();
    const pictures: string[] = [];
    for (const { path, open } of screens) {
      await page.goto(server.url + path);
      await untilDrawn(page);
      if (open) {
        await open(page);
        await untilDrawn(page);
      }
      pictures.push((await page.screenshot()).toString('base64'));
    }
    const strip = await newPage(browser, { isSlow: false });
    await strip.setViewportSize({ width: screens.length * 220, height: 456 });
    await strip.setContent(`
      <body style="margin: 0; padding: 8px 0; display: flex; justify-content: space-around">
        ${pictures.map((picture) => `<img src="data:image/png;base64,${picture}" width="203" style="border: 1px solid #ddd; border-radius: 12px">`).join('')}
      </body>`);
    await strip.screenshot({ path: STRIP, omitBackground: true });
  } finally {
    await browser.close();
    await server.stop();
  }
  console.log(`The screenshots are in ${STRIP}.`);
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
