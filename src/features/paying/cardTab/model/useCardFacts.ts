/*
 * Gathers the facts that decide what the card screen shows into one flat object, without deciding
 * anything itself. `selectFacts` reads what the store can answer, and `useCardFacts` adds the
 * flags that come from hooks and the country from the config.
 */
import { shallowEqual } from 'react-redux';
import { ConfigMap } from '@/core/config/configMap';
import {
  useIsAGuestUser,
  useIsSimpleSignupUser,
  useLumivoWithServiceFeeEnabled,
  useOnDemandFeature,
} from '@/core/flags/featureFlags';
import { selectIsServiceFeeSettled } from '@/core/flags/fetching';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { checkIfUserIsInLumivoWithServiceFeeMemberCohort } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import {
  selectCards,
  selectHasCardFailed,
  selectIsCardKnown,
  selectLoadingCardData,
} from '@/features/paying/virtualCards/model/inStoreSelectors';
import { selectIsInCollections } from '@/features/shopper/profile/model/profileSelectors';
import {
  selectMissedPaymentsStatus,
  selectNumberOfFailedPayments,
} from '@/features/paying/orders/model/orderSelectors';
import { selectIsSignInOpenOnCardTab } from '@/features/shopper/auth/model/steps/stepSelectors';
import {
  selectPaymentCards,
  selectPaymentMethodsStatus,
} from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import {
  selectFirstDataRequestComplete,
  selectIsOnDemandSettled,
  selectUnderwriting,
  selectUnderwritingStatus,
} from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { selectCanPayInFull } from './introductionHelpers';
import type { CardFacts } from './cardTabHelpers';

/** Undefined until they have been loaded. */
export const selectKnownPaymentCards = (state: RootState) =>
  selectPaymentMethodsStatus(state) === 'done' ? selectPaymentCards(state) : undefined;

function selectFacts(state: RootState) {
  // Data that isn't there yet must not pass for an answer. `hasNoPaymentCard` compares undefined
  // with 0 until the methods are loaded and so stays false; only a loaded, empty list makes it
  // true. Likewise `isCardLoading` stays true while the card isn't known, even with no request
  // running.
  return {
    isServiceFeeMember: checkIfUserIsInLumivoWithServiceFeeMemberCohort(selectCohorts(state)),
    isSignInOpen: selectIsSignInOpenOnCardTab(state),
    hasNoPaymentCard: selectKnownPaymentCards(state)?.length === 0,
    isModeKnown:
      selectFirstDataRequestComplete(state) &&
      selectIsServiceFeeSettled(state) &&
      selectIsOnDemandSettled(state),
    underwriting: selectUnderwriting(state),
    hasUnderwritingFailed: selectUnderwritingStatus(state) === 'error',
    hasCard: selectCards(state).length > 0,
    isCardLoading: selectLoadingCardData(state) || !selectIsCardKnown(state),
    hasCardFailed: selectHasCardFailed(state),
    areMethodsLoading: selectPaymentMethodsStatus(state) === 'initial',
    canPayInFull: selectCanPayInFull(state),
    failedPaymentsStatus: selectMissedPaymentsStatus(state),
    failedPayments: selectNumberOfFailedPayments(state),
    isInCollections: selectIsInCollections(state),
  };
}

export function useCardFacts(): CardFacts {
  // `selectFacts` builds a new object on each run, so `shallowEqual` is what keeps unrelated store
  // changes from rendering again. A list or object created inside it would defeat that. The
  // visitor hooks stand in an array so that both run on each render; with `||` a guest would skip
  // the second and change the order of hooks.
  return {
    ...useAppSelector(selectFacts, shallowEqual),
    isOnDemand: useOnDemandFeature(),
    isServiceFeeOn: useLumivoWithServiceFeeEnabled(),
    isCanadian: ConfigMap.isUserCA(),
    isVisitor: [useIsAGuestUser(), useIsSimpleSignupUser()].some(Boolean),
  };
}
