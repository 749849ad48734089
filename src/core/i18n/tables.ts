import core from './texts/en.json';
import components from '@/components/texts/en.json';
import navigation from '@/navigation/texts/en.json';
import auth from '@/features/shopper/auth/texts/en.json';
import browser from '@/features/hubs/browser/texts/en.json';
import education from '@/features/rewards/earn/education/texts/en.json';
import games from '@/features/rewards/earn/games/texts/en.json';
import giveaways from '@/features/rewards/earn/giveaways/texts/en.json';
import offersMap from '@/features/rewards/earn/map/texts/en.json';
import offerDetails from '@/features/rewards/earn/offerDetails/texts/en.json';
import earn from '@/features/rewards/earn/texts/en.json';
import giftCards from '@/features/paying/giftCards/texts/en.json';
import inStore from '@/features/paying/inStore/texts/en.json';
import login from '@/features/shopper/login/texts/en.json';
import loyalty from '@/features/rewards/loyalty/texts/en.json';
import menu from '@/features/hubs/menu/texts/en.json';
import notifications from '@/features/hubs/notifications/texts/en.json';
import onDemand from '@/features/paying/onDemand/texts/en.json';
import orderManagementV2 from '@/features/paying/orderManagementV2/texts/en.json';
import p2p from '@/features/hubs/p2p/texts/en.json';
import paymentMethodManagement from '@/features/shopper/paymentMethodManagement/texts/en.json';
import paymentStreakManagement from '@/features/rewards/paymentStreakManagement/texts/en.json';
import purchaseRequestCheckout from '@/features/paying/purchaseRequestCheckout/texts/en.json';
import spendingPowerManagement from '@/features/paying/spendingPowerManagement/texts/en.json';
import splash from '@/features/shopper/splash/texts/en.json';
import products from '@/features/stores/products/texts/en.json';
import search from '@/features/hubs/shop/search/texts/en.json';
import storeDirectory from '@/features/stores/storeDirectory/texts/en.json';
import support from '@/features/shopper/support/texts/en.json';
import userReferral from '@/features/rewards/userReferral/texts/en.json';
import virtualCardManagement from '@/features/paying/virtualCardManagement/texts/en.json';
import vorplaPremium from '@/features/paying/vorplaPremium/texts/en.json';
import vorplaSpend from '@/features/rewards/vorplaSpend/texts/en.json';
import vorplaUp from '@/features/shopper/vorplaUp/texts/en.json';
import wishlist from '@/features/hubs/wishlist/texts/en.json';

import type { FlatTexts } from './nestedTexts';
import { otherLanguages } from './otherLanguages';

/**
 * Every English text of the app. A feature with texts adds one line here, in `spanish.ts` and in `french.ts`, and a key
 * stands in one table only. A table is read when a key isn't in those before it: the first screens' come first.
 */
const english = [
  () => core,
  () => components,
  () => auth,
  () => login,
  () => navigation,
  () => splash,
  () => menu,
  () => orderManagementV2,
  () => paymentMethodManagement,
  () => spendingPowerManagement,
  () => storeDirectory,
  () => virtualCardManagement,
  () => vorplaUp,
  () => browser,
  () => earn,
  () => offersMap,
  () => offerDetails,
  () => games,
  () => giveaways,
  () => education,
  () => giftCards,
  () => inStore,
  () => loyalty,
  () => notifications,
  () => onDemand,
  () => p2p,
  () => paymentStreakManagement,
  () => purchaseRequestCheckout,
  () => products,
  () => search,
  () => support,
  () => userReferral,
  () => vorplaPremium,
  () => vorplaSpend,
  () => wishlist,
] as const;

type KeysOf<Table> = Table extends () => infer Texts ? keyof Texts : never;
export type TextKey = KeysOf<(typeof english)[number]>;

type Table = () => FlatTexts | undefined;

/** Texts by locale tag; none for a language that isn't loaded. The regional ones are partial: "en" has the rest. */
export const textTables: Readonly<Record<string, readonly Table[]>> = {
  ...Object.fromEntries(Object.entries(otherLanguages).map(([tag, table]) => [tag, [table]])),
  en: english,
  'en-CA': [() => require('./regional/en-CA.json')],
  'en-DE': [() => require('./regional/europe.json')],
  'en-FR': [() => require('./regional/europe.json')],
  'en-ES': [() => require('./regional/europe.json')],
  'en-IT': [() => require('./regional/europe.json')],
};
