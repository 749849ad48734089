/*
 * Shows one list as a card with a menu on its right, in a row that can be swiped. The swipe
 * uncovers a button that sends the deletion at once. A single flag ties the two together: while it
 * is set, the delete button exists and a press on the card doesn't open the list. The snack bar
 * tells how the deletion went.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Swipeable from 'react-native-gesture-handler/ReanimatedSwipeable';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { BaseButton } from '@/components/buttons/BaseButton';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { theme } from '@/components/styles/theme';
import type { WishlistGroup } from '@/features/stores/products/model/productTypes';
import { useSayNotDeleted } from '../common/useSayNotDeleted';
import { WishlistCard } from '../common/WishlistCard';
import { ThreeDotsMenu } from '../edit/ThreeDotsMenu';
import { useDeleteWishlist } from '../model/wishlistChanges';
import { useNavigateToWishlistScreen } from '../model/wishlistNavigation';

/** A list with its menu. A swipe to the left uncovers the button that deletes it. */
export function WishlistRow({ wishlist }: { wishlist: WishlistGroup }) {
  const openList = useNavigateToWishlistScreen();
  // Set as soon as a drag to open begins, so that the button is there while the panel comes into
  // view, and cleared when the row has closed.
  const [isSwiped, setSwiped] = useState(false);
  // The friction of 2 moves the row half as far as the finger: a drag of 100 shifts it by about
  // 50. The panel is drawn at its full width with or without the button, so the room for the swipe
  // doesn't depend on the flag.
  return (
    <Swipeable
      friction={2}
      rightThreshold={40}
      overshootRight={false}
      enableTrackpadTwoFingerGesture
      onSwipeableOpenStartDrag={() => setSwiped(true)}
      onSwipeableWillOpen={() => setSwiped(true)}
      onSwipeableClose={() => setSwiped(false)}
      // Covered, it must not be reached by keyboard or screen reader: it doesn't ask before it deletes.
      renderRightActions={() => (
        <View style={styles.panel}>{isSwiped && <RightAction wishlist={wishlist} />}</View>
      )}
      containerStyle={styles.rounded}
    >
      <View style={styles.row}>
        <WishlistCard
          wishlist={wishlist}
          onPress={() => !isSwiped && openList({ wishlist, showAddToListModal: false })}
          containerStyle={styles.card}
        />
        <ThreeDotsMenu wishlist={wishlist} direction="horizontal" style={styles.menu} />
      </View>
    </Swipeable>
  );
}

/**
 * A component of its own, so that the hooks for deleting exist only while the button is uncovered.
 */
function RightAction({ wishlist }: { wishlist: WishlistGroup }) {
  const dispatch = useAppDispatch();
  const sayNotDeleted = useSayNotDeleted();
  // The button is disabled while the request runs, which keeps a second press from sending it
  // again. Success only brings a message here; the row itself goes when the page no longer passes
  // this list.
  const { deleteWishlist, inProgress } = useDeleteWishlist({
    onSuccess: () => dispatch(setGlobalSnackBar({ text: i18n.t('editWishlistFlow.delete.success') })),
    onFailure: sayNotDeleted,
  });
  return (
    <BaseButton
      type="icon"
      icon="delete-outline"
      iconSize={24}
      color={theme.colors.whiteText}
      accessibilityLabel={i18n.t('editWishlistFlow.actions.delete')}
      disabled={inProgress}
      onPress={() => deleteWishlist(wishlist)}
      style={styles.delete}
    />
  );
}

/**
 * The menu lies over the card, 4 from its right edge, and the card's right padding of 52 keeps a
 * long name from running under it. In the panel, the padding of 8 separates the button from the
 * card and leaves the button 88 of the 96.
 */
const styles = StyleSheet.create({
  rounded: { borderRadius: 10 },
  row: { justifyContent: 'center' },
  card: { paddingRight: 52 },
  menu: { position: 'absolute', right: 4 },
  panel: { width: 96, paddingLeft: 8 },
  delete: { flex: 1, borderRadius: 10, backgroundColor: theme.colors.errorAction },
});
