/*
 * Builds the account pages of the plans on one shared frame, PlanAccount, which gets the
 * membership and the payment method and draws the hero, the offer notes, the rows and the payment
 * sheet. The exported views supply the content between the offer notes and the rows. Cancelling
 * turns the frame around: the hero shows the end date instead of the renewal date, the claimed
 * offer's banner goes, and WayBack appears in the foot.
 */
import type { ReactNode } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { checkIfUserIsCAPremium } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { CenteredText } from '@/components/text/CenteredText';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import { useRouteParams } from '@/navigation/routes/hooks';
import { PremiumBenefitV2View } from '../../benefits/BenefitsFlatList';
import { useAccountBenefits } from '../../benefits/useAccountBenefits';
import { PlanHero } from '../../common/PlanHero';
import { PlanPaymentSheet } from '../../joining/payment/PlanPaymentSheet';
import { usePlanPaymentMethod } from '../../joining/payment/usePlanPaymentMethod';
import { OrbixUpgradeCard } from '../../orbix/OrbixUpgradeCard';
import { ImageIDs } from '../../model/planConstants';
import { selectHasServiceFee } from '../../model/planSelectors';
import { planDate, priceOf } from '../../model/planTexts';
import type { PlanKind } from '../../model/types';
import { PerkProgressCard } from '../offers/PerkProgressCard';
import { ClaimedOfferBanner } from '../offers/SubscriptionRenewalBanner';
import { UnclaimedOfferNote } from '../offers/UnclaimedOfferNote';
import { offerSupportCall } from '../../model/prioritySupport';
import { type Membership, useMembership, useStayOffers } from '../useMembership';
import { BenefitsList } from './BenefitsList';
import { MembershipRows } from './MembershipRows';
import { PlanContentCards, PremiumStoreList } from './PlanCarousels';

/** An offer is taken on the manage page. Without one, a page asks before the plan is charged again. */
function WayBack({ membership }: { membership: Membership }) {
  const { routes, offer, perk, isPerkOpen } = membership;
  // An open offer counts only for a membership that claims offers.
  const hasOffer = membership.claimsOffers && membership.isOfferOpen;
  // An open perk takes precedence over the discount heading, even if the perk has no header; then
  // no note is shown. With neither open the value is falsy and the text is left out.
  const note = isPerkOpen
    ? perk?.header
    : hasOffer &&
      i18n.t('subscriptionRenewOfferModal.heading', {
        percentage: i18n.formatPercent(offer?.Offer.Name ?? ''),
      });
  // A plan whose routes have no `askToReactivate` goes to the manage page even without a perk or
  // an offer.
  const route = (!isPerkOpen && !hasOffer && routes.askToReactivate) || routes.manage;
  return (
    <>
      {note ? <CenteredText type="Subhead">{note}</CenteredText> : null}
      <PageButton title={i18n.t(membership.texts.reactivate)} onPress={() => membership.open(route)} />
    </>
  );
}

/** A member's home: until when the plan runs, what it gives, and the ways to change it. */
function PlanAccount({ kind, children }: { kind: PlanKind; children: ReactNode }) {
  const membership = useMembership(kind);
  const payment = usePlanPaymentMethod();
  const { subscription, isCancelled } = membership;
  // Called for its effect alone; this component uses no result of it.
  useStayOffers(membership);
  // The rows and the sheet must get the same `payment` object, since the card row asks for a
  // change through it and the sheet is drawn from it. The hero waits for the subscription because
  // its dates come from there, and the price is left out when the subscription names no plan.
  return (
    <>
      <Page {...membership.pageState} foot={isCancelled && <WayBack membership={membership} />}>
        {subscription ? (
          <PlanHero plan={kind}>
            <CenteredText type="Title3" color="contrast" fsClass="fs-mask">
              {isCancelled
                ? i18n.t('managePlan.endsOn', { date: planDate(subscription.EndDate) })
                : i18n.t('managePlan.renewsOn', { date: planDate(subscription.RenewalDate) })}
            </CenteredText>
            <CenteredText color="contrast" fsClass="fs-mask">
              {isCancelled
                ? i18n.t('managePlan.cancelledNote')
                : subscription.Plan && priceOf(subscription.Plan)}
            </CenteredText>
          </PlanHero>
        ) : null}
        <UnclaimedOfferNote membership={membership} />
        {isCancelled ? null : <ClaimedOfferBanner membership={membership} />}
        {children}
        <MembershipRows membership={membership} payment={payment} />
      </Page>
      <PlanPaymentSheet payment={payment} />
    </>
  );
}

/**
 * The order here is the order of the tiles. Each id also forms the key of its title,
 * `premiumTile.` followed by the id, so a tile added here needs a text under that key.
 */
const canadianTiles = [
  ImageIDs.EXCLUSIVE_BRANDS,
  ImageIDs.SPECIAL_DEALS,
  ImageIDs.FREE_RESCHEDULE,
  ImageIDs.SEND_GIFT,
  ImageIDs.CREDIT_BUILDING,
  ImageIDs.PRIORITY_SUPPORT,
];

export function VorplaPremiumView() {
  const { contactSupport } = useRouteParams<'VorplaPremiumAccountPage'>();
  // The helper returns a list, and its first element is the flag. It swaps the pressable benefits
  // for the fixed tiles above.
  const [isCanadian] = checkIfUserIsCAPremium(useAppSelector(selectCohorts));
  const benefits = useAccountBenefits('premium');
  // A route that carries `contactSupport` offers the support call without a press on this page.
  // `void` drops the result, as nothing here waits for it.
  useWhenTrue(!!contactSupport, () => void offerSupportCall());
  return (
    <PlanAccount kind="premium">
      <PlanContentCards plan="premium" size="medium" />
      {isCanadian ? (
        <PremiumBenefitV2View
          benefits={canadianTiles.map((id) => ({ id, title: i18n.t(`premiumTile.${id}`) }))}
        />
      ) : (
        <BenefitsList plan="premium" benefits={benefits} />
      )}
      <PremiumStoreList />
      <PlanContentCards plan="premium" size="small" />
    </PlanAccount>
  );
}

export function VorplaLumivoAccountView() {
  const benefits = useAccountBenefits('lumivo');
  // Passed on to BenefitsList, where it adds the service fee line to the pay-later benefit and to
  // no other.
  const hasServiceFee = useAppSelector(selectHasServiceFee);
  return (
    <PlanAccount kind="lumivo">
      <PerkProgressCard />
      <PlanContentCards plan="lumivo" size="medium" />
      <BenefitsList plan="lumivo" benefits={benefits} hasServiceFeeText={hasServiceFee} />
      <PlanContentCards plan="lumivo" size="small" />
    </PlanAccount>
  );
}

/**
 * This page has no announcement cards; the upgrade card follows the benefits instead.
 */
export function OrbixAccountView() {
  const benefits = useAccountBenefits('orbix');
  return (
    <PlanAccount kind="orbix">
      <BenefitsList plan="orbix" benefits={benefits} />
      <OrbixUpgradeCard />
    </PlanAccount>
  );
}
