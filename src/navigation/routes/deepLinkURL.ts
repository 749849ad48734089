import { buildSettings } from '@/core/config/buildSettings';

const domain = buildSettings.SERVICE_DOMAIN || 'vorpla.example';
const mainDomain = `www.${domain}`;
const shopHost = `shop.${domain}`;

/** Marks by which links are recognised: a link carries a mark when it contains the text anywhere. */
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

export const linkToOrder = (orderUUID: string) =>
  `https://${mainDomain}/${DeepLinkURL.orders}/${encodeURIComponent(orderUUID)}`;

export const DeepLinkURLQueryParam = { show_modal: 'show_modal' } as const;

/** Signing in and up are for whoever isn't signed in. A campaign's two marks only count together. */
const NOT_ALWAYS_KEPT: string[] = ['login', 'signup', 'clickid', 'mediaSource'];

const alwaysKept = (Object.keys(DeepLinkURL) as (keyof typeof DeepLinkURL)[]).filter(
  (mark) => !NOT_ALWAYS_KEPT.includes(mark),
);

export const carries = (link: string, mark: keyof typeof DeepLinkURL) => link.includes(DeepLinkURL[mark]);

/** Words like "rewards" also stand in the addresses of other companies. */
export function leadsElsewhere(link: string): boolean {
  const [, host] = /^https?:\/\/([^/?#:]+)/i.exec(link) ?? [];
  return !!host && !`.${host.toLowerCase()}`.endsWith(`.${domain}`);
}

/** Whether a link waits for its screen even while somebody is signed in. Others only reach the signed-out stack. */
export function isAlwaysKept(link: string): boolean {
  return (
    alwaysKept.some((mark) => carries(link, mark)) ||
    (carries(link, 'mediaSource') && carries(link, 'clickid'))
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
