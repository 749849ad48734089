import { useEffect, useEffectEvent, useState } from 'react';
import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useAppSelector } from '@/core/store/hooks';
import { CHECKOUT_PROCESS_FAILED } from '@/features/paying/virtualCards/model/virtualCardHelpers';
import { selectSplitCheckoutUrl } from '@/features/paying/orders/model/orderSelectors';
import { useRouteParams } from '@/navigation/routes/hooks';
import { CheckoutPage } from './CheckoutPage';

const CHECKOUT_PURCHASE_IN_PROGRESS = 'checkout_purchase_in_progress';
const CHECKOUT_PURCHASE_COMPLETE = 'checkout_purchase_complete';

/** The page on which an order is split into payments. Whichever way it is left, its caller learns how that ended. */
export function SplitOrderCheckoutWebView() {
  const navigation = useNavigation();
  const callbacks = useRouteParams<'SplitOrderCheckoutWebView'>();
  const address = useAppSelector((state) => selectSplitCheckoutUrl(state) ?? '');
  const [isInProgress, setIsInProgress] = useState(false);
  const [outcome, setOutcome] = useState<keyof typeof callbacks>();

  // The phone's own way back mustn't lead out of a purchase that is being made, either.
  usePreventRemove(isInProgress && !outcome, () => undefined);
  const report = useEffectEvent((how: keyof typeof callbacks) => callbacks[how]?.());
  useEffect(() => {
    if (!outcome) {
      return navigation.addListener('beforeRemove', ({ defaultPrevented }) => {
        if (!defaultPrevented) report('onClose');
      });
    }
    navigation.goBack();
    report(outcome);
    return undefined;
  }, [navigation, outcome]);

  return (
    <CheckoutPage
      address={address}
      isPurchaseInProgress={isInProgress}
      onClose={() => setOutcome('onClose')}
      onError={() => setIsInProgress(false)}
      onMessage={(text) => {
        if (text === CHECKOUT_PURCHASE_IN_PROGRESS) setIsInProgress(true);
        if (text === CHECKOUT_PURCHASE_COMPLETE) setOutcome('onSuccess');
        if (text === CHECKOUT_PROCESS_FAILED) setOutcome('onFailure');
      }}
    />
  );
}
