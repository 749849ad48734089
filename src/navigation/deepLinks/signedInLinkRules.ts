/*
 * Turns a link into navigation steps for someone inside the signed-in part of the app, guests
 * included. Each rule gets the link and a snapshot of what is known, and returns steps as plain
 * data, so nothing is navigated here. A rule returns undefined when the link isn't its own or when
 * data it needs is missing; an outcome without steps instead uses the link up. Screens of the
 * account, shop and products are addressed through the context, because their tabs can move. The
 * exported list fixes the order in which the rules' steps come.
 */
import { ConfigMap } from '@/core/config/configMap';
import type { TextKey } from '@/core/i18n/i18n';
import {
  checkIfUserIsCAPremium,
  checkIfUserIsInLumivoWithServiceFee,
  checkIfUserIsInVorplaLumivo,
  checkIfUserIsOrbix,
  checkIfUserIsPremium,
  type Cohorts,
} from '@/core/flags/cohortRules';
import type { PlainRouteName, RouteName, RouteParams } from '../routes/types';
import {
  appDeepLinkToAppCode,
  parseGiftCardFlow,
  parseGiveawayDeepLink,
  parseMerchantUUIDForPR,
  parsePurchaseAmountInCents,
  parseRescheduleURL,
  purchaseAmountUrlOpensCheckout,
  storeDeepLinkToStoreTypeCode,
} from './deepLinkHelpers';
import { linking } from '../linking';
import { addressOf, carries, DeepLinkedStoreAppTypes, DeepLinkedStoreTypes } from '../routes/deepLinkURL';
import { canDeepLink, canHandleUniversalLink } from '../routes/linkRules';

/** What the rules know of the shopper and of the data that has arrived. */
export type LinkContext = {
  /**
   * Empty counts as not loaded yet, so links to categories and the landing page wait.
   */
  categories: { code: string; name: string }[];
  /**
   * Read through the checks of `cohortRules`, whose result is used as a pair: first whether the
   * shopper is a member, then whether they may join.
   */
  cohorts: Cohorts;
  /**
   * While false, premium links and the in-app-only links of the landing page wait instead of being
   * used up.
   */
  isPremiumOffered: boolean;
  hasPremiumPlan: boolean;
  hasLumivoPlan: boolean;
  /**
   * Lets shoppers without a premium cohort see the in-app list, under a title that doesn't mention
   * premium.
   */
  hasExclusiveStores: boolean;
  /**
   * Both kinds are treated alike: no waiting for cohorts, and pages that need a full account send
   * them to sign in.
   */
  isGuestOrSimpleSignup: boolean;
  /**
   * Decides whether product screens are reached under `ProductsTab` or under `Shop`. The wrong one
   * would give a path that the navigator doesn't have.
   */
  isProductsTabInBar: boolean;
  isAccountTabMoved: boolean;
  /** Missing until the flags have decided. */
  hasEarnTab?: boolean;
  /**
   * Must be true before most rules that lead into the shop, plans or earn pages act.
   */
  isShopReady: boolean;
  /**
   * Until this is true, missing cohorts say nothing about a full account, so plan rules wait
   * rather than offer a member the waitlist.
   */
  areCohortsSettled: boolean;
  /** The card's plans are loaded, and instalments come first. */
  paysInFour?: boolean;
};

/** Routes from the signed-in stack inwards, the last of which is the screen, and its parameters. */
type Place =
  | {
      /**
       * Builds one variant per route name, which ties `params` to the last route of the path. A
       * path ending in `OrderDetails`, for example, accepts only parameters of `OrderDetails`.
       */
      [Name in RouteName]: { path: [...RouteName[], Name]; params?: Partial<RouteParams[Name]> };
    }[RouteName]
  | { path: [...RouteName[], PlainRouteName]; params?: undefined };

/**
 * One thing to do for a link. Steps are meant in the order of the array, as with a store, where
 * the shop comes first and `openStore` after it.
 */
export type LinkStep =
  | (Place & {
      kind: 'open';
      /** The text that becomes the parameter `name`. */
      titleKey?: TextKey;
      /** Above the first screens of its stacks, so that there is a way back. */
      isAboveRoot?: boolean;
      /** Waits until what was opened before it has settled. */
      isLater?: boolean;
    })
  | { kind: 'askForAmount'; amount?: number; openCheckout: boolean; merchantUUID?: string }
  | { kind: 'openStore'; store: string; isGCFlow: boolean }
  | { kind: 'openAddress'; path: string }
  | { kind: 'openAppSettings' }
  | { kind: 'logJoinPremium' };

/** Without an outcome a rule doesn't act now, and the link waits. */
export type LinkOutcome = { steps: LinkStep[]; isConsumed: boolean };
/**
 * Undefined must be kept apart from `follow()`: the first leaves the link waiting, the second ends
 * it with nothing to show.
 */
type LinkRule = (link: string, context: LinkContext) => LinkOutcome | undefined;

/**
 * The usual result of a rule that is done with the link. Called without steps, it drops the link
 * quietly, as for a category that doesn't exist.
 */
const follow = (...steps: LinkStep[]): LinkOutcome => ({ steps, isConsumed: true });

/**
 * Caller's values come last and win over the defaults: `{ code: '1' }` gives code 1 and still
 * clears the store type and search text. Without a title no `titleKey` is set, which categories
 * rely on because they pass their own `name`.
 */
const storesSearch = (params: Partial<RouteParams['StoresSearch']>, title?: string): LinkStep => ({
  kind: 'open',
  path: ['Protected', 'Shop', 'StoresSearch'],
  // The screen may be open on another list, whose parameters it would keep.
  params: {
    code: '0',
    isSearching: false,
    storeType: undefined,
    initialStoreSearchValue: undefined,
    ...params,
  },
  isAboveRoot: true,
  ...(title && { titleKey: title as TextKey }),
});

/** Links without a mark may still name a screen by its path. */
const addressLinks: LinkRule = (link) => {
  // A link with a mark is left to the other rules, even if the navigator knows its path. Otherwise
  // it would be opened twice, once by address and once by its own rule.
  if (canHandleUniversalLink(link) || !canDeepLink(link, linking)) return undefined;
  const { pathname, search } = addressOf(link);
  return follow({ kind: 'openAddress', path: pathname + search });
};

/**
 * The start of every path into the account. `Privacy`, for example, is reached by `Protected,
 * Account, Privacy`, or by `Account, Privacy` once the tab has moved.
 */
const wayToAccount = ({ isAccountTabMoved }: LinkContext): RouteName[] =>
  isAccountTabMoved ? ['Account'] : ['Protected', 'Account'];

/** Links of the app's landing page. */
const appLinks: LinkRule = (link, { categories, cohorts, hasExclusiveStores, isPremiumOffered }) => {
  // Waits for categories whichever page is meant, so even the link to the store locations isn't
  // followed before they arrive.
  if (!categories.length || !carries(link, 'appLink')) return undefined;
  switch (appDeepLinkToAppCode(link)) {
    case DeepLinkedStoreAppTypes.favorites:
      return follow(
        storesSearch({ favoritesOnly: true, storeType: 'favorite' }, 'storeDirectory.favoritesHeaderText'),
      );
    case DeepLinkedStoreAppTypes.dealsofTheWeek:
      return follow(
        storesSearch(
          { favoritesOnly: false, storeType: 'deals_of_the_week' },
          'storeDirectory.dealsofTheWeek',
        ),
      );
    case DeepLinkedStoreAppTypes.discoverBrands:
      return follow(storesSearch({ code: '1' }, 'stores.allStores'));
    case DeepLinkedStoreAppTypes.longTermLending:
      return follow(storesSearch({ storeType: 'long_term_lending' }, 'storeDirectory.payMonthly'));
    case DeepLinkedStoreAppTypes.inStore:
      return follow({ kind: 'open', path: ['Protected', 'VorplaCard', 'TabStack', 'Locations'] });
    case DeepLinkedStoreAppTypes.inAppOnly:
    case DeepLinkedStoreAppTypes.inAppExclusive: {
      // Waiting keeps the link for the moment when premium turns out to be offered.
      if (!isPremiumOffered) return undefined;
      // Members and those who may join get the same list and title, so either value of the pair is
      // enough.
      if (checkIfUserIsPremium(cohorts).some(Boolean)) {
        return follow(storesSearch({ storeType: 'inappexclusive' }, 'storeDirectory.PremiumBrands'));
      }
      // Without exclusive stores the list would have nothing for this shopper, so the link is used
      // up without a step.
      return hasExclusiveStores
        ? follow(storesSearch({ storeType: 'inappexclusive' }, 'storeDirectory.inAppExclusive'))
        : follow();
    }
    case DeepLinkedStoreAppTypes.openDeviceSettings:
      return follow({ kind: 'openAppSettings' });
    // Codes of other rules end up here too. `vcSettings`, for one, is opened by `cardLinks`, and
    // using the link up here would say it was done before that rule had its turn.
    default:
      return undefined;
  }
};

const productLinks: LinkRule = (link, context) => {
  // Guests needn't wait for cohorts, which don't decide anything for them here.
  const isReady = context.isShopReady && (context.areCohortsSettled || context.isGuestOrSimpleSignup);
  if (!carries(link, 'productsLink') || !isReady) return undefined;
  const tab = context.isProductsTabInBar ? 'ProductsTab' : 'Shop';
  // Takes the last part of the path after removing one closing slash: `/products/77/` gives `77`,
  // and `/products/` gives `products`, which the check below reads as no product. Query and
  // fragment aren't in the pathname.
  const productId = addressOf(link).pathname.replace(/\/$/, '').split('/').pop();
  // The tuple type keeps the last entry as the literal `ProductsSearch`. As a plain array of route
  // names it wouldn't fit `Place`, which checks the parameters by that entry.
  const search: [RouteName, RouteName, 'ProductsSearch'] = ['Protected', tab, 'ProductsSearch'];
  // The screen may be open on a collection, which it would keep.
  const all = { collectionID: undefined, collectionSlug: undefined };
  if (!productId || productId === 'products')
    return follow({ kind: 'open', path: search, params: all, isAboveRoot: true });
  // The list opens first and the product over it on the same tab. `isLater` holds the product back
  // until the list has settled.
  return follow(
    {
      kind: 'open',
      path: search,
      params: { ...all, isInitial: true, hideBackButton: true, showNameIcon: true },
      isAboveRoot: true,
    },
    { kind: 'open', path: ['Protected', tab, 'ProductMultiStores'], params: { productId }, isLater: true },
  );
};

/** One collection by its slug; without one, the products with all collections. */
const collectionLinks: LinkRule = (link, { isShopReady, isProductsTabInBar }) => {
  // A link with both marks belongs to `productLinks`; acting here as well would open the search
  // screen a second time, on top of the product.
  if (!isShopReady || !carries(link, 'collectionsLink') || carries(link, 'productsLink')) return undefined;
  // `/collections/cozy-home` splits into an empty part, `collections` and `cozy-home`, so the slug
  // is at index 2. A missing or empty slug becomes undefined, which clears a collection the screen
  // may still hold.
  return follow({
    kind: 'open',
    path: ['Protected', isProductsTabInBar ? 'ProductsTab' : 'Shop', 'ProductsSearch'],
    params: { collectionID: undefined, collectionSlug: new URL(link).pathname.split('/')[2] || undefined },
    isAboveRoot: true,
  });
};

/** One store by its page on the shop's site, and the top brands, which stand on the shop's first screen. */
const storeLinks: LinkRule = (link, { isShopReady }) => {
  const isStore = carries(link, 'storeLink');
  if (!isShopReady || (!isStore && !carries(link, 'topBrands'))) return undefined;
  // Only the top brands ask the screen to scroll. For a store the same screen is merely what lies
  // beneath.
  const shop: LinkStep = {
    kind: 'open',
    path: ['Protected', 'Shop', 'StoreDirectory'],
    params: { scrollUp: !isStore },
  };
  // `/stores/juniper-skin` gives `juniper-skin`. For top brands this is false, and for `/stores/`
  // it is an empty text; both end with the shop alone.
  const store = isStore && new URL(link).pathname.split('/')[2];
  if (!store) return follow(shop);
  // The name is decoded because the pathname keeps escapes: `a%26b` becomes `a&b`.
  return follow(shop, {
    kind: 'openStore',
    store: decodeURIComponent(store),
    isGCFlow: parseGiftCardFlow(link),
  });
};

/**
 * Links with these marks have rules of their own. The category rule must step aside, since it uses
 * up any code it doesn't know and would end a link that, say, `productLinks` is still waiting to
 * open.
 */
const NO_CATEGORY = [
  'spendingPower',
  'productsLink',
  'collectionsLink',
  'inAppExclusive',
  'storeLink',
  'cashbackLink',
] as const;

const storeCategoryLinks: LinkRule = (link, { categories }) => {
  if (!categories.length || !carries(link, 'storeCategoryLink')) return undefined;
  if (NO_CATEGORY.some((mark) => carries(link, mark))) return undefined;
  // Two codes stand for lists that aren't categories and are handled first; the rest are looked up
  // among the loaded categories.
  const code = storeDeepLinkToStoreTypeCode(link);
  if (code === DeepLinkedStoreTypes.featured) {
    return follow(
      storesSearch({ featuredOnly: true, storeType: 'featured' }, 'storeDirectory.featuredHeaderText'),
    );
  }
  if (code === DeepLinkedStoreTypes.deals) {
    return follow(storesSearch({ offersOnly: true, storeType: 'deal' }, 'storeDirectory.dealsHeaderText'));
  }
  const category = categories.find((entry) => entry.code === code);
  // With a category `{ code: '2', name: 'Women' }`, code 2 opens the search named Women. An
  // unknown code won't become known by waiting, so the link is used up.
  return category ? follow(storesSearch({ name: category.name, code: category.code })) : follow();
};

/**
 * Opens one level deeper than other shop pages, inside `CashbackStack`, and keeps a way back to
 * the screens before it.
 */
const cashbackLinks: LinkRule = (link, { isShopReady }) =>
  isShopReady && carries(link, 'cashbackLink')
    ? follow({
        kind: 'open',
        path: ['Protected', 'Shop', 'CashbackStack', 'CashbackOffers'],
        isAboveRoot: true,
      })
    : undefined;

/**
 * Runs in two stages for a guest: the card opens now and the link is kept, then the amount is
 * asked for when a later context has a full account.
 */
const purchaseRequestLinks: LinkRule = (link, context) => {
  if (!carries(link, 'purchaseRequest')) return undefined;
  const card: LinkStep = {
    kind: 'open',
    path: ['Protected', 'VorplaCard', 'TabStack', 'VirtualCard', 'CardRoot'],
  };
  // The amount is asked for once they have an account.
  if (context.isGuestOrSimpleSignup) return { steps: [card], isConsumed: false };
  // `paysInFour` may be missing or false, and both wait. Asking earlier could put the question
  // before a card that can't answer it yet.
  if (!context.isShopReady || !context.areCohortsSettled || !context.paysInFour) return undefined;
  // The card must come before the question. An amount that can't be read turns from null into
  // undefined, and the question is still asked, without a suggestion.
  return follow(card, {
    kind: 'askForAmount',
    amount: parsePurchaseAmountInCents(link) ?? undefined,
    openCheckout: purchaseAmountUrlOpensCheckout(link),
    merchantUUID: parseMerchantUUIDForPR(link),
  });
};

/**
 * The list is the same for everyone; membership only chooses the title, or whether it opens at
 * all. The checks run from the most specific to the most general.
 */
const inAppExclusiveLinks: LinkRule = (link, context) => {
  const { cohorts, isGuestOrSimpleSignup, isShopReady } = context;
  if (!isShopReady || !carries(link, 'inAppExclusive')) return undefined;
  if (!context.isPremiumOffered || !context.hasPremiumPlan) return undefined;
  const [isPremiumMember, isPremiumPreview] = checkIfUserIsPremium(cohorts);
  const [isLumivoMember, isLumivoPreview] = checkIfUserIsInVorplaLumivo(cohorts);
  const open = (title: string) => follow(storesSearch({ storeType: 'inappexclusive' }, title));
  // Only those who have Lumivo without premium get this title. Someone with both falls through to
  // the premium one.
  if (isLumivoMember && !isPremiumMember) return open('storeDirectory.topLumivoPicks');
  if (isPremiumMember || isPremiumPreview) return open('storeDirectory.PremiumBrands');
  if (isGuestOrSimpleSignup || context.hasExclusiveStores) return open('storeDirectory.inAppExclusive');
  // Those who may join Lumivo have no list to see, so their link ends here. For others it waits,
  // since exclusive stores may still arrive.
  return isLumivoPreview ? follow() : undefined;
};

/**
 * The waitlist serves both plans, and `toggle` says which one the link was about.
 */
const waitlist = (toggle: 'premium' | 'lumivo'): LinkStep => ({
  kind: 'open',
  path: ['SubscriptionWaitlistV2'],
  params: { toggle },
});
/**
 * Takes plain routes only, so these screens never need parameters from a rule.
 */
const plans = (screen: PlainRouteName): LinkStep => ({ kind: 'open', path: ['VorplaPremium', screen] });
/** Guests have no cohorts that would choose a plan for them. */
const allPlans = plans('PremiumAndLumivoOnboardingPageV2');

/**
 * Chooses between joining, a held plan and the waitlist. The order of the checks is the rule
 * itself: an offer to join comes before membership, and guests are answered before cohorts are
 * awaited.
 */
const premiumLinks: LinkRule = (link, context) => {
  const { cohorts, hasPremiumPlan, isPremiumOffered } = context;
  if (!isPremiumOffered || !hasPremiumPlan || !carries(link, 'vorplaPremium')) {
    return undefined;
  }
  const isSupport = carries(link, 'premiumSupport');
  // A premium link that is neither for support, joining nor the account, such as
  // `/customer/premium`, is used up without a step.
  if (!isSupport && !carries(link, 'premiumOnboarding') && !carries(link, 'premiumAccount')) return follow();
  if (!context.isShopReady) return undefined;
  if (context.isGuestOrSimpleSignup) return follow(allPlans);
  if (!context.areCohortsSettled) return undefined;

  const [isMember, isPreview] = checkIfUserIsPremium(cohorts);
  const [isLumivoMember, isLumivoPreview] = checkIfUserIsInVorplaLumivo(cohorts);
  const [isCanadianMember, isCanadianPreview] = checkIfUserIsCAPremium(cohorts);
  // Must come before the next check, which is also true for someone with both offers and would
  // show them a single plan.
  if (isPreview && isLumivoPreview) return follow(plans('PremiumAndLumivoOnboardingPageV2'));
  // One offer is enough, the Canadian one included. The log step goes first, ahead of the screen
  // it belongs to.
  if (isPreview || isLumivoPreview || isCanadianPreview) {
    return follow({ kind: 'logJoinPremium' }, plans('VorplaPremiumOnboardingModalV2'));
  }
  // A Lumivo member who follows a premium link sees the plan they hold, not the premium waitlist.
  if (isLumivoMember) return follow(plans('VorplaLumivoAccountPage'));
  if (!isMember && !isCanadianMember) return follow(waitlist('premium'));
  // Only premium members of either country get this far. `contactSupport` is passed as false too,
  // so that a screen already open for support doesn't keep it.
  return follow({
    kind: 'open',
    path: [...wayToAccount(context), 'VorplaPremiumAccountPage'],
    params: { contactSupport: isSupport },
    isAboveRoot: true,
  });
};

/**
 * One mark is enough: unlike premium, the Lumivo links don't lead to different places by their
 * wording, only by the shopper's cohorts.
 */
const LUMIVO_MARKS = ['vorplaLumivo', 'vorplaLumivoOnboarding', 'vorplaLumivosAccount'] as const;

const lumivoLinks: LinkRule = (link, context) => {
  const { areCohortsSettled, cohorts, hasLumivoPlan, isGuestOrSimpleSignup, isShopReady } = context;
  if (!LUMIVO_MARKS.some((mark) => carries(link, mark))) return undefined;
  if (!hasLumivoPlan || !isShopReady) return undefined;
  // Stands before the wait for cohorts, so a guest sees the plans even while `areCohortsSettled`
  // is false.
  if (isGuestOrSimpleSignup) return follow(allPlans);
  if (!areCohortsSettled) return undefined;
  const [isMember, isPreview] = checkIfUserIsInVorplaLumivo(cohorts);
  const [, isPremiumPreview] = checkIfUserIsPremium(cohorts);
  // An offer counts before membership. With a premium offer as well, the page that shows both
  // plans is used.
  if (isPreview) {
    return follow(
      plans(isPremiumPreview ? 'PremiumAndLumivoOnboardingPageV2' : 'VorplaLumivoOnboardingPageV2'),
    );
  }
  return follow(isMember ? plans('VorplaLumivoAccountPage') : waitlist('lumivo'));
};

/**
 * Finds the account page of the plan held, or undefined. Only the first value of each pair is
 * read, so an offer to join doesn't count as a plan. Someone with several plans gets the first
 * match: Lumivo, then premium, then Orbix.
 */
function heldPlanScreen(cohorts: Cohorts): PlainRouteName | undefined {
  if (checkIfUserIsInVorplaLumivo(cohorts)[0] || checkIfUserIsInLumivoWithServiceFee(cohorts)[0]) {
    return 'VorplaLumivoAccountPage';
  }
  if (checkIfUserIsPremium(cohorts)[0] || checkIfUserIsCAPremium(cohorts)[0])
    return 'VorplaPremiumAccountPage';
  return checkIfUserIsOrbix(cohorts)[0] ? 'OrbixAccountPage' : undefined;
}

/** Links that name no plan: one is for joining, the other for the plan that is held. Each falls back on the other. */
const anyPlanLinks: LinkRule = (link, { areCohortsSettled, cohorts, isGuestOrSimpleSignup, isShopReady }) => {
  // A link with both marks is treated as one for the account.
  const isAccount = carries(link, 'vorplaSubscriptionsAccount');
  if (!isAccount && !carries(link, 'vorplaSubscriptionsOnboarding')) return undefined;
  if (!isShopReady || !(areCohortsSettled || isGuestOrSimpleSignup)) return undefined;
  // True for guests and for anyone with at least one offer, which is the second value of each
  // pair.
  const mayJoin =
    isGuestOrSimpleSignup ||
    [checkIfUserIsPremium, checkIfUserIsCAPremium, checkIfUserIsInVorplaLumivo].some(
      (check) => check(cohorts)[1],
    );
  const held = heldPlanScreen(cohorts);
  // Someone with a plan and an offer gets the plan from an account link and the offers from a
  // sign-up link. With a plan and no offer, both links show the plan.
  if (held && (isAccount || !mayJoin)) return follow(plans(held));
  // Reached with no plan to show, or with a sign-up link and an offer. Without an offer the
  // waitlist is what remains.
  return follow(mayJoin ? allPlans : waitlist('lumivo'));
};

const earnLinks: LinkRule = (link, context) => {
  const { isShopReady, hasEarnTab } = context;
  const isMap = carries(link, 'earnMapOffers');
  // Undefined and false differ here: undefined means the flags haven't decided and the link waits,
  // false sends it to the account's earn page.
  if (!isShopReady || hasEarnTab === undefined || !(isMap || carries(link, 'earnTab'))) return undefined;
  // Without the tab, map links and plain earn links share one page.
  if (!hasEarnTab) {
    return follow({
      kind: 'open',
      path: [...wayToAccount(context), 'VorplaSpend', 'EarnVorplaSpend'],
      isAboveRoot: true,
    });
  }
  // The map is checked before the plain page, which would otherwise hide it.
  if (isMap) {
    return follow({
      kind: 'open',
      path: ['Protected', 'EarnTab', 'MapOffers'],
      params: { selectedCategoryFilters: [] },
      // The page below it loads the offers.
      isAboveRoot: true,
    });
  }
  return follow({ kind: 'open', path: ['Protected', 'EarnTab', 'EarnPage'] });
};

/** Entering ends with a click in an e-mail, so the page asks anew whenever the shopper is back. */
const giveawayLinks: LinkRule = (link, { hasEarnTab }) =>
  hasEarnTab !== undefined && (carries(link, 'giveaways') || carries(link, 'giveawayVerified'))
    ? follow({
        kind: 'open',
        path: ['Protected', hasEarnTab ? 'EarnTab' : 'Shop', 'Giveaway'],
        params: { ...parseGiveawayDeepLink(link), forceReload: true },
        isAboveRoot: true,
      })
    : undefined;

/**
 * Needs nothing that has to load, so it acts at once, for guests too.
 */
const lessonLinks: LinkRule = (link, context) =>
  carries(link, 'tallyra')
    ? follow({ kind: 'open', path: [...wayToAccount(context), 'EducationView'], isAboveRoot: true })
    : undefined;

/**
 * Goes from the most exact link to the most general: a payment to move, then one order, then the
 * list that also serves payment links.
 */
const orderLinks: LinkRule = (link) => {
  if (carries(link, 'reschedule')) {
    const { orderID, paymentID } = parseRescheduleURL(addressOf(link));
    const params = { orderUUID: orderID, paymentUUID: paymentID };
    // Without an order there is nothing to reschedule, so the shopper gets the list to choose
    // from.
    if (!orderID) return follow({ kind: 'open', path: ['Protected', 'Orders', 'OrdersList'] });
    return follow({
      kind: 'open',
      path: ['Protected', 'Orders', 'PaymentReschedule'],
      params,
      isAboveRoot: true,
    });
  }
  if (carries(link, 'orders')) {
    // `/customer/orders/o%2D1?from=mail` yields `o%2D1`, decoded below to `o-1`.
    // `/customer/orders` doesn't match, the empty array leaves `orderUUID` undefined, and the list
    // opens.
    const [, orderUUID] = /customer\/orders\/([^/]+)/i.exec(addressOf(link).pathname) ?? [];
    if (orderUUID) {
      return follow({
        kind: 'open',
        path: ['Protected', 'Orders', 'OrderDetails'],
        params: { orderUUID: decodeURIComponent(orderUUID) },
        isAboveRoot: true,
      });
    }
  }
  return carries(link, 'orders') || carries(link, 'payments')
    ? follow({ kind: 'open', path: ['Protected', 'Orders', 'OrdersList'] })
    : undefined;
};

/** Only a full account has the place: the link waits for it, where the shopper can sign in. */
const signInFirst = (context: LinkContext): LinkOutcome => ({
  steps: [{ kind: 'open', path: [...wayToAccount(context), 'Menu'] }],
  isConsumed: false,
});

/**
 * The first mark that fits decides. Pages that need a full account go through `signInFirst` for
 * guests, which keeps the link; the others open for everyone.
 */
const accountLinks: LinkRule = (link, context) => {
  const { isGuestOrSimpleSignup } = context;
  const account = (screen: PlainRouteName) =>
    follow({ kind: 'open', path: [...wayToAccount(context), screen], isAboveRoot: true });
  // Opens the same screen as `paymentMethods`, with a parameter more. Checked first, so a link
  // carrying both marks keeps that parameter.
  if (carries(link, 'addPaymentMethodPopup')) {
    return isGuestOrSimpleSignup
      ? signInFirst(context)
      : follow({
          kind: 'open',
          path: [...wayToAccount(context), 'PaymentMethods'],
          params: { openSetupDownPayments: true },
          isAboveRoot: true,
        });
  }
  if (carries(link, 'vorplaBalance'))
    return isGuestOrSimpleSignup ? signInFirst(context) : account('VorplaBalance');
  if (carries(link, 'paymentMethods')) {
    return isGuestOrSimpleSignup ? signInFirst(context) : account('PaymentMethods');
  }
  // The only page here that lies outside the account, so it doesn't use `wayToAccount`.
  if (carries(link, 'ssnVerification')) {
    return isGuestOrSimpleSignup
      ? signInFirst(context)
      : follow({ kind: 'open', path: ['VorplaUp', 'VerifySSN'] });
  }
  if (carries(link, 'userReferralLink')) return account('UserReferral');
  if (carries(link, 'trackingSettings')) {
    // In Canada the screen opens for guests as well, without signing in first.
    if (ConfigMap.isUserCA()) return account('TrackingSettings');
    // In the US the choice is an account's opt-out.
    return isGuestOrSimpleSignup ? signInFirst(context) : account('Privacy');
  }
  if (carries(link, 'security')) return account('Security');
  // Whoever is signed in has done what these links are for.
  return carries(link, 'login') || carries(link, 'signup') ? follow() : undefined;
};

const rewardLinks: LinkRule = (link, context) => {
  const { isGuestOrSimpleSignup } = context;
  // Must precede the check for `paymentStreak`, whose words are also part of a link such as
  // `/customer/payment-streak/benefits`.
  if (carries(link, 'paymentStreakBenefits')) {
    return follow({ kind: 'open', path: ['PaymentStreakStack', 'PaymentStreakCompareView'] });
  }
  if (carries(link, 'paymentStreak')) {
    // Guests get a welcome screen instead of being sent to sign in, and the link is used up either
    // way.
    return follow(
      isGuestOrSimpleSignup
        ? { kind: 'open', path: ['PaymentStreaksWelcome'] }
        : { kind: 'open', path: ['PaymentStreakStack', 'PaymentStreakView'] },
    );
  }
  return carries(link, 'rewards')
    ? follow({ kind: 'open', path: [...wayToAccount(context), 'Rewards'], isAboveRoot: true })
    : undefined;
};

/**
 * Membership needn't be checked here: the membership page offers a button to the intro to whoever hasn't
 * joined, and the intro offers members one to the membership page.
 */
const creditBuildingLinks: LinkRule = (link) => {
  if (carries(link, 'vorplaUpMembership'))
    return follow({ kind: 'open', path: ['VorplaUp', 'VorplaUpMembershipPage'] });
  return carries(link, 'vorplaUpLink')
    ? follow({ kind: 'open', path: ['VorplaUp', 'VorplaUpIntro'] })
    : undefined;
};

const cardLinks: LinkRule = (link) => {
  // The same landing page mark as in `appLinks`, which returns undefined for this code. Here no
  // categories are needed.
  if (carries(link, 'appLink') && appDeepLinkToAppCode(link) === DeepLinkedStoreAppTypes.vcSettings) {
    return follow({ kind: 'open', path: ['Protected', 'VorplaCard', 'VCSettings'], isAboveRoot: true });
  }
  // The path stops at the stack and leaves the choice of screen to it.
  return carries(link, 'virtualCardLink')
    ? follow({ kind: 'open', path: ['Protected', 'VorplaCard', 'TabStack'] })
    : undefined;
};

const spendingPowerLinks: LinkRule = (link, context) => {
  // Store and product links keep to their own rules even if they carry this mark. Otherwise this
  // later step would cover the store or product just opened.
  if (!carries(link, 'spendingPower') || carries(link, 'storeLink') || carries(link, 'productsLink')) {
    return undefined;
  }
  return context.isGuestOrSimpleSignup
    ? signInFirst(context)
    : follow({ kind: 'open', path: ['SpendingPowerStack', 'VorplaSpendingPower'] });
};

const noticeLinks: LinkRule = (link) =>
  carries(link, 'notifications')
    ? follow({ kind: 'open', path: ['Protected', 'Shop', 'NotificationPage'], isAboveRoot: true })
    : undefined;

const giftCardLinks: LinkRule = (link, context) => {
  // Returns before the gift card mall is considered, so a link with both marks opens just this
  // flow.
  if (carries(link, 'nift')) return follow({ kind: 'open', path: ['NiftGiftCard'] });
  return carries(link, 'giftCardMall')
    ? follow({
        kind: 'open',
        path: [...wayToAccount(context), 'WalletGiftCardStack', 'WalletGiftCard'],
        params: { key: 'shop' },
        isAboveRoot: true,
      })
    : undefined;
};

/** In this order, all on the same link: several may act on it, and the last one is what the shopper sees. */
export const signedInLinkRules: LinkRule[] = [
  addressLinks,
  appLinks,
  productLinks,
  collectionLinks,
  storeLinks,
  storeCategoryLinks,
  cashbackLinks,
  cardLinks,
  giftCardLinks,
  purchaseRequestLinks,
  inAppExclusiveLinks,
  premiumLinks,
  lumivoLinks,
  anyPlanLinks,
  earnLinks,
  giveawayLinks,
  lessonLinks,
  orderLinks,
  accountLinks,
  rewardLinks,
  spendingPowerLinks,
  noticeLinks,
  creditBuildingLinks,
];
