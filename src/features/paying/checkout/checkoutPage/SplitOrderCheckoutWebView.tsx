/*
 * Shows the split checkout page and reports one ending to the route's callbacks. Page messages,
 * the close button and the look-up only set `outcome`; the effect then leaves the screen and
 * reports it. A back gesture sets no outcome, so a navigation listener covers that way out.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { CHECKOUT_PROCESS_FAILED } from '@/features/paying/virtualCards/model/virtualCardHelpers';
import { selectSplitCheckoutUrl } from '@/features/paying/orders/model/orderSelectors';
import { useRouteParams } from '@/navigation/routes/hooks';
import { checkoutPageFailed } from '../model/checkoutActions';
import { checkoutIdOf } from '../model/checkoutLinks';
import { usePaying } from '../model/checkoutPageHooks';
import { CheckoutPage } from './CheckoutPage';
import { LookedUpCheckout } from './LookedUpCheckout';

const CHECKOUT_PURCHASE_IN_PROGRESS = 'checkout_purchase_in_progress';
const CHECKOUT_PURCHASE_COMPLETE = 'checkout_purchase_complete';

/**
 * The page on which an order is split into payments. Whichever way it is left, its caller learns how that ended, unless
 * nobody can tell yet.
 */
export function SplitOrderCheckoutWebView() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const callbacks = useRouteParams<'SplitOrderCheckoutWebView'>();
  const address = useAppSelector((state) => selectSplitCheckoutUrl(state) ?? '');
  // Holds the name of the callback to run, and stays undefined while the page is open.
  const [outcome, setOutcome] = useState<keyof typeof callbacks>();
  const checkoutId = checkoutIdOf(address);
  const purchase = usePaying({
    checkoutId,
    onFound: () => setOutcome('onSuccess'),
    onLeftOpen: (id) => dispatch(checkoutPageFailed(id)),
  });
  const { isPaying, isUnconfirmed, setPaying, lookUp } = purchase;

  // An effect event reads the latest `callbacks` and `isUnconfirmed` without making the effect
  // below run again.
  const report = useEffectEvent((how: keyof typeof callbacks) => {
    // The caller takes any other end for a failure.
    if (!isUnconfirmed) callbacks[how]?.();
  });
  useEffect(() => {
    if (!outcome) {
      return navigation.addListener('beforeRemove', ({ defaultPrevented }) => {
        // If another listener has stopped the removal, the screen stays and there is no end to
        // report.
        if (!defaultPrevented) report('onClose');
      });
    }
    // Setting `outcome` has already removed the listener through the effect's cleanup, so this
    // `goBack` cannot report `onClose` as well.
    navigation.goBack();
    report(outcome);
    return undefined;
  }, [navigation, outcome]);

  const end = (how: keyof typeof callbacks) => {
    setPaying(false);
    setOutcome(how);
  };
  return (
    <LookedUpCheckout purchase={purchase} onLeave={() => setOutcome('onClose')}>
      <CheckoutPage
        address={address}
        isPurchaseInProgress={isPaying}
        onClose={() => setOutcome('onClose')}
        onError={() => isPaying && lookUp()}
        onMessage={(text) => {
          // Text that matches none of the three words is ignored.
          if (text === CHECKOUT_PURCHASE_IN_PROGRESS) setPaying(true);
          if (text === CHECKOUT_PURCHASE_COMPLETE) end('onSuccess');
          if (text === CHECKOUT_PROCESS_FAILED) end('onFailure');
        }}
      />
    </LookedUpCheckout>
  );
}
