/** Personal data that the server already knows, for the sign-up form. */
export type UserPrefill = { first_name?: string; last_name?: string; dob?: string; email?: string };

export type AddressPrefill = {
  street?: string;
  street2?: string;
  city?: string;
  state?: string;
  postal_code?: string;
  country_code?: string;
};

/** What a successful step of signing in or up answers; each step reads only some of it. */
export type AuthStepResponse = {
  flow?: string;
  go_to?: string;
  user_prefill?: UserPrefill;
  address_prefill?: AddressPrefill;
  /** A carrier check of the phone number; the rest of the record describes the request. */
  sna_init?: { expected_response_code: number } & Record<string, unknown>;
  email?: string;
  has_kyc?: boolean;
  has_pin?: boolean;
  need_ssn?: boolean;
  authorization_level?: string;
  require_logout?: boolean;
  access_token?: string;
  refresh_token?: string;
};

/** Field name to error codes, as a 400 answers them. */
export type FieldErrors = Record<string, string[] | undefined>;

export type StepFailure = { status?: string; fieldErrors?: FieldErrors };

export type DuplicateAccount = {
  is_duplicate_account: boolean;
  phone_last_two_digits: string;
  duplicate_account_reasons: string[];
};
