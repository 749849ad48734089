import type { Page, Request } from '@playwright/test';
import { addressOf } from '@/navigation/routes/treeHelpers';
import type { ScreenRow } from '@/navigation/routes/types';
import { expect } from '../fixtures';
import { screenInFront } from './navigator';
import { routeNodes } from './routes';
import { leadsOn, visitors, type Visitor } from './visitors';

/** Every screen, who opens it, and the one that is then in front. */
export const screens = routeNodes.flatMap((node) => {
  const { row, way } = node;
  // The splash has the empty address, and never stays.
  if (row.stack || !addressOf(node)) return [];
  const visitor: Visitor = Object.assign({}, ...way.map((name) => visitors[name]));
  return [{ row, visitor, shown: leadsOn[row.name] ?? row.name }];
});

function fillAddress({ path = '', query = [] }: ScreenRow, params: Record<string, unknown>): string {
  const filled = path.replace(/:(\w+)\??/g, (_, name: string) =>
    encodeURIComponent(String(params[name] ?? '')),
  );
  const kept = query.filter((name) => params[name] != null).map((name) => [name, String(params[name])]);
  return `/${filled}${kept.length ? `?${new URLSearchParams(kept)}` : ''}`;
}

export const expectInFront = (page: Page) =>
  expect.poll(() => page.evaluate(screenInFront, undefined), {
    message: 'the screen in front',
    intervals: [100],
    timeout: 20_000,
  });

/** Answers a wait that ends when the screen has its code and its data. */
export function watchLoading(page: Page): () => Promise<void> {
  const open = new Set<Request>();
  page.on('request', (request) => {
    if (['xhr', 'fetch', 'script', 'font'].includes(request.resourceType())) open.add(request);
  });
  page.on('requestfinished', (request) => open.delete(request));
  page.on('requestfailed', (request) => open.delete(request));
  const spinners = page.getByRole('progressbar').and(page.locator(':not([aria-valuenow])'));
  return async () => {
    let quietLooks = 0;
    const look = async () => (quietLooks = open.size || (await spinners.count()) ? 0 : quietLooks + 1);
    await expect.poll(look, { message: 'the screen has loaded', intervals: [100], timeout: 20_000 }).toBe(3);
  };
}

/** By its address, or as the app goes there itself. */
export async function openScreen(page: Page, row: ScreenRow, params: Record<string, unknown>): Promise<void> {
  if (!row.isStep) {
    await page.goto(fillAddress(row, params));
    return;
  }
  // A step's address opens nothing: the app is sent there.
  const loaded = watchLoading(page);
  await page.goto('/');
  await expectInFront(page).toMatch(/^(?!Splash)/);
  await loaded();
  await page.evaluate(screenInFront, { name: row.name, params: JSON.parse(JSON.stringify(params)) });
}
