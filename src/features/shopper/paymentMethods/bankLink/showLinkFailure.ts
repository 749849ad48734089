/*
 * Shows the alert for a bank link that failed, with the text chosen by reason and not_added used
 * when none is given.
 */
import { showAlert } from '@/platform/dialogs';
import { latestFailureCause } from '@/core/http/failureCause';
import { i18n } from '@/core/i18n/i18n';
import { adviceFor } from '@/core/utils/failureAdvice';

/**
 * Functions, not strings, so that the language and the latest failure cause are read when the
 * alert is shown.
 */
const texts = {
  bank_not_supported: () => i18n.t('errorBankNotSupported'),
  unconfirmed: () => `${i18n.t('bankAddUnconfirmed')} ${adviceFor(latestFailureCause())}`,
  not_added: () => `${i18n.t('errorBankAddFailed')} ${adviceFor(latestFailureCause())}`,
  not_verified: () => i18n.t('plaidIdentityVerificationBottomSheet.error'),
};

export const linkFailureText = (reason: keyof typeof texts = 'not_added'): string => texts[reason]();

/** A bank link has brought no account, or no proof of who the shopper is. */
export const showLinkFailure = (reason?: keyof typeof texts, onRead?: () => void) =>
  showAlert('Error', linkFailureText(reason), [{ text: i18n.t('ok'), onPress: onRead }], {
    cancelable: !onRead,
  });
