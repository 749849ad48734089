/*
 * Shows the PIN form in a modal and swaps it for a success message once the PIN was changed.
 * `isChanged` picks between the two: the form's `onSuccess` sets it, and `onModalHide` clears it
 * for the next opening. Whether the sheet is open is up to the caller, through `isVisible` and
 * `onClose`.
 */
import { useState } from 'react';
import { dismissKeyboard } from '@/platform/keyboard';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { ModalHost } from '@/components/modals/ModalHost';
import { SheetFrame } from '@/components/page/Sheet';
import { CenteredText } from '@/components/text/CenteredText';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { SuccessContainer } from '../profile/SuccessContainer';
import { PINChangeForm } from './PINChangeForm';

type Props = { isVisible: boolean; onClose: () => void };

export function PINChangeSheet({ isVisible, onClose }: Props) {
  // It may be missing, and the form then gets empty strings for the phone number and the date of
  // birth.
  const profile = useAppSelector(selectProfile);
  // Cleared when the modal has hidden and not in `close`, or the form would show again while the
  // sheet is still going away.
  const [isChanged, setIsChanged] = useState(false);
  // The modal, the form's frame and the success message share this, so the keyboard goes down
  // whichever of them closes the sheet.
  const close = () => {
    dismissKeyboard();
    onClose();
  };
  return (
    <ModalHost
      isVisible={isVisible}
      onClose={close}
      avoidKeyboard
      onModalHide={() => setIsChanged(false)}
      accessibilityLabel={i18n.t('securityView.changePIN')}
    >
      {isChanged ? (
        <SuccessContainer
          title={i18n.t('securityView.PINChangeModal.success')}
          subtitle={i18n.t('securityView.PINChangeModal.successSubtitle')}
          onDonePress={close}
          onClose={close}
        />
      ) : (
        <SheetFrame title={i18n.t('securityView.changePIN')} onClose={close}>
          <CenteredText type="Subhead" color="info">
            {i18n.t('securityView.PINChangeModal.subtitle')}
          </CenteredText>
          <PINChangeForm
            phoneNumber={profile?.phone ?? ''}
            dateOfBirth={profile?.dob ?? ''}
            onSuccess={() => {
              dismissKeyboard();
              setIsChanged(true);
            }}
          />
        </SheetFrame>
      )}
    </ModalHost>
  );
}
