/*
 * Holds the full-page welcomes that new members see after joining, each logging its event when it
 * mounts. They differ in the way on: premium has a button that leads to the shop, while on
 * Lumivo's the whole page is the button, enabled only once a timer has run out.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { useSetStatusBarColor } from '@/core/store/statusBar';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { FUNNEL_STEP } from '@/analytics/funnels/MobileFunnelClient';
import { CenteredText } from '@/components/text/CenteredText';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useRouteParams } from '@/navigation/routes/hooks';
import { planLooks } from '../../model/planLooks';
import { PlanWelcome, WelcomeWords } from '../../common/PlanWelcome';
import { openCardTab, openShop } from '../../model/planDestinations';
import { planNames } from '../../model/planConstants';

export function PremiumOnboardingSuccessViewModal() {
  const navigation = useNavigation();
  const { funnel } = useRouteParams<'VorplaPremiumOnboardingSuccessModal'>();
  useOnMount(() => {
    // An opener may pass no funnel. The welcome is the same then, but no event is sent.
    if (funnel) GAEventCatalog.PremiumFunnels.JoinPremiumSuccess(funnel, FUNNEL_STEP.FOUR);
  });
  return (
    <PlanWelcome
      plan="premium"
      title={i18n.t('premiumOnboardingSuccessViewModal.title')}
      text={i18n.t('premiumOnboardingSuccessViewModal.subTitle')}
      button={{
        title: i18n.t('premiumOnboardingSuccessViewModal.buttonTitle'),
        onPress: () => openShop(navigation, true),
      }}
    />
  );
}

/**
 * In milliseconds, so presses are ignored for the first four seconds.
 */
const WELCOME_MS = 4000;

/** The welcome can't be skipped. After it, a press anywhere leads to the card. */
export function VorplaLumivoOnboardingSuccessModalView() {
  const navigation = useNavigation();
  const [canContinue, setCanContinue] = useState(false);
  useSetStatusBarColor(planLooks.lumivo.tint, 540, useAppDispatch());
  useOnMount(() => GAEventCatalog.VorplaLumivo.LumivoCheckoutCompleted());
  useEffect(() => {
    const timer = setTimeout(() => setCanContinue(true), WELCOME_MS);
    // Cancels the timer if the page goes before the time is up, so it can't set state on a page
    // that is no longer there.
    return () => clearTimeout(timer);
  }, []);
  // While the page waits, the hint is a single space and not left out. That keeps its line in the
  // layout, so the words above don't move when the hint appears.
  return (
    <Pressable
      accessibilityRole="button"
      disabled={!canContinue}
      onPress={() => openCardTab(navigation)}
      style={styles.page}
    >
      <WelcomeWords
        plan="lumivo"
        overline={i18n.t('premiumOnboardingModalV2.successTitle')}
        title={planNames.lumivo}
        text={i18n.t('webView.lumivoSuccess')}
      >
        <CenteredText type="Subhead" color="secondary">
          {canContinue ? i18n.t('joinPlan.tapToContinue') : ' '}
        </CenteredText>
      </WelcomeWords>
    </Pressable>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: planLooks.lumivo.tint } });
