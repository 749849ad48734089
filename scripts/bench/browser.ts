import { chromium, type Browser, type BrowserContextOptions, type Page } from '@playwright/test';
import config from '../../playwright.config';

/** A cheap phone's processor, against the one that this runs on. */
export const SLOWER = 4;

export function launch(): Promise<Browser> {
  return chromium.launch(config.use?.launchOptions);
}

/** What a browser keeps between two visits, but for its cache. */
export type Kept = BrowserContextOptions['storageState'];

type Options = { isSlow?: boolean; kept?: Kept };

export async function newPage(browser: Browser, { isSlow = true, kept }: Options = {}): Promise<Page> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-US',
    storageState: kept,
  });
  const page = await context.newPage();
  if (isSlow) {
    const session = await context.newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  }
  return page;
}

export function median(values: number[]): number {
  const sorted = [...values].sort((a, b) => a - b);
  return sorted[Math.floor(sorted.length / 2)];
}
