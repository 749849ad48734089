/*
 * Shows the wishlists held in the store as a horizontal row that starts with a card for a new
 * list. While no first page has come there is a skeleton, or a retry note after a failure. Once it
 * is known that there are no lists, a shopper with saved products is invited to make one; without
 * saved products, other content explains how to begin. The invitation opens the creation dialog
 * through local state.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { RetryNote } from '@/components/messages/RetryNote';
import { GUTTER } from '@/components/page/frame';
import { Skeleton } from '@/components/page/Skeleton';
import { SavedThings } from '@/components/illustrations/SavedThings';
import { Spacing } from '@/components/styles/spacing';
import { Section } from '@/components/page/Section';
import type { WishlistGroup } from '@/features/stores/products/model/productTypes';
import { CreateList } from '../common/CreateList';
import { NewWishlistCard } from '../common/NewWishlistCard';
import { NoWishlistContent } from '../common/NoWishlistContent';
import { WishlistCard } from '../common/WishlistCard';
import { useWishlists } from '../model/heldPages';
import { useListImpressions } from '../model/useListImpressions';
import { useNavigateToAllWishlists, useNavigateToWishlistScreen } from '../model/wishlistNavigation';
import { Invitation } from './Invitation';

/** The lists, or the invitation to what comes first: saving something, making a list. */
export function WishlistCarousel({ hasSavedItems }: { hasSavedItems: boolean }) {
  // `loadMore` serves only as the retry here: with page 0 held and a failed load it asks for page
  // 1. `load` would not do as a bare handler, because its first argument is taken as the page.
  const { lists, status, isKnown, loadMore } = useWishlists();
  // The dialog is drawn outside the conditions, so it stays mounted when the invitation that
  // opened it gives way to the first list.
  const [isCreating, setCreating] = useState(false);
  // Checked apart from `isKnown`: no rows before the first page mean "not known yet", and only
  // afterwards "none".
  const hasLists = lists.length > 0;
  return (
    <>
      {hasLists && <WishlistList lists={lists} />}
      {!isKnown && (
        <View style={styles.block}>
          {status === 'error' ? (
            <RetryNote text={i18n.t('wishlist.listsFailed')} onRetry={loadMore} />
          ) : (
            <Skeleton rows={1} />
          )}
        </View>
      )}
      {isKnown && !hasLists && hasSavedItems && (
        <Invitation
          picture={<SavedThings width={72} />}
          title={i18n.t('wishlistOverview.createList')}
          text={i18n.t('wishlistOverview.saveYourProducts')}
          action={{ title: i18n.t('createWishlistFlow.newList'), onPress: () => setCreating(true) }}
        />
      )}
      {!hasSavedItems && (
        <NoWishlistContent
          title={i18n.t('wishlistOverview.nothingSavedYet')}
          subtitle={i18n.t('wishlistOverview.saveProductsAndStores')}
        />
      )}
      <CreateList visible={isCreating} closeModal={() => setCreating(false)} />
    </>
  );
}

/**
 * A component of its own, so that the impressions hook runs only while there are lists to show.
 * The row holds just the pages loaded so far and doesn't load more on scrolling; "view all" leads
 * to the rest.
 */
function WishlistList({ lists }: { lists: WishlistGroup[] }) {
  const openList = useNavigateToWishlistScreen();
  const openAll = useNavigateToAllWishlists();
  // The fields are a new object with each drawing, which is harmless: the hook's effect doesn't
  // depend on them.
  useListImpressions(lists, { location: 'wishlist_overview_carousel', category: 'wishlist_overview' });
  // Both texts are joined in the button's accessibility label, as "view all" alone wouldn't tell a
  // screen reader's user what is meant.
  const [title, viewAll] = [i18n.t('wishlistOverview.lists'), i18n.t('viewAllText')];
  return (
    <>
      <Section
        title={title}
        color="primary"
        style={styles.heading}
        right={
          <BaseButton
            text={viewAll}
            textProps={{ dynamicType: 'Footnote' }}
            accessibilityLabel={`${viewAll}: ${title}`}
            onPress={openAll}
            style={styles.viewAll}
          />
        }
      />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        <NewWishlistCard direction="vertical" />
        {lists.map((wishlist) => (
          <WishlistCard
            key={wishlist.uuid}
            wishlist={wishlist}
            onPress={() => openList({ wishlist, showAddToListModal: false })}
            containerStyle={styles.card}
          />
        ))}
      </ScrollView>
    </>
  );
}

/**
 * The heading's negative bottom margin draws the row closer to it. The fixed card width keeps
 * cards alike whatever the length of their names.
 */
const styles = StyleSheet.create({
  block: { margin: GUTTER },
  heading: { marginHorizontal: GUTTER, marginTop: Spacing.EIGTH, marginBottom: -Spacing.EIGTH },
  viewAll: { minHeight: 44 },
  row: { gap: Spacing.EIGTH, paddingHorizontal: GUTTER, paddingBottom: Spacing.EIGTH },
  card: { width: 228 },
});
