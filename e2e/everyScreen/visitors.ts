import type { BrowserContext, Request } from '@playwright/test';
import type { RouteName } from '@/navigation/routes/types';
import type { ServerOptions } from '../../server/options';
import { askAs } from '../orders';
import { screenInFront } from './navigator';
import { sampleParams } from './routes';
import {
  CODE,
  expect,
  PIN,
  shoppers,
  startBackEnd,
  startSigningIn,
  test as base,
  typeCode,
} from '../fixtures';

export type Visitor = {
  /** Nobody is signed in without one. */
  shopper?: string;
  serverOptions?: Partial<ServerOptions>;
  toggles?: string;
};

function memberOf(plan: string, names: RouteName[]): Partial<Record<RouteName, Visitor>> {
  const cohorts = { [`vorpla_${plan}_member`]: true, [`vorpla_${plan}_preview`]: false };
  return Object.fromEntries(names.map((name) => [name, { serverOptions: { cohorts } }]));
}

/**
 * Who opens a screen, by its own name or that of a stack around it; the innermost holds. Only what Ava doesn't get to
 * see, or only with another flag, needs a line.
 */
export const visitors: Partial<Record<RouteName, Visitor>> = {
  AccountLockedNav: { shopper: shoppers.eve },
  ProtectedMainStack: { shopper: shoppers.ava },
  SpendingPowerStack: { shopper: shoppers.ben },
  LoyaltyOnboarding: { shopper: shoppers.ben },
  ...memberOf('premium', ['ChangeMyPremiumPlan', 'VorplaPremiumAccountPage', 'VorplaPremiumManagePage']),
  ...memberOf('lumivo', ['VorplaLumivoAccountPage', 'VorplaLumivoManagePage']),
  ...memberOf('orbix', ['OrbixAccountPage', 'OrbixManagePage']),
};

/** Screens that only act on a link, and where they lead the shopper on. */
export const leadsOn: Partial<Record<RouteName, RouteName>> = {
  VerifyEmail: 'Profile',
  PaymentStreaksWelcome: 'OnBoardingView',
};

/** A call without the ids in its path: "GET /v2/users/me/orders/*". */
export const callOf = (request: Request) =>
  `${request.method()} ${new URL(request.url()).pathname.replace(/\/[^/]*\d[^/]{3,}(?=\/|$)/g, '/*')}`;

/** By the address of a visitor's back end. */
const callsOf = new Map<string, Set<string>>();

type Session = { baseURL: string; storageState: Awaited<ReturnType<BrowserContext['storageState']>> };

/** Looking changes next to nothing, so a worker starts one back end for each visitor, who signs in once. */
export const test = base.extend<
  {
    shopper: string;
    sharedCalls: Set<string>;
    paramsOf: (name: RouteName) => Promise<Record<string, unknown>>;
  },
  { sessionOf: (visitor: Visitor) => Promise<Session> }
>({
  shopper: ['', { option: true }],
  /** What a screen is opened with, as a kind back end knows it. Both have the same seeds. */
  paramsOf: async ({ playwright, sessionOf, shopper, serverOptions }, provide) => {
    const { isMean: _, ...kind } = serverOptions;
    await provide(async (name) => {
      const session = await sessionOf({ shopper, serverOptions: kind });
      const request = await playwright.request.newContext({ baseURL: session.baseURL });
      const params = await sampleParams(name, (path) => askAs(session.storageState, request, path));
      await request.dispose();
      return { ...params };
    });
  },
  /** What every screen asks for: the calls of one that needs nothing of its own. */
  sharedCalls: async ({ browser, baseURL, storageState }, provide) => {
    if (!callsOf.has(baseURL!)) {
      const page = await browser.newPage({ baseURL, storageState, locale: 'en-US' });
      const calls = new Set<string>();
      page.on('request', (request) => calls.add(callOf(request)));
      await page.goto('/account/help');
      await page.waitForFunction(screenInFront, undefined);
      // The lists of the shop come after the screen.
      let known = -1;
      const look = () => known === (known = calls.size);
      await expect
        .poll(look, { message: 'the calls have ended', intervals: [1500], timeout: 20_000 })
        .toBe(true);
      await page.close();
      callsOf.set(baseURL!, calls);
    }
    await provide(callsOf.get(baseURL!)!);
  },
  baseURL: async ({ sessionOf, shopper, serverOptions }, provide) =>
    provide((await sessionOf({ shopper, serverOptions })).baseURL),
  storageState: async ({ sessionOf, shopper, serverOptions }, provide) =>
    provide((await sessionOf({ shopper, serverOptions })).storageState),
  sessionOf: [
    async ({ browser }, provide) => {
      const sessions = new Map<string, Session>();
      const stops: (() => Promise<void>)[] = [];
      async function begin({ shopper, serverOptions }: Visitor): Promise<Session> {
        const { url: baseURL, stop } = await startBackEnd(serverOptions);
        stops.push(stop);
        if (!shopper) return { baseURL, storageState: { cookies: [], origins: [] } };
        const page = await browser.newPage({ baseURL, locale: 'en-US' });
        await startSigningIn(page, shopper);
        await typeCode(page, CODE);
        await page.getByTestId('pinInput').fill(PIN);
        await expect(page).not.toHaveURL(/\/sign-in/);
        const storageState = await page.context().storageState();
        await page.close();
        return { baseURL, storageState };
      }
      await provide(async (visitor) => {
        const key = JSON.stringify(visitor);
        if (!sessions.has(key)) sessions.set(key, await begin(visitor));
        return sessions.get(key)!;
      });
      await Promise.all(stops.map((stop) => stop()));
    },
    { scope: 'worker' },
  ],
});
