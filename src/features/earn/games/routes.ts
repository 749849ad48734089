import type { PlaytimeCampaign } from '@/platform/playtime';
import type { RouteRow } from '@/navigation/routes/types';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      // In `EarnTab`
      /** Game offers unless `isGameOffers` is false. */
      AppOfferExplorePage: { isGameOffers?: boolean; campaigns?: PlaytimeCampaign[] } | undefined;
      AdjoeDetails: { adjoeGame: PlaytimeCampaign };
      Giveaway: {
        /** A link may lack it; the screen then leads to the shop. */
        giveawayId?: number;
        abVariant?: string;
        /** Ask again whether the shopper has entered, each time the app comes back to the front. */
        forceReload?: boolean;
      };

      // In `Account`
      EducationView: undefined;
    }
  }
}

export const routes = [] satisfies RouteRow[];
