import { showAlert } from '@/platform/dialogs';
import { i18n } from '@/core/i18n/i18n';

const texts = {
  bank_not_supported: 'errorBankNotSupported',
  not_added: 'errorBankAddFailed',
  not_verified: 'plaidIdentityVerificationBottomSheet.error',
} as const;

/** A bank link has brought no account, or no proof of who the shopper is. */
export const showLinkFailure = (reason: keyof typeof texts = 'not_added', onRead?: () => void) =>
  showAlert('Error', i18n.t(texts[reason]), [{ text: i18n.t('ok'), onPress: onRead }], {
    cancelable: !onRead,
  });
