/*
 * Hosts the payment picker in a modal and keeps its tick, its error and the reason for leaving.
 * Going on takes two steps: the action is stored and the modal is asked to close, and once it has
 * hidden the action goes to the caller, which can then open the next sheet.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { ModalHost } from '@/components/modals/ModalHost';
import type { PaymentDetail } from '../model/types';
import { type PickerAction, SelectReschedulePaymentContent } from './SelectReschedulePaymentContent';

type SelectReschedulePaymentModalProps = {
  isVisible: boolean;
  onClose: () => void;
  /** For the arrow, where there is a sheet to go back to. */
  onBack?: () => void;
  paymentDetails: PaymentDetail[];
  totalNumberOfInstallments: number;
  postDueDateReschedules: number;
  setPaymentUUID: (paymentUUID: string) => void;
  /** Once the sheet has gone; an empty action: it was only closed. */
  selectReschedulePaymentBottomSheetModalHideCallback: (action: PickerAction) => void;
};

/** Which payment to move. Where there is only one, it is ticked already. */
export function SelectReschedulePaymentModal({
  isVisible,
  onClose,
  onBack,
  paymentDetails,
  totalNumberOfInstallments,
  postDueDateReschedules,
  setPaymentUUID,
  selectReschedulePaymentBottomSheetModalHideCallback,
}: SelectReschedulePaymentModalProps) {
  const [ticked, setTicked] = useState('');
  const [error, setError] = useState('');
  const [action, setAction] = useState<PickerAction>('');
  // Empty for no payments and for several, so nothing is ticked in advance then.
  const only = paymentDetails.length === 1 ? paymentDetails[0].payment_uuid : '';

  // Lets the effect call the latest setter without running again whenever the caller passes a new
  // function.
  const choose = useEffectEvent(setPaymentUUID);
  useEffect(() => {
    // A sole payment is ticked without a press on its row, so its id is reported here each time
    // the sheet opens.
    if (isVisible && only) choose(only);
  }, [isVisible, only]);

  return (
    <ModalHost
      isVisible={isVisible}
      onClose={onClose}
      accessibilityLabel={i18n.t('selectReschedulePaymentBottomSheet.rescheduleSelectPaymentModalTitle')}
      onModalHide={() => {
        // These setters take effect in the next render, so `action` below is still the chosen one,
        // say 'continue'. Without the reset a later plain close would report it again.
        setAction('');
        setTicked('');
        setError('');
        selectReschedulePaymentBottomSheetModalHideCallback(action);
      }}
    >
      <SelectReschedulePaymentContent
        paymentDetails={paymentDetails}
        totalNumberOfInstallments={totalNumberOfInstallments}
        postDueDateReschedules={postDueDateReschedules}
        radSel={ticked || only}
        setRadSel={setTicked}
        error={error}
        setError={setError}
        setAction={(next) => {
          setAction(next);
          onClose();
        }}
        setPaymentUUID={setPaymentUUID}
        closeModal={onClose}
        backButtonPressHandler={onBack}
      />
    </ModalHost>
  );
}
