import { applyMask } from '@/components/inputs/maskHelpers';
import { CountryCode } from '@/core/config/countryCode';
import { i18n } from '@/core/i18n/i18n';
import { isNumberValidAndNotFixedLine } from '@/core/utils/phone';
import { countryPhoneNumberMask, regionCodeIsCAN } from '@/features/shopper/auth/model/countryHelpers';

export type PhoneValues = { phone: string; enableBiometrics: boolean };

/** The number as its field shows it. Phones and contact cards fill in the dial code too; no area code begins with its 1. */
export const formatTypedPhone = (typed: string, country: string): string =>
  applyMask(typed.replace(/^\D*1/, ''), 'custom', { mask: countryPhoneNumberMask(country) });

/** Whether a number's area code lies in the country. All countries that we serve share a dial code. */
export const isValidCountry = (phone: string, country: string): boolean =>
  regionCodeIsCAN(phone) === (country === CountryCode.CA);

export function checkPhone(phone: string, country: string): string | undefined {
  if (!phone.trim()) return `${i18n.t('verifyPhoneView.mobilePhoneInputText')} ${i18n.t('required')}`;
  return isNumberValidAndNotFixedLine(phone, country) ? undefined : i18n.t('errors.invalidPhone');
}

const captchaMessages = {
  missing_recaptcha: 'errors.missing_recaptcha',
  invalid_recaptcha: 'errors.invalid_recaptcha',
} as const;

/** The form's message for a code, or for the first of a list of codes, that belongs to no field. */
export function describeGenericError(codes: string | string[] | undefined): string {
  const code = Array.isArray(codes) ? codes[0] : codes;
  const key = captchaMessages[code as keyof typeof captchaMessages] ?? 'errors.unknownErrorOccured';
  return i18n.t(key);
}
