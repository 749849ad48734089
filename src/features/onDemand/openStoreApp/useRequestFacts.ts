/*
 * Gathers what the flow into a store's app needs to know about the shopper and the store, from
 * feature flags, the profile, cohorts, payment methods and the store's limit. Most of it is read
 * from state that others fill; the hook itself sets off the loading of purchase requests. The
 * facts are worked out again on each render, so they change as answers arrive.
 */
import { useEffect } from 'react';
import { useIsStandardUser, useOnDemandFeature } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  getOnDemandPurchaseRequestsRequest,
  getPurchaseRequestsRequest,
} from '@/features/inStore/inStoreSlice';
import { selectProfile } from '@/features/menu/profile/profileSelectors';
import { useNumberOfPaymentMethods } from '@/features/paymentMethodManagement/paymentMethodHooks';
import { selectPaymentMethodsStatus } from '@/features/paymentMethodManagement/paymentMethodSelectors';
import {
  checkIfUserIsInVorplaLumivo,
  checkIfUserIsPremium,
} from '@/features/storeDirectory/configuration/cohortRules';
import { selectUnderwriting } from '@/features/storeDirectory/storeDirectorySelectors';
import { shouldRouteToExternalAppFlow } from '@/features/storeDirectory/storePress/appToAppRules';
import type { Store } from '@/features/storeDirectory/types';
import { isVCDeclined } from '@/features/virtualCardManagement/cardDecisionRules';
import { selectCohorts } from '@/features/vorplaPremium/planSelectors';
import { useIsPlaidVerificationEligible } from '@/features/vorplaUp/plaidIdentityHooks';
import { useSingleUseMode } from '../amountEntry/useSingleUseMode';
import { useMerchantLimit } from '../hooks/useMerchantLimit';
import type { RequestFacts } from './appToAppHelpers';

/** What decides whether this shopper can have an amount for this store. The store's own limit is fetched for it. */
export function useRequestFacts(store: Store): RequestFacts {
  const dispatch = useAppDispatch();
  const hasAccount = useIsStandardUser();
  const cohorts = useAppSelector(selectCohorts);
  const isOnDemand = useOnDemandFeature();
  const paymentMethods = useNumberOfPaymentMethods();
  // Two spellings of success are accepted, so that either status counts as loaded.
  const areMethodsLoaded = useAppSelector((state) =>
    ['done', 'success'].includes(selectPaymentMethodsStatus(state)),
  );
  // Without an account the hook still has to be called, so it gets undefined in place of the
  // store's id.
  const limit = useMerchantLimit(hasAccount ? store.merchant_uuid : undefined, paymentMethods);
  // In cents, and undefined until a profile with a credit limit is there.
  const total = useAppSelector(
    (state) => selectProfile(state)?.credit_limit?.available_credit_limit_in_cents,
  );
  const isSingleUse = useSingleUseMode();

  // Single-use mode has its own list of requests, so switching modes fetches again. Shoppers
  // without an account fetch nothing.
  useEffect(() => {
    if (hasAccount)
      dispatch(isSingleUse ? getOnDemandPurchaseRequestsRequest() : getPurchaseRequestsRequest());
  }, [dispatch, hasAccount, isSingleUse]);

  // `spendingPower` prefers the store's own limit, and a limit of 0 counts: with 0 here and 5000
  // in total it is 0, while without a store limit it is 5000. `paymentMethods` tells "none" from
  // "not known yet": 0 before loading becomes undefined, 0 afterwards stays 0, and a count above 0
  // is used at once. Some values come from hooks called right inside this object, so no early
  // return may be put above it.
  return {
    hasAccount,
    // With nothing left to spend anywhere, it isn't the store.
    isStoreUnavailable: !!limit?.decline_code && !!total,
    isDeclined: useAppSelector((state) => isVCDeclined(selectUnderwriting(state))),
    mayVerifyIdentity: useIsPlaidVerificationEligible(),
    spendingPower: limit?.available_merchant_spending_power ?? total,
    paymentMethods: areMethodsLoaded || paymentMethods ? paymentMethods : undefined,
    mayUseStoreApp: shouldRouteToExternalAppFlow(store.name, cohorts, isOnDemand),
    mayJoinPlan: checkIfUserIsPremium(cohorts)[1] || checkIfUserIsInVorplaLumivo(cohorts)[1],
  };
}
