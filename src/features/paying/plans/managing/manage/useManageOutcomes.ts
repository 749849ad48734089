import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useOnMount, useWhenTrue } from '@/components/hooks/useOnMount';
import { useClaimRenewalOffer } from '../../common/membershipHooks';
import { planNames } from '../../model/planConstants';
import { perkFacts } from '../../model/planHelpers';
import { selectPlanState } from '../../model/planSelectors';
import * as plans from '../../model/vorplaPremiumSlice';
import type { Membership } from '../useMembership';

/**
 * What follows a cancellation or a reactivation. The manage page stays below the pages that it opens, and answers their
 * requests too. Returns what reactivates, with the perk or without.
 */
export function useManageOutcomes(membership: Membership): (withPerk: boolean) => void {
  const dispatch = useAppDispatch();
  const { kind, log, routes, offer, perk, userId, claimsOffers } = membership;
  const {
    subscriptionOfferRenewClaimStatus: claimStatus,
    updatingPerk,
    hasPerkUpdateFailed,
  } = useAppSelector(selectPlanState);
  const claim = useClaimRenewalOffer(userId);
  const [perkStep, setPerkStep] = useState<'wanted' | 'sent'>();
  const offerFacts = [planNames[kind], offer?.Offer.Name ?? ''] as const;

  useOnMount(() => {
    if (offer?.Accepted && membership.subscription) log.renewalBannerShown?.();
  });

  useWhenTrue(membership.wasReactivated, () => {
    log.reactivated();
    dispatch(plans.resetReactivationState());
    if (claimsOffers && membership.isOfferOpen) claim();
    if (perkStep === 'wanted') {
      membership.acceptPerk();
      setPerkStep('sent');
    }
    membership.open(routes.reactivated);
  });

  useWhenTrue(membership.wasCancelled, () => {
    dispatch(plans.cancelSubscriptionResetState());
    log.cancelled();
    membership.open(routes.cancelled);
    if (claimsOffers && offer?.Accepted) dispatch(plans.clearSubscriptionRenewOfferData());
  });

  useWhenTrue(claimsOffers && claimStatus === 'done', () => {
    GAEventCatalog.subscriptionOfferRenew.claimedOffer(...offerFacts);
    if (userId) dispatch(plans.getSubscriptionRenewOfferRequest({ userId }));
    dispatch(plans.resetSubscriptionOfferRenewClaimStatus());
  });
  useWhenTrue(claimsOffers && claimStatus === 'error', () =>
    GAEventCatalog.subscriptionOfferRenew.notClaimed(...offerFacts),
  );

  useWhenTrue(perkStep === 'sent' && !updatingPerk, () => {
    const event = hasPerkUpdateFailed ? 'claimAndReactivateFailed' : 'claimAndReactivateSuccess';
    if (perk) GAEventCatalog.subscriptionPerk[event](planNames[kind], ...perkFacts(perk));
    setPerkStep(undefined);
  });

  return (withPerk) => {
    setPerkStep(withPerk ? 'wanted' : undefined);
    membership.reactivate(log.reactivatePressed);
  };
}
