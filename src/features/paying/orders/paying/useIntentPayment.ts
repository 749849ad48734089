/*
 * Pays a set of instalments through an intent held in the store. Opening requests the intent, plus
 * the balance where that flag is on; the intent, the method and the balance then give the split.
 * Confirming keeps a receipt of that split and sends the capture, and the store's status or error
 * comes back as one outcome for the screen.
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
} from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import { nameAccount } from '@/features/shopper/paymentMethods/model/nameAccount';
import {
  selectIsPayingIntent,
  selectPayNowError,
  selectPayNowIntent,
  selectPayNowIntentError,
  selectPayNowStatus,
  selectVorplaBalance,
} from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import type { PaymentDetail } from '../model/types';
import type { PaymentOutcome, Receipt } from '../model/paying/outcome';
import { splitPayment, type PayingMethod, type PaymentSplit } from './paymentSplit';

/**
 * A part that pays nothing gets no line. With 3000 cents from the account and 2000 from the
 * balance there are two lines; when the balance covers it all, the account's label is empty and
 * the filter drops it.
 */
function receiptOf(split: PaymentSplit, { account }: PayingMethod): Receipt {
  const lines = [
    { label: account && !split.isCoveredByBalance ? nameAccount(account) : '', cents: split.accountCents },
    { label: i18n.t('orderPaymentDetails.vorplaBalance'), cents: split.balanceCents },
  ];
  return { lines: lines.filter(({ label, cents }) => label && cents > 0), totalCents: split.totalCents };
}

/** Paying through an intent, which the back end makes for the chosen instalments and charges once. */
export function useIntentPayment(payments: PaymentDetail[], method: PayingMethod) {
  const dispatch = useAppDispatch();
  const hasBalance = useVorplaBalance();
  const intent = useAppSelector(selectPayNowIntent);
  const intentError = useAppSelector(selectPayNowIntentError);
  const balance = useAppSelector(selectVorplaBalance);
  const status = useAppSelector(selectPayNowStatus);
  const error = useAppSelector(selectPayNowError);
  const isBusy = useAppSelector(selectIsPayingIntent);
  const [receipt, setReceipt] = useState<Receipt>();

  const prepare = () =>
    dispatch(
      createPayNowIntentRequest(
        payments.map((payment) => payment.payment_uuid),
        payments[0]?.order_uuid ?? '',
      ),
    );
  // An effect event sees the current payments and flag, so the effect below can run on mount
  // alone.
  const open = useEffectEvent(() => {
    prepare();
    if (hasBalance) dispatch(getVorplaBalanceRequest());
  });
  useEffect(() => open(), []);

  const split = intent ? splitPayment(intent, method, balance) : undefined;

  // Order matters: a status without a receipt means that this hook sent no capture, so it reads as
  // already paid. An error counts only while there is no status.
  const outcome = ((): PaymentOutcome | undefined => {
    if (status === ALREADY_PAID || (status && !receipt)) return { kind: 'alreadyPaid' };
    if (status && receipt) return { kind: 'paid', receipt };
    if (!error) return undefined;
    if (error.code === UNCONFIRMED) return { kind: 'unconfirmed' };
    return { kind: error.status === 409 ? 'changed' : 'refused' };
  })();

  const obstacle: 'paid' | 'notLoaded' = intentError?.status === 409 ? 'paid' : 'notLoaded';
  return {
    intent,
    balance,
    split,
    /** Why there is nothing to pay: it is paid already, or the back end can't be reached. */
    obstacle: intentError ? obstacle : null,
    prepare,
    isBusy,
    outcome,
    confirm: () => {
      // Once there is an outcome, no further capture goes out.
      if (!intent || !split?.body || outcome) return;
      // Kept before the dispatch, because a status that arrives without a receipt would read as
      // already paid.
      setReceipt(receiptOf(split, method));
      dispatch(capturePayNowIntentRequest(intent.uuid, split.body));
    },
  };
}
