import type { Placement } from '@/features/shopper/contentCards/model/contentCardHelpers';
import type { StoreCarouselId } from './sections/storeCarousels';

export type ProductCarouselId =
  'directory-products-single' | 'directory-products-recently-viewed' | 'directory-products-middle-carousel';

export type ShopSection = { key: string } & (
  | { kind: 'hero' | 'identity' | 'spendingPower' | 'premium' | 'cmsBanners' | 'cashback' | 'giftCards' }
  | { kind: 'collections' | 'categoryTiles' }
  | { kind: 'stores'; id: StoreCarouselId }
  | { kind: 'products'; id: ProductCarouselId }
  | { kind: 'cards'; placement: Placement }
  | { kind: 'category'; code: string }
);

type Plain = Exclude<ShopSection['kind'], 'stores' | 'products' | 'cards' | 'category'>;

const one = (kind: Plain): ShopSection => ({ key: kind, kind });
const stores = (id: StoreCarouselId): ShopSection => ({ key: id, kind: 'stores', id });
const products = (id: ProductCarouselId): ShopSection => ({ key: id, kind: 'products', id });
const cards = (placement: Placement): ShopSection => ({ key: placement, kind: 'cards', placement });

/** What a start waits for. `navigation/tabs/firstTab.ts` asks for their stores ahead of all others. */
export const topSections: ShopSection[] = [one('hero'), stores('featured'), stores('deal')];

/**
 * The rest of the shop, from top to bottom; one row for each category follows. Their code and data come after the top is
 * painted, and each is drawn only when it comes near. A section with nothing to show takes no room.
 */
export const lowerSections: ShopSection[] = [
  one('identity'),
  one('spendingPower'),
  stores('shop-again'),
  stores('favorite'),
  products('directory-products-single'),
  cards('shop_small_top'),
  one('cashback'),
  one('categoryTiles'),
  one('premium'),
  stores('in-app-exclusive'),
  products('directory-products-recently-viewed'),
  stores('recommended'),
  one('collections'),
  cards('shop_medium_bottom'),
  stores('deals-of-the-week'),
  cards('shop_small_bottom'),
  one('giftCards'),
  products('directory-products-middle-carousel'),
  one('cmsBanners'),
];

export const categorySection = (code: string): ShopSection => ({
  key: `category-${code}`,
  kind: 'category',
  code,
});
