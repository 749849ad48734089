/*
 * Generates the catalogue of the demo shop from nothing but product numbers. productsOf asks for
 * as many products as the server's options say and keeps the list for later calls; makeProduct
 * derives each product by taking remainders of its number, and offerOf turns each of its sellers
 * into a priced offer. There are no random choices, so the order and length of the tables it reads
 * decide what each number stands for: inserting a kind or a discount reshuffles the catalogue.
 */
import type { MarketPlaceProduct, ProductStore } from '@/features/stores/products/model/productTypes';
import type { Call } from '../http';
import { productColours } from '../pages/productPictures';
import { minutesFromNow } from '../time';
import { modelNames, productCollections, productKinds, type Gender } from './productKinds';
import { stores, type ListedStore } from './stores';

export interface ListedProduct extends MarketPlaceProduct {
  image_url: string;
  categoryPath: string;
  gender: Gender | null;
  countries: string[];
}

const colours = Object.keys(productColours);
/**
 * Thirteen entries against 32 kinds: the two counts share no factor, so a kind meets a different
 * discount in each of thirteen rounds.
 */
const discounts = [0, 20, 0, 0, 15, 0, 30, 0, 10, 0, 25, 0, 40];
/** What each further store asks beside the first one, which isn't always the cheapest. */
const markups = [0, -4, 6, 3, -7, 9];

const FILMED_PRODUCT = 98;

/**
 * A seller is only looked up when a product needs it, so a misspelt name shows on the first build
 * of a catalogue and not at import.
 */
function storeNamed(name: string): ListedStore {
  const store = stores.find((one) => one.name === name);
  if (!store) throw new Error(`${name} sells a product, but is no store`);
  return store;
}

/** In half dollars: the cents of some totals make a checkout go wrong, and no cart should have them by chance. */
const discounted = (list: number, percent: number) => Math.round((list * (100 - percent)) / 5000) * 50;

function offerOf(
  store: ListedStore,
  id: number,
  list: number,
  discount: number,
  picture: string,
): ProductStore {
  // Low stock goes to numbers with a remainder of 5 by 11: product 16 has 2 + 16 % 7 = 4 left, the
  // others 40. Coupons are numbered after the filter, ten numbers to a store, so a store should
  // keep to ten codes for the IDs to stay distinct.
  return {
    id: store.id,
    product_id: id,
    merchant_uuid: store.merchant_uuid,
    doing_business_as: store.name,
    product_url: `${store.website}/product/${id}`,
    shopper_price_in_cents: discounted(list, discount),
    original_price_in_cents: list,
    discount_percent: discount,
    hide_price: id % 47 === 0,
    inventory_quantity: id % 11 === 5 ? 2 + (id % 7) : 40,
    availability: 'in_stock',
    feature_image_url: picture,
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
  };
}

/** Everything about a product follows from its number, so it is the same after every start. */
function makeProduct(id: number): ListedProduct {
  const place = (id - 1) % productKinds.length;
  // A round is one pass through the 32 kinds: product 33 is a Rain Jacket again, in round 1.
  const round = Math.floor((id - 1) / productKinds.length);
  const kind = productKinds[place];
  const colour = colours[(place * 5 + round * 7) % colours.length];
  const model = modelNames[(place + round) % modelNames.length];
  // Counts the full passes through the model names. Product 609 is in round 19, back at
  // 'Ridgeline', and its title gets a 2 to differ from that of product 1.
  const series = Math.floor(round / modelNames.length);
  const picture = `/pages/images/products/${kind.shape}-${colour.toLowerCase()}-${place + round + Math.floor(round / colours.length)}.svg`;
  const discount = discounts[id % discounts.length];
  const sellers = (id % 3 === 2 ? kind.sellers : kind.sellers.slice(0, 1)).map(storeNamed);
  const offers = sellers.map((store, i) => {
    // Each round adds 13 percent to the base, wrapping at 50, and a further seller shifts that by
    // a markup. Product 98, Headphones in round 3, is at 139 percent with its first seller: 19900
    // becomes 27700 after rounding to whole dollars. Its third seller is at 135 and asks 26900.
    const percent = 100 + ((round * 13) % 50) + (i ? markups[1 + ((id + i) % 5)] : 0);
    return offerOf(store, id, Math.round((kind.cents * percent) / 10000) * 100, discount, picture);
  });
  const cheapest = Math.min(...offers.map((offer) => offer.shopper_price_in_cents));
  // A rule that doesn't hold leaves false in the list, which matches no collection id. Product 1
  // costs 10300 after 20 percent off 12900, so it gets collection 1 beside its own 3, but not 5.
  const collectionIds = [...kind.collectionIds, discount >= 15 && 1, id % 7 === 3 && 2, cheapest < 5000 && 5];
  return {
    id,
    title: `${model} ${kind.name}${series ? ` ${series + 1}` : ''}, ${colour}`,
    brand: kind.brand,
    image_url: picture,
    video_url: id === FILMED_PRODUCT ? '/pages/videos/product.webm' : '',
    collections: productCollections.filter((collection) => collectionIds.includes(collection.id)),
    min_shopper_price_in_cents: cheapest,
    min_original_price_in_cents: Math.min(...offers.map((offer) => offer.original_price_in_cents)),
    discount_percent: discount,
    product_timer:
      discount === 30
        ? {
            timer_start: minutesFromNow(-60),
            timer_end: minutesFromNow((9 + (id % 30)) * 60),
            message_override: id % 5 === 0 ? 'Last call' : '',
          }
        : undefined,
    product_stores: offers,
    categoryPath: kind.categoryPath,
    gender: kind.genders[round % kind.genders.length] ?? null,
    countries: [...new Set(sellers.flatMap((store) => store.countries))],
  };
}

/**
 * Keyed by length, so servers with different options don't mix. Callers with the same length share
 * the same product objects and must not change them.
 */
const catalogues = new Map<number, ListedProduct[]>();

/** As many as the server's options ask for. */
export function productsOf(c: Call): ListedProduct[] {
  const length = c.get('state').options.products;
  const products = catalogues.get(length) ?? Array.from({ length }, (_, i) => makeProduct(i + 1));
  catalogues.set(length, products);
  return products;
}
