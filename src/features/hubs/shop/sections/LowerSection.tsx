/*
 * Maps a section of the shop to the component that draws it, by a switch on `section.kind`. The
 * kind also narrows the type, which is what makes `id`, `placement` or `code` available in the
 * cases that pass them on. Of the other props, `index` matters to category rows alone and
 * `wasSeen` to the collections alone.
 */
import { PlacementCards } from '@/features/shopper/contentCards/PlacementCards';
import { CategoryTilesRow } from '../categories/CategoryTilesRow';
import type { ShopSection } from '../shopSections';
import { CmsBanners, IdentityBanner, PremiumBanner } from './banners';
import { CategoryStoresSection } from './CategoryStoresSection';
import { CashbackRow, GiftCardRow } from './offerRows';
import { CollectionsRow, ProductCarousel } from './productRows';
import { sectionStyles } from './sectionStyles';
import { SpendingPowerSlot } from './SpendingPowerSlot';

/** Draws the kinds of sections that the top of the shop has no need of. */
export function LowerSection({
  section,
  index,
  wasSeen,
}: {
  section: ShopSection;
  index: number;
  wasSeen: boolean;
}) {
  switch (section.kind) {
    case 'identity':
      return <IdentityBanner />;
    case 'spendingPower':
      return <SpendingPowerSlot />;
    case 'premium':
      return <PremiumBanner />;
    case 'cmsBanners':
      return <CmsBanners />;
    case 'cashback':
      return <CashbackRow />;
    case 'giftCards':
      return <GiftCardRow />;
    case 'categoryTiles':
      return <CategoryTilesRow />;
    case 'products':
      return <ProductCarousel id={section.id} />;
    case 'collections':
      return <CollectionsRow wasSeen={wasSeen} />;
    // Underscores become dashes for `pressedFrom`, so `shop_small_top` is passed as
    // `shop-small-top`.
    case 'cards':
      return (
        <PlacementCards
          placement={section.placement}
          pressedFrom={section.placement.replaceAll('_', '-')}
          containerStyle={sectionStyles.banner}
        />
      );
    // Index 20 gives 20 % 2 = 0 and false, index 21 gives 1 and true. Rows alternate as long as
    // their indexes follow one another.
    case 'category':
      // Pictures and logos take turns, so that ten rows don't look like one.
      return <CategoryStoresSection code={section.code} circularStoreBadge={index % 2 === 1} />;
    default:
      return null;
  }
}
