import type { Browser, Page } from '@playwright/test';
import { newPage } from './browser';

const DEMO = { phone: '4155550132', code: '123456', pin: '2580' };

async function signIn(page: Page, url: string): Promise<void> {
  await page.goto(`${url}/sign-in`);
  await page.getByTestId('phoneInput').fill(DEMO.phone);
  await page.getByTestId('verifyPhoneSubmit').click();
  await page.locator('input[autocomplete="one-time-code"]:focus').waitFor();
  await page.keyboard.type(DEMO.code, { delay: 20 });
  await page.getByTestId('pinInput').fill(DEMO.pin);
  await page.getByTestId('ordersTab').click();
}

/** Scrolls a thousand orders from top to bottom, then opens one. */
export async function measureOrders(browser: Browser, url: string) {
  const page = await newPage(browser);
  await signIn(page, url);
  const rows = page.getByTestId('order-row');
  await rows.first().waitFor();

  await page.evaluate(() => {
    const tasks: number[] = [];
    new PerformanceObserver((list) =>
      tasks.push(...list.getEntries().map((entry) => entry.duration)),
    ).observe({
      type: 'longtask',
    });
    Object.assign(globalThis, { tasks });
  });
  await page.mouse.move(195, 500);
  let height = 0;
  for (let still = 0; still < 10;) {
    await page.mouse.wheel(0, 2500);
    await page.waitForTimeout(100);
    const scrolled = await page.getByTestId('orders-list').evaluate((list) => list.scrollTop);
    still = scrolled === height ? still + 1 : 0;
    height = scrolled;
  }
  const longestTask = await page.evaluate(() =>
    Math.max(0, ...(globalThis as unknown as { tasks: number[] }).tasks),
  );

  const opening = await page.evaluate(async () => {
    const row = Array.from(document.querySelectorAll<HTMLElement>('[data-testid="order-row"]')).at(-3);
    const pressedAt = performance.now();
    row?.click();
    while (!document.querySelector('[data-testid="order-details-header"]')) {
      await new Promise((resolve) => requestAnimationFrame(resolve));
    }
    return performance.now() - pressedAt;
  });
  await page.context().close();
  return { longestTask, opening };
}
