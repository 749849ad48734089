import type { Page, Request } from '@playwright/test';
import { addressOf } from '@/navigation/routes/treeHelpers';
import type { ScreenRow } from '@/navigation/routes/types';
import { expect } from '../fixtures';
import { ask } from '../orders';
import { expectNoFaults } from './faults';
import { screenInFront } from './navigator';
import { routeNodes, sampleParams } from './routes';
import { leadsOn, test, visitors } from './visitors';

const WINDOWS = [
  { width: 320, height: 640 },
  { width: 1440, height: 900 },
];

function fillAddress({ path = '', query = [] }: ScreenRow, params: Record<string, unknown>): string {
  const filled = path.replace(/:(\w+)\??/g, (_, name: string) =>
    encodeURIComponent(String(params[name] ?? '')),
  );
  const kept = query.filter((name) => params[name] != null).map((name) => [name, String(params[name])]);
  return `/${filled}${kept.length ? `?${new URLSearchParams(kept)}` : ''}`;
}

/** Answers a wait that ends when the screen has its code and its data. */
function watchLoading(page: Page): () => Promise<void> {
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

for (const node of routeNodes) {
  const { row, way } = node;
  // The splash has the empty address, and never stays.
  if (row.stack || !addressOf(node)) continue;

  const visitor = Object.assign({}, ...way.map((name) => visitors[name]));
  const shown = leadsOn[row.name] ?? row.name;

  test.describe(() => {
    test.use({ ...visitor, viewport: WINDOWS[0], contextOptions: { reducedMotion: 'reduce' } });
    test(`/${row.path} (${row.name})`, async ({ page }) => {
      const errors: string[] = [];
      page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
      const loaded = watchLoading(page);
      const inFront = () =>
        expect.poll(() => page.evaluate(screenInFront, undefined), {
          message: 'the screen in front',
          intervals: [100],
          timeout: 20_000,
        });

      const params = { ...(await sampleParams(row.name, (path) => ask(page, path))) };
      if (row.isStep) {
        // A step's address opens nothing: the app is sent there.
        await page.goto('/');
        await inFront().toMatch(/^(?!Splash)/);
        await loaded();
        await page.evaluate(screenInFront, { name: row.name, params: JSON.parse(JSON.stringify(params)) });
      } else {
        await page.goto(fillAddress(row, params));
      }
      await inFront().toBe(shown);

      for (const size of WINDOWS) {
        await page.setViewportSize(size);
        await loaded();
        await expectNoFaults(page, `${size.width} wide`);
      }
      // It has neither broken down nor sent the shopper elsewhere.
      await inFront().toBe(shown);
      await expect(page, 'its row has a title, or the screen a heading').toHaveTitle(/. · Vorpla$/);
      expect(errors, 'page errors').toEqual([]);
    });
  });
}
