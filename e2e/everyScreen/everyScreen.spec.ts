/*
 * Opens every screen in the route tables as the visitor it needs, and checks it in a narrow and a
 * wide window. The tests are made from `screens` as the file loads, so a new route is covered
 * without a line here.
 */
import { expect } from '../fixtures';
import { expectNoFaults } from './faults';
import { expectInFront, openScreen, screens, watchLoading } from './screens';
import { test } from './visitors';

const WINDOWS = [
  { width: 320, height: 640 },
  { width: 1440, height: 900 },
];

for (const { row, visitor, shown } of screens) {
  test.describe(() => {
    test.use({ ...visitor, viewport: WINDOWS[0], contextOptions: { reducedMotion: 'reduce' } });
    test(`/${row.path} (${row.name})`, async ({ page, paramsOf }) => {
      const errors: string[] = [];
      page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
      // Must come before the screen is opened, since it only knows of requests that start after
      // it.
      const loaded = watchLoading(page);
      await openScreen(page, row, await paramsOf(row.name));
      await expectInFront(page).toBe(shown);

      for (const size of WINDOWS) {
        await page.setViewportSize(size);
        await loaded();
        await expectNoFaults(page, `${size.width} wide`);
      }
      // It has neither broken down nor sent the shopper elsewhere.
      await expectInFront(page).toBe(shown);
      await expect(page, 'its row has a title, or the screen a heading').toHaveTitle(/. · Vorpla$/);
      expect(errors, 'page errors').toEqual([]);
    });
  });
}
