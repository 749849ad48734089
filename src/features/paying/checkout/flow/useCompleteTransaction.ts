import { useEffect, useEffectEvent, useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { whileSending } from '@/core/http/sending';
import { useChange } from '@/core/store/useChange';
import { tell } from '@/core/utils/tell';
import { getVorplaBalanceRequest } from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import { useRouteParams } from '@/navigation/routes/hooks';
import { checkoutPageFailed, markOrderAsPlaced, setLoading } from '../model/checkoutActions';
import type { OrderRequest } from '../model/checkoutApi';
import type { UpsellProduct } from '../model/types';
import { useCheckoutSession } from './checkoutSession';
import { checkOrder, placeOrder, type Outcome } from './placeOrder';

/** Places the order once, however often it is asked to, and hands it to whoever opened the checkout. */
export function useCompleteTransaction(order: OrderRequest, plan?: UpsellProduct) {
  const session = useCheckoutSession();
  const navigation = useNavigation();
  const { onJoiningLumivoFromCheckout, onSingleUseCardCreated, onSuccess } =
    useRouteParams<'PurchaseRequestCheckoutView'>();
  const [outcome, setOutcome] = useState<Outcome>();

  function finish(ended: Outcome) {
    setOutcome(ended);
    session.dispatch(setLoading(false));
    if (ended.kind !== 'placed' || !session.isCurrent()) return;
    session.dispatch(markOrderAsPlaced());
    const token = ended.answer.single_use_card_token;
    const takeCard = (order.joinsLumivo && onJoiningLumivoFromCheckout) || onSingleUseCardCreated;
    if (order.useVorplaBalance) session.dispatch(getVorplaBalanceRequest());
    // The opener leaves the checkout. Without one, nobody would.
    tell(token && takeCard ? () => takeCard(token) : (onSuccess ?? (() => navigation.goBack())));
  }

  const { mutate } = useChange(
    (run: () => Promise<Outcome>) => whileSending(() => session.choices.holdDuring(run)),
    {
      key: ['place-order', session.uuid],
      onSuccess: finish,
      onError: () => finish({ kind: 'unconfirmed' }),
    },
  );

  // Whoever has left hears of an order that was placed after all, before they ask for the same amount again.
  const leave = useEffectEvent(() => {
    const isOpen = outcome?.kind === 'unconfirmed' || (outcome?.kind === 'stopped' && outcome.mayComeLate);
    // After an order the opener closes the checkout before the next drawing, so `outcome` is still the old one.
    if (isOpen && !session.read().isPlaced) session.dispatch(checkoutPageFailed(session.uuid));
  });
  useEffect(() => () => leave(), []);

  function start(run: () => Promise<Outcome>) {
    const { isLoading, isPlaced } = session.read();
    if (isLoading || isPlaced || session.choices.isBusy()) return;
    session.dispatch(setLoading(true));
    void mutate(run);
  }

  return {
    outcome,
    completeTransaction: () => start(() => placeOrder(session, order, plan)),
    checkAgain: () => start(() => checkOrder(session)),
  };
}
