import { buildSettings } from '@/core/config/buildSettings';

const domain = buildSettings.SERVICE_DOMAIN || 'vorpla.example';
const mainDomain = `www.${domain}`;
const shopHost = `shop.${domain}`;

/** Marks by which links are recognised. */
export const DeepLinkURL = {
  virtualCardLink: 'your-card',
  userReferralLink: 'user-referrals',
  storeCategoryLink: shopHost,
  storeLink: `${shopHost}/stores`,
  productsLink: `${shopHost}/products`,
  appLink: `${mainDomain}/app`,
  collectionsLink: `${shopHost}/collections`,
  cashbackLink: `${shopHost}/cashback`,
  vorplaUpLink: 'customer/vorpla-up',
  vorplaPremium: 'customer/premium',
  premiumOnboarding: 'premium/signup',
  premiumAccount: 'premium/me',
  premiumSupport: 'premium/support',
  vorplaSubscriptionsOnboarding: 'subscriptions/signup',
  vorplaSubscriptionsAccount: 'subscriptions/account',
  vorplaLumivo: 'customer/lumivo',
  vorplaLumivoOnboarding: 'lumivo/signup',
  vorplaLumivosAccount: 'lumivo/account',
  vorplaUpMembership: 'vorpla-up/membership',
  paymentStreak: 'customer/payment-streak',
  paymentStreakBenefits: 'customer/payment-streak/benefits',
  addPaymentMethodPopup: 'customer/add-payment-method-popup',
  payments: 'customer/payments',
  nift: 'nift-gift-card',
  thanks: 'thanks-reward',
  attentive: 'attentive',
  notifications: 'customer/notifications',
  security: 'customer/security',
  spendingPower: 'spending-power',
  inAppExclusive: 'inappexclusive',
  topBrands: 'top-brands',
  giftCardMall: 'gift-card-mall',
  rewards: 'rewards',
  reschedule: 'reschedule',
  login: 'customer/login',
  signup: 'customer/signup',
  purchaseRequest: 'purchase-request',
  tallyra: 'tallyra',
  giveaways: 'giveaways',
  giveawayVerified: 'giveaway-opt-in-verified',
  trackingSettings: 'customer/tracking-settings',
  clickid: 'clickid',
  mediaSource: 'media_source',
  vorplaBalance: 'customer/vorpla-balance',
  locationPermissions: 'location-permissions',
  pushPermissions: 'push-permissions',
  earnMapOffers: 'map-offers',
  earnTab: 'earn',
  orders: 'customer/orders',
  paymentMethods: 'customer/payment-methods',
  ssnVerification: 'customer/ssn-verification',
} as const;

type Mark = keyof typeof DeepLinkURL;

export const linkToOrder = (orderUUID: string) =>
  `https://${mainDomain}/${DeepLinkURL.orders}/${encodeURIComponent(orderUUID)}`;

export const DeepLinkURLQueryParam = { show_modal: 'show_modal' } as const;

/** Signing in and up are for whoever isn't signed in. */
const NOT_ALWAYS_KEPT: Mark[] = ['login', 'signup'];

const alwaysKept = (Object.keys(DeepLinkURL) as Mark[]).filter((mark) => !NOT_ALWAYS_KEPT.includes(mark));

/** The app's own links have no host: their path begins with the first word. */
export const addressOf = (link: string) => new URL(link.replace(/^(vrpl:)?\/+/i, `https://${mainDomain}/`));

let lastLink = '';
let lastAddress: URL | undefined;

/** A link of the service or of the app, taken apart; undefined for everybody else's. */
export function ownAddress(link: string): URL | undefined {
  // Dozens of rules ask about the same one, and on a phone a long one takes its time.
  if (link !== lastLink) {
    lastAddress = takeApart(link);
    lastLink = link;
  }
  return lastAddress;
}

function takeApart(link: string): URL | undefined {
  try {
    const address = addressOf(link);
    const isOwn = /^https?:$/.test(address.protocol) && `.${address.hostname}`.endsWith(`.${domain}`);
    return isOwn ? address : undefined;
  } catch {
    return undefined; // Not an address.
  }
}

/**
 * Whether a link of the service's own has the mark in its host and path. Query parameters are ignored, except
 * `type=inappexclusive`, which names a list of stores.
 */
export function carries(link: string, mark: Mark): boolean {
  const address = ownAddress(link);
  if (!address) return false;
  const text: string = DeepLinkURL[mark];
  const place = (address.hostname + address.pathname).toLowerCase();
  if (mark === 'inAppExclusive' && address.searchParams.get('type') === text) return true;
  // Both also stand within other words, and the earn tab's other pages have addresses of their own.
  if (mark === 'earnTab') return /^\/(customer\/)?earn\/?$/i.test(address.pathname);
  if (mark === 'rewards') return place.split('/').includes(text);
  return place.includes(text);
}

/** Whether a link waits for its screen even while somebody is signed in. Others only reach the signed-out stack. */
export function isAlwaysKept(link: string): boolean {
  return (
    alwaysKept.some((mark) => carries(link, mark)) ||
    [DeepLinkURL.mediaSource, DeepLinkURL.clickid].every((name) => link.includes(name))
  );
}

/** Category codes of the directory, by the path of the shop's web site that names them. */
export const DeepLinkedStoreTypes = {
  all: '1',
  women: '2',
  beauty: '4',
  home: '5',
  babyAndKids: '6',
  men: '7',
  pets: '10',
  healthAndWellness: '11',
  electronics: '12',
  sportsAndOutdoors: '34',
  blackOwnedBusinesses: '35',
  shopCanada: '36',
  automotive: '49',
  artsAndCrafts: '55',
  ethicalAndSustainable: '60',
  smallBusinesses: '62',
  artistMerch: '63',
  travelAndEntertainment: '64',
  foodAndBeverage: '65',
  toysAndGames: '66',
  wholesale: '75',
  partnersWithPurpose: '76',
  featured: 'featured',
  deals: 'deals',
} as const;

/** Store lists inside the app that a link can open. */
export const DeepLinkedStoreAppTypes = {
  favorites: 'favorites',
  discoverBrands: 'discoverBrands',
  inAppOnly: 'inAppOnly',
  inStore: 'inStore',
  inAppExclusive: 'inAppExclusive',
  dealsofTheWeek: 'dealsOfTheWeek',
  longTermLending: 'longTermLending',
  vcSettings: 'vcSettings',
  openDeviceSettings: 'openDeviceSettings',
} as const;
