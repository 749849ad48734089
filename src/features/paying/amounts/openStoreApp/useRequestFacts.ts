/*
 * Collects what answerToRequest needs to know about a shopper and a store, from flags, cohorts,
 * limits and payment methods. An effect requests the data behind some of these facts, and the
 * returned object is built anew on each render, so the facts change as answers arrive. Figures
 * that aren't known yet stay undefined, which keeps them apart from a real zero.
 */
import { useEffect } from 'react';
import { useGetsSingleUseCard, useIsStandardUser, useOnDemandFeature } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { checkIfUserIsInVorplaLumivo, checkIfUserIsPremium } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import {
  getCardPreferencesRequest,
  getOnDemandPurchaseRequestsRequest,
  getPurchaseRequestsRequest,
} from '@/features/paying/virtualCards/model/inStoreSlice';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { useNumberOfPaymentMethods } from '@/features/shopper/paymentMethods/model/paymentMethodHooks';
import { selectPaymentMethodsStatus } from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import { getUnderwriting } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { selectUnderwriting } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { shouldRouteToExternalAppFlow } from '@/features/stores/storeDirectory/model/appToAppRules';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { useCardTokens } from '@/features/paying/cardTab/model/useCardTokens';
import { isVCDeclined } from '@/features/paying/cardTab/model/cardDecisionRules';
import { useIsPlaidVerificationEligible } from '@/features/shopper/creditBuilding/model/plaidIdentityHooks';
import { useMerchantLimit } from '../model/useMerchantLimit';
import type { RequestFacts } from './appToAppHelpers';

/** What decides whether this shopper can have an amount for this store. The store's own limit is fetched for it. */
export function useRequestFacts(store: Store): RequestFacts {
  const dispatch = useAppDispatch();
  const hasAccount = useIsStandardUser();
  const cohorts = useAppSelector(selectCohorts);
  const isOnDemand = useOnDemandFeature();
  const paymentMethods = useNumberOfPaymentMethods();
  const areMethodsLoaded = useAppSelector((state) =>
    ['done', 'success'].includes(selectPaymentMethodsStatus(state)),
  );
  // Without an account the hook gets no merchant id. The number of payment methods is passed too,
  // so the limit can depend on it.
  const limit = useMerchantLimit(hasAccount ? store.merchant_uuid : undefined, paymentMethods);
  // The shopper's overall credit, used when the store has no figure of its own.
  const total = useAppSelector(
    (state) => selectProfile(state)?.credit_limit?.available_credit_limit_in_cents,
  );
  const isSingleUse = useGetsSingleUseCard();
  const { programToken } = useCardTokens();

  // Sends nothing without an account. A change of the account, card mode or program token sends
  // all three requests again, and the card mode decides which list of purchase requests is loaded.
  useEffect(() => {
    if (!hasAccount) return;
    dispatch(isSingleUse ? getOnDemandPurchaseRequestsRequest() : getPurchaseRequestsRequest());
    dispatch(getCardPreferencesRequest({ programToken }));
    dispatch(getUnderwriting());
  }, [dispatch, hasAccount, isSingleUse, programToken]);

  // A decline code with a total of 20000 makes the store unavailable; with a total of 0 or none
  // known it doesn't. `??` keeps a store limit of 0 and falls back to the total only when there is
  // none. A count of 0 payment methods is passed on only once loaded, so nobody is sent to add one
  // too early, while a count above 0 is used at once. Some fields call hooks, so this return must
  // be reached on every render.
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
