/*
 * Shows signed-in shoppers their points, their spend balance and the ways to earn more, and lets
 * members redeem. `Rewards` chooses by membership between loading, failure, an invitation to join
 * and the page itself, while `Points` and `WaysToEarn` read what else they need from the store.
 * The function from `useLoadRewards` runs when the screen comes into focus and serves again as the
 * retry. Redeeming takes two steps: the button at the foot only opens a question, and saying yes
 * there sends the request.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { checkIfUserIsCAPremium, checkIfUserIsPremium } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { PremiumIcon } from '@/components/icons/PremiumIcon';
import { OnboardingRewards } from '@/components/illustrations/OnboardingRewards';
import { Alert } from '@/components/messages/Alert';
import { RetryNote } from '@/components/messages/RetryNote';
import { ModalHost } from '@/components/modals/ModalHost';
import { EmptyState } from '@/components/page/EmptyState';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { LeadingFact } from '@/components/page/LeadingFact';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Row } from '@/components/page/Row';
import { theme } from '@/components/styles/theme';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useOnSubscriptionPress } from '@/features/paying/plans/model/usePlanPress';
import { selectTotalAvailableSpendsInCents } from '@/features/rewards/spends/model/spendSelectors';
import {
  selectBankBonusCount,
  selectHasRewardThresholdFailed,
  selectLoyaltyRules,
  selectRewardThreshold,
} from '@/features/shopper/profile/model/menuSelectors';
import { EarnBonusPointsView } from './EarnBonusPointsView';
import { GradientProgressBar } from './GradientProgressBar';
import { HowToEarnSheet } from './HowToEarnSheet';
import { JoinVorplaPremiumModal } from './JoinVorplaPremiumModal';
import { RedeemModal } from './RedeemModal';
import { RewardsSignIn } from './RewardsSignIn';
import { SpendView } from './SpendView';
import { useLoadRewards, useMembership, useRedemption } from './useRewards';
import { progressOf } from './model/loyaltyHelpers';

/** The shopper's points, what they are worth, and how to get more. */
export const RewardsScreen = () => (
  <RewardsSignIn hasHeader>
    <Rewards />
  </RewardsSignIn>
);

/**
 * Membership has three values here: `undefined` keeps the page loading unless a load has failed,
 * `false` offers to join, and `true` brings the redeem button. The strict comparisons matter,
 * because a falsy test would invite members to join while their membership is still unknown.
 */
function Rewards() {
  const navigation = useNavigation();
  const load = useLoadRewards();
  const { isMember, hasFailed } = useMembership();
  const { redeemable, failure, isRedeeming, redeem } = useRedemption();
  const [isAsking, setAsking] = useState(false);
  // The question still shows it while it closes, when the points may be gone.
  const [asked, setAsked] = useState(0);
  // Undefined while nothing can be redeemed, which gives the button its title without an amount.
  // With 1240 points and a rate of 500 points for 500 cents, `redeemable.cents` is 1000 and the
  // title says $10, without the decimals.
  const worth = redeemable && i18n.formatCents(redeemable.cents, { strip_insignificant_zeros: true });

  return (
    <>
      <Page
        isLoading={isMember === undefined && !hasFailed}
        hasFailed={hasFailed}
        failedText={i18n.t('vorplaRewards.notLoaded')}
        onRetry={load}
        empty={
          isMember === false && (
            <EmptyState
              picture={<OnboardingRewards width={180} />}
              title={i18n.t('loyalty.onBoardingTitle')}
              text={i18n.t('loyalty.onBoardingCallout.earn')}
              action={{
                title: i18n.t('loyalty.onBoardingButton'),
                onPress: () => navigation.navigate('LoyaltyOnboarding'),
              }}
            />
          )
        }
        foot={
          isMember ? (
            <PageButton
              title={
                worth
                  ? i18n.t('vorplaRewards.redeem', { amount: worth })
                  : i18n.t('vorplaRewards.redeemPoints')
              }
              disabled={!redeemable}
              isLoading={isRedeeming}
              onPress={() => {
                // Kept in cents; the modal gets it divided by 100, so 1000 becomes 10. The
                // fallback to 0 is there for the type, as the button is disabled while nothing can
                // be redeemed.
                setAsked(redeemable?.cents ?? 0);
                setAsking(true);
              }}
            />
          ) : null
        }
      >
        <Points onRetry={load} />
        {failure ? <Alert color="error" title={i18n.t(`vorplaRewards.${failure}`)} /> : null}
        <SpendView vorplaSpend={useAppSelector(selectTotalAvailableSpendsInCents)} />
        <WaysToEarn />
      </Page>
      <ModalHost
        position="center"
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        accessibilityLabel={i18n.t('vorplaRewards.redeemPoints')}
      >
        <RedeemModal
          rewardAmount={asked / 100}
          laterButtonPress={() => setAsking(false)}
          redeemNowButtonPress={() => {
            // `redeem` takes the points from the current `redeemable` and does nothing if that is
            // undefined.
            setAsking(false);
            redeem();
          }}
        />
      </ModalHost>
    </>
  );
}

/**
 * Draws what is known and leaves out the rest: unknown points appear as a dash rather than 0, and
 * the note on the rate waits for the rate. With 250 points and a rate of 500 points for 500 cents,
 * the bar is half full and the text says that 250 points are missing for $5.
 */
function Points({ onRetry }: { onRetry: () => void }) {
  // The bar takes its width as a number, so the gutters on both sides are subtracted here.
  const barWidth = useFrameWidth() - 2 * GUTTER;
  const { member, havePointsFailed } = useMembership();
  const rate = useAppSelector(selectRewardThreshold);
  // Counts only while there is no rate in the store, since with one everything below can still be
  // drawn. If the points have failed too, their message is the one shown.
  const hasRewardThresholdFailed = useAppSelector(selectHasRewardThresholdFailed);
  const points = member?.points;
  const amount = rate && i18n.formatCents(rate.amount_in_cents, { strip_insignificant_zeros: true });
  // Zero or less hides the text about missing points: 1240 points against a step of 500 give -740.
  // An unknown rate or unknown points also end up as 0, so no figure is made up for them.
  const missing = rate && points !== undefined ? rate.points - points : 0;
  return (
    <View style={styles.points}>
      <LeadingFact
        label={i18n.t('vorplaRewards.yourPoints')}
        value={points === undefined ? '–' : String(points)}
        note={rate && i18n.t('vorplaRewards.rate', { points: rate.points, amount })}
      />
      <GradientProgressBar
        fillRatio={progressOf(points, rate)}
        barWidth={barWidth}
        barHeight={12}
        backgroundColors={[theme.colors.borderLight, theme.colors.borderLight]}
        fillColors={[theme.colors.gradientRightPurple, theme.colors.gradientLeftPurple]}
        accessibilityLabel={i18n.t('vorplaRewards.yourPoints')}
        style={styles.bar}
      />
      {missing > 0 ? (
        <VorplaTextV2 dynamicType="Body" color="info" style={styles.text}>
          {i18n.t('vorplaRewards.missing', { points: missing, amount })}
        </VorplaTextV2>
      ) : null}
      {havePointsFailed || (hasRewardThresholdFailed && !rate) ? (
        <RetryNote
          text={i18n.t(havePointsFailed ? 'vorplaRewards.notLoaded' : 'vorplaRewards.rateNotLoaded')}
          onRetry={onRetry}
        />
      ) : null}
    </View>
  );
}

/**
 * The loyalty rules decide what is offered: a rule that hasn't arrived, or that gives 0 points,
 * hides its card or row. One state names the open sheet, so the two can't be open together.
 */
function WaysToEarn() {
  const navigation = useNavigation();
  const openPlans = useOnSubscriptionPress(navigation);
  // The second element of what a check returns is the one that counts, and either check is enough
  // to show the premium row.
  const mayJoinPremium = useAppSelector((state) =>
    [checkIfUserIsPremium, checkIfUserIsCAPremium].some((check) => check(selectCohorts(state))[1]),
  );
  const loyaltyRules = useAppSelector(selectLoyaltyRules);
  const bankBonusCount = useAppSelector(selectBankBonusCount);
  // Undefined both before the rules are there and when none is for this event. If several are, the
  // first one counts.
  const pointsFor = (event: string) => loyaltyRules?.find(({ event_type }) => event_type === event)?.points;
  // The card also needs a bonus count of exactly 0, so an undefined count hides it too.
  const bankBonus = pointsFor('ach_enabled');
  const perDollar = pointsFor('premium_dollar_paid');
  const [open, setOpen] = useState<'rules' | 'premium'>();
  const close = () => setOpen(undefined);

  return (
    <>
      {bankBonus && bankBonusCount === 0 ? (
        <EarnBonusPointsView
          bonusPoints={bankBonus}
          setDefaultAccountButtonPress={() => navigation.navigate('PaymentMethods')}
        />
      ) : null}
      <View>
        <Row icon="stars" title={i18n.t('vorplaRewards.howToEarn')} onPress={() => setOpen('rules')} />
        {perDollar && mayJoinPremium ? (
          <Row
            left={<PremiumIcon isVorplaIcon vorplaIconSize="mini" />}
            title={i18n.t('vorplaRewards.earnMore')}
            onPress={() => setOpen('premium')}
          />
        ) : null}
      </View>
      <HowToEarnSheet isVisible={open === 'rules'} rules={loyaltyRules ?? []} onClose={close} />
      <JoinVorplaPremiumModal
        isVisible={open === 'premium'}
        startEarningPointsPerDollarPaid={perDollar ?? 0}
        closeButtonPress={close}
        joinVorplaPremiumButtonPress={() => {
          // Closed before the plans open, so that the modal isn't left standing over them.
          close();
          openPlans();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  points: { gap: Spacing.EIGTH },
  bar: { borderRadius: 20 },
  text: { textAlign: 'center' },
});
