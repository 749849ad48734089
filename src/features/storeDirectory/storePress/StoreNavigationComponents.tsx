/*
 * Draws the premium invitation and the offers of one pressed store. Both are always rendered, and
 * `sheet` together with `isOpen` decides which of them is visible. The host owns that state:
 * closing goes out through `onClose`, and the choice to shop goes back to it as another press on
 * the same store.
 */
import { StyleSheet } from 'react-native';
import { ModalHost } from '@/components/modals/ModalHost';
import { Spacing } from '@/components/styles/spacing';
import { PremiumJoinSubscriptionBottomSheet } from '@/features/vorplaPremium/joining/storeSheets/JoinSubscriptionBottomSheets';
import { useCurrentTabAndPage } from '../hooks/useCurrentTabAndPage';
import { StoreOfferModal } from '../stores/offers/StoreOfferModal';
import { activeOfferOf } from '../stores/storeHelpers';
import type { Store } from '../types';
import type { PressingShopper, Road, StorePress, StorePressOptions, StoreSheet } from './storePressRules';

export type ShownSheet = { sheet: StoreSheet | 'offers'; press: StorePress };

export type StoreSheetsProps = ShownSheet & {
  /** A closed sheet keeps its store while it slides away. */
  isOpen: boolean;
  shopper: PressingShopper;
  onClose: () => void;
  onRoad: (road: Road, press: StorePress) => void;
  onStorePress: (store: Store, options: StorePressOptions) => void;
};

/** The sheets that a press on a store can raise, one at a time, and what each choice in them does. */
export function StoreNavigationComponents({ sheet, press, isOpen, onClose, onStorePress }: StoreSheetsProps) {
  const { store } = press;
  const { currentPage } = useCurrentTabAndPage();
  // Compares with a single value, so two sheets can't be visible together; a `sheet` that neither
  // of them names leaves both hidden.
  const shows = (name: ShownSheet['sheet']) => isOpen && sheet === name;
  return (
    <>
      <ModalHost
        isVisible={shows('joinPremium')}
        onClose={onClose}
        accessibilityLabel={store.name}
        style={styles.belowBadge}
      >
        <PremiumJoinSubscriptionBottomSheet merchant={store} onClose={onClose} />
      </ModalHost>
      <StoreOfferModal
        isVisible={shows('offers')}
        store={store}
        storeOffer={activeOfferOf(store)}
        currentPage={currentPage}
        shouldOpenFirstOffer
        onClose={onClose}
        onShopNowPress={() => {
          // Closes before it presses: if that press raises another sheet, a later `onClose` would
          // shut the new one. The old press serves as the options, so what was chosen with it
          // still holds.
          onClose();
          onStorePress(store, press);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ belowBadge: { paddingTop: Spacing.THIRTYTWO } });
