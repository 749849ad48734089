/*
 * Holds the directory of stores, written as short seeds and expanded once, when the module loads,
 * into full records. makeStore works out the fields from the seed or a default, then lays the
 * seed's `change` over the result. A store's place in the list becomes its id, and its name
 * becomes the slug used in its page path, its picture paths and the texts behind its uuids. Moving
 * or renaming a seed therefore changes what it is found by; the spends data looks stores up by
 * name and also takes some by position.
 */
import type { Store, StoreOffer } from '@/features/stores/storeDirectory/model/types';

import { seedUuid } from '../ids';
import type { ShopperCountry } from '../locales';
import type { Motif } from '../pages/stores/motifs';
import type { Palette } from '../pages/stores/storePictures';
import { dueInDays } from '../time';

/**
 * Seeds refer to these codes as plain strings, which the compiler doesn't check, so a code used by
 * a seed must be listed here. Sorting them as text would put '10' before '2'.
 */
export const storeCategories = [
  { code: '2', name: 'Fashion' },
  { code: '3', name: 'Beauty' },
  { code: '4', name: 'Electronics' },
  { code: '5', name: 'Home' },
  { code: '6', name: 'Sports & Outdoors' },
  { code: '7', name: 'Kids' },
  { code: '8', name: 'Travel' },
  { code: '9', name: 'Food & Drink' },
  { code: '10', name: 'Health' },
  { code: '11', name: 'Entertainment' },
];

/** A store with what the lists of the shop sort it by. */
export interface ListedStore extends Store {
  logo_url: string;
  circular_logo_url: string;
  /**
   * An empty string at a store without gift cards, so check it before showing a picture.
   */
  gift_card_image_url: string;
  /**
   * Made from the name by slugOf; the store's page and picture paths are built on it.
   */
  slug: string;
  categoryCode: string;
  countries: ShopperCountry[];
  /**
   * Empty for a store that is on no list; a store may also be on several.
   */
  lists: StoreList[];
  /** What its logo and pictures are drawn from. */
  look: { motif: Motif; palette: Palette };
}

/**
 * Being on a list filters nothing here. makeStore copies the names as they are, so a rule such as
 * the one for 'regulars' is up to the code that reads them.
 */
export type StoreList =
  | 'featured'
  | 'top'
  | 'popular'
  | 'recommended'
  | 'deals_of_the_week'
  | 'long_term_lending'
  | 'inappexclusive'
  /** Not for shoppers without a purchase. */
  | 'regulars';

/**
 * Leaving a field out has a meaning: no `countries` stands for both of them, no `cashback` for no
 * cashback programme and no affiliate links, and no `giftCard` makes the store type 'affiliate'
 * unless `change` says otherwise.
 */
interface StoreSeed {
  name: string;
  category: string;
  /**
   * The motif comes first, then the palette.
   */
  look: [Motif, Palette];
  /**
   * Laid over the finished record at the very end, so it beats what was worked out from the seed.
   * Nothing is worked out again from it, though: a new name given here would leave the slug, the
   * website and the locales on the old one.
   */
  change?: Partial<Store>;
  countries?: ShopperCountry[];
  lists?: StoreList[];
  /**
   * In percent. Zero counts as none, the same as leaving it out.
   */
  cashback?: number;
  /** A tile has room for some 16 letters of the first one's title. */
  offers?: { title: string; code?: string; ours?: boolean }[];
  /**
   * In cents: 500 to 10000 is $5 to $100. Equal ends leave a single value, as with 2500 and 2500.
   * `step` is passed on as minor_unit, which stays undefined where the seed has none.
   */
  giftCard?: { min: number; max: number; step?: number };
}

/**
 * Stores without countries of their own hold this very array, so changing it through one of them
 * would change it for the others.
 */
const both: ShopperCountry[] = ['US', 'CA'];

/** A store's id is its place here, and orders name it: new stores go to the end. */
const seeds: StoreSeed[] = [
  {
    name: 'Northfold Outfitters',
    category: '6',
    look: ['mountains', 'forest'],
    lists: ['featured', 'top', 'popular'],
    cashback: 3,
  },
  {
    name: 'Pixel & Pine',
    category: '4',
    look: ['pine', 'violet'],
    lists: ['featured', 'top', 'recommended'],
    offers: [{ title: '10% off audio', code: 'PINE10' }],
  },
  {
    name: 'Amazon',
    category: '4',
    look: ['parcel', 'slate'],
    lists: ['top', 'popular'],
    change: { store_type: 'online', is_vc: true },
  },
  {
    name: 'Wren & Willow',
    category: '2',
    look: ['dress', 'plum'],
    lists: ['top', 'recommended'],
    change: { store_type: 'online', is_vc: true },
  },
  {
    name: 'Kettle Creek Home',
    category: '5',
    look: ['kettle', 'teal'],
    lists: ['featured', 'deals_of_the_week'],
    offers: [
      { title: '$15 off $100', code: 'KETTLE15' },
      { title: 'Free delivery', code: 'SHIPFREE' },
      { title: '5% back with Vorpla', ours: true },
    ],
  },
  {
    name: 'Saltmarsh Surf',
    category: '6',
    look: ['wave', 'ocean'],
    cashback: 6,
    lists: ['popular', 'recommended'],
  },
  {
    name: 'Brightside Coffee',
    category: '9',
    look: ['coffee', 'cocoa'],
    giftCard: { min: 500, max: 10000 },
    lists: ['featured'],
  },
  {
    name: 'Juniper Skin',
    category: '3',
    look: ['serum', 'sage'],
    giftCard: { min: 1000, max: 20000, step: 500 },
    lists: ['top'],
  },
  { name: 'Lantern Row Books', category: '11', look: ['book', 'brick'], giftCard: { min: 2500, max: 2500 } },
  {
    name: 'Tidewater Audio',
    category: '4',
    look: ['headphones', 'navy'],
    change: { is_premium: true },
    lists: ['popular'],
  },
  {
    name: 'Cinder Cycles',
    category: '6',
    look: ['bike', 'ink'],
    change: { is_premium: true, is_premium_preview: true },
    lists: ['long_term_lending', 'featured'],
  },
  {
    name: 'Copperline Kitchen',
    category: '5',
    look: ['pot', 'brick'],
    change: { is_lumivo: true },
    lists: ['deals_of_the_week'],
  },
  {
    name: 'Fern Street Shoes',
    category: '2',
    look: ['sneaker', 'forest'],
    cashback: 8,
    lists: ['top', 'popular'],
  },
  {
    name: 'Oak & Ember Furniture',
    category: '5',
    look: ['armchair', 'cocoa'],
    lists: ['long_term_lending', 'featured'],
  },
  { name: 'Skyline Appliances', category: '5', look: ['washer', 'slate'], lists: ['long_term_lending'] },
  {
    name: 'Pinecrest Mattress',
    category: '5',
    look: ['bed', 'navy'],
    lists: ['long_term_lending', 'recommended'],
  },
  { name: 'Velvet Arcade', category: '11', look: ['joystick', 'plum'], lists: ['inappexclusive'] },
  {
    name: 'Harvest & Hearth',
    category: '9',
    look: ['bread', 'cocoa'],
    lists: ['inappexclusive', 'recommended'],
  },
  {
    name: 'Érable & Cie',
    category: '2',
    look: ['leaf', 'brick'],
    countries: ['CA'],
    lists: ['featured', 'top'],
    offers: [
      { title: '10% off', code: 'ERABLE10' },
      { title: '20% off', code: 'ERABLE20' },
    ],
  },
  {
    name: 'Lac Bleu Plein Air',
    category: '6',
    look: ['canoe', 'ocean'],
    countries: ['CA'],
    lists: ['popular'],
  },
  { name: 'Ridgeway Fitness', category: '10', look: ['dumbbell', 'rose'], lists: ['regulars', 'featured'] },
  {
    name: 'Maple Lane Toys',
    category: '7',
    look: ['blocks', 'violet'],
    offers: [{ title: '20% off toys', code: 'MAPLE20' }],
  },
  {
    name: 'Bluebird Baby',
    category: '7',
    look: ['bird', 'ocean'],
    cashback: 2,
  },
  { name: 'Tall Grass Garden', category: '5', look: ['sprout', 'sage'], lists: ['deals_of_the_week'] },
  { name: 'Marlow & Finch', category: '2', look: ['shirt', 'ink'], lists: ['top'] },
  {
    name: 'Second Story Denim',
    category: '2',
    look: ['jeans', 'ocean'],
    offers: [{ title: '2 pairs for $90', code: 'TWOPAIRS' }],
  },
  { name: 'Glasswing Optics', category: '10', look: ['glasses', 'teal'] },
  { name: 'Morning Mile', category: '6', look: ['sunrise', 'rose'], lists: ['popular'] },
  { name: 'Hollow Tree Camping', category: '6', look: ['tent', 'forest'], lists: ['deals_of_the_week'] },
  { name: 'Paper Kite Stationers', category: '11', look: ['kite', 'teal'] },
  {
    name: 'Rosehip & Rye',
    category: '3',
    look: ['lipstick', 'rose'],
    cashback: 5,
  },
  { name: 'Clearwater Spa Goods', category: '3', look: ['drop', 'teal'] },
  { name: 'Signal Hill Phones', category: '4', look: ['phone', 'navy'], lists: ['recommended', 'top'] },
  { name: 'Ninth Key Gaming', category: '4', look: ['gamepad', 'violet'], lists: ['popular'] },
  { name: 'Wayfarer Luggage', category: '8', look: ['suitcase', 'ocean'], lists: ['featured'] },
  {
    name: 'Compass Stays',
    category: '8',
    look: ['compass', 'brick'],
    cashback: 4,
  },
  { name: 'Little Acorn School', category: '7', look: ['acorn', 'forest'] },
  { name: 'Stone Soup Pantry', category: '9', look: ['bowl', 'brick'] },
  {
    name: 'Greenbriar Vitamins',
    category: '10',
    look: ['capsule', 'forest'],
    offers: [{ title: '$5 off', code: 'GREEN5' }],
  },
  { name: 'Harbor Street Tickets', category: '11', look: ['ticket', 'navy'], lists: ['recommended'] },
  { name: 'Loom & Lintel', category: '5', look: ['lamp', 'plum'], lists: ['top'] },
  // Asks whether to shop in person or online.
  {
    name: 'Tansy Leather',
    category: '2',
    look: ['handbag', 'cocoa'],
    change: { store_type: 'online', supported_in_store: true },
    lists: ['featured', 'recommended'],
  },
  // A member who comes from its offer is first shown how to pay there with the card.
  {
    name: 'Quarter Past',
    category: '2',
    look: ['watch', 'slate'],
    change: { is_premium: true, is_premium_preview: true, is_deeplink_store: true },
    lists: ['inappexclusive'],
    offers: [{ title: 'Free engraving', code: 'ENGRAVE' }],
  },
  {
    name: 'Maison Ondine',
    category: '3',
    look: ['perfume', 'plum'],
    change: { is_lumivo: true, is_lumivo_preview: true },
    lists: ['inappexclusive', 'featured'],
  },
  {
    name: 'Curl Theory',
    category: '3',
    look: ['comb', 'violet'],
    lists: ['deals_of_the_week', 'popular'],
    offers: [
      { title: '25% off styling', code: 'CURL25' },
      { title: 'Free travel size', code: 'MINIME' },
      { title: '$10 off $60', code: 'CURL10' },
      { title: 'Free delivery', code: 'CURLSHIP' },
      { title: '$5 off with Vorpla', code: 'VORPLA5', ours: true },
    ],
  },
  {
    name: 'Petal Press',
    category: '3',
    look: ['flower', 'ink'],
    giftCard: { min: 1500, max: 15000 },
    offers: [{ title: 'Free gift wrap', code: 'WRAPIT' }],
  },
  {
    name: 'Halide Lane Cameras',
    category: '4',
    look: ['camera', 'ink'],
    change: { is_premium: true, is_premium_preview: true, is_lumivo: true, is_lumivo_preview: true },
    lists: ['long_term_lending', 'inappexclusive'],
  },
  {
    name: 'Tinker Town',
    category: '7',
    look: ['robot', 'teal'],
    cashback: 7,
    lists: ['featured'],
  },
  {
    name: 'Puddle Parade',
    category: '7',
    look: ['duck', 'navy'],
    giftCard: { min: 1000, max: 10000, step: 1000 },
  },
  {
    name: 'Far Meridian Air',
    category: '8',
    look: ['plane', 'navy'],
    change: { store_type: 'online', is_vc: true },
    lists: ['long_term_lending', 'recommended'],
  },
  {
    name: 'Updraft Tours',
    category: '8',
    look: ['balloon', 'rose'],
    giftCard: { min: 5000, max: 50000, step: 2500 },
    change: { is_premium: true, is_premium_preview: true },
  },
  {
    name: 'Low Tide Resorts',
    category: '8',
    look: ['palm', 'teal'],
    cashback: 9,
    lists: ['deals_of_the_week'],
    offers: [{ title: '4th night free', code: 'STAY4' }],
  },
  { name: 'Night Owl Rail', category: '8', look: ['train', 'violet'] },
  {
    name: 'Steep & Still',
    category: '9',
    look: ['teapot', 'sage'],
    cashback: 4,
    offers: [{ title: '15% off teas', code: 'STEEP15' }],
  },
  {
    name: 'Crumb Club',
    category: '9',
    look: ['cupcake', 'rose'],
    giftCard: { min: 1000, max: 7500 },
    lists: ['recommended'],
  },
  {
    name: 'Zest Market',
    category: '9',
    look: ['lemon', 'forest'],
    change: { store_type: 'online', supported_in_store: true },
  },
  {
    name: 'Slow Lotus Yoga',
    category: '10',
    look: ['lotus', 'plum'],
    lists: ['deals_of_the_week'],
    offers: [{ title: '30% off mats', code: 'LOTUS30' }],
  },
  {
    name: 'Goodbeat Pharmacy',
    category: '10',
    look: ['heart', 'brick'],
    cashback: 2,
  },
  {
    name: 'B-Side Vinyl',
    category: '11',
    look: ['record', 'ink'],
    cashback: 5,
    // Everybody may look around, but only Lumivo pays here.
    change: { is_lumivo_preview: true },
    lists: ['featured'],
  },
  {
    name: 'Lucky Meeple Games',
    category: '11',
    look: ['dice', 'brick'],
    giftCard: { min: 1000, max: 15000, step: 500 },
  },
];

/**
 * The order of the steps matters. NFD splits 'é' into 'e' and a combining accent, which the next
 * replace takes away; without the split the whole letter would fall to the dash rule. Each run of
 * other characters becomes one dash, so trimming one at each end is enough: 'Café & Thé!' gives
 * 'cafe-the'. Two names with the same slug would share their page, their pictures and the texts of
 * their uuids.
 */
const slugOf = (name: string) =>
  name
    .normalize('NFD')
    .toLowerCase()
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

/**
 * Each one is both a key of affiliate_link_by_type and the `list` value in the link stored under
 * it, so the two can't drift apart.
 */
const LINK_TYPES = ['default', 'only_offers', 'only_featured', 'only_top_brands'];

/**
 * This is markup, so it has to be rendered as HTML and not shown as plain text.
 */
const cashbackNote =
  '<p>Cashback is paid on the price without taxes, delivery and gift cards. Returned items earn none.</p>';

/**
 * `index` counts from 0 and ids from 1, so the first store has id 1. The ad marketplace id is
 * built on the bare index, which makes it 7000 for that same store.
 */
function makeStore(seed: StoreSeed, index: number): ListedStore {
  const slug = slugOf(seed.name);
  const countries = seed.countries ?? both;
  const website = `/pages/stores/${slug}`;
  // Decides about both kinds of affiliate link: a store without cashback gets an empty string for
  // the one and an empty object for the other.
  const isTracked = Boolean(seed.cashback);
  const picture = (kind: string) => `/pages/images/stores/${slug}-${kind}.svg`;
  // An offer's place in the list goes into its uuid's text, its priority and its end date. The
  // first has priority 1 and ends in 20 days, the third has priority 3 and ends in 30, so
  // inserting one in front shifts those after it. The first title also becomes the store's
  // `offer`, which is empty when there are no offers.
  const offers = (seed.offers ?? []).map((offer, i): StoreOffer => ({
    uuid: seedUuid(`offer ${slug} ${i}`),
    title: offer.title,
    content: offer.ours
      ? 'Pay with Vorpla and the credit is yours once your order has shipped.'
      : 'Enter the code at the store’s checkout. One code for each order. It doesn’t apply to gift cards or earlier purchases, and can’t be combined with other offers.',
    promo_code: offer.code,
    is_vorpla_promotion: Boolean(offer.ours),
    is_show_offer: true,
    priority: i + 1,
    ended_at: dueInDays(20 + 5 * i),
  }));
  // A gift card switches several fields at once: the store type, use in store, sharing, the limits
  // and the picture. Each country brings two locales with its own currency, so a store in both has
  // four entries. A cashback rate above 5 is marked as 'up to': 6 is, while 5 is not. `change` has
  // to stay last, or the defaults would overwrite it.
  return {
    slug,
    categoryCode: seed.category,
    countries,
    lists: seed.lists ?? [],
    look: { motif: seed.look[0], palette: seed.look[1] },
    id: index + 1,
    name: seed.name,
    merchant_uuid: seedUuid(`store ${slug}`),
    // The virtual card pays there, and is issued on the way. An "online" store would offer Vorpla at its own checkout.
    store_type: seed.giftCard ? 'giftcard' : 'affiliate',
    is_vc: false,
    website,
    affiliate_link: isTracked ? `${website}?from=vorpla` : '',
    affiliate_link_by_type: Object.fromEntries(
      (isTracked ? LINK_TYPES : []).map((type) => [type, `${website}?from=vorpla&list=${type}`]),
    ),
    is_favorite: false,
    is_deeplink_store: false,
    is_lumivo: false,
    is_lumivo_preview: false,
    is_premium: false,
    is_premium_preview: false,
    supported_in_store: Boolean(seed.giftCard),
    supported_online: true,
    supported_sharing: Boolean(seed.giftCard),
    min_value_in_cents: seed.giftCard?.min ?? 0,
    max_value_in_cents: seed.giftCard?.max ?? 0,
    minor_unit: seed.giftCard?.step,
    gift_card_image_url: seed.giftCard ? picture('giftcard') : '',
    gift_card_image_webp_url: '',
    logo_url: picture('logo'),
    logo_webp_url: '',
    circular_logo_url: picture('circle'),
    circular_logo_webp_url: '',
    background_url: picture('background'),
    background_webp_url: '',
    locales: countries.flatMap((country) =>
      (country === 'US' ? ['en-US', 'es-US'] : ['en-CA', 'fr-CA']).map((locale) => ({
        locale,
        store_name: seed.name,
        website,
        currency_code: country === 'US' ? 'USD' : 'CAD',
      })),
    ),
    country_codes: countries.map((country_code) => ({ country_code })),
    offer: offers[0]?.title ?? '',
    has_offers: offers.length > 0,
    offers,
    cashback_program: seed.cashback
      ? {
          cashback_rate: seed.cashback,
          is_up_to: seed.cashback > 5,
          eligibility_and_exclusion_note: cashbackNote,
          commission_confirmation_delta: 45,
        }
      : undefined,
    ad_marketplace_ids: [String(7000 + index)],
    _meta: { source: 'directory' },
    ...seed.change,
  };
}

/**
 * Has to stay below the constants it depends on: map runs makeStore at once, which reads `both`,
 * slugOf, LINK_TYPES and cashbackNote, and a const can't be read before its own line has run. The
 * end dates of the offers are worked out at this moment too, not when somebody asks for the list.
 */
export const stores: ListedStore[] = seeds.map(makeStore);
