/*
 * Connects the two SSN dialogs to navigation and the store: one asks a member for a missing SSN,
 * the other tells how the check ended. Each action calls `onClose` before it leads elsewhere,
 * because the queue keeps a prompt open until it is closed, even when another screen comes to the
 * front.
 */
import { useEffect } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { showHelpCenterZenDesk } from '@/features/shopper/support/model/helpCenter';
import {
  BackfillSSNModal,
  VerificationSSNResponseModal,
} from '@/features/shopper/creditBuilding/ssn/ssnDialogs';
import { getVorplaUpStatusRequest } from '@/features/shopper/creditBuilding/model/vorplaUpActions';
import { selectVorplaUp } from '@/features/shopper/creditBuilding/model/vorplaUpSelectors';

type Props = { onClose: () => void };

export function SsnBackfillPrompt({ onClose }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const verify = () => {
    onClose();
    navigation.navigate('VerifySSN', {
      isVorplaUp: true,
      // Runs from the `VerifySSN` screen, after this dialog has closed. It fetches the status
      // again so that what depends on `need_to_verify` is worked out anew.
      onSuccess: () => dispatch(getVorplaUpStatusRequest()),
    });
  };
  return <BackfillSSNModal onPositiveAction={verify} onNegativeAction={onClose} />;
}

/**
 * "Try again" opens `UploadSSN`, the form that joins credit building: verifying the SSN alone doesn't make
 * the shopper a member.
 */
export function SsnResultPrompt({ onClose }: Props) {
  const navigation = useNavigation();
  const profile = useAppSelector(selectProfile);
  const status = useAppSelector(selectVorplaUp)?.verification_status;
  // With nothing to tell it would hold up the other prompts unseen.
  useEffect(() => {
    // This also covers a status that goes away while the dialog is open, since the effect follows
    // `status`.
    if (!status) onClose();
  }, [onClose, status]);
  return (
    <VerificationSSNResponseModal
      verificationStatus={status}
      onPositiveAction={() => {
        // Closing comes first, or the dialog would still be open in the queue while `UploadSSN` is
        // in front.
        onClose();
        navigation.navigate('UploadSSN');
      }}
      onNegativeAction={onClose}
      onSupportAction={() => {
        GAEventCatalog.VorplaUp.ContactUsPressed();
        onClose();
        showHelpCenterZenDesk(profile);
      }}
    />
  );
}
