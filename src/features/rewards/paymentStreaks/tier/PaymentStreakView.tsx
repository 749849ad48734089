/*
 * Puts together the page of a shopper's streak, or the welcome page for whoever isn't a standard
 * user. OwnStreak starts the loading, works out whether the tier is known and picks the page's
 * state and colours from that. The parts below it get the tier as a prop and read the summary and
 * the pending count through shared hooks. Reminder sits beside the page and lays the deadline
 * sheet over it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { phaseOf } from '@/core/store/requestStatus';
import { useSetStatusBarColor } from '@/core/store/statusBar';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { ArrowButton } from '@/components/buttons/ArrowButton';
import { Alert } from '@/components/messages/Alert';
import { GUTTER } from '@/components/page/frame';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Row } from '@/components/page/Row';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { getMissedPaymentsRequest } from '@/features/paying/orders/model/orderActions';
import { selectNumberOfFailedPayments } from '@/features/paying/orders/model/orderSelectors';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { useFirstContent } from '@/features/shopper/splash/model/useFirstContent';
import { selectCohortsStatus } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { getCohortGroupsRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { BenefitRow } from '../compare/BenefitRow';
import { useBenefitPress } from '../useBenefitPress';
import { useFreshTier, useLoadStreak, usePendingCount, useStreakSummary } from '../useStreak';
import { useStreakAction } from '../useStreakAction';
import { useTierBenefits } from '../useTierBenefits';
import { PaymentStreaksWelcome } from '../onboarding/PaymentStreaksWelcome';
import { showStreakQuestions } from '../onboarding/streakQuestions';
import {
  getPaymentStreakLoginRequest,
  getPaymentStreakPendingsRequest,
  getPaymentStreakSummaryRequest,
} from '../model/paymentStreakSlice';
import { tierIdOf } from '../model/tierConstants';
import { paymentStreaksCircularProgressbarValue, paymentStreaksCountString } from '../tierFunctions';
import { DeadlineSheet } from './DeadlineSheet';
import { StreakFacts } from './StreakFacts';
import { TierHero } from './TierHero';
import { tierLookOf } from './tierLook';
import { canBeLost, nextStepsOf, reminderOf } from './tierProgress';
import { TierProgressBar } from './TierProgressBar';

/** The shopper's tier: what it brings, and what leads to the next one. */
export const PaymentStreakView = () => (useIsStandardUser() ? <OwnStreak /> : <PaymentStreaksWelcome />);

/**
 * A component of its own, so that its hooks and requests run only for a standard user.
 */
function OwnStreak() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const tier = useFreshTier();
  const theme = useAppTheme();
  const look = tierLookOf(tier, theme);
  const summary = useStreakSummary();
  const summaryStatus = useAppSelector((state) => state.paymentStreakSlice.summaryStatus);
  const cohortsStatus = useAppSelector(selectCohortsStatus);
  // Answered without a tier, it is the lowest one.
  const tierPhase = phaseOf(cohortsStatus, tier);
  // While loading or after a failure the tier is unknown, and the page must not pass it off as
  // bronze. Only an answer without a tier counts as known and lets the bronze fallbacks below
  // stand.
  const isTierKnown = tierPhase === 'there' || tierPhase === 'empty';
  // The page waits for both the tier and the summary. Failure is judged only after that, and it is
  // enough that one of the two is missing.
  const isLoading = tierPhase === 'loading' || phaseOf(summaryStatus, summary) === 'loading';
  const profile = useAppSelector(selectProfile);
  const action = useStreakAction();
  // No other tier's colours while the shopper's isn't known.
  const top = isTierKnown
    ? { color: look.headerColor, backgroundColor: look.statusbarColor }
    : { color: theme.colors.textV2, backgroundColor: theme.colors.card };
  // The same colour as the header's background, so that the two read as one area, also while the
  // tier isn't known.
  useSetStatusBarColor(top.backgroundColor, 0, dispatch);
  useFirstContent(true);
  useLoadStreak();
  // Sent once when the page mounts, apart from the streak's own loading, and neither is repeated
  // by retry.
  useEffect(() => {
    dispatch(getPaymentStreakLoginRequest());
    dispatch(getMissedPaymentsRequest(0, 0));
  }, [dispatch]);

  function retry() {
    // A known tier isn't asked for again, so a retry after a failed summary leaves the cohorts
    // alone. The summary and the pending payments are requested in either case.
    if (!isTierKnown) dispatch(getCohortGroupsRequest());
    dispatch(getPaymentStreakSummaryRequest());
    dispatch(getPaymentStreakPendingsRequest());
  }

  function openHelp() {
    GAEventCatalog.PaymentStreaks.PaymentStreakPageHelpClicked();
    // The questions can't be opened without a profile. Until it has loaded, a press is counted but
    // opens nothing.
    if (profile) showStreakQuestions(profile);
  }

  return (
    <>
      <Page
        isFlush
        header={{
          title: i18n.t('paymentStreak'),
          ...top,
          actionLeft: {
            type: 'icon',
            icon: 'chevron-left',
            iconSize: 32,
            color: top.color,
            onPress: navigation.goBack,
          },
          actionRight: {
            type: 'icon',
            icon: 'help-outline',
            iconSize: 24,
            color: top.color,
            accessibilityLabel: i18n.t('help'),
            onPress: openHelp,
          },
        }}
        isLoading={isLoading}
        hasFailed={!isLoading && !(summary && isTierKnown)}
        failedText={i18n.t('paymentStreakView.notLoaded')}
        onRetry={retry}
        foot={action ? <PageButton {...action} /> : null}
      >
        <TierHero tier={tier ?? tierIdOf('bronze')} look={look} />
        <View style={styles.body}>
          <Progress tier={tier} />
          <OverdueNote />
          <StreakFacts backgroundColor={look.backgroundColor} hasDeadline={canBeLost(tier)} />
          <Benefits tier={tier} />
          <View>
            <Row
              icon="history"
              title={i18n.t('viewActivityBtn')}
              onPress={() => {
                // Counted on the press itself, before the activity screen is opened.
                GAEventCatalog.PaymentStreaks.PaymentStreakViewActivityClicked();
                navigation.navigate('PaymentStreakActivityView');
              }}
            />
            <Row
              icon="lightbulb-outline"
              title={i18n.t('paymentStreakView.howItWorks')}
              onPress={() => navigation.navigate('OnBoardingView')}
            />
          </View>
        </View>
      </Page>
      {action ? <Reminder tier={tier} action={action} /> : null}
    </>
  );
}

/**
 * Shows the tier's name, the count, the bar and the next steps, all worked out from the same tier
 * and summary so that they agree.
 */
function Progress({ tier }: { tier: string | null }) {
  const look = tierLookOf(tier, useAppTheme());
  const summary = useStreakSummary();
  const pending = usePendingCount();
  // Silver from 5 to 10 points, with 8 held, reads 3 / 5. Pending payments are not part of this
  // text.
  const count = paymentStreaksCountString(summary, tier);
  // The bar gets both values at once. In the silver example that is 60 for what is made and, with
  // three payments pending, 100 for what would be reached.
  const valueOf = (withPending: boolean) =>
    paymentStreaksCircularProgressbarValue(summary, tier, pending, withPending);
  return (
    <View style={styles.progress}>
      <VorplaTextV2 accessibilityRole="header" color="primary" style={styles.tier}>
        {look.tierText}
      </VorplaTextV2>
      <View style={styles.count}>
        <VorplaTextV2 dynamicType="Subhead">{i18n.t('paymentStreakView.payments')}</VorplaTextV2>
        <VorplaTextV2 dynamicType="Subhead">{count}</VorplaTextV2>
      </View>
      <TierProgressBar
        value={valueOf(false)}
        valueWithPending={valueOf(true)}
        look={look}
        label={i18n.t('paymentStreakView.payments')}
      />
      {nextStepsOf(tier, summary).map((step) => (
        <VorplaTextV2 key={step} dynamicType="Body" color="info">
          {step}
        </VorplaTextV2>
      ))}
    </View>
  );
}

function OverdueNote() {
  // Selecting the comparison rather than the number means that going from 2 failed payments to 3
  // changes nothing here.
  const hasFailedPayments = useAppSelector((state) => selectNumberOfFailedPayments(state) > 0);
  // Counted when the note appears, and again only if it went away in between.
  useEffect(() => {
    if (hasFailedPayments) GAEventCatalog.PaymentStreaks.PaymentStreakFailedPaymentModalSeen();
  }, [hasFailedPayments]);
  return hasFailedPayments ? (
    <Alert
      color="error"
      title={i18n.t('paymentStreakView.overdue.title')}
      subTitle={i18n.t('paymentStreakView.overdue.text')}
    />
  ) : null;
}

function Benefits({ tier }: { tier: string | null }) {
  const navigation = useNavigation();
  // An answer without a tier shows the benefits of bronze. While the benefits aren't there the
  // list is simply empty, and the button to compare tiers stays.
  const benefits = useTierBenefits()?.[(tier ?? tierIdOf('bronze')) as ReturnType<typeof tierIdOf>]?.benefit;
  const pressOf = useBenefitPress();
  return (
    <Section title={i18n.t('paymentStreakView.benefits')}>
      {benefits?.map((benefit) => {
        // Not every benefit leads somewhere. Without a press handler the row gets no onPress,
        // instead of one that does nothing but count.
        const press = pressOf(benefit.benefitType);
        return (
          <BenefitRow
            key={benefit.title}
            benefit={benefit}
            onPress={
              press &&
              (() => {
                // The event goes first, then the benefit's own action runs.
                GAEventCatalog.PaymentStreaks.PaymentStreakPageBenefitClicked();
                press();
              })
            }
          />
        );
      })}
      <ArrowButton
        type="forward"
        title={i18n.t('paymentStreakView.compare')}
        onPress={() => navigation.navigate('PaymentStreakCompareView')}
        style={styles.compare}
      />
    </Section>
  );
}

/**
 * The hook may give no action. Reminder is mounted only when there is one, so it can rely on it.
 */
type Action = NonNullable<ReturnType<typeof useStreakAction>>;

/** Once a visit, when the tier's deadline is near. */
function Reminder({ tier, action }: { tier: string | null; action: Action }) {
  // Undefined when there is nothing to remind of, as with 45 days left; with 5 days left in gold
  // there is a text.
  const text = reminderOf(tier, useStreakSummary());
  // Lasts as long as this component stays mounted. Coming back from another screen in the stack
  // doesn't open a closed sheet again.
  const [isClosed, setClosed] = useState(false);
  // A link into the stack puts this screen below another one.
  const isInFront = useIsFocused();
  // The sheet's heading addresses the shopper by first name, so it waits for the profile.
  const isNameKnown = useAppSelector((state) => !!selectProfile(state));
  const close = () => setClosed(true);
  return (
    <DeadlineSheet
      text={text ?? ''}
      isVisible={!!text && !isClosed && isInFront && isNameKnown}
      onClose={close}
      action={{
        ...action,
        // Stands after the spread so that it replaces the action's own onPress. Without the close,
        // the sheet would still be up when the shopper returns to this screen.
        onPress: () => {
          close();
          action.onPress();
        },
      }}
    />
  );
}

const styles = StyleSheet.create({
  body: { gap: Spacing.TWENTYFOUR, paddingHorizontal: GUTTER },
  progress: { gap: Spacing.EIGTH },
  tier: { fontSize: 51, lineHeight: 60, textAlign: 'center' },
  count: { flexDirection: 'row', justifyContent: 'space-between' },
  compare: { alignSelf: 'flex-start', minHeight: 44, marginLeft: -Spacing.EIGTH },
});
