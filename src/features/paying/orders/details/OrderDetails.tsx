/*
 * Connects the route to an order: it loads the order named in the parameters, fetches its payment
 * methods once it is shown, and reloads after a payment or a reschedule. Guests get their own list
 * instead, and no order is opened for them.
 */
import { useEffect, useRef } from 'react';
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { useAppDispatch, useLoadTracker } from '@/core/store/hooks';
import { Page } from '@/components/page/Page';
import { rate } from '@/features/shopper/support/model/rating';
import { getPaymentMethodsRequest } from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import { useRouteParams } from '@/navigation/routes/hooks';
import { GuestOrders } from '../list/GuestOrders';
import { OpenedOrder } from './cards/OpenedOrder';
import { useOpenOrder } from './useOpenOrder';

/** One order, opened from a list, a reminder or a link. */
export function OrderDetails() {
  const dispatch = useAppDispatch();
  const { orderUUID, payNowSuccess, rescheduleSuccess, showRating } = useRouteParams<'OrderDetails'>();
  const isGuest = useIsAGuestUser();

  // Hooks can't be called conditionally, so a guest passes undefined instead of skipping the call.
  const opened = useOpenOrder(isGuest ? undefined : orderUUID);
  const { isShown, hasAnswer, load } = opened;
  useEffect(() => {
    if (isShown && !isGuest) dispatch(getPaymentMethodsRequest(orderUUID));
  }, [dispatch, isShown, isGuest, orderUUID]);
  useLoadTracker('order_detail_loaded', hasAnswer);

  // What the screen was opened with is news only once.
  const known = useRef<{ payNowSuccess?: boolean; rescheduleSuccess?: boolean } | undefined>(undefined);
  // The old values are read before the new ones are stored. Opened with payNowSuccess true, the
  // first run compares it with undefined and reloads; a rerun with the same parameters finds them
  // equal and stops. Opened with neither flag, it doesn't reload at all.
  useEffect(() => {
    const before = known.current ?? {};
    known.current ??= { payNowSuccess, rescheduleSuccess };
    if (before.payNowSuccess === payNowSuccess && before.rescheduleSuccess === rescheduleSuccess) return;
    load();
    if (showRating) void rate();
  }, [load, payNowSuccess, rescheduleSuccess, showRating]);

  return isGuest ? (
    <Page>
      <GuestOrders />
    </Page>
  ) : (
    <OpenedOrder {...opened} />
  );
}
