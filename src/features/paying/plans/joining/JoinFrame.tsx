/*
 * Frames the join screens around the state that `join` carries. Before the join it shows a page
 * with the caller's content and a foot that holds either the checkout or the way to sign in.
 * Loading, failure and having nothing to join are handed to `Page`. Once `join.joined` is set, a
 * welcome replaces everything. The payment sheet, the error and the sign-in sheet lie beside the
 * page, not in it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { useSetStatusBarColor } from '@/core/store/statusBar';
import { closeAction } from '@/components/modals/headerActions';
import { EmptyState } from '@/components/page/EmptyState';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { theme } from '@/components/styles/theme';
import { CenteredText } from '@/components/text/CenteredText';
import { AlreadyMember } from '../common/AlreadyMember';
import { PlanBadge } from '../common/PlanLogo';
import { planLooks } from '../model/planLooks';
import { PlanWelcome, welcomeColorOf } from '../common/PlanWelcome';
import { planNames } from '../model/planConstants';
import { dueToday } from '../model/planHelpers';
import { renewalLineOf } from '../model/planTexts';
import type { ColorMode } from '../model/types';
import type { Join } from './useJoinPlan';
import { PlanPaymentSheet } from './payment/PlanPaymentSheet';
import { SubscriptionErrorModal } from './results/JoinResultSheets';

type Props = {
  join: Join;
  mode?: ColorMode;
  /** Pinned at the foot for everybody, and below it what only a signed-up shopper can use. */
  choice?: ReactNode;
  checkout: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const { colors } = theme;
const styles = StyleSheet.create({
  darkFoot: {
    borderTopWidth: 0,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.lilacBackgroundTransparent,
  },
  white: { backgroundColor: colors.card },
});
/**
 * Spread into buttons on a dark page. It has to follow a button's own `kind` to replace it, as on
 * the "quiet" one below. On a light page `isDark && whiteButton` is false, and spreading false
 * adds nothing.
 */
const whiteButton = { kind: 'secondary', innerContainerStyle: styles.white } as const;

function NothingToJoin({ join: { heldPlan, selected, leave } }: { join: Join }) {
  // A plan already held comes first, whatever is selected. Otherwise the selected plan is shown as
  // not on offer, and the button leaves without joining.
  return heldPlan ? (
    <AlreadyMember plan={heldPlan} />
  ) : (
    <EmptyState
      picture={<PlanBadge plan={selected} size={88} />}
      title={i18n.t('joinPlan.notOffered')}
      text={i18n.t('joinPlan.notOfferedText')}
      action={{ title: i18n.t('done'), onPress: leave.continueWithout }}
    />
  );
}

/** What every join screen has: its states before and after the join, the way to sign in, and its sheets. */
export function JoinFrame({ join, mode = 'light', choice, checkout, contentStyle, children }: Props) {
  const { joined, plan, leave, error } = join;
  // Loading, failure and "nothing to join" are drawn for a white page.
  const isDark = mode === 'dark' && !!plan && !join.isLoading && !join.hasFailed;
  // Undefined on a light page, which leaves the colour to `Page`. The dark colour follows the
  // selected plan and changes with the selection.
  const backgroundColor = isDark ? planLooks[join.selected].dark : undefined;
  // A hook, so it must stay above the early return for `joined`. After the join it gets no colour,
  // because the welcome paints a background of its own.
  useSetStatusBarColor(joined ? undefined : backgroundColor, 0, useAppDispatch());
  // This return leaves out the payment sheet, the error and the sign-in sheet, so none of them can
  // stay open over the welcome.
  if (joined) {
    // An amount in cents. Zero is falsy and picks the "paid nothing" text, so no price of zero is
    // shown.
    const cents = dueToday(joined.plan);
    const paid = cents
      ? i18n.t('joinPlan.paidToday', { amount: i18n.formatCents(cents) })
      : i18n.t('joinPlan.paidNothing');
    // The welcome is built from `joined`, not from the current selection, so name, price and
    // renewal line belong to the plan that was really joined. Lumivo and Premium share the
    // overline and the button text, and differ in the text below the title.
    return (
      <PlanWelcome
        plan={joined.key}
        overline={i18n.t('premiumOnboardingModalV2.successTitle')}
        title={planNames[joined.key]}
        text={i18n.t(
          joined.key === 'premium' ? 'premiumOnboardingModalV2.successSubTitle' : 'webView.lumivoSuccess',
        )}
        button={{
          title: i18n.t('premiumOnboardingModalV2.successLetsGo'),
          isLoading: leave.isLeaving,
          // Hands on the joined plan's key, so that leaving goes by the membership just gained.
          // The button shows as loading while `leave.isLeaving` is set.
          onPress: () => leave.continueAsMember(joined.key),
        }}
      >
        <CenteredText type="Footnote" color={welcomeColorOf(joined.key)}>
          {`${paid} ${renewalLineOf(joined.plan)}`}
        </CenteredText>
      </PlanWelcome>
    );
  }
  // Takes the place of `checkout` in the foot until the shopper is signed up. `choice` stays above
  // either one, so a plan can be picked before signing in.
  const signIn = (
    <>
      <CenteredText type="Footnote" color={isDark ? 'contrast' : 'info'}>
        {i18n.t('joinPlan.signInText')}
      </CenteredText>
      <PageButton {...(isDark && whiteButton)} title={i18n.t('joinPlan.signIn')} onPress={join.signIn.open} />
    </>
  );
  // The sheets are siblings of `Page`, so they stay mounted while it shows loading or a failure.
  // Without a plan there is no foot, and the payment sheet gets no `joining`. With one, it gets
  // `join.send` as `onCardAdded`, which lets the join go on from a newly added card. Continuing
  // without a plan is disabled during a join, so the shopper cannot walk away from a request that
  // is still running.
  return (
    <>
      <Page
        header={{
          actionRight: closeAction(leave.close, { color: isDark ? colors.whiteText : undefined }),
          backgroundColor,
        }}
        backgroundColor={backgroundColor}
        footStyle={isDark && styles.darkFoot}
        isLoading={join.isLoading}
        hasFailed={join.hasFailed}
        failedText={i18n.t('joinPlan.notLoaded')}
        onRetry={join.retry}
        empty={!plan && <NothingToJoin join={join} />}
        contentStyle={contentStyle}
        foot={
          plan && (
            <>
              {choice}
              {join.isSignedUp ? checkout : signIn}
              {leave.canContinueWithout ? (
                <PageButton
                  kind="quiet"
                  {...(isDark && whiteButton)}
                  title={i18n.t('joinPlan.continueWithout')}
                  disabled={join.isJoining}
                  onPress={join.continueWithout}
                />
              ) : null}
            </>
          )
        }
      >
        {children}
      </Page>
      <PlanPaymentSheet payment={join.payment} joining={plan && { plan, onCardAdded: join.send }} />
      {error ? (
        <SubscriptionErrorModal
          subscriptionError={{ heading: error.heading, subText: error.errorDescription }}
          setSubscriptionError={join.dismissError}
        >
          <PageButton title={i18n.t('done')} onPress={join.dismissError} />
        </SubscriptionErrorModal>
      ) : null}
      {join.signIn.sheet}
    </>
  );
}
