/*
 * Takes the shopper from an amount to a finished card: the modal asks, `createSingleUse` gets the
 * cents, and the outcome comes back through the callbacks given to `useOpenCheckout`. A created
 * card's token goes to `newCard`, and its sheet is drawn once `newCard.card` is there. The parent
 * owns whether the modal is open, the hook whether the sheet is. The component must therefore stay
 * mounted after the modal closes, or the new card's sheet has nowhere to appear.
 */
import { useNavigation } from '@react-navigation/native';
import { useOnDemandFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { selectHavePurchaseRequestsFailed } from '@/features/paying/virtualCards/model/inStoreSelectors';
import { SingleUseCardSheet } from '@/features/paying/virtualCards/singleUse/SingleUseCardSheet';
import { PreAuthVirtualCardSpendingModal } from '@/features/paying/amounts/amountEntry/PreAuthVirtualCardSpendingModal';
import { useCreateCheckout } from '@/features/paying/amounts/model/useCreateCheckout';
import { useLastingCardApproved } from '@/features/paying/amounts/model/useLastingCardApproved';
import { useNewCard } from '@/features/paying/amounts/model/useNewCard';
import { useOpenCheckout } from '@/features/paying/amounts/model/useOpenCheckout';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';

const FROM = 'VCStoreSearchScreen';

/** From the amount to a single-use card that is tied to no store. */
export function AnyStoreCard({ isAsking, onClose }: { isAsking: boolean; onClose: () => void }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { currentTab, currentPage } = useCurrentTabAndPage();
  const isOnDemand = useOnDemandFeature();
  const { createSingleUse } = useCreateCheckout();
  const newCard = useNewCard();
  // Matters only while `newCard.card` is missing: a card that was created but whose list failed to
  // load is announced by the snack bar instead of the sheet.
  const haveCardsFailed = useAppSelector(selectHavePurchaseRequestsFailed);
  const showLastingCard = useLastingCardApproved();

  const checkout = {
    onJoiningLumivoFromCheckout() {
      onClose();
      showLastingCard();
    },
    // Closes the amount modal, goes to the search route and then hands over the token, which is
    // what leads to the sheet below.
    onSingleUseCardCreated(cardToken: string) {
      onClose();
      navigation.navigate('VirtualCardStoreSearch');
      newCard.onCreated(cardToken);
    },
  };
  // The card's own sheet says it too, but that needs the list of cards.
  useWhenTrue(newCard.isCreated && !newCard.card && haveCardsFailed, () =>
    dispatch(setGlobalSnackBar({ text: i18n.t('payInStoreOrderTotal.ready') })),
  );
  // Native and web checkouts share the same two callbacks, so a change to `checkout` reaches both.
  useOpenCheckout('singleUse', {
    from: FROM,
    native: { ...checkout, is_from_merchant: true },
    web: checkout,
  });

  // Serves the modal's own dismissal. The checkout callbacks call `onClose` directly, so a created
  // card or a move to Lumivo does not pass through this logging.
  const close = () => {
    if (isOnDemand)
      GAEventCatalog.VCOnDemand.EnterOrderTotalModal.Closed(
        currentTab,
        'od_single_use_vc',
        currentPage,
        'enter_order_total_modal',
      );
    else GAEventCatalog.VCOnDemand.RequestAmountModal.ModalClosed(FROM);
    onClose();
  };

  // The sheet is keyed by the purchase request, so another card mounts a fresh sheet and inherits
  // no state from the one before.
  return (
    <>
      <PreAuthVirtualCardSpendingModal
        isVisible={isAsking}
        openedFrom={FROM}
        flow="od_single_use_vc"
        usageType="any"
        onClose={close}
        onContinue={(cents) => createSingleUse(cents, 'any')}
      />
      {newCard.card && (
        <SingleUseCardSheet
          key={newCard.card.purchase_request.uuid}
          cardPR={newCard.card}
          isVisible={newCard.isVisible}
          setIsVisible={newCard.setIsVisible}
        />
      )}
    </>
  );
}
