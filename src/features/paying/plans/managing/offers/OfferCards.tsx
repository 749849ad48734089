import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { selectShopperId } from '@/core/store/shopperSelectors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { SpendTokenIcon } from '@/components/icons/SpendTokenIcon';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useOnMount } from '@/components/hooks/useOnMount';
import { BenefitDrawing } from '../../benefits/BenefitDrawing';
import { GradientFrame } from '../../common/GradientFrame';
import { planLooks } from '../../model/planLooks';
import { useReactivateSubscription } from '../../common/membershipHooks';
import { perkFacts } from '../../model/planHelpers';
import { selectPerk, selectPlanState } from '../../model/planSelectors';
import type { PlanKey, SubscriptionRenewOffer } from '../../model/types';

type CardProps = { plan: PlanKey; picture: ReactNode; heading?: string; text?: string; children?: ReactNode };

export function OfferCard({ plan, picture, heading, text, children }: CardProps) {
  return (
    <GradientFrame colors={planLooks[plan].ring} fill={planLooks[plan].tint} contentStyle={styles.card}>
      <View style={styles.row}>
        <View testID="discount-icon">{picture}</View>
        <View style={styles.texts}>
          {heading ? <VorplaTextV2 dynamicType="Headline">{heading}</VorplaTextV2> : null}
          {text ? <VorplaTextV2 dynamicType="Body">{text}</VorplaTextV2> : null}
        </View>
      </View>
      {children}
    </GradientFrame>
  );
}

type RenewProps = {
  /** "Premium" or "Lumivo". */ subscriptionType: string;
  subscriptionId: string;
  offerData: SubscriptionRenewOffer;
};

/** Reactivates at once. Its host claims the offer when that has succeeded. */
export function SubscriptionRenewOfferCard({
  subscriptionType,
  subscriptionId,
  offerData: { Offer, RenewAmount },
}: RenewProps) {
  const { fetchingReactivateSubscription, subscriptionOfferRenewClaimStatus } =
    useAppSelector(selectPlanState);
  const reactivate = useReactivateSubscription(subscriptionId, useAppSelector(selectShopperId));
  const plan = subscriptionType === 'Lumivo' ? 'lumivo' : 'premium';
  useOnMount(() => GAEventCatalog.subscriptionOfferRenew.bannerSeen(subscriptionType, Offer.Name));
  return (
    <OfferCard
      plan={plan}
      picture={<BenefitDrawing name="tag" size={40} mode={plan} />}
      heading={i18n.t('subscriptionRenewOfferCard.heading', { offerPrice: i18n.formatCents(RenewAmount) })}
      text={i18n.t('subscriptionRenewOfferCard.subheading', {
        subscriptionType,
        renewalDiscount: i18n.formatPercent(Offer.Name),
      })}
    >
      <PageButton
        testID="claim-reactivate-button"
        title={i18n.t('subscriptionRenewOfferCard.button')}
        isLoading={fetchingReactivateSubscription || subscriptionOfferRenewClaimStatus === 'inProgress'}
        onPress={() => {
          GAEventCatalog.subscriptionOfferRenew.claimAndReactivateBtnClicked(subscriptionType, Offer.Name);
          reactivate();
        }}
      />
    </OfferCard>
  );
}

type PerkProps = {
  onClaimPerkAndReactivateMembership: (withPerk: true) => void;
  claimAndReactivateMembershipInProgress: boolean;
  subscriptionType: string;
};

export function OfferPerkCard({
  onClaimPerkAndReactivateMembership,
  claimAndReactivateMembershipInProgress,
  subscriptionType,
}: PerkProps) {
  const perk = useAppSelector(selectPerk);
  useOnMount(() => perk && GAEventCatalog.subscriptionPerk.bannerShown(subscriptionType, ...perkFacts(perk)));
  if (!perk) return null;
  return (
    <OfferCard plan="lumivo" picture={<SpendTokenIcon />} heading={perk.header} text={perk.description}>
      <PageButton
        title={i18n.t('perk.claimPerkAndReactivateMembershipButton')}
        isLoading={claimAndReactivateMembershipInProgress}
        onPress={() => {
          GAEventCatalog.subscriptionPerk.claimAndReactivateBtnClicked(subscriptionType, ...perkFacts(perk));
          onClaimPerkAndReactivateMembership(true);
        }}
      />
    </OfferCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: Spacing.SIXTEEN, padding: Spacing.SIXTEEN },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: Spacing.TWO },
});
