/*
 * Holds the values of the sign-up form, their checks and the request made from them. One set of
 * values serves two forms, and the needs passed along decide which fields are checked, which count
 * as hidden and which are sent. Validation, hidden fields and request must get the same needs, or
 * a shopper could be refused over a field that isn't on screen.
 */
import type { FormErrors } from '@/components/hooks/useForm';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import type { SignupRequest } from '@/features/shopper/auth/model/steps/signupSlice';
import { isDobValid, isValidName, withPlainApostrophes } from '@/features/shopper/auth/model/formRules';
import {
  type AddressValues,
  emptyAddress,
  toAddressBody,
  validateAddress,
} from '@/features/shopper/address/model/addressHelpers';

import { checkEmail } from './emailHelpers';

export type SignupValues = AddressValues & {
  first_name: string;
  last_name: string;
  /** "MM/DD/YYYY". */
  dob: string;
  email: string;
  tos: boolean;
  mkt_sms: boolean;
  ssn: string;
  province: string;
};

export const emptySignup = (country: string): SignupValues => ({
  first_name: '',
  last_name: '',
  dob: '',
  email: '',
  tos: false,
  mkt_sms: false,
  ssn: '',
  province: '',
  ...emptyAddress(country),
});

/** What this shopper's form asks for besides the name and the date of birth. */
export type SignupNeeds = {
  /**
   * Also picks the form: when set, toSignupRequest builds the nested body of the sign-in sheet and
   * leaves out email, mkt_sms and ssn.
   */
  address: boolean;
  email: boolean;
  isEmailOptional?: boolean;
  ssn: boolean;
  province: boolean;
};

/** The values that this shopper's form doesn't draw. */
export const hiddenFields = (needs: SignupNeeds): string[] => [
  ...(['email', 'ssn', 'province'] as const).filter((field) => !needs[field]),
  ...(needs.address ? ['tos', 'mkt_sms'] : Object.keys(emptyAddress(''))),
];

/**
 * An undefined key means that the check passed, and it stays undefined instead of being looked up.
 */
const textOf = (key: TextKey | undefined) => key && i18n.t(key);

/** The back end counts the wrong numbers of a day, so half a number isn't sent. */
function ssnProblem(typed: string): TextKey | undefined {
  if (!typed) return 'signupViewAuthV5.ssnError.ssnRequired';
  // Dashes are optional: "123-45-6789" and "123456789" both pass, while "123-45" leaves five
  // digits and fails.
  return /^\d{9}$/.test(typed.replace(/-/g, '')) ? undefined : 'signupViewAuthV5.ssnError.invalidSsn';
}

/**
 * The terms are required whatever the needs say, so a form that doesn't draw tos has to set it to
 * true before it validates. Address messages are spread in only when the address is asked for,
 * since spreading false adds nothing.
 */
export function validateSignup(values: SignupValues, needs: SignupNeeds): FormErrors<SignupValues> {
  return {
    first_name: textOf(isValidName(true)(values.first_name)),
    last_name: textOf(isValidName(false)(values.last_name)),
    dob: textOf(isDobValid()(values.dob)),
    email: needs.email && !needs.isEmailOptional ? checkEmail(values.email) : undefined,
    ssn: needs.ssn ? textOf(ssnProblem(values.ssn)) : undefined,
    province: needs.province && !values.province ? i18n.t('errors.provinceRequireError') : undefined,
    tos: values.tos ? undefined : i18n.t('signupViewAuthV5.tosRequired'),
    ...(needs.address && validateAddress(values, { isPOBoxRefused: false })),
  };
}

/** The call's body: the form in the sign-in sheet sends an address, the one on its own page an email. */
export function toSignupRequest(values: SignupValues, needs: SignupNeeds): SignupRequest {
  const { first_name, last_name, dob, email, tos, mkt_sms, ssn, province } = values;
  // Shared by both bodies, so a change here reaches the sheet and the page alike.
  const person = {
    first_name: withPlainApostrophes(first_name),
    last_name: withPlainApostrophes(last_name),
    dob,
    tos,
    locale: i18n.locale,
  };
  if (needs.address) {
    // A form that leaves the city empty still sends one: with the state "CO" the city becomes
    // "CO".
    const address = toAddressBody(values);
    return {
      payload: {
        user: { ...person, province },
        address: { ...address, city: address.city || address.state },
        is_in_bottom_sheet: true,
      },
    };
  }
  // A need that is off leaves its key out altogether, even when the form still holds a value for
  // it.
  return {
    payload: {
      ...person,
      email: email.trim(),
      mkt_sms,
      ...(needs.ssn && { ssn: ssn.replace(/-/g, '') }),
      ...(needs.province && { province }),
      is_in_bottom_sheet: false,
    },
  };
}
