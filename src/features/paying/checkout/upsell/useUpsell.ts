/*
 * Joins the offered plan, the shopper's answer, and the promotion and service fee that follow from
 * it. useSubscriptionProducts loads the offer into the checkout state, from which product and
 * promotions are read, while the answer is local state. One effect saves the promotion for that
 * answer, another puts the matching fee into the checkout state. The promotion follows the answer
 * to the plan alone; the fee follows whatever is chosen, plan or pass.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useQuery } from '@tanstack/react-query';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { getUpsellSubscriptionFunnel } from '@/analytics/funnels/funnels';
import { applyPromoSuccess, removePromoSuccess, updateServiceFee } from '../model/checkoutActions';
import { getServiceFee, requestApplyPromo, requestRemovePromo } from '../model/checkoutApi';
import { PromoErrorCode } from '../model/checkoutConstants';
import { useCheckoutSession, useCheckoutState } from '../flow/checkoutSession';
import { findUpsellPromo } from '../model/upsellHelpers';
import { useSubscriptionProducts } from './useSubscriptionProducts';

/** The plan that is offered with the order, the shopper's answer, and what that answer does to discount and fee. */
export function useUpsell() {
  const { uuid: checkoutUUID, dispatch, choices, fail } = useCheckoutSession();
  const { upsellProduct: product, orbixProduct, vorplaSpends, promos, selectedLoanTerm } = useCheckoutState();
  const loading = useSubscriptionProducts();
  const { isLoading } = loading;
  const promo = findUpsellPromo(vorplaSpends, promos);
  /** Null before the first answer. */
  const [answer, setAnswer] = useState<boolean | null>(null);
  const [wasProposed, setWasProposed] = useState(false);
  // Only once, and only in place of no answer: a "no" stays.
  if (!wasProposed && !isLoading && product) {
    // Setting state during render makes React render again at once. The flag ends that: the next
    // pass finds it true and skips this block.
    setWasProposed(true);
    if (answer === null && (product.AutoEnableUpsell || promo?.isRedeemed)) setAnswer(true);
  }
  // A yes counts only while there is a product.
  const isSelected = !!product && answer === true;
  // A larger plan covers the store too.
  const pass = (!isSelected && orbixProduct) || undefined;
  // Outlives a switch to the plan: selecting the plan makes `pass` undefined, and dropping it
  // again brings this wish back into effect.
  const [wantsPass, setWantsPass] = useState(false);
  const chosen = (isSelected && product) || (wantsPass && pass) || undefined;

  // An effect event, so that the effect below sees the current promotion and session without
  // running again whenever one of them changes.
  const savePromo = useEffectEvent((isWanted: boolean) => {
    if (!promo) return;
    const request = { checkoutUUID, promoUUID: promo.uuid };
    const remove = () => requestRemovePromo(request);
    choices.save({
      kind: 'planPromo',
      // The dispatch waits for the request, so a rejected request leaves the stored promotion as
      // it was.
      send: async () => {
        if (isWanted) return dispatch(applyPromoSuccess(await requestApplyPromo(request)));
        await remove();
        dispatch(removePromoSuccess({ promoUUID: promo.uuid }));
      },
      restore: remove,
      // A failed removal keeps the answer at no. A failed application goes back to null, which the
      // effect below doesn't save.
      onError(error) {
        fail(
          error,
          isWanted ? PromoErrorCode.UPSELL_PROMO_APPLY_ERROR : PromoErrorCode.UPSELL_PROMO_REMOVE_ERROR,
        );
        // Nobody joins for a discount that they wouldn't get.
        if (isWanted) setAnswer(null);
      },
    });
  });
  // The promotion's uuid is a dependency because an answer can come before the promotions have
  // loaded; it is then saved once the promotion is there.
  useEffect(() => {
    if (answer !== null) savePromo(answer);
  }, [answer, promo?.uuid]);

  const hasAnswered = (!!product && answer !== null) || !!chosen;
  // A service_fee of 0 still counts as a fee to ask about; only a loan term without the field
  // doesn't. Before any answer the fee of the loan term itself is used.
  const asksForFee = hasAnswered && selectedLoanTerm?.metadata?.service_fee !== undefined;
  // Loan term and choice are part of the key, so a change of either asks for its own fee instead
  // of showing the one before.
  const fee = useQuery({
    queryKey: ['checkout-service-fee', checkoutUUID, selectedLoanTerm?.uuid, !!chosen],
    queryFn: () => getServiceFee({ checkoutUUID, subscriptionAdded: !!chosen }),
    enabled: asksForFee,
  });
  const serviceFee = asksForFee ? fee.data : selectedLoanTerm?.metadata?.service_fee;
  // The fee is undefined while it loads, and then nothing is dispatched. A change of the loan term
  // dispatches again even if the fee is the same number.
  useEffect(() => {
    if (serviceFee) dispatch(updateServiceFee(serviceFee));
  }, [serviceFee, selectedLoanTerm, dispatch]);

  return {
    ...loading,
    product,
    promo,
    answer,
    /** The store pass, while the order can't go on without it. */
    pass,
    wantsPass,
    setWantsPass,
    /** The plan or the pass, if the shopper wants it. */
    chosen,
    discount: isSelected ? (promo?.cents ?? 0) : 0,
    fee: {
      isKnown: !asksForFee || !!fee.data,
      hasFailed: asksForFee && !fee.data && fee.isError,
      retry: () => void fee.refetch(),
    },
    handleSubscriptionChange(selected: boolean) {
      // Repeating the current answer is neither logged nor saved. A first no differs from null and
      // does count.
      if (selected === answer) return;
      GAEventCatalog.PurchaseRequestCheckout.UpsellSubscription[selected ? 'ToggleOn' : 'ToggleOff'](
        getUpsellSubscriptionFunnel(),
      );
      setAnswer(selected);
    },
  };
}

export type Upsell = ReturnType<typeof useUpsell>;
