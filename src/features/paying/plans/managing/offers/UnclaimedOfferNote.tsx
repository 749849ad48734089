import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { LinkButton } from '@/components/buttons/LinkButton';
import { Alert } from '@/components/messages/Alert';
import { useClaimRenewalOffer } from '../../common/membershipHooks';
import { selectPlanState } from '../../model/planSelectors';
import type { Membership } from '../useMembership';

/** The plan runs again, but what was promised for that didn't get through. */
export function UnclaimedOfferNote({ membership }: { membership: Membership }) {
  const { subscriptionOfferRenewClaimStatus, hasPerkUpdateFailed } = useAppSelector(selectPlanState);
  const claim = useClaimRenewalOffer(membership.userId);
  const missesOffer = membership.isOfferOpen && subscriptionOfferRenewClaimStatus === 'error';
  const missesPerk = membership.isPerkOpen && hasPerkUpdateFailed;
  if (!membership.isActive || (!missesOffer && !missesPerk)) return null;
  return (
    <Alert
      color="warning"
      alignIconToTop
      title={i18n.t(missesOffer ? 'managePlan.offerNotApplied' : 'managePlan.perkNotApplied')}
    >
      <LinkButton
        title={i18n.t('managePlan.applyAgain')}
        onPress={missesOffer ? claim : membership.acceptPerk}
      />
    </Alert>
  );
}
