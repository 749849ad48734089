import core from './texts/en.json';
import components from '@/components/texts/en.json';
import navigation from '@/navigation/texts/en.json';
import auth from '@/features/auth/texts/en.json';
import browser from '@/features/browser/texts/en.json';
import education from '@/features/earn/education/texts/en.json';
import games from '@/features/earn/games/texts/en.json';
import giveaways from '@/features/earn/giveaways/texts/en.json';
import offersMap from '@/features/earn/map/texts/en.json';
import offerDetails from '@/features/earn/offerDetails/texts/en.json';
import earn from '@/features/earn/texts/en.json';
import giftCards from '@/features/giftCards/texts/en.json';
import inStore from '@/features/inStore/texts/en.json';
import login from '@/features/login/texts/en.json';
import loyalty from '@/features/loyalty/texts/en.json';
import menu from '@/features/menu/texts/en.json';
import notifications from '@/features/notifications/texts/en.json';
import onDemand from '@/features/onDemand/texts/en.json';
import orderManagementV2 from '@/features/orderManagementV2/texts/en.json';
import p2p from '@/features/p2p/texts/en.json';
import paymentMethodManagement from '@/features/paymentMethodManagement/texts/en.json';
import paymentStreakManagement from '@/features/paymentStreakManagement/texts/en.json';
import purchaseRequestCheckout from '@/features/purchaseRequestCheckout/texts/en.json';
import spendingPowerManagement from '@/features/spendingPowerManagement/texts/en.json';
import splash from '@/features/splash/texts/en.json';
import products from '@/features/storeDirectory/products/texts/en.json';
import search from '@/features/storeDirectory/search/texts/en.json';
import storeDirectory from '@/features/storeDirectory/texts/en.json';
import support from '@/features/support/texts/en.json';
import userReferral from '@/features/userReferral/texts/en.json';
import virtualCardManagement from '@/features/virtualCardManagement/texts/en.json';
import vorplaPremium from '@/features/vorplaPremium/texts/en.json';
import vorplaSpend from '@/features/vorplaSpend/texts/en.json';
import vorplaUp from '@/features/vorplaUp/texts/en.json';
import wishlist from '@/features/wishlist/texts/en.json';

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
