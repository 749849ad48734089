import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { runAfterInteractions } from '@/platform/interactions';
import { lookUpInTime } from '@/core/http/lookUpInTime';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { noteShopper } from '@/core/store/queryClient';
import { reportUnexpected } from '@/core/utils/errors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { checkoutPageFailed } from '@/features/paying/checkout/model/checkoutActions';
import { checkoutIdOf } from '@/features/paying/checkout/model/checkoutLinks';
import { refreshOrderRequest } from '../model/orderActions';
import { setPayLaterCheckoutSeen } from '../model/orderManagementSlice';
import { getOrderDetails } from '../model/ordersApi';
import type { Order } from '../model/types';
import { getSplitOrderPayLaterFunnel } from './payLaterFunnel';

type PayLaterResult =
  | { kind: 'split'; numberOfPayments?: number }
  | { kind: 'failed' }
  /** The page didn't say that it worked, and the order can't be asked. */
  | { kind: 'unknown' };

/**
 * Whether the order was split. When the checkout page said so (`isReported`), that is believed. Its report can get lost:
 * without one, the order counts as split if it has more instalments than before.
 */
async function findResult(before: Order, isReported: boolean): Promise<PayLaterResult> {
  try {
    const { payment_details: payments } = await lookUpInTime(() => getOrderDetails(before.order_uuid));
    const isSplit = isReported || payments.length > before.payment_details.length;
    return isSplit ? { kind: 'split', numberOfPayments: payments.length } : { kind: 'failed' };
  } catch (error) {
    reportUnexpected(error);
    return { kind: isReported ? 'split' : 'unknown' };
  }
}

/** Leads an order to the page on which it is split, and tells how that went. */
export function usePayLater(order: Order) {
  const { order_uuid: type } = order;
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { navigate } = useNavigation();
  const status = useAppSelector((state) => state.orderManagementSlice.splitOrderCheckoutUrlStatus);
  const checkout = useAppSelector((state) => state.orderManagementSlice.splitOrderCheckoutResponse);
  const [result, setResult] = useState<PayLaterResult>();
  const [isResultShown, setIsResultShown] = useState(false);
  const isHere = useRef(true);

  const show = (shown: PayLaterResult) => {
    runAfterInteractions(() => {
      if (!isHere.current) return;
      setResult(shown);
      setIsResultShown(true);
    });
  };

  const handleCheckout = useEffectEvent(() => {
    const events = GAEventCatalog.SplitOrderPayLater;
    const funnel = getSplitOrderPayLaterFunnel();
    const fail = async (error_code: string) => {
      events.SplitOrderPayLaterCreateFailure(funnel, { type, error_code });
      // An order can't be split twice: the last try may have worked, unheard.
      const found = await findResult(order, false);
      if (found.kind === 'split') dispatch(refreshOrderRequest());
      show(found.kind === 'split' ? found : { kind: 'failed' });
    };
    if (status === 'failure') return void fail('http_error');
    if (!checkout?.is_eligible) return void fail(checkout?.ineligible_reason || 'ineligible');
    if (!checkout.checkout_url) return void fail('no_checkout_url');

    const link = checkout.checkout_url;
    events.SplitOrderPayLaterCreateSuccess(funnel, { type, link });
    /** Answers whether the shopper knows that it worked. */
    const finish = async (isReported: boolean) => {
      if (!isHere.current) return false;
      const found = await findResult(order, isReported);
      if (found.kind === 'split') {
        events.SplitOrderPayLaterCompleteSuccess(funnel, { type, link });
        dispatch(refreshOrderRequest());
      } else {
        events.SplitOrderPayLaterCompleteFailure(funnel, { type, link });
      }
      show(found);
      return found.kind === 'split' && isHere.current;
    };
    return navigate('SplitOrderCheckoutWebView', {
      onSuccess: () => void finish(true),
      // The back end may still be at it.
      onFailure: async () => {
        const isStillHere = noteShopper();
        if (!(await finish(false)) && isStillHere()) dispatch(checkoutPageFailed(checkoutIdOf(link)));
      },
      onClose: () => void finish(false),
    });
  });
  useEffect(() => {
    if (!isFocused || (status !== 'success' && status !== 'failure')) return;
    handleCheckout();
    dispatch(setPayLaterCheckoutSeen());
  }, [dispatch, isFocused, status]);

  // A checkout that nobody waits for mustn't open by itself when the next order is looked at.
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
      dispatch(setPayLaterCheckoutSeen());
    };
  }, [dispatch]);

  return { result, isResultShown, closeResult: () => setIsResultShown(false) };
}
