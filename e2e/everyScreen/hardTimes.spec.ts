import type { Page } from '@playwright/test';
import { apiPath } from '../../server/apiPath';
import { expect } from '../fixtures';
import { findNoWords } from './faults';
import { expectInFront, openScreen, screens, watchLoading } from './screens';
import { callOf, test } from './visitors';

async function expectStanding(page: Page, screen: string, loaded: () => Promise<void>): Promise<void> {
  await expectInFront(page).toBe(screen);
  await loaded();
  await expect(page.getByText('Well, that got tangled'), 'the app’s error page').toHaveCount(0);
  expect(await findNoWords(page)).toEqual([]);
}

for (const { row, visitor, shown } of screens) {
  test.describe(() => {
    test.use({ ...visitor, contextOptions: { reducedMotion: 'reduce' } });

    test.describe('a careless service', () => {
      test.use({ serverOptions: { ...visitor.serverOptions, isMean: true } });
      test(`/${row.path} (${row.name})`, async ({ page, paramsOf }) => {
        const loaded = watchLoading(page);
        await openScreen(page, row, await paramsOf(row.name));
        await expectStanding(page, shown, loaded);
      });
    });

    test(`a broken service: /${row.path} (${row.name})`, async ({ page, paramsOf, sharedCalls }) => {
      const failed = new Set<string>();
      await page.route(
        (url) => apiPath.test(url.pathname),
        (route) => {
          const call = callOf(route.request());
          if (sharedCalls.has(call)) return route.continue();
          failed.add(call);
          return route.fulfill({ status: 500, json: { error: 'out_of_order' } });
        },
      );
      const loaded = watchLoading(page);
      await openScreen(page, row, await paramsOf(row.name));
      await expectStanding(page, shown, loaded);
      const retries = await page.getByRole('button', { name: /again|reload/i }).count();
      console.log(`BROKEN ${row.name} retries=${retries} ${[...failed].join(', ')}`);
    });
  });
}
