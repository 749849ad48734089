/*
 * Checks the typed form of a locked shopper and reshapes it into a HelpRequest. Each field yields
 * either an error text or undefined, and an empty field is reported before its format is looked
 * at. The country serves twice: to judge the phone number, and to put a dial code in front of it.
 */
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { isValidPhoneNumberV2 } from '@/core/utils/phone';
import { checkEmail } from '@/features/shopper/signIn/model/emailHelpers';
import type { FormErrors } from '@/components/hooks/useForm';
import type { HelpRequest } from '../model/olderSignIn/loginApi';
import { getIntlCodeFromCountryCode } from '../model/countryHelpers';

export type HelpFormValues = {
  phone_number: string;
  first_name: string;
  last_name: string;
  email: string;
  issue_description: string;
  /** Of the phone number. */
  country_code: string;
};

/**
 * Gives undefined for a filled field, so that the ?? in validateHelpForm goes on to the format
 * check. Blanks alone count as empty.
 */
const requireText = (value: string, label: TextKey, mark = '*') =>
  value.trim() ? undefined : `${i18n.t(label)}${mark} ${i18n.t('fraudAccountLockedView.required')}`;

export const validateHelpForm = (values: HelpFormValues): FormErrors<HelpFormValues> => ({
  phone_number:
    requireText(values.phone_number, 'fraudAccountLockedView.mobilePhoneInputText', '') ??
    (isValidPhoneNumberV2(values.phone_number.trim(), values.country_code)
      ? undefined
      : i18n.t('fraudAccountLockedView.invalidPhoneNumber')),
  first_name: requireText(values.first_name, 'fraudAccountLockedView.firstNameInputText'),
  last_name: requireText(values.last_name, 'fraudAccountLockedView.lastNameInputText'),
  email:
    requireText(values.email, 'fraudAccountLockedView.emailInputText') ??
    (checkEmail(values.email) ? i18n.t('fraudAccountLockedView.invalidEmailAddress') : undefined),
  issue_description: requireText(values.issue_description, 'fraudAccountLockedView.issueDescription'),
});

/**
 * A number typed with its own + goes through unchanged; otherwise 5551234567 with dial code 1
 * becomes +15551234567. The country itself isn't passed on.
 */
export const asHelpRequest = ({ phone_number, country_code, ...rest }: HelpFormValues): HelpRequest => ({
  ...rest,
  phone: phone_number.startsWith('+')
    ? phone_number
    : `+${getIntlCodeFromCountryCode(country_code) ?? ''}${phone_number}`,
});
