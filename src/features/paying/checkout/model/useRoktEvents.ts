/*
 * Reports what happens to a partner's offer while the screen is mounted, and brings up a thank-you
 * when a placement fails. The two halves meet in failedView: the listener sets it a second after a
 * failure, and a second effect then decides, by the ref, the profile and the flags, whether to
 * call offerThanks.
 */
import { useEffect, useRef, useState } from 'react';
import { captureException } from '@/platform/crashReporting';
import { type PlacementEvent, roktEventEmitter } from '@/platform/postPurchaseOffers';
import { useDisableEventsForCA, useShowThanks } from '@/core/flags/featureFlags';
import { selectHasSecondOfferAfterCheckout } from '@/core/flags/questions';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { selectMayShareData } from '@/features/shopper/profile/model/menuSelectors';
import { selectHomeAddress, selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { offerThanks } from './offerThanks';
import { getThanksViewID } from './placementViews';

const FALLBACK_DELAY_MS = 1000;

/**
 * Event names on the left, the analytics methods that report them on the right. An event without
 * an entry here is ignored altogether.
 */
const members = {
  ShowLoadingIndicator: 'showLoadingIndicator',
  HideLoadingIndicator: 'hideLoadingIndicator',
  OfferEngagement: 'offerEngagement',
  PositiveEngagement: 'positiveEngagement',
  FirstPositiveEngagement: 'firstPositiveEngagement',
  PlacementInteractive: 'placementInteractive',
  PlacementReady: 'placementReady',
  PlacementClosed: 'placementClosed',
  PlacementCompleted: 'placementCompleted',
  PlacementFailure: 'placementFailure',
} as const;

/**
 * For a screen that shows a partner's offer, as long as the offer may be there: reports what happens to it. Where none
 * could be shown, a thank-you gift comes instead.
 */
export function useRoktEvents(): void {
  const isHeldBack = useDisableEventsForCA();
  // A ref, because the listener writes it and the later effect reads it without a render in
  // between. Once true it stays so until the screen unmounts.
  const wasInteractive = useRef(false);
  /** The view that failed a while ago. */
  const [failedView, setFailedView] = useState<string>();

  useEffect(() => {
    if (isHeldBack) return undefined;
    const timers = new Set<ReturnType<typeof setTimeout>>();
    const handle = ({ event, placementId, viewName }: PlacementEvent) => {
      // Looks at own keys only, so an inherited name such as "toString" doesn't pass as an event.
      if (!Object.hasOwn(members, event)) return;
      GAEventCatalog.Rokt[members[event as keyof typeof members]](placementId, viewName);
      if (event === 'PlacementInteractive') wasInteractive.current = true;
      if (event === 'PlacementFailure')
        timers.add(setTimeout(() => setFailedView(viewName), FALLBACK_DELAY_MS));
    };
    let subscription: { remove(): void } | undefined;
    // If subscribing throws, the error is reported and the screen lives on; the cleanup then finds
    // no subscription to remove.
    try {
      subscription = roktEventEmitter.addListener('RoktEvents', handle);
    } catch (error) {
      captureException(error);
    }
    return () => {
      subscription?.remove();
      // Without this, a failure just before leaving would still set state after the unmount.
      timers.forEach(clearTimeout);
    };
  }, [isHeldBack]);

  const profile = useAppSelector(selectProfile);
  const homeAddress = useAppSelector(selectHomeAddress);
  const isOn = useShowThanks();
  const maySee = useAppSelector(
    (state) => selectMayShareData(state) && selectHasSecondOfferAfterCheckout(state),
  );
  useEffect(() => {
    // Compared with undefined, so a failure with an empty view name counts too. A profile or flag
    // that arrives after the failure runs this again, and the gift can still come.
    if (failedView === undefined || wasInteractive.current || !profile || !isOn || !maySee) return;
    offerThanks(getThanksViewID(failedView), profile, homeAddress).catch(captureException);
  }, [failedView, homeAddress, isOn, maySee, profile]);
}
