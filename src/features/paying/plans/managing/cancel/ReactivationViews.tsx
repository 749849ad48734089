/*
 * Covers both ways a cancelled plan comes back: screens that ask for confirmation first and turn
 * into a welcome in place, and V2 and orbix screens that only welcome, after a reactivation made
 * elsewhere. They share useReactivation, which reads the membership, colours the status bar and
 * clears the reactivation state from the store on the way out. In the confirming screens
 * membership.isActive chooses between ConfirmReactivation and PlanWelcome, so a successful request
 * changes the view without any navigation. The welcome-only screens also deal with the stay offer,
 * claimed or not.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useSetStatusBarColor } from '@/core/store/statusBar';
import { PlatformIsIOS } from '@/core/utils/general';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { getReactivatePremiumFunnel } from '@/analytics/funnels/funnels';
import { FUNNEL_STEP } from '@/analytics/funnels/MobileFunnelClient';
import { Card } from '@/components/containers/Card';
import { LegalText } from '@/components/links/LegalText';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { CenteredText } from '@/components/text/CenteredText';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import { closeAction } from '@/components/modals/headerActions';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { PlanHero } from '../../common/PlanHero';
import { planLooks } from '../../model/planLooks';
import { PlanWelcome } from '../../common/PlanWelcome';
import { PremiumPlanBenifits } from '../../common/PremiumPlanBenifits';
import { openCardTab } from '../../model/planDestinations';
import { planNames } from '../../model/planConstants';
import { planDate } from '../../model/planTexts';
import type { PlanKey, PlanKind } from '../../model/types';
import { resetReactivationState } from '../../model/vorplaPremiumSlice';
import { ClaimedOfferBanner } from '../offers/SubscriptionRenewalBanner';
import { UnclaimedOfferNote } from '../offers/UnclaimedOfferNote';
import { type Membership, useMembership, useStayOffers } from '../useMembership';

const STATUS_BAR_MS = 100;

/**
 * Only lumivo gets its own tint; the other kinds pass undefined as the colour. statusBarAfter is
 * optional and goes straight through to the status bar hook.
 */
function useReactivation(kind: PlanKind, statusBarAfter?: string) {
  const dispatch = useAppDispatch();
  const membership = useMembership(kind);
  const { wasReactivated } = membership;
  useSetStatusBarColor(
    kind === 'lumivo' ? planLooks.lumivo.tint : undefined,
    STATUS_BAR_MS,
    dispatch,
    statusBarAfter,
  );
  // The success event is for premium alone. The kind is part of the condition because the hook
  // itself has to be called for all plans, in the same order on each render.
  useWhenTrue(kind === 'premium' && wasReactivated, () => GAEventCatalog.PremiumFunnels.ReactivateSuccess());
  // The effect does nothing on setup and returns a cleanup only while wasReactivated is true. The
  // flag therefore survives as long as the welcome is on screen and is reset on unmount, so a
  // later visit doesn't start from an old success. The void drops what dispatch returns, as a
  // React cleanup should return nothing.
  useEffect(
    () => (wasReactivated ? () => void dispatch(resetReactivationState()) : undefined),
    [dispatch, wasReactivated],
  );
  return membership;
}

/**
 * Prefixes for the translation keys: premium's heading, for example, is read from
 * 'premiumReactivateView.heading'. Orbix has no entry, which is why ConfirmProps takes a PlanKey
 * where the other components take a PlanKind.
 */
const confirmTexts = { premium: 'premiumReactivateView', lumivo: 'vorplaLumivoReactivationView' } as const;

/**
 * onPress is an extra to run before the request, not a replacement for it. Premium uses it for an
 * analytics event and lumivo leaves it out.
 */
type ConfirmProps = { kind: PlanKey; membership: Membership; buttonTitle: string; onPress?: () => void };

/** Says what will be charged and when, before the plan runs again. */
function ConfirmReactivation({ kind, membership, buttonTitle, onPress }: ConfirmProps) {
  const navigation = useNavigation();
  const { subscription } = membership;
  const texts = confirmTexts[kind];
  const isPremium = kind === 'premium';
  // Undefined until the subscription has loaded. That never reaches the text, because the card
  // that prints it is rendered only when there is a plan.
  const renewsOn = subscription && planDate(subscription.RenewalDate);
  const plan = subscription?.Plan;
  const { domain } = ConfigMap.getCurrent().legalUrls.userAgreementUrl;
  // Plain strings with the link object between them, in reading order. Only the domain comes from
  // the configuration; the path is the same for both plans.
  const terms = [
    i18n.t(`${texts}.premiumTermsCondition.text1`),
    { text: i18n.t(`${texts}.premiumTermsCondition.text2`), url: `${domain}/user/en-us` },
    i18n.t(`${texts}.premiumTermsCondition.text3`),
  ];
  // The extra handler runs before the request, so the press is recorded whatever the outcome.
  // Nothing navigates here: the parent swaps this page for the welcome once membership.isActive
  // turns true.
  const reactivate = () => {
    onPress?.();
    membership.reactivate();
  };
  // Each part waits for its own data: the button for the subscription, the card for its plan, the
  // benefits for a premium subscription with at least one entitlement. The length check sits in a
  // ternary, so an empty list renders null and not a bare 0, which React Native can't place
  // outside a text element. The two footers take different variables, and lumivo's date goes in
  // under the key renualDate, which has to match the translation.
  return (
    <Page
      {...membership.pageState}
      header={{ actionRight: closeAction(() => navigation.goBack()) }}
      foot={
        subscription && (
          <PageButton title={buttonTitle} isLoading={membership.isReactivating} onPress={reactivate} />
        )
      }
    >
      <PlanHero plan={kind}>
        <CenteredText type="Title3" color="contrast">
          {i18n.t(`${texts}.heading`)}
        </CenteredText>
        <CenteredText color="contrast">{i18n.t('premiumReactivateView.subHeading')}</CenteredText>
      </PlanHero>
      <ClaimedOfferBanner membership={membership} />
      {plan ? (
        <Card fsClass="fs-mask">
          <VorplaTextV2 dynamicType="Footnote" fontWeight="bold">
            {plan.Name}
          </VorplaTextV2>
          <VorplaTextV2 dynamicType="Title2">{plan.ModalDescription}</VorplaTextV2>
          {isPremium ? (
            <VorplaTextV2 dynamicType="Caption2" color="info">
              {i18n.t('premiumReactivateView.currentPlan')}
            </VorplaTextV2>
          ) : null}
          <VorplaTextV2 dynamicType="Body" color="info" style={styles.footer}>
            {isPremium
              ? i18n.t('premiumReactivateView.planFooter', { planName: plan.Name, date: renewsOn })
              : i18n.t('vorplaLumivoReactivationView.planFooter', {
                  renualDate: renewsOn,
                  amount: i18n.formatCents(plan.Amount),
                })}
          </VorplaTextV2>
        </Card>
      ) : null}
      {isPremium && subscription?.Entitlements.length ? (
        <PremiumPlanBenifits entitlements={subscription.Entitlements} />
      ) : null}
      <LegalText dynamicType="Caption1" parts={terms} />
    </Page>
  );
}

/**
 * A single mounted screen shows both steps. If the plan is already active when it opens, the
 * welcome appears at once and there is nothing to confirm.
 */
export function PremiumReactivationView() {
  const navigation = useNavigation();
  const membership = useReactivation('premium');
  // The profile may not be there yet, in which case the title is translated with an undefined
  // name.
  const name = useAppSelector(selectProfile)?.first_name;
  // Leaving the welcome is logged as step three of the reactivation funnel before the screen is
  // popped.
  const done = () => {
    GAEventCatalog.GeneralFunnel.DoneBtnClicked(getReactivatePremiumFunnel(), FUNNEL_STEP.THREE);
    navigation.goBack();
  };
  return membership.isActive ? (
    <PlanWelcome
      plan="premium"
      title={i18n.t('premiumReactivateView.welcomeBackUser', { name })}
      text={i18n.t('premiumReactivateView.successHeading')}
      button={{ title: i18n.t('done'), onPress: done }}
    />
  ) : (
    <ConfirmReactivation
      membership={membership}
      kind="premium"
      buttonTitle={i18n.t('premiumReactivateView.reactivatePremiumButtontitle')}
      onPress={() => GAEventCatalog.PremiumFunnels.ConfirmReactivate()}
    />
  );
}

/**
 * Works like the premium screen, but its confirmation logs no press, its description depends on
 * the platform, and its button opens the card tab where premium's goes back.
 */
export function VorplaLumivoReactivationView() {
  const navigation = useNavigation();
  const membership = useReactivation('lumivo');
  return membership.isActive ? (
    <PlanWelcome
      plan="lumivo"
      overline={i18n.t('vorplaLumivoReactivationView.welcomeBack')}
      title={planNames.lumivo}
      text={i18n.t(
        PlatformIsIOS
          ? 'vorplaLumivoReactivationView.descriptionIOS'
          : 'vorplaLumivoReactivationView.descriptionAndroid',
      )}
      button={{
        title: i18n.t('vorplaLumivoReactivationView.letsGo'),
        onPress: () => openCardTab(navigation),
      }}
    />
  ) : (
    <ConfirmReactivation
      membership={membership}
      kind="lumivo"
      buttonTitle={i18n.t('vorplaLumivoReactivationView.reactivateButton')}
    />
  );
}

/** The line above the plan's name, the one below it, and the button. */
const welcomeTexts = {
  premium: [
    'premiumOnboardingModalV2.successTitle',
    'premiumOnboardingSuccessViewModal.subTitle',
    'premiumOnboardingModalV2.successLetsGo',
  ],
  lumivo: [
    'vorplaLumivoReactivationView.welcomeBack',
    'vorplaLumivoReactivationView.descriptionV2',
    'vorplaLumivoReactivationView.letsGo',
  ],
  orbix: [
    'orbix.reactivationView.title',
    'orbix.reactivationView.subTitleV2',
    'orbix.reactivationView.primaryButton',
  ],
} as const;

/** Follows a reactivation on another page. The offer that came with it is still being claimed meanwhile. */
function Reactivated({ kind }: { kind: PlanKind }) {
  // The second argument is the colour handed to the status bar hook as statusBarAfter; the
  // confirming screens don't pass one.
  const membership = useReactivation(kind, theme.colors.whiteTransparent);
  // The order must match the tuples above. The third entry is the button's label, so title here is
  // not the heading, which comes from planNames. For lumivo the three are welcomeBack,
  // descriptionV2 and letsGo.
  const [overline, text, title] = welcomeTexts[kind].map((key) => i18n.t(key));
  // hasPerks comes after the spread so that false wins over any value the membership brings along.
  useStayOffers({ ...membership, hasPerks: false });
  return (
    <PlanWelcome
      plan={kind}
      overline={overline}
      title={planNames[kind]}
      text={text}
      button={{ title, onPress: membership.openAccount }}
    >
      <UnclaimedOfferNote membership={membership} />
      <ClaimedOfferBanner membership={membership} />
    </PlanWelcome>
  );
}

export const PremiumReactivationViewV2 = () => <Reactivated kind="premium" />;
export const VorplaLumivoReactivationViewV2 = () => <Reactivated kind="lumivo" />;
export const OrbixReactivationView = () => <Reactivated kind="orbix" />;

/**
 * Components above may refer to this constant because they read it while rendering, after the
 * module has finished loading.
 */
const styles = StyleSheet.create({ footer: { marginTop: Spacing.EIGTH } });
