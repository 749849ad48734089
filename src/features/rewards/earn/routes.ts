import type { Store } from '@/features/stores/storeDirectory/model/types';
import { ownHeader } from '@/navigation/routes/routeConstants';
import type { Inside, RouteRow } from '@/navigation/routes/types';
import type { EarnOffer, UserCoordinates, WaysToEarnItem } from './model/types';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      EarnTab: Inside;
      CashbackStack: Inside;

      // In `EarnTab`
      EarnPage: { scrollUp?: boolean } | undefined;
      AllWaysToEarn: { waysToEarn: WaysToEarnItem[]; userId: string };
      AllOffers: undefined;
      /** Category codes; without any, every offer is shown. */
      MapOffers: { selectedCategoryFilters?: string[] } | undefined;
      OfferDetails: { offer: EarnOffer };

      // In `CashbackStack`
      CashbackOffers: undefined;
      AboutCashback: undefined;

      // In `ProtectedMainStack`
      AboutCashbackCarousel: undefined;
      ReceiptScanner: { offer: EarnOffer; userCoordinates: UserCoordinates };
      StoreCashbackBottomSheet: {
        store: Store;
        /** Its button. Whoever opens the sheet opens the store: the way there may need sheets that outlive this one. */
        onShopNow?: () => void;
      };
    }
  }
}

export const routes = [
  {
    name: 'EarnTab',
    in: ['Protected'],
    stack: { first: 'EarnPage', borrows: ['VorplaSpend'] },
    tab: {
      place: 70,
      label: 'navigation.EarnTab',
      icon: 'paid',
      testID: 'earnTab',
      opensFresh: true,
      isShown: ({ showEarn }) => showEarn,
      pressedAgain: (): Inside => ({ screen: 'EarnPage' }),
    },
  },
  {
    name: 'EarnPage',
    in: ['EarnTab'],
    load: () => import('./landing/EarnLandingPage').then((module) => module.EarnLandingPage),
    title: 'navigation.EarnTab',
    path: 'earn',
    options: ownHeader,
  },
  {
    name: 'AllOffers',
    in: ['EarnTab'],
    load: () => import('./landing/AllOffersScreen').then((module) => module.AllOffersScreen),
    title: 'allOffers.title',
    path: 'earn/offers',
    options: ownHeader,
  },
  {
    name: 'AllWaysToEarn',
    in: ['EarnTab'],
    load: () => import('./waysToEarn/AllWaysToEarn').then((module) => module.AllWaysToEarn),
    title: 'allWaysToEarn',
    options: ownHeader,
  },
  {
    name: 'MapOffers',
    in: ['EarnTab'],
    load: () => import('./map/OffersMapScreen').then((module) => module.OffersMapScreen),
    title: 'offersMap.title',
    path: 'earn/map',
    options: ownHeader,
  },
  {
    name: 'OfferDetails',
    in: ['EarnTab'],
    load: () => import('./offerDetails/OfferDetailsScreen').then((module) => module.OfferDetailsScreen),
    title: 'offerDetails.title',
  },
  {
    name: 'ReceiptScanner',
    in: ['ProtectedMainStack'],
    load: () => import('./receipt/ReceiptScannerScreen').then((module) => module.ReceiptScannerScreen),
    title: 'receiptScanner.title',
    options: { ...ownHeader, presentation: 'fullScreenModal' },
  },
  { name: 'CashbackStack', in: ['Shop'], stack: { first: 'CashbackOffers' } },
  {
    name: 'CashbackOffers',
    in: ['CashbackStack'],
    load: () => import('./cashback/CashbackOffersPage').then((module) => module.CashbackOffersPage),
    title: 'cashback.offersTitle',
    path: 'shop/cashback',
    options: ownHeader,
  },
  {
    name: 'AboutCashback',
    in: ['CashbackStack'],
    load: () => import('./cashback/AboutCashbackPage').then((module) => module.AboutCashbackPage),
    title: 'cashback.aboutTitle',
    path: 'shop/cashback/about',
  },
  {
    name: 'AboutCashbackCarousel',
    in: ['ProtectedMainStack'],
    load: () => import('./cashback/AboutCashbackCarousel').then((module) => module.AboutCashbackCarousel),
    title: 'cashback.aboutCashbackCarousel.header',
    options: { ...ownHeader, presentation: 'fullScreenModal' },
  },
  {
    name: 'StoreCashbackBottomSheet',
    in: ['ProtectedMainStack'],
    load: () => import('./cashback/StoreCashbackModal').then((module) => module.StoreCashbackModal),
    options: {
      headerShown: false,
      presentation: 'transparentModal',
      animation: 'none',
      contentStyle: { backgroundColor: 'transparent' },
    },
  },
] satisfies RouteRow[];
