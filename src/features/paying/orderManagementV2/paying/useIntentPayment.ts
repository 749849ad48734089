/*
 * Asks the back end for an intent to pay the given payments, reads the answer from the store and
 * turns it into what a paying screen needs: the split, the obstacle, a busy flag and the outcome.
 * The request goes out on mount, and the caller can repeat it through prepare. Confirming keeps a
 * receipt in local state and then sends the capture, whose status or error comes back through the
 * same part of the store. The outcome is worked out at each render from that state and the
 * receipt.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useVorplaBalance } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  ALREADY_PAID,
  capturePayNowIntentRequest,
  createPayNowIntentRequest,
  getVorplaBalanceRequest,
  UNCONFIRMED,
} from '@/features/shopper/paymentMethodManagement/model/paymentMethodActions';
import { nameAccount } from '@/features/shopper/paymentMethodManagement/model/nameAccount';
import type { PaymentDetail } from '../model/types';
import type { PaymentOutcome, Receipt } from '../model/paying/outcome';
import { splitPayment, type PayingMethod, type PaymentSplit } from './paymentSplit';

function receiptOf(split: PaymentSplit, { account }: PayingMethod): Receipt {
  const lines = [
    { label: account && !split.isCoveredByBalance ? nameAccount(account) : '', cents: split.accountCents },
    { label: i18n.t('orderPaymentDetails.vorplaBalance'), cents: split.balanceCents },
  ];
  // A source that pays nothing or has no label gets no line: 3000 cents from the account and 2000
  // from the balance give two lines, 0 and 5000 just the balance line.
  return { lines: lines.filter(({ label, cents }) => label && cents > 0), totalCents: split.totalCents };
}

/** Paying through an intent, which the back end makes for the chosen instalments and charges once. */
export function useIntentPayment(payments: PaymentDetail[], method: PayingMethod) {
  const dispatch = useAppDispatch();
  const hasBalance = useVorplaBalance();
  const methods = useAppSelector((state) => state.paymentMethodManagement);
  const [receipt, setReceipt] = useState<Receipt>();
  const { payNowIntentData: intent, payNowIntentError, vorplaBalanceAccount: balance } = methods;

  const prepare = () =>
    dispatch(
      createPayNowIntentRequest(
        payments.map((payment) => payment.payment_uuid),
        payments[0]?.order_uuid ?? '',
      ),
    );
  const open = useEffectEvent(() => {
    prepare();
    if (hasBalance) dispatch(getVorplaBalanceRequest());
  });
  useEffect(() => open(), []);

  const split = intent ? splitPayment(intent, method, balance) : undefined;

  // The status is looked at before the error. A status without a receipt means that nothing was
  // confirmed through this mounted hook, so the payment counts as made before.
  const outcome = ((): PaymentOutcome | undefined => {
    const { payNowPaymentStatus: status, payNowCaptureError: error } = methods;
    if (status === ALREADY_PAID || (status && !receipt)) return { kind: 'alreadyPaid' };
    if (status && receipt) return { kind: 'paid', receipt };
    if (!error) return undefined;
    if (error.code === UNCONFIRMED) return { kind: 'unconfirmed' };
    return { kind: error.status === 409 ? 'changed' : 'refused' };
  })();

  const obstacle: 'paid' | 'notLoaded' = payNowIntentError?.status === 409 ? 'paid' : 'notLoaded';
  return {
    intent,
    balance,
    split,
    /** Why there is nothing to pay: it is paid already, or the back end can't be reached. */
    obstacle: payNowIntentError ? obstacle : null,
    prepare,
    isBusy: methods.isCapturingPayNowIntent,
    outcome,
    confirm: () => {
      // An outcome of any kind, a refusal too, blocks another capture for as long as the store
      // holds it.
      if (!intent || !split?.body || outcome) return;
      // Has to be kept by the time the capture's status arrives, or outcome would take that status
      // for alreadyPaid.
      setReceipt(receiptOf(split, method));
      dispatch(capturePayNowIntentRequest(intent.uuid, split.body));
    },
  };
}
