/*
 * Connects two SSN dialogs to the shop's prompts: one for backfilling the number, one for the
 * result of its verification. Their positive actions share a handler that leads to `VerifySSN`,
 * and their other actions end in `onClose`, which lets the prompt go.
 */
import { useEffect } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { selectProfile } from '@/features/menu/profile/profileSelectors';
import { showHelpCenterZenDesk } from '@/features/support/helpCenter';
import { BackfillSSNModal, VerificationSSNResponseModal } from '@/features/vorplaUp/ssn/ssnDialogs';
import { getVorplaUpStatusRequest } from '@/features/vorplaUp/vorplaUpActions';
import { selectVorplaUp } from '@/features/vorplaUp/vorplaUpSelectors';

type Props = { onClose: () => void };

function useVerifySsn(onClose: () => void) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  return () => {
    // Closes before navigating, so the dialog doesn't stay over the screen that opens.
    onClose();
    navigation.navigate('VerifySSN', {
      isVorplaUp: true,
      // Called when the prompt is already closed, so it relies on `dispatch` alone. The new status
      // reaches the dialogs' selectors through the store.
      onSuccess: () => dispatch(getVorplaUpStatusRequest()),
    });
  };
}

export function SsnBackfillPrompt({ onClose }: Props) {
  return <BackfillSSNModal onPositiveAction={useVerifySsn(onClose)} onNegativeAction={onClose} />;
}

export function SsnResultPrompt({ onClose }: Props) {
  const profile = useAppSelector(selectProfile);
  const status = useAppSelector(selectVorplaUp)?.verification_status;
  // With nothing to tell it would hold up the other prompts unseen.
  useEffect(() => {
    if (!status) onClose();
  }, [onClose, status]);
  return (
    <VerificationSSNResponseModal
      verificationStatus={status}
      onPositiveAction={useVerifySsn(onClose)}
      onNegativeAction={onClose}
      onSupportAction={() => {
        GAEventCatalog.VorplaUp.ContactUsPressed();
        onClose();
        // Help opens without a loaded profile too, with an empty object in its place.
        showHelpCenterZenDesk(profile ?? {});
      }}
    />
  );
}
