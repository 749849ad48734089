import type { Store, StoreOffer } from '@/features/storeDirectory/types';

import { seedUuid } from '../ids';
import type { ShopperCountry } from '../locales';
import { dueInDays } from '../time';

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
  slug: string;
  categoryCode: string;
  countries: ShopperCountry[];
  lists: StoreList[];
}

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

interface StoreSeed {
  name: string;
  category: string;
  change?: Partial<Store>;
  countries?: ShopperCountry[];
  lists?: StoreList[];
  cashback?: number;
  offers?: { title: string; code?: string; ours?: boolean }[];
  giftCard?: { min: number; max: number; step?: number };
}

const both: ShopperCountry[] = ['US', 'CA'];

const seeds: StoreSeed[] = [
  { name: 'Northfold Outfitters', category: '6', lists: ['featured', 'top', 'popular'], cashback: 3 },
  {
    name: 'Pixel & Pine',
    category: '4',
    lists: ['featured', 'top', 'recommended'],
    offers: [{ title: '10% off headphones', code: 'PINE10' }],
  },
  { name: 'Amazon', category: '4', lists: ['top', 'popular'], change: { is_vc: true } },
  { name: 'Wren & Willow', category: '2', lists: ['top', 'recommended'], change: { is_vc: true } },
  {
    name: 'Kettle Creek Home',
    category: '5',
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
    change: { store_type: 'affiliate' },
    cashback: 6,
    lists: ['popular', 'recommended'],
  },
  { name: 'Brightside Coffee', category: '9', giftCard: { min: 500, max: 10000 }, lists: ['featured'] },
  { name: 'Juniper Skin', category: '3', giftCard: { min: 1000, max: 20000, step: 500 }, lists: ['top'] },
  { name: 'Lantern Row Books', category: '11', giftCard: { min: 2500, max: 2500 } },
  { name: 'Tidewater Audio', category: '4', change: { is_premium: true }, lists: ['popular'] },
  {
    name: 'Cinder Cycles',
    category: '6',
    change: { is_premium: true, is_premium_preview: true },
    lists: ['long_term_lending', 'featured'],
  },
  { name: 'Copperline Kitchen', category: '5', change: { is_lumivo: true }, lists: ['deals_of_the_week'] },
  {
    name: 'Fern Street Shoes',
    category: '2',
    change: { store_type: 'affiliate' },
    cashback: 8,
    lists: ['top', 'popular'],
  },
  { name: 'Oak & Ember Furniture', category: '5', lists: ['long_term_lending', 'featured'] },
  { name: 'Skyline Appliances', category: '5', lists: ['long_term_lending'] },
  { name: 'Pinecrest Mattress', category: '5', lists: ['long_term_lending', 'recommended'] },
  { name: 'Velvet Arcade', category: '11', lists: ['inappexclusive'] },
  { name: 'Harvest & Hearth', category: '9', lists: ['inappexclusive', 'recommended'] },
  { name: 'Érable & Cie', category: '2', countries: ['CA'], lists: ['featured', 'top'] },
  { name: 'Lac Bleu Plein Air', category: '6', countries: ['CA'], lists: ['popular'] },
  { name: 'Ridgeway Fitness', category: '10', lists: ['regulars', 'featured'] },
  { name: 'Maple Lane Toys', category: '7', offers: [{ title: '20% off wooden toys', code: 'MAPLE20' }] },
  { name: 'Bluebird Baby', category: '7', cashback: 2, change: { store_type: 'affiliate' } },
  { name: 'Tall Grass Garden', category: '5', lists: ['deals_of_the_week'] },
  { name: 'Marlow & Finch', category: '2', lists: ['top'] },
  { name: 'Second Story Denim', category: '2', offers: [{ title: 'Two pairs for $90', code: 'TWOPAIRS' }] },
  { name: 'Glasswing Optics', category: '10' },
  { name: 'Morning Mile', category: '6', lists: ['popular'] },
  { name: 'Hollow Tree Camping', category: '6', lists: ['deals_of_the_week'] },
  { name: 'Paper Kite Stationers', category: '11' },
  { name: 'Rosehip & Rye', category: '3', cashback: 5, change: { store_type: 'affiliate' } },
  { name: 'Clearwater Spa Goods', category: '3' },
  { name: 'Signal Hill Phones', category: '4', lists: ['recommended', 'top'] },
  { name: 'Ninth Key Gaming', category: '4', lists: ['popular'] },
  { name: 'Wayfarer Luggage', category: '8', lists: ['featured'] },
  { name: 'Compass Stays', category: '8', change: { store_type: 'affiliate' }, cashback: 4 },
  { name: 'Little Acorn School', category: '7' },
  { name: 'Stone Soup Pantry', category: '9' },
  {
    name: 'Greenbriar Vitamins',
    category: '10',
    offers: [{ title: '$5 off your first order', code: 'GREEN5' }],
  },
  { name: 'Harbor Street Tickets', category: '11', lists: ['recommended'] },
  { name: 'Loom & Lintel', category: '5', lists: ['top'] },
];

const slugOf = (name: string) =>
  name
    .normalize('NFD')
    .toLowerCase()
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

const cashbackNote =
  '<p>Cashback is paid on the price without taxes, delivery and gift cards. Returned items earn none.</p>';

function makeStore(seed: StoreSeed, index: number): ListedStore {
  const slug = slugOf(seed.name);
  const countries = seed.countries ?? both;
  const website = `/pages/stores/${slug}`;
  const picture = (kind: string) => `/pages/images/stores/${slug}-${kind}.svg`;
  const offers = (seed.offers ?? []).map((offer, i): StoreOffer => ({
    uuid: seedUuid(`offer ${slug} ${i}`),
    title: offer.title,
    content: offer.ours
      ? 'Pay with Vorpla and the credit is yours once your order has shipped.'
      : `${offer.title} at ${seed.name}. Enter the code at the store’s checkout. One code for each order.`,
    promo_code: offer.code,
    is_vorpla_promotion: Boolean(offer.ours),
    is_show_offer: true,
    priority: i + 1,
    ended_at: dueInDays(20 + 5 * i),
  }));
  return {
    slug,
    categoryCode: seed.category,
    countries,
    lists: seed.lists ?? [],
    id: index + 1,
    name: seed.name,
    merchant_uuid: seedUuid(`store ${slug}`),
    store_type: seed.giftCard ? 'giftcard' : 'online',
    is_vc: false,
    website,
    affiliate_link: seed.cashback ? `${website}?from=vorpla` : '',
    affiliate_link_by_type: seed.cashback ? { default: `${website}?from=vorpla` } : {},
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
      : null,
    ad_marketplace_ids: [String(7000 + index)],
    _meta: { source: 'directory' },
    ...seed.change,
  };
}

export const stores: ListedStore[] = seeds.map(makeStore);
