/*
 * Decides where a press on a store leads and keeps the state of the sheets that it may open. A
 * press passes through the shared press hook, which is given `openPurchase` as the way to go on;
 * that either navigates to the checkout or opens the options sheet, depending on the redesign
 * flag. From the options, the shopper goes on to the store's site, the in-store instructions, the
 * form for a present, or the invitation to join.
 */
import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useGiftCardRedesignFeature } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { isUserInGiftCardPIF } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import type { GiftCardMerchant } from '@/features/stores/storeDirectory/model/storeHelpers';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { PlanInvitationSheet } from '@/features/paying/plans/joining/storeSheets/JoinSubscriptionBottomSheets';
import { openSite } from '@/navigation/routes/openSite';
import { useAsMerchant, useGCStoreActiveOfferPress, useGiftCardStorePress } from '../common/storeHooks';
import { ShoppingGiftCardModal } from '../options/ShoppingGiftCardModal';
import { giftCardSite } from './giftCardSite';

/**
 * The open flag is separate from the merchant, so a closed sheet keeps its content and can be
 * hidden by `isVisible` instead of vanishing at once.
 */
type Shown = { sheet: 'options' | 'joinPremium'; merchant: GiftCardMerchant; isOpen: boolean };

/** What a press on a store or its offer does on the gift-card pages. The page draws `sheets` beside itself. */
export function useShopPresses(currentPage: string) {
  const navigation = useNavigation();
  const asMerchant = useAsMerchant();
  const isRedesigned = useGiftCardRedesignFeature();
  const paysInFull = useAppSelector((state) => isUserInGiftCardPIF(selectCohorts(state)));
  const [shown, setShown] = useState<Shown>();
  // Does nothing before the first press, when no sheet has been shown yet.
  const close = () => setShown((before) => before && { ...before, isOpen: false });

  function openPurchase(store: Store, pressedAt?: string) {
    // The search logs where it was pressed, but doesn't hand that on.
    const location = currentPage === 'WalletGiftCard' ? pressedAt : undefined;
    const merchant = asMerchant(store);
    if (isRedesigned)
      navigation.navigate('CheckoutGiftCardStack', {
        screen: 'CheckoutGiftCardDetails',
        params: { merchant, location },
      });
    else setShown({ sheet: 'options', merchant, isOpen: true });
  }
  const pressStore = useGiftCardStorePress({ openPurchase, currentPage });
  // Built on `pressStore`, so a pressed offer can go on the same way as a pressed store.
  const pressOffer = useGCStoreActiveOfferPress(pressStore, currentPage);

  function sheetsOf({ sheet, merchant, isOpen }: Shown) {
    const buyInStore = () => {
      // A premium-preview store needs the shopper to be in the paying cohort. Otherwise the
      // options give way to the invitation: both sheets share one state, so changing `sheet` hides
      // the first as it shows the second.
      if (merchant.is_premium_preview && !paysInFull)
        return setShown({ sheet: 'joinPremium', merchant, isOpen: true });
      close();
      navigation.navigate('CheckoutGiftCardStack', {
        screen: 'GiftCardInstructions',
        params: { merchant, storeId: merchant.id, navigateToWalletGC: true },
      });
    };
    return (
      <>
        <ShoppingGiftCardModal
          isVisible={isOpen && sheet === 'options'}
          merchantGC={merchant}
          currentPage={currentPage}
          onOnlineSelected={() => {
            // Closed before leaving, because the state outlives the navigation and the sheet would
            // still be open on the way back.
            close();
            openSite(navigation, giftCardSite(merchant));
          }}
          onInStoreSelected={buyInStore}
          onSomeoneElseSelected={() => {
            close();
            navigation.navigate('CheckoutGiftCardStack', { screen: 'SendNewGiftCard', params: { merchant } });
          }}
          onClose={close}
          onContinueWithoutSubscription={() => openPurchase(merchant)}
        />
        <PlanInvitationSheet
          plan="premium"
          isVisible={isOpen && sheet === 'joinPremium'}
          merchant={merchant}
          onClose={close}
        />
      </>
    );
  }

  // `sheets` stays undefined until the first press, which React draws as nothing.
  return { pressStore, pressOffer, sheets: shown && sheetsOf(shown) };
}
