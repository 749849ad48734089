/*
 * Supplies two strips for the account pages: a horizontal list of stores and the content cards of
 * a placement. Both return null when they have nothing to show, so a page can place them without
 * checking first. A press on a store opens its site along with a gift card merchant made from that
 * same store.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { selectSellsInStoreCurrency } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GUTTER } from '@/components/page/frame';
import { usePlacement } from '@/features/shopper/contentCards/model/contentCardHooks';
import { PlacementCards } from '@/features/shopper/contentCards/PlacementCards';
import { selectInAppExclusiveStores } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { HorizontalStoreBadgeList } from '@/features/stores/storeDirectory/lists/HorizontalStoreBadgeList';
import {
  convertStoreToGiftCardMerchant,
  storeAddress,
} from '@/features/stores/storeDirectory/model/storeHelpers';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { openSite } from '@/navigation/routes/openSite';
import type { PlanKey } from '../../model/types';

/** The stores that the plan opens. */
export function PremiumStoreList() {
  const navigation = useNavigation();
  const stores = useAppSelector(selectInAppExclusiveStores);
  const hasCurrencyFix = useAppSelector(selectSellsInStoreCurrency);
  // This check has to stay below the hooks, which must run in the same order on every render.
  if (stores.length === 0) return null;
  // The merchant is made when a store is pressed, but `hasCurrencyFix` comes from the render,
  // since a selector hook can't be called in a handler.
  const handleNavigateToWebView = (store: Store) =>
    openSite(navigation, {
      website: storeAddress(store),
      giftCardMerchant: convertStoreToGiftCardMerchant(store, hasCurrencyFix),
      storeId: store.id,
      displayCardButton: true,
      navigateToLastScreen: true,
    });
  return (
    <HorizontalStoreBadgeList
      stores={stores}
      title={i18n.t('storeDirectory.PremiumBrands')}
      showCircularStoreBadge
      StoreBadgeListTestID="premiumStores"
      onPress={handleNavigateToWebView}
      containerStyle={styles.edgeToEdge}
    />
  );
}

/** What is announced to the plan's members. */
export function PlanContentCards({ plan, size }: { plan: PlanKey; size: 'medium' | 'small' }) {
  // Plan 'premium' with size 'small' gives premium_small_top, while `pressedFrom` below uses
  // hyphens: premium-small-top. `as const` keeps the exact names in the type instead of widening
  // it to string.
  const placement = `${plan}_${size}_top` as const;
  if (usePlacement(placement).cards.length === 0) return null;
  return (
    <View style={styles.edgeToEdge}>
      <PlacementCards placement={placement} pressedFrom={`${plan}-${size}-top`} />
    </View>
  );
}

/**
 * The negative margin undoes the page's side gutter, so the strips reach the edges.
 */
const styles = StyleSheet.create({ edgeToEdge: { marginHorizontal: -GUTTER } });
