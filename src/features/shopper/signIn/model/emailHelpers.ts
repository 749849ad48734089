import { i18n } from '@/core/i18n/i18n';

/** What is wrong with an address, if anything is. */
export function checkEmail(email: string): string | undefined {
  if (!email.trim()) return i18n.t('errors.emailRequired');
  return /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(email.trim()) ? undefined : i18n.t('errors.emailInvalid');
}
