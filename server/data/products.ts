import { timeText, dueInDays } from '../time';
import type { MarketPlaceProduct } from '@/features/storeDirectory/products/productTypes';
import { stores } from './stores';

export const productCategories = [
  { id: 1, category: 'Clothing', category_es: 'Ropa', category_path: 'clothing' },
  { id: 2, category: 'Shoes', category_es: 'Zapatos', category_path: 'shoes' },
  { id: 3, category: 'Home', category_es: 'Hogar', category_path: 'home' },
  { id: 4, category: 'Electronics', category_es: 'Electrónica', category_path: 'electronics' },
  { id: 5, category: 'Outdoors', category_es: 'Aire libre', category_path: 'outdoors' },
  { id: 6, category: 'Beauty', category_es: 'Belleza', category_path: 'beauty' },
];

export const productCollections = [
  { id: 1, slug: 'daily-deals', name: 'Daily deals', name_es: 'Ofertas del día' },
  { id: 2, slug: 'new-arrivals', name: 'New arrivals', name_es: 'Novedades' },
  { id: 3, slug: 'weekend-away', name: 'A weekend away', name_es: 'Escapada de fin de semana' },
  { id: 4, slug: 'cozy-home', name: 'Cozy home', name_es: 'Hogar acogedor' },
  { id: 5, slug: 'under-50', name: 'Under $50', name_es: 'Menos de $50' },
];

export type Gender = 'women' | 'men';

export interface ListedProduct extends MarketPlaceProduct {
  categoryPath: string;
  gender: Gender | null;
  countries: string[];
}

type ProductSeed = [
  title: string,
  brand: string,
  picture: string,
  category: string,
  stores: string[],
  cents: number,
  discount: number,
  collections: number[],
  gender?: Gender,
];

/** Each comes in three colours. */
const seeds: ProductSeed[] = [
  [
    'Ridgeline Rain Jacket',
    'Northfold',
    'jacket',
    'clothing',
    ['Northfold Outfitters'],
    12900,
    20,
    [1, 3],
    'women',
  ],
  [
    'Harbor Wool Sweater',
    'Marlow',
    'jacket',
    'clothing',
    ['Marlow & Finch', 'Wren & Willow'],
    8400,
    0,
    [2],
    'men',
  ],
  [
    'Canyon Trail Runner',
    'Morning Mile',
    'shoe',
    'shoes',
    ['Morning Mile', 'Fern Street Shoes'],
    11000,
    15,
    [1, 2],
    'men',
  ],
  ['Everyday Canvas Sneaker', 'Fern Street', 'shoe', 'shoes', ['Fern Street Shoes'], 4800, 0, [5], 'women'],
  ['Stoneware Mug Set', 'Kettle Creek', 'mug', 'home', ['Kettle Creek Home'], 3600, 10, [4, 5]],
  ['Arc Reading Lamp', 'Loom & Lintel', 'lamp', 'home', ['Loom & Lintel', 'Kettle Creek Home'], 7900, 0, [4]],
  ['Drift Lounge Chair', 'Oak & Ember', 'chair', 'home', ['Oak & Ember Furniture'], 34900, 25, [1, 4]],
  [
    'Quiet One Headphones',
    'Tidewater',
    'headphones',
    'electronics',
    ['Pixel & Pine', 'Tidewater Audio'],
    19900,
    30,
    [1, 2],
  ],
  ['Pocket Speaker', 'Tidewater', 'speaker', 'electronics', ['Pixel & Pine'], 4900, 0, [2, 5]],
  ['Fieldwatch 2', 'Signal Hill', 'watch', 'electronics', ['Signal Hill Phones', 'Amazon'], 22900, 12, [2]],
  ['Two-Night Duffel', 'Wayfarer', 'bag', 'outdoors', ['Wayfarer Luggage'], 13800, 0, [3], 'women'],
  [
    'Day Hike Pack',
    'Hollow Tree',
    'bag',
    'outdoors',
    ['Hollow Tree Camping', 'Northfold Outfitters'],
    8900,
    20,
    [1, 3],
  ],
  ['Two-Person Tent', 'Hollow Tree', 'tent', 'outdoors', ['Hollow Tree Camping'], 24900, 10, [3]],
  ['City Commuter Bike', 'Cinder', 'bike', 'outdoors', ['Cinder Cycles'], 64900, 8, [2]],
  ['Rosehip Face Oil', 'Rosehip & Rye', 'bottle', 'beauty', ['Rosehip & Rye'], 3200, 0, [5], 'women'],
  ['Cedar Shave Set', 'Juniper Skin', 'bottle', 'beauty', ['Clearwater Spa Goods'], 5400, 15, [1], 'men'],
  [
    'Cast Iron Skillet',
    'Copperline',
    'pan',
    'home',
    ['Copperline Kitchen', 'Kettle Creek Home'],
    4500,
    0,
    [4, 5],
  ],
  ['Linen Throw', 'Loom & Lintel', 'blanket', 'home', ['Loom & Lintel'], 6900, 20, [1, 4]],
  [
    'Selvedge Straight Jeans',
    'Second Story',
    'trousers',
    'clothing',
    ['Second Story Denim'],
    9800,
    0,
    [2],
    'men',
  ],
  [
    'Wrap Midi Dress',
    'Wren & Willow',
    'dress',
    'clothing',
    ['Wren & Willow', 'Marlow & Finch'],
    7600,
    25,
    [1, 2],
    'women',
  ],
];

const colours = ['Moss', 'Clay', 'Midnight'];

function makeProduct(seed: ProductSeed, colour: string, id: number): ListedProduct {
  const [title, brand, picture, categoryPath, storeNames, original, discount, collectionIds, gender] = seed;
  const image_url = `/pages/images/products/${picture}-${colour.toLowerCase()}.svg`;
  const sellers = storeNames.map((name) => {
    const store = stores.find((one) => one.name === name);
    if (!store) throw new Error(`${title} is sold by ${name}, which is no store`);
    return store;
  });
  const prices = sellers.map((_, i) => {
    const list = original + i * 300;
    return { list, price: Math.round((list * (100 - discount)) / 100) };
  });
  return {
    id,
    title: `${title}, ${colour}`,
    brand,
    image_url,
    collections: productCollections.filter((collection) => collectionIds.includes(collection.id)),
    min_shopper_price_in_cents: Math.min(...prices.map(({ price }) => price)),
    min_original_price_in_cents: Math.min(...prices.map(({ list }) => list)),
    discount_percent: discount,
    product_timer:
      discount >= 25
        ? { timer_start: timeText(Date.now()), timer_end: dueInDays(2), message_override: '' }
        : null,
    product_stores: sellers.map((store, i) => ({
      id: store.id,
      product_id: id,
      merchant_uuid: store.merchant_uuid,
      doing_business_as: store.name,
      product_url: `${store.website}/product/${id}`,
      shopper_price_in_cents: prices[i].price,
      original_price_in_cents: prices[i].list,
      discount_percent: discount,
      hide_price: false,
      inventory_quantity: 12,
      availability: 'in_stock',
      feature_image_url: image_url,
      cohorts: [],
      logo_url: store.logo_url,
      circular_logo_url: store.circular_logo_url,
      circular_logo_webp_url: '',
      coupons: (store.offers ?? [])
        .filter((offer) => offer.promo_code)
        .map((offer, number) => ({
          ID: store.id * 10 + number,
          title: offer.title,
          description: offer.content,
          promo_code: offer.promo_code,
          end_date: offer.ended_at,
          is_vorpla_promotion: offer.is_vorpla_promotion,
        })),
      cashback_program: store.cashback_program,
    })),
    categoryPath,
    gender: gender ?? null,
    countries: ['US', 'CA'].filter((country) =>
      sellers.some((store) => store.countries.some((one) => one === country)),
    ),
  };
}

export const products: ListedProduct[] = colours.flatMap((_, round) =>
  seeds.map((seed, i) =>
    makeProduct(seed, colours[(i + round) % colours.length], round * seeds.length + i + 1),
  ),
);
