import { post } from '@/core/http/client';
import { stepOf } from './authApi';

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

/** This one and the next name the step that follows: "otp", "billing_address" or "continue". */
export const signup = (values: NewShopper) =>
  stepOf(post('/v4/users/signup', { ...values, remember_me: true }));

export const sendCode = (code: string) => stepOf(post('/v4/users/otp', { otp_password: code }));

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

export const signupBilling = (values: BillingAddress) => post('/v4/users/billing-address', values, {});
