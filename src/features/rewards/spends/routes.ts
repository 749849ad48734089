/*
 * Describes the screens about spends twice: once as types, so that navigation calls are checked,
 * and once as rows with each screen's place, title and loader. The two must agree on names and
 * parameters. `VorplaSpend` is the stack that begins with the history and holds the other screens,
 * except for the result of a code, which is placed in `ProtectedMainStack`.
 */
import { ownHeader } from '@/navigation/routes/routeConstants';
import type { Inside, RouteRow } from '@/navigation/routes/types';
import type { SpendGroup } from './model/types';

/**
 * Adds to React Navigation's global list of routes. This is what lets `navigation.navigate` check
 * the name and the parameters of a route without importing this table.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      VorplaSpend: Inside;

      // In `VorplaSpend`
      VorplaSpendHistory:
        | {
            /** A plan's perk that was just credited, in cents. */
            perk?: { value: number };
            /** A promo code. */
            promo?: string;
            /** Opens on what is still on its way. */
            isPending?: boolean;
          }
        | undefined;
      CancelledVorplaSpend: undefined;
      VorplaSpendLearnMore: undefined;
      RedeemCode: undefined;
      /**
       * The whole group is handed over rather than a key to look it up by, so the screen can't be
       * opened without it. Its row has no `path`.
       */
      VorplaSpendAnywhereView: { spendSummary: SpendGroup };
      EarnVorplaSpend: undefined;

      // In `ProtectedMainStack`
      /** `amount` is in cents; the date is a text, or it wouldn't outlive a reload. */
      VorplaSpendRedeemCodeSuccessModal: { amount?: number; expirationDate?: string };
    }
  }
}

/**
 * `satisfies` checks the rows but keeps their literal types, which `typeof routes` passes on to
 * the samples. A plain annotation would widen the names.
 */
export const routes = [
  {
    name: 'VorplaSpend',
    in: ['Account'],
    stack: { first: 'VorplaSpendHistory', borrows: ['OrderDetails', 'StoreOffers'] },
  },
  {
    name: 'VorplaSpendHistory',
    in: ['VorplaSpend'],
    // A function around `import()` loads the screen's module only when it is called. Each of these
    // modules has a named export, so `then` picks it out.
    load: () => import('./list/VorplaSpendHistoryView').then((m) => m.VorplaSpendHistoryView),
    title: 'vorplaSpend.title',
    path: 'account/spend',
    query: ['promo'],
    next: 'RedeemCode',
    options: ownHeader,
  },
  {
    name: 'CancelledVorplaSpend',
    in: ['VorplaSpend'],
    load: () => import('./list/CancelledVorplaSpendsScreen').then((m) => m.CancelledVorplaSpendsScreen),
    title: 'vorplaSpend.cancelledTitle',
    path: 'account/spend/cancelled',
  },
  {
    name: 'VorplaSpendLearnMore',
    in: ['VorplaSpend'],
    load: () => import('./list/VorplaSpendLearnMoreView').then((m) => m.VorplaSpendLearnMoreView),
    title: 'aboutVorplaSpend',
    path: 'account/spend/about',
  },
  {
    name: 'RedeemCode',
    in: ['VorplaSpend'],
    load: () => import('./redeem/RedeemCodeView').then((m) => m.RedeemCodeView),
    title: 'vorplaSpend.redeemTitle',
    path: 'account/spend/code',
    next: 'VorplaSpendRedeemCodeSuccessModal',
  },
  {
    name: 'VorplaSpendAnywhereView',
    in: ['VorplaSpend'],
    load: () => import('./list/VorplaSpendAnywhereView').then((m) => m.VorplaSpendAnywhereView),
    title: 'vorplaSpend.anywhereTitle',
    options: ownHeader,
  },
  {
    name: 'EarnVorplaSpend',
    in: ['VorplaSpend'],
    load: () => import('./earn/EarnVorplaSpendsView').then((m) => m.EarnVorplaSpendsView),
    title: 'vorplaSpend.earnTitle',
    path: 'account/spend/earn',
    options: ownHeader,
  },
  {
    name: 'VorplaSpendRedeemCodeSuccessModal',
    in: ['ProtectedMainStack'],
    // Receives what `RedeemCodeView` sends after a success. Both parameters are optional, and the
    // page has a text for the case that they are missing.
    load: () => import('./redeem/RedeemCodeSuccessView').then((m) => m.RedeemCodeSuccessView),
    title: 'vorplaSpend.redeemTitle',
    options: ownHeader,
  },
] satisfies RouteRow[];
