import { type Cohorts, isUserInGiftCardPIF } from '@/core/flags/cohortRules';
import type { WebBrowserParams } from '@/features/hubs/browser/routes';
import type { AppToAppParams } from '@/features/paying/amounts/routes';
import {
  convertStoreToAffiliate,
  convertStoreToGiftCardMerchant,
  storeAddress,
} from '@/features/stores/storeDirectory/model/storeHelpers';
import type { AdPlacementFlags, Store } from '@/features/stores/storeDirectory/model/types';
import { adMarksOf } from '@/features/stores/storeDirectory/model/adClickHelpers';
import {
  checkIfNavigateToAmazon,
  getExternalAppFlowType,
  isStoreEligibleForAppToApp,
} from '@/features/stores/storeDirectory/model/appToAppRules';
import { type OfferedPlans, plansOfferedBy } from './planGateRules';

/** Where a press on a store leads. Every list of stores asks `roadOf`; `useStoreNavigation` goes the road. */

type PlaceRules = {
  /** What the press's event tells besides store, origin and flow. Without it the screen logs its presses itself. */
  logs?: { index?: true; version?: true };
  /** Going on from an offer's page is also logged as a press in the list that led there: in short, or as all others are. */
  logsOfferVisit?: 'short' | 'full';
  /** The browser is told the store's position, for the ad partner. */
  tellsPosition?: true;
  /** The first gift card that is pressed may show the plans' waitlist. */
  offersWaitlist?: true;
  /** "Online" in the gift-card choice still counts as a press on the store's ads. */
  choiceKeepsAds?: true;
  /** Closes what lies over the shop before the gift-card choice opens. */
  returnsToDirectory?: true;
};

export const places = {
  list: { logs: { index: true }, offersWaitlist: true },
  directory: {
    logs: { index: true, version: true },
    tellsPosition: true,
    offersWaitlist: true,
    returnsToDirectory: true,
  },
  priceComparison: { logs: { version: true }, offersWaitlist: true },
  storeSearch: { logs: {}, logsOfferVisit: 'short', tellsPosition: true, choiceKeepsAds: true },
  singleUseSearch: { logs: {}, logsOfferVisit: 'full' },
  productSearch: { choiceKeepsAds: true },
} satisfies Record<string, PlaceRules>;

export type Place = keyof typeof places;
export const rulesOf = (place: Place): PlaceRules => places[place];

export type StorePressOptions = {
  /** For analytics. A press without both logs nothing. */
  location?: string;
  category?: string;
  /** The store's position in its list, from 0. */
  index?: number;
  topBrandsStoresCategoryCode?: string | number;
  /** Opens in the place of the store's front page. */
  productUrl?: string;
  product_store_id?: number;
  /** The kind of list, as the store's tracked links name it: "only_offers", "only_top_brands". */
  affiliateType?: string;
  affiliateCategory?: string;
  /** The shopper has read an offer and chose to shop: no question or card check stands between them and the site. */
  skipIntro?: boolean;
};

export type StorePress = StorePressOptions & { store: Store; place: Place };

export type PressingShopper = {
  cohorts: Cohorts;
  isGuest: boolean;
  isInUS: boolean;
  hasCard: boolean;
  /** Gets a card of its own for each amount. Such a shopper has no lasting one, and none to activate. */
  makesCards: boolean;
  /** The card programme has taken them on, or turned them down. */
  hasCardDecision: boolean;
  hasFirstPaymentMethod: boolean;
  /** Can't join a plan, and hasn't been told of the waitlist yet. */
  isWaitlistDue: boolean;
  isOnDemand: boolean;
  // What is switched on for them
  activatesCardAutomatically: boolean;
  opensStoreApps: boolean;
  opensSitesSignedIn: boolean;
  introducesAmazonCard: boolean;
  hasCurrencyFix: boolean;
};

/**
 * For a press that has waited too long to learn whether the shopper has a card. They are treated as having one, so that
 * the press leads to the store's site and not to the offer of a card.
 */
export const withCard = (shopper: PressingShopper): PressingShopper => ({
  ...shopper,
  hasCard: true,
  hasCardDecision: true,
  hasFirstPaymentMethod: true,
});

export type StoreSheet = 'giftCardChoice' | 'cardSteps' | 'joinPremium' | 'amazonCard' | 'whereToShop';

export type Road = (
  | { to: 'browser'; params: WebBrowserParams }
  | { to: 'signedInSite'; website: string }
  | { to: 'storeApp'; params: AppToAppParams }
  /** `storeApp` is where the new member goes on to. */
  | { to: 'join'; plans: OfferedPlans; storeApp?: AppToAppParams }
  | { to: 'waitlist' | 'cardIntro' | 'cardTab' | 'giftCardInStore' | 'giftCardAsPresent' }
  | { to: 'singleUseCard'; usageType: 'in_store' | '' }
  | { to: 'sheet'; sheet: StoreSheet }
) & {
  /** The partner store is remembered as visited. */
  marksVisit?: boolean;
  /** The shopper's card is issued on the way. */
  activatesCard?: boolean;
};

const sheet = (name: StoreSheet): Road => ({ to: 'sheet', sheet: name });

export const isTopBrand = (press: StorePressOptions) => press.affiliateType === 'only_top_brands';

/** A top brand's press counts for that list's ad alone. */
const noSearchAds = {
  isAMPFeaturedSearchesStore: false,
  isAMPFeaturedSearchesStoreV2: false,
  isAMPSuggestedTextAdsStore: false,
  isAMPSuggestedTextAdsStoreV2: false,
} satisfies AdPlacementFlags;

function visitOf({ store, place, index, productUrl, product_store_id }: StorePress) {
  const ampIndex = rulesOf(place).tellsPosition ? index : undefined;
  return { ...adMarksOf(store), storeId: store.id, productUrl, product_store_id, ampIndex };
}

/** The store's site, whatever its kind. */
export function siteOf(press: StorePress): WebBrowserParams {
  return {
    ...visitOf(press),
    ...(isTopBrand(press) && { ...noSearchAds, isAMPSuggestedProductAdsStore: false }),
    website: storeAddress(press.store, press.affiliateType),
    displayCardButton: press.store.is_vc,
  };
}

export function partnerSiteOf(press: StorePress): WebBrowserParams {
  return {
    ...visitOf(press),
    ...(isTopBrand(press) && press.skipIntro && noSearchAds),
    website: storeAddress(press.store),
    affiliate: convertStoreToAffiliate(press.store),
    affiliateCategory: press.affiliateCategory,
    displayCardButton: true,
  };
}

function giftCardSiteOf(press: StorePress, shopper: PressingShopper, keepsAds: boolean): WebBrowserParams {
  const { store, productUrl } = press;
  return {
    ...(keepsAds ? visitOf(press) : { storeId: store.id, productUrl }),
    website: storeAddress(store),
    giftCardMerchant: convertStoreToGiftCardMerchant(store, shopper.hasCurrencyFix),
    displayCardButton: true,
  };
}

function storeAppOf(press: StorePress): AppToAppParams {
  const { store, productUrl, affiliateCategory } = press;
  const hasTile = !!(store.ad_marketplace_tile || store.ad_marketplace_tile_v2);
  return {
    ...adMarksOf(store),
    ...(isTopBrand(press) && { ...noSearchAds, isAMPFeaturedSearchesStore: hasTile }),
    store,
    storeProductUrl: productUrl,
    isTopBrandStore: isTopBrand(press),
    affiliateCategory,
  };
}

export const flowOf = (store: Store, { cohorts, isOnDemand, opensStoreApps }: PressingShopper) =>
  getExternalAppFlowType(store.name, cohorts, isOnDemand, opensStoreApps);

function giftCardRoad(press: StorePress, shopper: PressingShopper): Road {
  if (rulesOf(press.place).offersWaitlist && shopper.isWaitlistDue) return { to: 'waitlist' };
  return press.productUrl
    ? { to: 'browser', params: giftCardSiteOf(press, shopper, true) }
    : sheet('giftCardChoice');
}

function partnerRoad(press: StorePress, shopper: PressingShopper): Road {
  const { store, skipIntro } = press;
  const needsCard = !skipIntro && !((shopper.hasCard || shopper.makesCards) && shopper.hasFirstPaymentMethod);
  if (needsCard && !shopper.activatesCardAutomatically) {
    return press.productUrl ? { to: 'cardTab' } : sheet('cardSteps');
  }
  const onTheWay = { marksVisit: true, activatesCard: needsCard };
  if (store.is_premium_preview && store.is_deeplink_store) return { ...sheet('joinPremium'), ...onTheWay };
  const introducesCard =
    skipIntro &&
    store.is_premium &&
    shopper.isInUS &&
    shopper.hasCard &&
    checkIfNavigateToAmazon(store.is_deeplink_store, shopper.cohorts, shopper.introducesAmazonCard);
  return {
    ...(introducesCard ? sheet('amazonCard') : { to: 'browser', params: partnerSiteOf(press) }),
    ...onTheWay,
  };
}

function onlineRoad(press: StorePress, shopper: PressingShopper): Road {
  const { store } = press;
  const site: Road = { to: 'browser', params: siteOf(press) };
  if (store.is_vc) {
    const canPay = shopper.makesCards || (shopper.hasCard && shopper.hasCardDecision);
    return canPay ? site : { to: 'cardIntro' };
  }
  // A guest has no account to be signed in to.
  if (!shopper.opensSitesSignedIn || shopper.isGuest || press.productUrl) return site;
  if (press.skipIntro) return { to: 'signedInSite', website: site.params.website };
  return store.supported_in_store && store.supported_online && store.merchant_uuid
    ? sheet('whereToShop')
    : { to: 'signedInSite', website: store.website };
}

/** Whether the road to a store differs for who has the card. */
export const hangsOnCard = (store: Store) => store.store_type === 'affiliate' || !!store.is_vc;

const roadsByType = { giftcard: giftCardRoad, affiliate: partnerRoad, online: onlineRoad };

export function roadOf(press: StorePress, shopper: PressingShopper): Road {
  const { store } = press;
  const plans = plansOfferedBy(store);
  if (plans) {
    const hasApp = shopper.opensStoreApps && isStoreEligibleForAppToApp(store.name);
    return { to: 'join', plans, storeApp: hasApp ? storeAppOf(press) : undefined };
  }
  if (!press.skipIntro && flowOf(store, shopper) === 'app_to_app')
    return { to: 'storeApp', params: storeAppOf(press) };
  return (roadsByType[store.store_type] ?? onlineRoad)(press, shopper);
}

export type GiftCardChoice = 'online' | 'inStore' | 'someoneElse';

export function roadOfGiftCardChoice(
  choice: GiftCardChoice,
  press: StorePress,
  shopper: PressingShopper,
): Road {
  if (choice === 'someoneElse') return { to: 'giftCardAsPresent' };
  if (choice === 'online') {
    return { to: 'browser', params: giftCardSiteOf(press, shopper, !!rulesOf(press.place).choiceKeepsAds) };
  }
  const needsPlan = press.store.is_premium_preview && !isUserInGiftCardPIF(shopper.cohorts);
  return needsPlan ? sheet('joinPremium') : { to: 'giftCardInStore' };
}
