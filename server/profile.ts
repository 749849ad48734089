/*
 * Works out what the app is told about a shopper: the free part of the limit, the profile, the
 * credit-building status and the underwriting decision. Each answer is computed from the shopper's
 * orders, wallet and cards when asked for, and these functions store nothing. The three larger
 * answers all take the free amount from `availableLimit`, so a change there reaches each of them.
 */
import { isDebitCard } from '@/features/shopper/paymentMethods/model/accountTypeHelpers';
import { CARD_PROGRAM } from './data/cards';
import { convenienceFee, isCard } from './data/wallet';
import { isPaid, sum } from './orderBook';
import type { Shopper } from './state';

/** What open orders and approved amounts leave of the limit; loans of partners don't count. */
export function availableLimit(shopper: Shopper): number {
  const owed = shopper.orders
    .filter((order) => !order.long_term_lending_details)
    .map((order) => order.unpaid_amount_in_cents);
  // Counts what is still available on each request, not the amount first approved.
  const approved = shopper.cards.purchaseRequests.map((request) => request.available_amount_in_cents);
  // With a limit of 50000, orders owing 20000 and requests of 10000, 20000 is left. If the orders
  // owe 45000, the result would be -5000 and is raised to 0.
  return Math.max(0, shopper.creditLimitInCents - sum(owed) - sum(approved));
}

/**
 * `credit_limit` is null for a shopper without a limit, whereas a limit that is used up gives an
 * object with 0. A rescheduled payment counts as active only until it is paid.
 */
export function profileOf(shopper: Shopper) {
  const payments = shopper.orders.flatMap((order) => order.payment_details);
  const isUs = shopper.country === 'US';
  return {
    id: shopper.id,
    email: shopper.email,
    email_verified: shopper.emailVerified,
    first_name: shopper.firstName,
    last_name: shopper.lastName,
    dob: shopper.dob,
    phone: shopper.phone,
    country_code: shopper.country,
    locale: shopper.locale,
    is_eligible_for_es_locale: isUs && shopper.isClearedForSpanish,
    program_token: CARD_PROGRAM,
    credit_limit:
      shopper.creditLimitInCents > 0 ? { available_credit_limit_in_cents: availableLimit(shopper) } : null,
    has_residency_address: shopper.homeAddress !== null,
    has_collections: shopper.inCollections,
    has_failed_payment: payments.some((payment) => payment.is_delinquent),
    is_delinquent: payments.some((payment) => payment.is_delinquent),
    has_active_rescheduled_payments: payments.some((payment) => payment.is_rescheduled && !isPaid(payment)),
    has_active_late_payments: payments.some((payment) => payment.is_late),
    is_bof: false,
    ssn_collection_status: shopper.ssnVerified ? 'collected_and_verified' : 'not_collected',
    late_saver_fee: shopper.cohorts.has('late_saver_fee')
      ? { amount_in_cents: 199, front_end_description: 'Late Saver Fee' }
      : null,
    preference_fee: isUs ? convenienceFee : null,
    last_activity: shopper.createdAt,
    test: {},
  };
}

/** By how much joining the credit-building programme raises the limit. */
export const CREDIT_BUILDING_BOOST = 5000;

export function creditBuildingStatus(shopper: Shopper) {
  // Stays undefined when no account has the scheduled default's token, and
  // `ach_primary_payment_method` is then false. A debit card meets that condition as well as a
  // bank account does.
  const account = shopper.wallet.accounts.find((one) => one.token === shopper.wallet.scheduledDefault);
  return {
    vorpla_up_status: {
      level: shopper.vorplaUpLevel,
      available: shopper.country === 'US' && shopper.level === 'full',
      has_completed_order: shopper.orders.some((order) => order.is_paid),
      ach_primary_payment_method: account !== undefined && (!isCard(account) || isDebitCard(account)),
    },
    credit_limit: {
      available_credit_limit_in_cents: availableLimit(shopper),
      total_credit_limit_in_cents: shopper.creditLimitInCents,
      total_credit_limit_boost_in_cents: shopper.vorplaUpLevel > 0 ? CREDIT_BUILDING_BOOST : 0,
    },
    verification_status: {
      need_to_verify: !!shopper.ssnProblem,
      failed_daily_limit: shopper.ssnProblem === 'try_again_tomorrow',
      failed_life_limit: shopper.ssnProblem === 'contact_support',
    },
  };
}

export function underwritingOf(shopper: Shopper) {
  const forced = shopper.cards.forcedDecision ?? '';
  // 'checking' and 'needs_funding' are not declines, yet they still make the shopper ineligible
  // below, where a forced decision of any kind is enough.
  const isDeclined = !['', 'checking', 'needs_funding'].includes(forced);
  const needsFunding = shopper.wallet.downDefault === null || forced === 'needs_funding';
  // Tests the whole limit and not what is left of it, so a shopper who has used it up stays
  // eligible with a usable limit of 0.
  const isEligible = shopper.creditLimitInCents > 0 && !needsFunding && !shopper.inCollections && !forced;
  // Being in collections takes precedence over a forced decline as the reason. A plain 'denied'
  // sets `is_denied` but isn't passed on as a reason code.
  return {
    decisioning_status: {
      is_eligible: isEligible,
      can_provision: isEligible,
      user_limit: {
        user_limit_in_cents: shopper.creditLimitInCents,
        user_usable_limit_in_cents: availableLimit(shopper),
      },
      disqualified_reasons: {
        is_denied: shopper.inCollections || isDeclined,
        need_funding_payment_method: needsFunding,
        decline_reason_code: shopper.inCollections
          ? 'in_collections'
          : isDeclined && forced !== 'denied'
            ? forced
            : '',
      },
    },
    program_statuses: [
      {
        program_token: CARD_PROGRAM,
        virtual_card_token:
          shopper.cards.virtualCards.find((card) => card.card_type === 'multi_use')
            ?.vorpla_virtual_card_token ?? '',
      },
    ],
  };
}
