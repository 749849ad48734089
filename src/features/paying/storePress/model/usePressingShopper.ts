/*
 * Gathers flags, cohorts, cards and payment methods into the one plain object that the road rules
 * take, so that those rules need no hooks or state of their own. The waitlist is the exception:
 * whether it is due also hangs on a mark in the phone's storage, which is read after the first
 * render. The caller gets `markWaitlistShown` along with the shopper and has to call it once the
 * waitlist is shown, or it stays due.
 */
import { useEffect, useState } from 'react';
import { captureException } from '@/platform/crashReporting';
import { ConfigMap } from '@/core/config/configMap';
import {
  useAmazonNavigationEnabled,
  useIsAGuestUser,
  useIsOpenStoreAppEnabled,
  useOnDemandFeature,
  useVCCanadaFeature,
} from '@/core/flags/featureFlags';
import {
  selectActivatesCardAtStores,
  selectHasGiftCardsPaidInFull,
  selectHasPlanWaitlist,
  selectOpensSitesSignedIn,
  selectSellsInStoreCurrency,
} from '@/core/flags/questions';
import { getWaitlistOnStoreRootShown, setWaitlistOnStoreRootShown } from '@/core/storage/appStorage';
import { useAppSelector } from '@/core/store/hooks';
import {
  isUserInGiftCardPIF,
  isUserInSubscriptionWaitlist,
  userNotEligbleForSubscription,
} from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { selectCards } from '@/features/paying/virtualCards/model/inStoreSelectors';
import { useSingleUseMode } from '@/features/paying/amounts/model/useSingleUseMode';
import { selectAvailableDownPaymentMethods } from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import { isUnderwritingBoarded, isVCDeclined } from '@/features/paying/cardTab/model/cardDecisionRules';
import { selectUnderwriting } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import type { PressingShopper } from './storePressRules';

/** The waitlist is shown once on a phone. */
function useWaitlistOnce(isOffered: boolean) {
  // Starts as shown, so a press made before storage has answered doesn't lead to the waitlist. A
  // failed read is reported and leaves it that way.
  const [wasShown, setShown] = useState(true);
  useEffect(() => {
    // Storage is read only for a shopper who could be offered the waitlist, and again if that
    // changes from no to yes.
    if (!isOffered) return;
    getWaitlistOnStoreRootShown().then((mark) => setShown(mark === 'yes'), captureException);
  }, [isOffered]);
  // The state changes before the write, so the next press already goes past the waitlist, even if
  // the mark can't be saved.
  const markWaitlistShown = () => {
    setShown(true);
    setWaitlistOnStoreRootShown('yes').catch(captureException);
  };
  return { isWaitlistDue: isOffered && !wasShown, markWaitlistShown };
}

/** What decides, on the shopper's side, where a press on a store leads. */
export function usePressingShopper() {
  const cohorts = useAppSelector(selectCohorts);
  const underwriting = useAppSelector(selectUnderwriting);
  const { giftCardPIFEnabled, subscriptionWaitlistEnabled } = ConfigMap.getCurrent().toggles;
  const hasGiftCardsPaidInFull = useAppSelector(selectHasGiftCardsPaidInFull);
  const hasPlanWaitlist = useAppSelector(selectHasPlanWaitlist);
  // The configuration, the flag and the cohort must all agree; one of them alone switches nothing
  // on.
  const paysGiftCardsInFull = giftCardPIFEnabled && hasGiftCardsPaidInFull && isUserInGiftCardPIF(cohorts);
  const hasWaitlist = subscriptionWaitlistEnabled && hasPlanWaitlist;
  // The waitlist is for those who pay gift cards in full, can't join a plan and aren't on the list
  // already. Each condition must hold before storage is asked.
  const { isWaitlistDue, markWaitlistShown } = useWaitlistOnce(
    paysGiftCardsInFull &&
      hasWaitlist &&
      userNotEligbleForSubscription(cohorts) &&
      !isUserInSubscriptionWaitlist(cohorts),
  );

  // The object is new at each render, so it shouldn't serve as an effect's dependency. For
  // `makesCards` both hooks are called inside an array and then combined: with `||` the second
  // would be skipped whenever the first is true, which breaks React's rule that hooks run in the
  // same order. An empty or absent list of cards or payment methods counts as having none.
  const shopper: PressingShopper = {
    cohorts,
    isGuest: useIsAGuestUser(),
    isInUS: ConfigMap.isUserUS(),
    hasCard: useAppSelector((state) => !!selectCards(state)?.length),
    makesCards: [useSingleUseMode(), useVCCanadaFeature()].some(Boolean),
    hasCardDecision: isUnderwritingBoarded(underwriting) || isVCDeclined(underwriting),
    hasFirstPaymentMethod: useAppSelector((state) => !!selectAvailableDownPaymentMethods(state)?.length),
    isWaitlistDue,
    isOnDemand: useOnDemandFeature(),
    activatesCardAutomatically: useAppSelector(selectActivatesCardAtStores),
    opensStoreApps: useIsOpenStoreAppEnabled(),
    opensSitesSignedIn: useAppSelector(selectOpensSitesSignedIn),
    introducesAmazonCard: useAmazonNavigationEnabled(),
    hasCurrencyFix: useAppSelector(selectSellsInStoreCurrency),
  };
  return { shopper, markWaitlistShown };
}
