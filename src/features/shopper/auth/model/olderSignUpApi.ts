import { post } from '@/core/http/client';

/** The step that comes next: "otp", "billing_address" or "continue". */
type Answer = { go_to?: string };

export type NewShopper = {
  first_name: string;
  last_name: string;
  email: string;
  phone_number: string;
  /** "MM/DD/YYYY". */
  dob: string;
  pin: string;
  country_code: string;
  locale: string;
  accept_marketing: boolean;
  tos: boolean;
  recaptcha_token: string;
};

export const signup = (values: NewShopper) =>
  post<Answer>('/v4/users/signup', { ...values, remember_me: true });

export const sendCode = (code: string) => post<Answer>('/v4/users/otp', { otp_password: code });

type BillingAddress = {
  name: string;
  phone: string;
  street: string;
  street2: string;
  /** Of the house or unit. */
  number: string;
  city: string;
  state: string;
  postal_code: string;
  country_code: string;
  country: string;
};

export const signupBilling = (values: BillingAddress) =>
  post<Answer>('/v4/users/billing-address', values, {});
