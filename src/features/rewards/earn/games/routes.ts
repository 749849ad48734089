import type { PlaytimeCampaign } from '@/platform/playtime';
import { ownHeader } from '@/navigation/routes/routeConstants';
import type { RouteRow } from '@/navigation/routes/types';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      // In `EarnTab`; `Giveaway` also in `Shop`
      /** Game offers unless `isGameOffers` is false. Without campaigns it shows all there are. */
      AppOfferExplorePage: { isGameOffers?: boolean; campaigns?: PlaytimeCampaign[] } | undefined;
      AdjoeDetails: { adjoeGame: PlaytimeCampaign };
      Giveaway: {
        /** A link may lack it; the screen then leads to the shop. */
        giveawayId?: number;
        abVariant?: string;
        /** As links spell it. */
        ab_variant?: string;
        /** Ask again whether the shopper has entered, each time the app comes back to the front. */
        forceReload?: boolean;
      };

      // In `Account`
      EducationView: undefined;
    }
  }
}

export const routes = [
  {
    name: 'AppOfferExplorePage',
    in: ['EarnTab'],
    load: () => import('./explore/AppOfferExplorePage').then((module) => module.AppOfferExplorePage),
    title: 'appOfferExplorePage.title',
    path: 'earn/games',
    options: { ...ownHeader, presentation: 'modal' },
  },
  {
    name: 'AdjoeDetails',
    in: ['EarnTab'],
    load: () => import('./details/AdjoeDetails').then((module) => module.AdjoeDetails),
    title: 'adjoeDetails.title',
    options: ownHeader,
  },
  {
    name: 'Giveaway',
    // In the shop where there is no earn tab.
    in: ['EarnTab', 'Shop'],
    load: () => import('../giveaways/GiveawayScreen').then((module) => module.GiveawayScreen),
    title: 'giveaway.pageTitle',
    path: 'giveaways/:giveawayId',
    query: ['ab_variant'],
  },
  {
    name: 'EducationView',
    in: ['Account'],
    load: () => import('../education/EducationView').then((module) => module.EducationView),
    title: 'educationView.title',
    path: 'account/lessons',
    options: ownHeader,
  },
] satisfies RouteRow[];
