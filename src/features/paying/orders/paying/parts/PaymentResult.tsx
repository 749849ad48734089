import { useState } from 'react';
import type { PaymentOutcome } from '../../model/paying/outcome';
import { OrderPaymentDetailsFailedModal } from './OrderPaymentDetailsFailedModal';
import { OrderPaymentDetailsSuccessModal } from './OrderPaymentDetailsSuccessModal';
import { PaymentOffer } from './PaymentOffer';

type Props = {
  /** Nothing while the payment isn't over. */
  outcome?: PaymentOutcome;
  numberOfPayments: number;
  barcodeNumber?: string;
  /** The result was read, and its page has gone. */
  onLeave: () => void;
};

/** Tells how a payment ended, and then leads away from it: a finished payment has nothing left to press. */
export function PaymentResult({ outcome, numberOfPayments, barcodeNumber, onLeave }: Props) {
  const [isRead, setIsRead] = useState(false);
  const close = () => setIsRead(true);
  const kind = outcome?.kind;
  const isPaid = kind === 'paid' || kind === 'alreadyPaid';
  const failure = isPaid ? undefined : kind;
  return (
    <>
      {isPaid && !isRead && <PaymentOffer />}
      <OrderPaymentDetailsSuccessModal
        isVisible={isPaid && !isRead}
        numberOfPayments={numberOfPayments}
        receipt={outcome?.kind === 'paid' ? outcome.receipt : undefined}
        barcodeNumber={barcodeNumber}
        onClose={close}
        onModalHide={onLeave}
      />
      <OrderPaymentDetailsFailedModal
        isVisible={Boolean(failure) && !isRead}
        kind={failure}
        onClose={close}
        onModalHide={onLeave}
      />
    </>
  );
}
