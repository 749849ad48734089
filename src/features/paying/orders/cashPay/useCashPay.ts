/*
 * Runs a cash payment from start to end: it asks once whether cash is possible, has a barcode made
 * on request, then keeps asking whether the till has taken the money. Answers live in the store,
 * and the hook derives its flags from them; only the expiry of a barcode is local state. Waiting
 * ends with any status code, with expiry, or when the barcode is dropped.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useCashPayFeature } from '@/core/flags/featureFlags';
import type { TextKey } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { BarocdePaymentStatusCode as Code } from '@/features/paying/virtualCards/model/cardConstants';
import {
  selectCashPay,
  selectPaymentBarcode,
  selectPaymentBarcodeStatus,
  selectTillAnswer,
  selectTillAnswerStatus,
} from '@/features/paying/virtualCards/model/inStoreSelectors';
import {
  confirmCashPaymentRequest,
  getCashPayEligibilityRequest,
  getPaymentBarcodeDataRequest,
  resetConfirmCashPaymentStatus,
  resetPaymentBarcodeData,
} from '@/features/paying/virtualCards/model/inStoreSlice';

/**
 * The pause between one answer about the payment and the next question.
 */
const ASK_AGAIN_MS = 3000;
/**
 * One hour, or 3,600,000 ms, counted from when this hook first sees the barcode.
 */
const BARCODE_LIFE_MS = 60 * 60 * 1000;

type BarcodeProblem = { isExpired: boolean; title: TextKey; subtitle: TextKey };

const expired: BarcodeProblem = {
  isExpired: true,
  title: 'inStoreBarcodeExpired.title',
  subtitle: 'inStoreBarcodeExpired.description',
};
const problem = (subtitle: TextKey, title: TextKey = 'inStoreBarcodeError.title'): BarcodeProblem => ({
  isExpired: false,
  title,
  subtitle,
});
const notMade = problem('inStoreBarcodeError.notMade', 'inStoreBarcodeError.notMadeTitle');

/** What the till answered, apart from success. */
const tillProblems: Partial<Record<string, BarcodeProblem>> = {
  [Code.InvalidAmount]: problem('inStoreBarcodeError.amount'),
  [Code.OverBalance]: problem('inStoreBarcodeError.amount'),
  [Code.UnderBalance]: problem('inStoreBarcodeError.amount'),
  [Code.ItemAlreadyPurchased]: problem('inStoreBarcodeError.alreadyUsed'),
};

/** Paying instalments in cash: whether that is possible, the barcode for the till, and whether the money has arrived. */
export function useCashPay(installmentUuids: string[]) {
  const dispatch = useAppDispatch();
  const isOn = useCashPayFeature();
  const eligibility = useAppSelector(selectCashPay);
  const barcode = useAppSelector(selectPaymentBarcode);
  const barcodeStatus = useAppSelector(selectPaymentBarcodeStatus);
  const code = useAppSelector(selectTillAnswer)?.status_code;
  const isAsking = useAppSelector(selectTillAnswerStatus) === 'inProgress';
  // Kept together with the barcode's uuid, so the expiry of an old barcode doesn't count against a
  // new one.
  const [expiry, setExpiry] = useState<{ barcode: string; isOver: boolean }>();

  // As an effect event it reads the current values without making the mount effect depend on them.
  const askWhetherPossible = useEffectEvent(() => {
    if (isOn && installmentUuids.length)
      dispatch(getCashPayEligibilityRequest({ installmentUUIDs: installmentUuids }));
  });
  useEffect(() => askWhetherPossible(), []);

  const data = (isOn && eligibility) || null;
  const isExpired = Boolean(barcode) && expiry?.barcode === barcode?.uuid && Boolean(expiry?.isOver);
  // A refusal ends the waiting just as success does, since any status code counts as an answer.
  const isWaiting = Boolean(barcode) && !code && !isExpired;

  useEffect(() => {
    if (!barcode) return undefined;
    const timer = setTimeout(() => setExpiry({ barcode: barcode.uuid, isOver: true }), BARCODE_LIFE_MS);
    return () => clearTimeout(timer);
  }, [barcode]);

  const ask = useEffectEvent(() => {
    if (data?.uuid && barcode)
      dispatch(confirmCashPaymentRequest({ requestUUID: data.uuid, barcodeUUID: barcode.uuid }));
  });
  // Each change of isAsking restarts this effect: a question in progress clears the timer, and its
  // end starts a fresh 3 seconds. Questions therefore follow one another and don't overlap,
  // however slow the answers are.
  useEffect(() => {
    if (!isWaiting || isAsking) return undefined;
    const timer = setTimeout(() => ask(), ASK_AGAIN_MS);
    return () => clearTimeout(timer);
  }, [isWaiting, isAsking]);

  // Both parts go together: a status code left behind would be taken for the answer to the next
  // barcode.
  const dropBarcode = () => {
    dispatch(resetPaymentBarcodeData());
    dispatch(resetConfirmCashPaymentStatus());
  };
  // The order decides which problem wins: a barcode that couldn't be made, then expiry, then the
  // till's answer. Codes without a text of their own are told as declined.
  const findProblem = (): BarcodeProblem | undefined => {
    if (barcodeStatus === 'failure') return notMade;
    if (isExpired) return expired;
    if (!code || code === Code.Success) return undefined;
    return tillProblems[code] ?? problem('inStoreBarcodeError.declined');
  };
  return {
    data,
    barcode,
    isMakingBarcode: barcodeStatus === 'inProgress',
    isPaid: code === Code.Success,
    problem: findProblem(),
    dropBarcode,
    makeBarcode: () => {
      dropBarcode();
      if (data?.uuid) dispatch(getPaymentBarcodeDataRequest({ requestUUID: data.uuid }));
    },
  };
}

export type CashPay = ReturnType<typeof useCashPay>;
