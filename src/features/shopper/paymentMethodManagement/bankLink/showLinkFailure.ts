import { showAlert } from '@/platform/dialogs';
import { i18n } from '@/core/i18n/i18n';

/** A bank link has brought no account. */
export const showLinkFailure = (reason?: 'bank_not_supported', onRead?: () => void) =>
  showAlert(
    'Error',
    i18n.t(reason === 'bank_not_supported' ? 'errorBankNotSupported' : 'errorBankAddFailed'),
    [{ text: i18n.t('ok'), onPress: onRead }],
    { cancelable: !onRead },
  );
