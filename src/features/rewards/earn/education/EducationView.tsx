/*
 * Shows lessons in a web view, under a summary of the points they have brought. On mounting,
 * `Lessons` sends two requests: the token lets the web view open, and the points fill `Summary`.
 * The web page reports back through messages, where a completed module loads the points anew and a
 * press on its banner leaves the screen. The button in `Summary` only opens `RedeemSheet`, which
 * does the redeeming. Points, token and progress live in the store, so these parts stay in step
 * without passing them along.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { WebView } from '@/platform/webView';
import { ConfigMap } from '@/core/config/configMap';
import { useIsShowEarnTabEnabled } from '@/core/flags/featureFlags';
import { selectLessonPointThreshold } from '@/core/flags/questions';
import { currentLocale, i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { NotLoaded } from '@/components/containers/NotLoaded';
import { Gift } from '@/components/illustrations/Gift';
import { ProgressBar } from '@/components/layout/ProgressBar';
import { backAction } from '@/components/modals/headerActions';
import { GUTTER } from '@/components/page/frame';
import { PageButton } from '@/components/page/PageButton';
import { PageFrame } from '@/components/page/PageFrame';
import { Skeleton } from '@/components/page/Skeleton';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { SignInFirst } from '@/features/shopper/signIn/signInFirst/SignInFirst';
import {
  selectHaveLessonsFailed,
  selectIsRedeemingLessonPoints,
  selectLessonPoints,
  selectLessonsToken,
} from '@/features/shopper/profile/model/menuSelectors';
import { getAuthTokenForZogoRequest, getZogoXPRequest } from '@/features/shopper/profile/model/menuSlice';
import { ZogoPostMessageEvent } from '../model/lessonTypes';
import { RedeemSheet } from './RedeemSheet';

/** Undefined until both are known. */
function useLessonPoints(): { points?: number; threshold?: number } {
  // Picks the bare number, so a change elsewhere in the stored object doesn't redraw the summary.
  const points = useAppSelector((state) => selectLessonPoints(state)?.points);
  return { points, threshold: useAppSelector(selectLessonPointThreshold) };
}

/**
 * Until points and threshold are both known, the bar is empty, the button is disabled and the
 * loading text shows; unknown points appear as a dash.
 */
function Summary({ onRedeem }: { onRedeem: () => void }) {
  const { points, threshold } = useLessonPoints();
  const isRedeeming = useAppSelector(selectIsRedeemingLessonPoints);
  // Compared with undefined and not tested for truth, because 0 points is a known value.
  const isKnown = points !== undefined && threshold !== undefined;
  // With 350 points of 500, 150 are missing and the bar is filled to 0.7. With 600, nothing is
  // missing and the bar stops at 1. The bar divides by at least 1, so a threshold of 0 doesn't
  // divide by zero.
  const missing = isKnown ? Math.max(0, threshold - points) : 0;
  return (
    <View style={styles.summary}>
      <View style={styles.points}>
        <VorplaTextV2 testID="lesson-points" dynamicType="Title2" color="primary">
          {i18n.t('educationView.points', { points: points ?? '–' })}
        </VorplaTextV2>
        <ProgressBar
          fill={isKnown ? Math.min(1, points / Math.max(1, threshold)) : 0}
          fillColor={theme.colors.primary}
          backgroundColor={theme.colors.borderLight}
          accessibilityLabel={i18n.t('educationView.progress')}
        />
        <VorplaTextV2 dynamicType="Footnote" color="info">
          {missing > 0
            ? i18n.t('educationView.missing', { points: missing })
            : i18n.t(isKnown ? 'educationView.ready' : 'loading')}
        </VorplaTextV2>
      </View>
      <PageButton
        testID="redeem-lesson-points"
        title={i18n.t('educationView.redeem')}
        disabled={!isKnown || missing > 0}
        isLoading={isRedeeming}
        onPress={() => {
          // Nothing is redeemed yet: the press is reported, and the sheet asks for confirmation.
          GAEventCatalog.Zogo.RedeemCTAPurplePressed(points);
          onRedeem();
        }}
      />
    </View>
  );
}

/** Short lessons about money. Each brings points, and the points become a credit. */
export const EducationView = () => (
  <SignInFirst
    picture={<Gift width={180} />}
    title={i18n.t('educationView.signInTitle')}
    text={i18n.t('educationView.signInText')}
  >
    <Lessons />
  </SignInFirst>
);

/**
 * A component of its own, so that its requests and its web view start only when `SignInFirst`
 * mounts its children.
 */
function Lessons() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const advice = useFailureAdvice();
  const token = useAppSelector(selectLessonsToken);
  // Points that can't be loaded anew leave the lesson open.
  const hasFailed = useAppSelector(
    (state) => selectHaveLessonsFailed(state) && !(selectLessonsToken(state) && selectLessonPoints(state)),
  );
  const hasEarnTab = useIsShowEarnTabEnabled();
  // Whoever comes back while points are redeemed reads there what becomes of them.
  const [isRedeemOpen, setRedeemOpen] = useState(useAppSelector(selectIsRedeemingLessonPoints));
  // For the retry button. The effect below repeats the two requests because `load` is a new
  // function on every render, and depending on it would send them each time.
  const load = () => {
    dispatch(getAuthTokenForZogoRequest());
    dispatch(getZogoXPRequest());
  };
  useEffect(() => {
    dispatch(getAuthTokenForZogoRequest());
    dispatch(getZogoXPRequest());
  }, [dispatch]);

  // Serves the header's back button as well as the banner inside the web page. With the earn tab
  // switched on it goes to that tab's page, wherever the shopper came from.
  const leave = () =>
    hasEarnTab ? navigation.navigate('EarnTab', { screen: 'EarnPage' }) : navigation.goBack();

  const { lessons } = ConfigMap.getCurrent().urls;
  // Messages count only when their sender has the same origin as the configured lessons address:
  // scheme, host and port must match, while path and query may differ. Texts other than the two
  // events are ignored.
  const hear = (text: string, sender: { url: string }) => {
    if (new URL(sender.url).origin !== new URL(lessons).origin) return;
    // The new total comes from the service, not from counting here.
    if (text === ZogoPostMessageEvent.module_complete) dispatch(getZogoXPRequest());
    else if (text === ZogoPostMessageEvent.banner_clicked) leave();
  };

  // `RedeemSheet` stands outside the choice between failure and lessons, so it stays mounted and
  // keeps its state when the content changes. The token is encoded, since it becomes part of a
  // query.
  return (
    <PageFrame header={{ title: i18n.t('educationView.title'), actionLeft: backAction(leave) }}>
      {hasFailed ? (
        <View style={styles.standIn}>
          <NotLoaded text={`${i18n.t('educationView.failed')} ${advice}`} onRetry={load} />
        </View>
      ) : (
        <>
          <Summary onRedeem={() => setRedeemOpen(true)} />
          {token ? (
            <WebView
              source={{ uri: `${lessons}?token=${encodeURIComponent(token)}&locale=${currentLocale()}` }}
              onMessage={hear}
            />
          ) : (
            <View style={styles.standIn}>
              <Skeleton />
            </View>
          )}
        </>
      )}
      <RedeemSheet isVisible={isRedeemOpen} onClose={() => setRedeemOpen(false)} />
    </PageFrame>
  );
}

const styles = StyleSheet.create({
  summary: { gap: Spacing.SIXTEEN, padding: GUTTER },
  points: { gap: Spacing.EIGTH },
  standIn: { flex: 1, padding: GUTTER },
});
