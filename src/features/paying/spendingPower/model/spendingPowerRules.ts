/*
 * Turns flags, membership and payment methods into three yes-or-no answers, by country. It keeps
 * no state of its own but asks `ConfigMap` for the country on each call, so the same input can be
 * answered differently once that changes.
 */
import { ConfigMap } from '@/core/config/configMap';
import {
  isBankAccount,
  isDebitOrCreditCard,
} from '@/features/shopper/paymentMethods/model/accountTypeHelpers';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';

export type SpendingPowerInput = {
  /** Pay the first instalment and the later ones. */
  downPaymentAccount: PaymentMethodAccount | null | undefined;
  scheduledPaymentAccount: PaymentMethodAccount | null | undefined;
  /** A member of the credit-building programme. */
  isVorplaUp: boolean;
  vorplaUpEnabled: boolean;
  merchantSpendingPowerFeatureEnable: boolean;
  spendingPowerFeatureEnable: boolean;
};

/** Whether the shopper is shown what they can spend, in total and at one store. */
export function spendingPowerFeature(input: SpendingPowerInput) {
  const isMember = input.vorplaUpEnabled && input.isVorplaUp;
  if (ConfigMap.isUserUS()) {
    // The pair has to fit by role: a card for the first instalment, a bank account for the later
    // ones. Members see their total without such a pair.
    const hasValidMethods =
      isDebitOrCreditCard(input.downPaymentAccount) && isBankAccount(input.scheduledPaymentAccount);
    return {
      hasValidPaymentMethodForSpendingPowerFeature: hasValidMethods,
      showMerchantSpendingPowerFeature: input.merchantSpendingPowerFeatureEnable,
      showSpendingPowerFeature: isMember || (input.spendingPowerFeatureEnable && hasValidMethods),
    };
  }
  // Outside the US and Canada this makes all three answers false, whatever the flags say.
  const isCanadian = ConfigMap.isUserCA();
  const isShown = isCanadian && (isMember || input.merchantSpendingPowerFeatureEnable);
  return {
    hasValidPaymentMethodForSpendingPowerFeature: isCanadian,
    showMerchantSpendingPowerFeature: isShown,
    showSpendingPowerFeature: isShown,
  };
}
