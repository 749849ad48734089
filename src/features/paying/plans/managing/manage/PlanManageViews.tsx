import { StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { JoinSubscriptionBanner } from '../../common/JoinSubscriptionBanner';
import { usePlanPaymentMethod } from '../../joining/payment/usePlanPaymentMethod';
import { useOrbixUpgrade } from '../../orbix/useOrbixUpgrade';
import { planNames } from '../../model/planConstants';
import { planDate } from '../../model/planTexts';
import type { PlanKind } from '../../model/types';
import { OfferPerkCard, SubscriptionRenewOfferCard } from '../offers/OfferCards';
import { ClaimedOfferBanner } from '../offers/SubscriptionRenewalBanner';
import { UnclaimedOfferNote } from '../offers/UnclaimedOfferNote';
import { useMembership, useStayOffers } from '../useMembership';
import { CurrentPlanCard } from './CurrentPlanCard';
import { PaymentMethodDetail } from './PaymentMethodDetail';
import { useManageOutcomes } from './useManageOutcomes';

function OrbixUpgradeBanner() {
  const { offered, join } = useOrbixUpgrade();
  return (
    offered && (
      <JoinSubscriptionBanner subscriptionType={offered} onPress={join} containerStyle={styles.banner} />
    )
  );
}

/** A plan's price and renewal. Cancelling here asks no question: the next page offers the way back. */
function PlanManageView({ kind }: { kind: PlanKind }) {
  const membership = useMembership(kind);
  const { subscription, offer, texts, isCancelled, isReactivating } = membership;
  const payment = usePlanPaymentMethod();
  const reactivate = useManageOutcomes(membership);
  useStayOffers(membership);

  const wayBack = () => {
    if (membership.isPerkOpen) {
      return (
        <OfferPerkCard
          subscriptionType={planNames[kind]}
          claimAndReactivateMembershipInProgress={isReactivating}
          onClaimPerkAndReactivateMembership={reactivate}
        />
      );
    }
    if (membership.claimsOffers && membership.isOfferOpen && offer && subscription) {
      return (
        <SubscriptionRenewOfferCard
          subscriptionType={planNames[kind]}
          subscriptionId={subscription.ID}
          offerData={offer}
        />
      );
    }
    return (
      <PageButton
        title={i18n.t(texts.reactivate)}
        isLoading={isReactivating}
        onPress={() => reactivate(false)}
      />
    );
  };

  return (
    <Page {...membership.pageState} fsClass="fs-mask">
      {kind === 'orbix' ? <OrbixUpgradeBanner /> : null}
      <UnclaimedOfferNote membership={membership} />
      <ClaimedOfferBanner membership={membership} />
      <CurrentPlanCard
        subscription={subscription}
        subscriptionType={kind}
        subTitle={
          subscription && isCancelled
            ? i18n.t(texts.expires, { date: planDate(subscription.EndDate) })
            : undefined
        }
      />
      <PaymentMethodDetail payment={payment} />
      {membership.isActive ? (
        <PageButton
          kind="destructive"
          title={i18n.t(texts.cancel)}
          isLoading={membership.isCancelling}
          onPress={() => membership.cancel(membership.log.cancelPressed)}
        />
      ) : null}
      {isCancelled ? wayBack() : null}
    </Page>
  );
}

export const PremiumManageView = () => <PlanManageView kind="premium" />;
export const VorplaLumivoManageView = () => <PlanManageView kind="lumivo" />;
export const OrbixManageView = () => <PlanManageView kind="orbix" />;

const styles = StyleSheet.create({ banner: { marginBottom: 0 } });
