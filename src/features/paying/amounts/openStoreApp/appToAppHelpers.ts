export type RequestFacts = {
  hasAccount: boolean;
  isStoreUnavailable: boolean;
  isDeclined: boolean;
  mayVerifyIdentity: boolean;
  /** Cents, once known. */
  spendingPower?: number;
  /** Once they are loaded. */
  paymentMethods?: number;
  mayUseStoreApp: boolean;
  mayJoinPlan: boolean;
};

/** Analytics knows the refusals by these names. */
export type Refusal = 'not_avaible_at_store' | 'verify_your_id' | 'pay_later_unavailable';

/** Where a shopper who asks for an amount is taken. */
export function answerToRequest(
  facts: RequestFacts,
): Refusal | 'signIn' | 'addMethod' | 'amount' | 'plans' | undefined {
  if (!facts.hasAccount) return 'signIn';
  if (facts.isStoreUnavailable) return 'not_avaible_at_store';
  if (facts.isDeclined && facts.mayVerifyIdentity) return 'verify_your_id';
  if (facts.isDeclined || (facts.spendingPower === 0 && facts.paymentMethods)) return 'pay_later_unavailable';
  if (facts.paymentMethods === 0) return 'addMethod';
  if (facts.mayUseStoreApp) return 'amount';
  return facts.mayJoinPlan ? 'plans' : undefined;
}
