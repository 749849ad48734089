import { useStore } from 'react-redux';
import { showAlert } from '@/platform/dialogs';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { amountProblem, isAmountUnbuyable, type MerchantLimits } from './amountRules';
import { updatePurchaseView } from './giftCardActions';
import { selectAvailableGiftCardsForMerchant, selectMerchantGiftCardDetails } from './giftCardSelectors';
import type { GiftCardPurchaseView } from './types';

type SetMessage = (message: string) => void;
type AmountCheck = (cents: number) => boolean;

const selectAreLimitsKnown = (state: RootState) =>
  state.giftCardSlice.merchantGiftCardDetailsStatus === 'done';

/** Whether an amount may be asked for; if not, the error says why. While the limits are unknown none is called wrong. */
export function useCheckSpendingRequest(
  merchant: MerchantLimits | undefined,
  setError?: SetMessage,
): AmountCheck {
  const details = useAppSelector(selectMerchantGiftCardDetails);
  const areLimitsKnown = useAppSelector(selectAreLimitsKnown);
  return (cents) => {
    const problem = merchant && areLimitsKnown ? amountProblem(cents, merchant, details) : '';
    if (problem) setError?.(problem);
    return !problem;
  };
}

/** Answers true while the amount may NOT be bought. That includes one that was typed before the limits had come. */
export function useAmountValidation() {
  const details = useAppSelector(selectMerchantGiftCardDetails);
  return (merchant: MerchantLimits, choice: Parameters<typeof isAmountUnbuyable>[0]): boolean =>
    isAmountUnbuyable(choice, merchant, details) || !!amountProblem(choice.amount, merchant, details);
}

/** Changes the purchase's view or amount, and passes on all else that it holds. */
export function useUpdatePurchase() {
  const store = useStore<RootState>();
  return ({ view, cents, cardId }: { view?: GiftCardPurchaseView; cents?: number; cardId?: string }) => {
    const held = store.getState().giftCard;
    store.dispatch(
      updatePurchaseView(
        view ?? held.purchaseViewCurrentView,
        cents ?? held.giftCardAmountInCents,
        held.loadingPurchase,
        held.selectedPaymentMethodToken,
        held.selectedDownPaymentMethodToken,
        cardId,
      ),
    );
  };
}

/** Keeps a new amount in the purchase, and checks it. */
export function useChangeDollarAmount(check: AmountCheck, setError: SetMessage) {
  const update = useUpdatePurchase();
  return (cents: number) => {
    update({ cents });
    if (check(cents)) setError('');
  };
}

/** Makes a press ask first: the shopper still has a card of this store. */
export const useShowPurchaseAnotherGiftCardConfirmDialog = () => (buy: () => void) => () =>
  showAlert(
    i18n.t('checkoutGC.confirmExistingGC.giftCardAvailableWarningTitle'),
    i18n.t('checkoutGC.confirmExistingGC.giftCardAvailableWarningMessage'),
    [
      { text: i18n.t('cancel'), style: 'cancel' },
      { text: i18n.t('confirm'), onPress: buy },
    ],
    { cancelable: false },
  );

/** Whether the purchase goes on at once. With a good amount but an unused card of the store, `askFirst` is called. */
export function useNewOrderTotalPurchaseGiftCard(cents: number, check: AmountCheck) {
  const hasCard = useAppSelector((state) => selectAvailableGiftCardsForMerchant(state).length > 0);
  return (askFirst: () => void): boolean => {
    if (!check(cents)) return false;
    if (hasCard) askFirst();
    return !hasCard;
  };
}
