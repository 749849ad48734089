/*
 * Renders the page a member sees once a plan has been cancelled, with one component behind the
 * premium, lumivo and orbix exports. useMembership supplies the subscription, the state flags and
 * the actions, while local state holds just which offer modal is showing. From here the member
 * either goes on, to the survey or for orbix straight to the account, or undoes the cancellation
 * through reactivate. The undo isn't awaited: its success arrives as wasReactivated, and an effect
 * then moves on to the reactivated route.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { runAfterInteractions } from '@/platform/interactions';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Row } from '@/components/page/Row';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import { closeAction } from '@/components/modals/headerActions';
import { useAccountBenefits } from '../../benefits/useAccountBenefits';
import { PlanHeading } from '../../common/PlanHeading';
import { PlanLogo } from '../../common/PlanLogo';
import { planNames } from '../../model/planConstants';
import { planDate } from '../../model/planTexts';
import type { PlanKind } from '../../model/types';
import { resetReactivationState } from '../../model/vorplaPremiumSlice';
import { OfferPerkModal, SubscriptionRenewOfferModal } from '../offers/OfferModals';
import { useMembership } from '../useMembership';

/**
 * Used for premium and lumivo alike. It needs the same four keys as the orbix table, because
 * Cancelled picks one of the two and reads it without knowing which.
 */
const largePlan = {
  heading: 'premiumCancelViewV2.heading',
  description: 'premiumCancelViewV2.description',
  goOn: 'premiumCancelViewV2.primaryButton',
  undo: 'premiumCancelViewV2.secondaryButton',
} as const;
const orbix = {
  heading: 'orbix.orbixCancelView.heading',
  description: 'orbix.orbixCancelView.descriptionV2',
  goOn: 'orbix.orbixCancelView.primaryButton',
  undo: 'orbix.orbixCancelView.secondaryButton',
} as const;

/** The plan is cancelled: when it ends, what goes with it, and the way to undo that. */
function Cancelled({ kind }: { kind: PlanKind }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const membership = useMembership(kind);
  const benefits = useAccountBenefits(kind);
  // Undefined means no modal. One value for both offers keeps the two modals from being open
  // together.
  const [shownOffer, setShownOffer] = useState<'renewal' | 'perk'>();
  const { subscription, isCancelled, isPerkOpen, isOfferOpen } = membership;
  const texts = kind === 'orbix' ? orbix : largePlan;
  const hideOffer = () => setShownOffer(undefined);

  // The perk takes precedence: with isPerkOpen and isOfferOpen both true this sets 'perk', and the
  // renewal modal isn't shown.
  useWhenTrue(isCancelled && (isPerkOpen || isOfferOpen), () =>
    setShownOffer(isPerkOpen ? 'perk' : 'renewal'),
  );
  // The modal is closed and the reactivation state reset before the next route opens, so neither
  // is left behind on this page if it stays mounted underneath.
  useWhenTrue(membership.wasReactivated, () => {
    hideOffer();
    dispatch(resetReactivationState());
    membership.open(membership.routes.reactivated);
  });
  // Whoever comes back here after the undo must not read that the plan is cancelled.
  useWhenTrue(
    isFocused && membership.isActive && !membership.wasReactivated && !membership.isReactivating,
    membership.openAccount,
  );

  // Premium passes undefined here, so only lumivo and orbix hand their reactivatePressed log entry
  // to reactivate. The page's secondary button and the perk modal share this function.
  const undo = () => membership.reactivate(kind === 'premium' ? undefined : membership.log.reactivatePressed);
  // Closes an open offer first and leaves the navigation to runAfterInteractions, so the survey
  // isn't pushed in the same step that hides the modal. For orbix it stops after closing, since no
  // survey follows for that plan.
  const toSurvey = () => {
    hideOffer();
    if (kind !== 'orbix')
      runAfterInteractions(() => navigation.navigate('SubscriptionSurveyView', { subscriptionType: kind }));
  };
  // The buttons and both modals wait for subscription, so nothing can be undone before it has
  // loaded. Until then the description is translated with an undefined date. In the list of lost
  // benefits an empty cancelText falls back to the title.
  return (
    <>
      <Page
        {...membership.pageState}
        header={{ actionRight: closeAction(membership.openAccount) }}
        foot={
          subscription && (
            <>
              <PageButton
                title={i18n.t(texts.goOn)}
                onPress={kind === 'orbix' ? membership.openAccount : toSurvey}
              />
              <PageButton
                kind="secondary"
                title={i18n.t(texts.undo)}
                isLoading={membership.isReactivating}
                onPress={undo}
              />
            </>
          )
        }
      >
        <PlanHeading
          picture={<PlanLogo plan={kind} />}
          title={i18n.t(texts.heading, { plan: planNames[kind] })}
          text={i18n.t(texts.description, { date: subscription && planDate(subscription.EndDate) })}
        />
        {kind === 'orbix' ? null : (
          <View>
            {benefits.map(({ title, cancelText }) => (
              <Row key={title} icon="close" title={cancelText || title} />
            ))}
          </View>
        )}
      </Page>
      {subscription && shownOffer === 'renewal' ? (
        <SubscriptionRenewOfferModal
          plan={kind}
          oneTimeOfferModalVisible
          setOneTimeOfferModalVisible={hideOffer}
          navigateToCancelFlow={toSurvey}
        />
      ) : null}
      {subscription && shownOffer === 'perk' ? (
        <OfferPerkModal
          isVisible
          onClose={hideOffer}
          handleReactivation={undo}
          subscriptionType={planNames[kind]}
        />
      ) : null}
    </>
  );
}

/**
 * Each export fixes its kind, so the hooks inside Cancelled see the same plan for as long as the
 * screen is mounted.
 */
export const PremiumCancelViewV2 = () => <Cancelled kind="premium" />;
export const VorplaLumivoCancelViewV2 = () => <Cancelled kind="lumivo" />;
export const OrbixCancelView = () => <Cancelled kind="orbix" />;
