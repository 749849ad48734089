/*
 * Builds the promotional content that a shopper sees: content cards for places in the app, and
 * banners or carousels published under a slug. Both take an Audience, whose language picks the
 * texts and pictures from promos and whose country picks the store that a link opens. Cards come
 * from a fixed list of seeds, filtered by membership and country and then filled out. Banners are
 * put together on request. Nothing is stored between calls.
 */
import type { ContentCardInput } from '@/platform/engagement';
import type { CmsBanner, CmsItem } from '@/features/stores/storeDirectory/model/cms/cmsTypes';
import { seedUuid } from '../ids';
import type { ShopperCountry } from '../locales';
import { promoSizes } from '../pages/promoPictures';
import { dueInDays } from '../time';
import { promoPath, promos, type PromoLanguage, type PromoName } from './promos';
import { storeCategories, stores } from './stores';

export type Audience = { language: PromoLanguage; country: ShopperCountry; isMember: boolean };

/**
 * A misspelt category raises no error here, it just gives an empty code.
 */
const codeOf = (category: string) => storeCategories.find(({ name }) => name === category)?.code ?? '';

/** Opens a store of that category at which anybody in the country can shop, as a press on its tile does. */
function storeLink(category: string, country: ShopperCountry): string {
  // Leaves out premium and Lumivo stores, so that the link doesn't depend on what the shopper has
  // signed up for.
  const open = stores.filter(
    (store) =>
      store.countries.includes(country) &&
      store.store_type === 'affiliate' &&
      !store.is_premium &&
      !store.is_lumivo &&
      !store.is_lumivo_preview,
  );
  // Falls back to the first open store when the category has none in this country. With no open
  // store at all, the destructuring throws, so each country needs at least one affiliate store
  // that passes the filter.
  const { merchant_uuid } = open.find((store) => store.categoryCode === codeOf(category)) ?? open[0];
  return `vrpl://shop.vorpla.example/stores/${merchant_uuid}`;
}

/**
 * A seed should have either a link or a category. If both are set, contentCardsFor uses the
 * category and ignores the link.
 */
type CardSeed = {
  location: string;
  promo: PromoName;
  /** A link of the app's own, or the category of the store that it leads to. */
  link?: string;
  category?: string;
  isForMembers?: boolean;
  /** Where what it leads to exists, if not everywhere. */
  country?: ShopperCountry;
  isClassic?: boolean;
  extras?: Record<string, string>;
};

/**
 * The value is text because extras holds strings only.
 */
const turning = { autoscroll: 'true' };

/**
 * The place in this list gives a card its id and its priority. A seed put in the middle changes
 * both for every card after it, while one added at the end leaves the others as they were.
 */
const cardSeeds: CardSeed[] = [
  { location: 'shop_medium_top', promo: 'payInFour', category: 'Fashion', extras: turning },
  { location: 'shop_medium_top', promo: 'weekend', category: 'Sports & Outdoors' },
  {
    location: 'shop_medium_top',
    promo: 'sound',
    category: 'Electronics',
    extras: { dailyDealsContentCard: 'gear' },
  },
  { location: 'shop_medium_top', promo: 'cozy', category: 'Home' },
  { location: 'shop_small_top', promo: 'payEarly', link: 'vrpl://customer/payments', isForMembers: true },
  { location: 'shop_medium_bottom', promo: 'style', category: 'Fashion', extras: turning },
  {
    location: 'shop_medium_bottom',
    promo: 'friend',
    link: 'vrpl://user-referrals',
    isForMembers: true,
    isClassic: true,
  },
  { location: 'shop_small_bottom', promo: 'gadgets', category: 'Electronics' },
  // On a category's list of stores, cards only follow links to screens of the app: others do nothing.
  {
    location: 'shop_category_medium',
    promo: 'weekend',
    link: 'https://shop.vorpla.example/collections/weekend-away',
    extras: { categorycode: codeOf('Sports & Outdoors') },
  },
  {
    location: 'shop_category_small',
    promo: 'sound',
    link: 'https://shop.vorpla.example/collections/sound-and-play',
    extras: { categorycode: codeOf('Electronics') },
  },
  { location: 'vorpla_up_account_medium', promo: 'credit', link: 'vrpl://customer/vorpla-up' },
  { location: 'vorpla_up_membership_small', promo: 'reminders', link: 'vrpl://push-permissions' },
  { location: 'vorpla_spend_medium_top', promo: 'points', link: 'vrpl://rewards', isForMembers: true },
  { location: 'vorpla_spend_medium_top', promo: 'spend', category: 'Fashion', extras: turning },
  { location: 'earn_vorpla_spend_small_top', promo: 'earn', link: 'vrpl://earn' },
  { location: 'spending_power_medium_top', promo: 'limit', link: 'vrpl://customer/payment-methods' },
  { location: 'user_asks_small_top', promo: 'reminders', link: 'vrpl://push-permissions' },
  { location: 'content-cards-orders-page', promo: 'reminders', link: 'vrpl://push-permissions' },
  {
    location: 'collection_medium_top',
    promo: 'sound',
    category: 'Electronics',
    extras: { slug: 'daily-deals' },
  },
  { location: 'premium_medium_top', promo: 'style', category: 'Fashion' },
  { location: 'lumivo_small_top', promo: 'lumivo', link: 'vrpl://your-card' },
  { location: 'earn_medium_top', promo: 'earn', link: 'vrpl://map-offers', country: 'US', extras: turning },
  { location: 'earn_medium_top', promo: 'giveaway', link: 'vrpl://giveaways/1' },
  { location: 'giveaways_medium_top', promo: 'friend', link: 'vrpl://user-referrals', isForMembers: true },
];

/**
 * Cards carry their times in whole seconds, while getTime gives milliseconds.
 */
const secondsIn = (days: number) => Math.floor(new Date(dueInDays(days)).getTime() / 1000);

export const contentCardsFor = ({ language, country, isMember }: Audience): ContentCardInput[] =>
  cardSeeds.flatMap((seed, i) => {
    // An empty array makes flatMap drop the card, but i still counts it. A non-member misses the
    // fifth seed, and the sixth still has priority 6, so a card keeps its id for every audience.
    if (seed.isForMembers && !isMember) return [];
    if (seed.country && seed.country !== country) return [];
    // Not every promo has a third text, so the button defaults to an empty one.
    const [title, cardDescription, button = ''] = promos[seed.promo][language];
    // Any location without "small" in its name gets the medium picture, including
    // content-cards-orders-page, which names no size.
    const pictureSize = seed.location.includes('small') ? 'small' : 'medium';
    // Worked out for every card but spread into the extras of classic ones only.
    const classicLook = {
      background_color: 'FFE6EF',
      title_text_color: '6A1242',
      body_text_color: '6A1242',
      title_font_size: '22',
      body_font_size: '15',
      cta_text: button,
      cta_background_color: '6A1242',
      cta_text_color: 'FFFFFF',
    };
    // In extras the seed's own entries are spread last, so they win over the location, priority
    // and other keys set before them. Spreading false or undefined adds nothing, which is why the
    // conditions can stand inside the object.
    return {
      id: seedUuid(`content card ${i}`),
      type: seed.isClassic ? 'Classic' : 'Captioned',
      title,
      cardDescription,
      image: promoPath(seed.promo, seed.isClassic ? 'square' : pictureSize, language),
      url: seed.category ? storeLink(seed.category, country) : seed.link,
      pinned: false,
      created: secondsIn(-3),
      expiresAt: secondsIn(30),
      clicked: false,
      viewed: false,
      dismissed: false,
      dismissible: false,
      openURLInWebView: false,
      extras: {
        location: seed.location,
        priority: String(i + 1),
        cardName: seed.promo,
        ...(seed.isClassic && classicLook),
        // A deal has one variant a language.
        ...(seed.extras?.dailyDealsContentCard && { dailyDealsContentCardVariant: language }),
        ...seed.extras,
      },
    };
  });

const joinBanners: Record<string, PromoName> = {
  'shop-premium': 'premium',
  'shop-premium-free-trial-3-days': 'trial3',
  'shop-premium-free-trial-7-days': 'trial7',
  'shop-premium-free-trial-14-days': 'trial14',
  'shop-premium-annual-only-pay-in-4': 'premiumYear',
};

/** What is published under a slug. */
export function cmsItemsFor(
  slug: string,
  { language, country }: Audience,
  origin: string,
): CmsItem[] | undefined {
  // The fields in more are spread last and replace the defaults, as the card banner does with its
  // type and countries. The label for screen readers joins the first two texts of the promo and
  // leaves out the button.
  const banner = (name: PromoName, destination: string, more?: Partial<CmsBanner>): CmsBanner => ({
    contentfulContentType: 'appBanner',
    name,
    type: 'link',
    destination,
    image: {
      file: {
        // Addresses of this service come without a scheme.
        url: `//${new URL(origin).host}${promoPath(name, 'medium', language)}`,
        details: { image: promoSizes.medium },
      },
    },
    displayInCountry: ['US', 'CA'],
    height: 'medium',
    accessibilityLabel: promos[name][language].slice(0, 2).join('. '),
    ...more,
  });
  const carousel = (...slides: CmsBanner[]): CmsItem[] => [{ contentfulContentType: 'carousel', slides }];

  // Looks at own keys only: a plain lookup with a slug such as "toString" would find an inherited
  // function and take it for a promo name.
  if (Object.hasOwn(joinBanners, slug)) return [banner(joinBanners[slug], 'VorplaPremiumOnboardingModalV2')];
  switch (slug) {
    case 'shop-view':
      // The card banner is returned for every country and merely marked as meant for the US.
      return carousel(
        banner('sound', storeLink('Electronics', country)),
        banner('card', 'VorplaCard', { type: 'Virtual Card', displayInCountry: ['US'] }),
      );
    case 'premium-member':
      return [banner('perks', 'VorplaPremiumAccountPage')];
    case 'vorpla-premium-modal':
    case 'vorpla-premium-modal-v3':
      return carousel(banner('perks', ''));
    case 'vorpla-app-intro':
      return [banner('payInFour', 'StoreDirectory')];
    default:
      return undefined;
  }
}
