/*
 * Pays a set of instalments with one account and reports how that stands. The figures are worked
 * out on each render, while progress, success and error come from the store. Since the store may
 * hold the result of another set, an outcome is derived only when its instalments match the ones
 * given here. The receipt is local state, written just before the request is dispatched.
 */
import { useState } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';
import { formatOrderDate } from '../details/orderDate';
import { makeBundledPaymentRequest } from '../model/orderActions';
import type { PaymentDetail } from '../model/types';
import { calculateBundle } from './bundledFigures';
import { bundledFailureOf, type PaymentOutcome, type Receipt } from '../model/paying/outcome';

/** Paying several instalments of one order in one go, with one method. */
export function useBundledPayment(payments: PaymentDetail[], account: PaymentMethodAccount | undefined) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector((state) => selectProfile(state)?.id);
  const orders = useAppSelector((state) => state.orderManagement);
  const [receipt, setReceipt] = useState<Receipt>();
  const uuids = payments.map((payment) => payment.payment_uuid);
  const figures = calculateBundle(payments, account);
  // The ids must match in order too, as the joined strings are compared.
  const isOwn = orders.bundledPaymentInstallments.join() === uuids.join();

  const outcome = ((): PaymentOutcome | undefined => {
    if (!isOwn) return undefined;
    // Success without a receipt means that confirm did not run in this mounted instance, for
    // example after the page was left and opened again.
    if (orders.isBundledPaymentSuccess) return receipt ? { kind: 'paid', receipt } : { kind: 'alreadyPaid' };
    const error = orders.bundledPaymentMakePaymentError;
    return error ? { kind: bundledFailureOf(error) ?? 'alreadyPaid' } : undefined;
  })();

  return {
    figures,
    isBusy: orders.isProcessingBundledPayment,
    outcome,
    confirm: () => {
      // Any outcome, a failure included, blocks another confirm for the same instalments.
      if (!userId || !account || !uuids.length || outcome) return;
      const lines = payments.map((payment) => ({
        label: formatOrderDate(payment.due_date),
        cents: payment.payment_amount_in_cents,
      }));
      // Waived fees are taken off first, so 500 of other fees that are all waived leave 0, and the
      // filter drops the line.
      const fees = [
        { label: figures.convenienceFeeName, cents: figures.convenienceFee },
        { label: i18n.t('feesIncuredHeader.others'), cents: figures.otherFeesTotal - figures.waivableFees },
      ].filter(({ cents }) => cents > 0);
      // The receipt keeps the figures of the moment of the press, since later renders calculate
      // them anew.
      setReceipt({ lines: [...lines, ...fees], totalCents: figures.total });
      dispatch(
        makeBundledPaymentRequest({
          order_id: payments[0].order_uuid,
          user_id: userId,
          installment_uuids: uuids,
          payment_method_token: account.token,
        }),
      );
    },
  };
}
