/*
 * Gathers in one flat object what the card tab needs to know about the shopper, the card, payments
 * and flags. `selectFacts` reads the part that lives in the store, and `useCardFacts` adds what
 * comes from flag hooks and the configuration.
 */
import { shallowEqual } from 'react-redux';
import { ConfigMap } from '@/core/config/configMap';
import {
  useIsAGuestUser,
  useIsSimpleSignupUser,
  useLumivoWithServiceFeeEnabled,
  useOnDemandFeature,
} from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { checkIfUserIsInLumivoWithServiceFeeMemberCohort } from '@/core/flags/cohortRules';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import {
  selectMissedPaymentsStatus,
  selectNumberOfFailedPayments,
} from '@/features/paying/orderManagementV2/model/orderSelectors';
import {
  selectPaymentCards,
  selectPaymentMethodsStatus,
} from '@/features/shopper/paymentMethodManagement/model/paymentMethodSelectors';
import { selectCanPayInFull } from './introductionHelpers';
import type { CardFacts } from './cardTabHelpers';

/** Undefined until they have been loaded. */
export const selectKnownPaymentCards = (state: RootState) =>
  selectPaymentMethodsStatus(state) === 'done' ? selectPaymentCards(state) : undefined;

/**
 * The mode counts as known only when each flag listed here has been answered.
 */
const DECIDING_FLAGS = ['mobile_5697_asf'] as const;

/**
 * Builds a new object on each run, so it relies on the shallow comparison in `useCardFacts` to
 * avoid needless renders. A nested object created here would defeat that comparison.
 */
function selectFacts(state: RootState) {
  const { storeDirectory, storeDirectorySlice: directory, inStore } = state;
  // An error counts as an answer too; otherwise one failed fetch would leave the mode unknown for
  // as long as that status stands.
  const isAnswered = (status: string | null | undefined) => status === 'done' || status === 'error';
  // `hasNoPaymentCard` is true only for a loaded, empty list: while the cards are unknown,
  // `undefined === 0` gives false.
  return {
    isServiceFeeMember: checkIfUserIsInLumivoWithServiceFeeMemberCohort(directory.userCohorts),
    isSignInOpen: state.loginWithBottomsheetSlice.isBottomsheetLoginViewOpenOnVcTab,
    hasNoPaymentCard: selectKnownPaymentCards(state)?.length === 0,
    isModeKnown:
      storeDirectory.firstDataRequestComplete &&
      DECIDING_FLAGS.every((flag) => isAnswered(directory.remoteConfigsV2FetchingStatus[flag])) &&
      directory.isFetchingOnDemandFlag !== 'inProgress',
    underwriting: storeDirectory.underwriting,
    hasUnderwritingFailed: storeDirectory.fetchUnderwritingOnceStatus === 'error',
    hasCard: inStore.cards.length > 0,
    isCardLoading: inStore.loadingCardData || inStore.loadedCardDataOnce !== 'done',
    hasCardFailed: inStore.hasCardFailed,
    areMethodsLoading: selectPaymentMethodsStatus(state) === 'initial',
    canPayInFull: selectCanPayInFull(state),
    failedPaymentsStatus: selectMissedPaymentsStatus(state),
    failedPayments: selectNumberOfFailedPayments(state),
    isInCollections: !!selectProfile(state)?.has_collections,
  };
}

export function useCardFacts(): CardFacts {
  // For `isVisitor` both hooks are called inside an array first. Joined with `||`, the second
  // would be skipped whenever the first is true, which breaks the fixed order of hooks.
  return {
    ...useAppSelector(selectFacts, shallowEqual),
    isOnDemand: useOnDemandFeature(),
    isServiceFeeOn: useLumivoWithServiceFeeEnabled(),
    isCanadian: ConfigMap.isUserCA(),
    isVisitor: [useIsAGuestUser(), useIsSimpleSignupUser()].some(Boolean),
  };
}
