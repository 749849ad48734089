/*
 * Holds the tables in which a text is looked up, by locale tag, and derives the type of the
 * permitted keys from the English ones. Each tag has a list of functions instead of the texts
 * themselves, so a table is touched only when its function is called. English is a list of many
 * small tables; the languages of `otherLanguages` become lists with a single merged table. The
 * regional English tags hold just their own few tables, and the four European ones share one file.
 */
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
import virtualCards from '@/features/paying/virtualCards/texts/en.json';
import signIn from '@/features/shopper/signIn/texts/en.json';
import loyalty from '@/features/rewards/loyalty/texts/en.json';
import account from '@/features/hubs/account/texts/en.json';
import notifications from '@/features/hubs/notifications/texts/en.json';
import amounts from '@/features/paying/amounts/texts/en.json';
import orders from '@/features/paying/orders/texts/en.json';
import p2p from '@/features/hubs/p2p/texts/en.json';
import paymentMethods from '@/features/shopper/paymentMethods/texts/en.json';
import paymentStreaks from '@/features/rewards/paymentStreaks/texts/en.json';
import checkout from '@/features/paying/checkout/texts/en.json';
import spendingPower from '@/features/paying/spendingPower/texts/en.json';
import splash from '@/features/shopper/splash/texts/en.json';
import products from '@/features/stores/products/texts/en.json';
import search from '@/features/hubs/shop/search/texts/en.json';
import storeDirectory from '@/features/stores/storeDirectory/texts/en.json';
import support from '@/features/shopper/support/texts/en.json';
import referrals from '@/features/rewards/referrals/texts/en.json';
import cardTab from '@/features/paying/cardTab/texts/en.json';
import plans from '@/features/paying/plans/texts/en.json';
import spends from '@/features/rewards/spends/texts/en.json';
import creditBuilding from '@/features/shopper/creditBuilding/texts/en.json';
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
  () => signIn,
  () => navigation,
  () => splash,
  () => account,
  () => orders,
  () => paymentMethods,
  () => spendingPower,
  () => storeDirectory,
  () => cardTab,
  () => creditBuilding,
  () => browser,
  () => earn,
  () => offersMap,
  () => offerDetails,
  () => games,
  () => giveaways,
  () => education,
  () => giftCards,
  () => virtualCards,
  () => loyalty,
  () => notifications,
  () => amounts,
  () => p2p,
  () => paymentStreaks,
  () => checkout,
  () => products,
  () => search,
  () => support,
  () => referrals,
  () => plans,
  () => spends,
  () => wishlist,
] as const;

/**
 * The conditional type is applied to each member of the union by itself, so the result is the
 * union of the keys of all tables. A plain `keyof` on a union of tables would leave just the keys
 * that they have in common, which is none when a key stands in one table only.
 */
type KeysOf<Table> = Table extends () => infer Texts ? keyof Texts : never;
/**
 * English alone decides what a key is: one that stands only in a Spanish, French or regional file
 * isn't part of this type. Removing a key from an English file makes the uses typed with it fail
 * to compile.
 */
export type TextKey = KeysOf<(typeof english)[number]>;

/**
 * Undefined is a normal answer: on the web the function of a language gives it until
 * `loadLanguage` has stored the texts. Call the function at each lookup, because an undefined that
 * is kept would hide the language after it has arrived.
 */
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
