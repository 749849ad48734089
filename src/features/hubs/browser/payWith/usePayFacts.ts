/*
 * Gathers from feature flags, the store's state and the visit the facts that a press on the pay
 * button is judged by, as one flat PayFacts object. It mostly reads and combines values and starts
 * no request itself, so a fact can still be undefined or false while its data is on the way.
 * useMustPayFirst stands apart because it also softens a decline: one that a payment would lift
 * doesn't count as blocking pay later.
 */
import {
  useEnableAddCardBottomSheet,
  useGetsSingleUseCard,
  useIsStandardUser,
  useNoSpendingPowerFlow,
} from '@/core/flags/featureFlags';
import { selectShowsLastingCardInBrowser, selectTellsOfRefusingStores } from '@/core/flags/questions';
import { useAppSelector } from '@/core/store/hooks';
import { selectCohorts } from '@/core/store/shopperSelectors';
import {
  selectCards,
  selectHasCardFailed,
  selectHasPurchaseRequests,
  selectHavePurchaseRequestsFailed,
  selectIsPayInOne,
} from '@/features/paying/virtualCards/model/inStoreSelectors';
import { selectIsBof, selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { useSingleUseMode } from '@/features/paying/amounts/model/useSingleUseMode';
import { useNumberOfPaymentMethods } from '@/features/shopper/paymentMethods/model/paymentMethodHooks';
import {
  selectPaymentCards,
  selectPaymentMethodsStatus,
} from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import {
  selectIsRefusedByStore,
  selectUnderwriting,
} from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { checkIfUserCanContinueForPurchase } from '@/features/paying/storePress/model/planGateRules';
import {
  isVCDeclined,
  userHasExceedMaxOpenOrdersVCDecline,
  userHasUnpaidRescheduleVCDecline,
} from '@/features/paying/cardTab/model/cardDecisionRules';
import { selectLargePlanHeld } from '@/features/paying/plans/model/planSelectors';
import { useIsPlaidVerificationEligible } from '@/features/shopper/creditBuilding/model/plaidIdentityHooks';
import { selectVorplaUp } from '@/features/shopper/creditBuilding/model/vorplaUpSelectors';
import { useVisit } from '../visitContext';
import type { CardSheet } from '../model/panelState';
import type { PayFacts } from './payPress';
import { useOwnCards } from './useOwnCards';

/** A payment would end the refusal: the shopper is led to it, not turned away. */
export function useMustPayFirst(): boolean {
  // The selector boils the decision down to a boolean, so components using it render again when
  // the answer flips, not whenever the decision object is replaced.
  return useAppSelector((state) => {
    const decision = selectUnderwriting(state);
    return userHasUnpaidRescheduleVCDecline(decision) || userHasExceedMaxOpenOrdersVCDecline(decision);
  });
}

/**
 * Both arguments are the caller's own state and are passed through unchanged, so that one object
 * holds all the facts.
 */
export function usePayFacts(sheet: CardSheet | undefined, isToldOfFailure = false): PayFacts {
  const { merchant, merchantUuid, params } = useVisit();
  const { giftCards, singleUseCards } = useOwnCards();
  // isNotEligible needs this flag, a known merchant and the refusal together; a refusal in state
  // has no effect on a visit without a merchantUuid.
  const tellsOfRefusal = useAppSelector(selectTellsOfRefusingStores);
  const isRefusedHere = useAppSelector(selectIsRefusedByStore);
  const isDeclined = useAppSelector((state) => isVCDeclined(selectUnderwriting(state)));
  // A shopper declined for an unpaid rescheduled order has isDeclined and mustPayFirst both true,
  // so isPayLaterBlocked comes out false. With any other decline mustPayFirst is false and pay
  // later is blocked.
  const mustPayFirst = useMustPayFirst();
  // What is still available comes from the profile, the total limit from the selector below. Each
  // can be undefined by itself, which isn't the same as 0 cents.
  const profileLimit = useAppSelector((state) => selectProfile(state)?.credit_limit);
  const limit = useAppSelector((state) => selectVorplaUp(state)?.credit_limit);
  const plan = useAppSelector(selectLargePlanHeld);
  const isLumivo = plan === 'lumivo';
  const cohorts = useAppSelector(selectCohorts);
  const isSingleUseMode = useSingleUseMode();
  const getsSingleUseCard = useGetsSingleUseCard();
  // An undefined list and an empty one both count as having no card.
  const hasLastingCard = useAppSelector((state) => !!selectCards(state)?.length);
  // The hook stands first in the chain so that it runs at every render. A failed load counts when
  // it leaves the shopper without the lasting card: with one card already in state, or for a
  // shopper who gets single-use cards, this is false.
  const hasCardFailed = useAppSelector(selectHasCardFailed) && !hasLastingCard && !getsSingleUseCard;

  // Several hooks are called inside this object, so nothing above may return early, and in a
  // condition the hook has to stay on the left of the operator.
  return {
    isNotEligible: tellsOfRefusal && !!merchantUuid && isRefusedHere,
    hasAccount: useIsStandardUser(),
    hasUnavailableSheets: true,
    isPayLaterBlocked: isDeclined && !mustPayFirst,
    mayVerifyIdentity: useIsPlaidVerificationEligible(),
    availableCents: profileLimit?.available_credit_limit_in_cents,
    limitCents: limit?.total_credit_limit_in_cents,
    paymentMethods: useNumberOfPaymentMethods(),
    savedCards: useAppSelector((state) => selectPaymentCards(state).length),
    haveMethodsFailed: useAppSelector((state) => selectPaymentMethodsStatus(state) === 'error'),
    haveCardsFailed: useAppSelector(selectHavePurchaseRequestsFailed) || hasCardFailed,
    isToldOfFailure,
    hasNoSpendingPowerFlow: useNoSpendingPowerFlow(),
    addsCardInSheet: useEnableAddCardBottomSheet(),
    isFraudOrBlockListed: useAppSelector(selectIsBof),
    isPremium: plan === 'premium',
    isLumivo,
    gate: checkIfUserCanContinueForPurchase(merchant, cohorts),
    isSingleUseMode,
    getsSingleUseCard,
    hasLastingCard,
    hasAmounts: useAppSelector(selectHasPurchaseRequests),
    paysInOne: useAppSelector(selectIsPayInOne) && hasLastingCard,
    showsLastingCard: useAppSelector(selectShowsLastingCardInBrowser),
    takesCards: !!params.displayCardButton,
    sellsGiftCards: !!params.giftCardMerchant,
    hasGiftCards: giftCards.length > 0,
    hasSingleUseCards: singleUseCards.length > 0,
    sheet,
  };
}
