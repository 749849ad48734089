import { BundledPaymentError } from '../orderConstants';
import type { FailureKind } from './failureTexts';

/** How a payment ended. */
export type PaymentOutcome =
  | { kind: 'paid'; receipt: Receipt }
  /** The order says so; how it was paid, it doesn't. */
  | { kind: 'alreadyPaid' }
  /** Nothing was taken. */
  | { kind: 'refused' }
  /** Some of the instalments were paid elsewhere meanwhile. Nothing was taken. */
  | { kind: 'changed' }
  /** Nobody knows yet. */
  | { kind: 'unconfirmed' };

type ReceiptLine = { label: string; cents: number };

/** What was charged, as it was shown when the shopper confirmed it. */
export type Receipt = { lines: ReceiptLine[]; totalCents: number };

/** What the error of a payment without an intent means. Nothing where the instalments turned out to be paid. */
export function bundledFailureOf(error: string): FailureKind | undefined {
  if (error === BundledPaymentError.AlreadyPaid) return undefined;
  if (error === BundledPaymentError.Unconfirmed) return 'unconfirmed';
  return error === BundledPaymentError.Changed ? 'changed' : 'refused';
}
