import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';

/** Where the shopper stands in the credit-building programme. Every field may be missing. */
export type VorplaUpStatus = {
  vorpla_up_status?: {
    /** Above 0: a member. */
    level?: number;
    /** The programme is offered to the shopper. */
    available?: boolean;
    has_completed_order?: boolean;
    ach_primary_payment_method?: boolean;
  };
  credit_limit?: {
    available_credit_limit_in_cents?: number;
    total_credit_limit_in_cents?: number;
    total_credit_limit_boost_in_cents?: number;
  };
  verification_status?: {
    need_to_verify?: boolean;
    failed_daily_limit?: boolean;
    failed_life_limit?: boolean;
  };
};

/** Which months the credit bureaus were told of. */
export type VorplaUpMembershipHistory = {
  payment_history: {
    year: number | string;
    /** `month` counts from 1. "true" is paid, "false" isn't, anything else wasn't reported. */
    months: { month: number; paymentStatus?: string }[];
  }[];
};

/** With an address or an SSN, never both. */
export type JoinVorplaUpBody = { address_id: string | number | null; ssn: string; middle_name: string };
/** `dob` is "MM/DD/YYYY". */
export type IdentityBody = { first_name: string; last_name: string; dob: string };

export type PlaidIdentityStatus = { status: 'required' | 'pending' | 'verified' | 'failed' };

/** Identity by a bank that the shopper signed in to. */
export type PlaidIdentityVerifyBody = {
  service: 'plaid';
  source: 'fraud_internal';
  plaid: { public_token: string; account_ids: string[] };
};
export type PlaidIdentityVerifyAnswer = { verified?: boolean; accounts: PaymentMethodAccount[] };

export type PlaidConsentBody = { is_user_consented: boolean; service: 'plaid-id-verification' };
export type PlaidConsentAnswer = { plaid_link_token?: string; service?: string };

type Explanation = { title?: string; subTitle?: string };
export type VerifySSNModalContent = { learnMore?: { bottomSheet?: Explanation & { body?: Explanation[] } } };
