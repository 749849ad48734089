import type { Inside, RouteRow } from '@/navigation/routes/types';
import type { SpendGroup } from './types';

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
          }
        | undefined;
      CancelledVorplaSpend: undefined;
      VorplaSpendLearnMore: undefined;
      RedeemCode: undefined;
      VorplaSpendAnywhereView: { spendSummary: SpendGroup };
      EarnVorplaSpend: undefined;

      // In `ProtectedMainStack`
      /** `amount` is in cents. */
      VorplaSpendRedeemCodeSuccessModal: { amount: number; expirationDate: Date };
    }
  }
}

export const routes = [
  { name: 'VorplaSpend', in: ['Account'], stack: { first: 'VorplaSpendHistory', borrows: ['OrderDetails'] } },
] satisfies RouteRow[];
