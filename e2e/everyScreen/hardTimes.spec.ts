/*
 * Opens every screen while its service misbehaves, once with careless answers and once with
 * errors. Each time the screen must stay in front, without the app's error page or broken texts,
 * and where data it needs didn't come it must offer to try again. Routes and the loading watch are
 * set before the screen opens, as neither sees earlier requests.
 */
import type { Page } from '@playwright/test';
import type { RouteName } from '@/navigation/routes/types';
import { apiPath } from '../../server/apiPath';
import { expect } from '../fixtures';
import { findNoWords } from './faults';
import { expectInFront, openScreen, screens, watchLoading } from './screens';
import { callOf, test } from './visitors';

/** What these ask for only adds to them: they are whole without it. */
const WHOLE_WITHOUT: RouteName[] = [
  'HowConnectCheckingAccount',
  'LoyaltyOnboarding',
  'Menu',
  'OnBoardingView',
  'PaymentMethods',
  'PaymentStreakCompareView',
  'ProductsSearch',
  'RedeemCode',
  'ReferTerms',
  'StoreDirectory',
  'VorplaSpendLearnMore',
  'WalletGiftCard',
];

/** Its one button leads back, as it was asked for. */
const LEADS_BACK: RouteName[] = ['VorplaUpMembershipPage'];

/** Calls of the screen that `pass` doesn't let through are answered with a 500. Answers which those were. */
async function breakCalls(page: Page, pass: (call: string) => boolean): Promise<Set<string>> {
  // Handed back empty and filled as calls fail, so it is worth reading only after the screen has
  // loaded.
  const broken = new Set<string>();
  await page.route(
    (url) => apiPath.test(url.pathname),
    (route, request) => {
      const call = callOf(request);
      // Pages and scripts whose path looks like the API's go through as well, or the app itself
      // wouldn't start.
      if (pass(call) || !['xhr', 'fetch'].includes(request.resourceType())) return route.continue();
      broken.add(call);
      return route.fulfill({ status: 500, json: { error: 'out_of_order' } });
    },
  );
  return broken;
}

async function expectStanding(page: Page, screen: string, loaded: () => Promise<void>): Promise<void> {
  await expectInFront(page).toBe(screen);
  // The texts below are read just once, without a second look, so loading has to be over by then.
  await loaded();
  await expect(page.getByText('Well, that got tangled'), 'the app’s error page').toHaveCount(0);
  expect(await findNoWords(page)).toEqual([]);
}

/**
 * There may be one such button for each part that failed; the first will do.
 */
const retry = (page: Page) => page.getByRole('button', { name: /again/i }).first();

for (const { row, visitor, shown } of screens) {
  test.describe(`/${row.path} (${row.name})`, () => {
    test.use({ ...visitor, contextOptions: { reducedMotion: 'reduce' } });

    test.describe(() => {
      test.use({ serverOptions: { ...visitor.serverOptions, isMean: true } });
      test('with a careless service', async ({ page, paramsOf }) => {
        const loaded = watchLoading(page);
        await openScreen(page, row, await paramsOf(row.name));
        await expectStanding(page, shown, loaded);
      });
    });

    test('with a service that breaks down', async ({ page, paramsOf, sharedCalls }) => {
      // Calls that every screen makes are let through, so that what fails is the screen's own.
      // They are broken in the last test.
      const broken = await breakCalls(page, (call) => sharedCalls.has(call));
      const loaded = watchLoading(page);
      await openScreen(page, row, await paramsOf(row.name));
      await expectStanding(page, shown, loaded);
      // Only a failed GET leaves something missing to ask for again: if just a POST broke, no
      // button is expected.
      const isIncomplete =
        [...broken].some((call) => call.startsWith('GET')) && !WHOLE_WITHOUT.includes(shown);
      if (isIncomplete && !LEADS_BACK.includes(shown))
        await expect(retry(page), [...broken].join(', ')).toBeVisible();
    });
  });
}

test.describe('what all screens ask for', () => {
  // This screen is whole without its own calls, so the button expected here is owed to the shared
  // ones.
  const { row, visitor, shown } = screens.find((screen) => screen.row.name === 'StoreDirectory')!;
  test.use(visitor);
  test('breaks down', async ({ page, paramsOf }) => {
    // Calls for signing in still pass, so the shopper isn't put out instead.
    await breakCalls(page, (call) => call.includes('/auth/'));
    const loaded = watchLoading(page);
    await openScreen(page, row, await paramsOf(row.name));
    await expectStanding(page, shown, loaded);
    await expect(retry(page)).toBeVisible();
  });
});
