/*
 * Loads one giveaway and shows its timing, entry steps, winners and terms. `GiveawayScreen` reads
 * the route, calls `useGiveawayAPI` once and hands the result down, so the parts below share the
 * same data and actions. `Giveaway` works out the phase and picks the sections that belong to it;
 * `HowToEnter` picks texts and steps by the shopper's status. Without a usable id or content the
 * screen leaves for the store directory.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/webImage';
import { onAppStateChange } from '@/platform/app';
import { logCustomEvent } from '@/platform/engagement';
import { causeOf } from '@/core/http/failureCause';
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { checkForTranslationFromObject } from '@/core/i18n/contentTexts';
import { i18n } from '@/core/i18n/i18n';
import { selectLastOpenedAt } from '@/core/store/appStateSlice';
import { useAppSelector } from '@/core/store/hooks';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { adviceFor } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BRAZE_CUSTOM_EVENTS } from '@/analytics/events/brazeEvents';
import { useFullWidthImageDimensions } from '@/components/hooks/useFullWidthImageDimensions';
import { RetryNote } from '@/components/messages/RetryNote';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { Page } from '@/components/page/Page';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { LoginWithBottomSheetFrom } from '@/features/shopper/auth/model/steps';
import { useSignInSheet } from '@/features/shopper/signIn/signInFirst/useSignInSheet';
import { useRouteParams } from '@/navigation/routes/hooks';
import type { GiveawayContent, MarketingGiveaway } from '../model/giveawayTypes';
import { GiveawayCountdown } from './GiveawayCountdown';
import { GiveawaySubscriptionOverallStatus, timingOf } from './giveawayRules';
import { GiveawayOptInSteps } from './GiveawayOptInSteps';
import {
  GiveawayBrazeContentCards,
  GiveawayEntryCount,
  GiveawayForbiddenView,
  GiveawayHowToEnter,
  GiveawayLoadingView,
  GiveawayNavigationCTAs,
  GiveawayTerms,
  GiveawayTitle,
  GiveawayWinners,
} from './giveawaySections';
import { copiesFor } from './howToEnter';
import { useGiveawayAPI } from './useGiveawayAPI';
import { useGiveawayNavigation } from './useGiveawayNavigation';

type Api = ReturnType<typeof useGiveawayAPI>;

/** When the page was last brought up to date: by being opened, by its data, or by the shopper's return to the app. */
function useLookedAtSince(loadedAt: number): number {
  // `Date.now` is passed, not called, so React runs it once on the first render and the opening
  // time then stays fixed.
  const [openedAt] = useState(Date.now);
  const returnedAt = useAppSelector(selectLastOpenedAt);
  // The latest of the three wins: opened at 1000, loaded at 1400 and returned at 1200 gives 1400.
  // A return time that isn't set counts as 0 and so never wins.
  return Math.max(openedAt, loadedAt, returnedAt ?? 0);
}

/**
 * Built by `GiveawayScreen` once both giveaway and content exist, so the parts below need no check
 * for either.
 */
type ContentProps = {
  giveawayId?: number;
  api: Api;
  giveaway: MarketingGiveaway;
  content: GiveawayContent;
  isGuest: boolean;
};

function HowToEnter({ giveawayId, api, giveaway, content, isGuest }: ContentProps) {
  const { deepLinkNavigation, linkNavigation } = useGiveawayNavigation();
  const userCohorts = useAppSelector(selectCohorts);
  const { giveawaySubscriptionsStatus: status, giveawayEntries } = api;
  // The wording depends on the overall status and the shopper's cohorts as well as on the content.
  // The status may still be undefined here, as may the global settings.
  const { howToEnterSection, navigationCTAs } = copiesFor(
    content,
    status?.overall_status,
    userCohorts,
    giveaway.giveaway_config?.global,
  );
  // Once the status is complete the steps and their button disappear, while the instructions and
  // links stay.
  const isIn = status?.overall_status === GiveawaySubscriptionOverallStatus.COMPLETE;
  // A failed status request adds a note with a retry and doesn't replace the box, so the
  // instructions remain readable. The steps wait for a status, since they can't tell what is
  // completed without one.
  return (
    <View style={styles.box}>
      <GiveawayHowToEnter content={howToEnterSection} onLinkPress={linkNavigation} />
      {api.statusError && (
        <RetryNote
          text={`${i18n.t('giveaway.error.statusFailed')} ${adviceFor(causeOf(api.statusError))}`}
          onRetry={api.refetchData}
        />
      )}
      {status && !isIn && (
        <GiveawayOptInSteps
          giveawayData={content}
          subscriptionsStatus={status}
          isGuestUser={isGuest}
          isLoading={api.isBusy}
          callbacks={{
            step1Callback: api.setEmailSubscription,
            step2Callback: api.setSMSSubscription,
            // The link for step 3 lies in the content, so this callback is made here, while the
            // other three come straight from the API hook.
            step3Callback: () => deepLinkNavigation(content.step3_deep_link),
            ctaCallback: api.optInGiveawayCallback,
          }}
        />
      )}
      <GiveawayNavigationCTAs
        ctaList={navigationCTAs}
        linkNavigation={linkNavigation}
        giveawayId={giveawayId}
        currentEntries={giveawayEntries}
      />
    </View>
  );
}

function Giveaway(props: ContentProps) {
  const { api, giveaway, content } = props;
  const { linkNavigation, navigateToWebView } = useGiveawayNavigation();
  // This one moment feeds both the timing and the countdown's `key`. When it changes, the
  // countdown is mounted anew with the `deltaTime` worked out for that same moment.
  const since = useLookedAtSince(api.loadedAt);
  const timing = timingOf(giveaway, since);
  // The width left after a gutter on both sides. The hook runs even when there is no image. Until
  // it reports a height above 0, the ratio from `styles.picture` applies, which also avoids
  // dividing by zero.
  const picture = useFullWidthImageDimensions(content.image_url, useFrameWidth() - 2 * GUTTER);
  // Open includes the time before the start, so entry count and steps show in that phase too.
  // Terms follow another rule: they appear while the giveaway runs and after it has ended, but not
  // before.
  const isOpen = timing.phase === 'starts' || timing.phase === 'ends';
  const { giveawaySubscriptionsStatus: status, giveawayWinners: winners } = api;
  return (
    <>
      <GiveawayTitle content={content} onLinkPress={linkNavigation} />
      <GiveawayCountdown key={since} {...timing} />
      {content.image_url ? (
        <Image
          source={content.image_url}
          accessibilityLabel=""
          contentFit="contain"
          style={[styles.picture, picture.height > 0 && { aspectRatio: picture.width / picture.height }]}
        />
      ) : null}
      {isOpen && (
        <>
          <GiveawayEntryCount
            giveawayData={content}
            giveawayEntries={api.giveawayEntries}
            givewayMaxEntries={giveaway.giveaway_slugs[0]?.max_entries}
            optedIn={status?.overall_status === GiveawaySubscriptionOverallStatus.COMPLETE}
          />
          <HowToEnter {...props} />
        </>
      )}
      <GiveawayBrazeContentCards />
      {winners?.length ? <GiveawayWinners winners={winners} title={content.winners_title} /> : null}
      {(timing.phase === 'ends' || timing.phase === 'ended') && (
        <GiveawayTerms title={content.terms_title} content={content.terms} onLinkPress={navigateToWebView} />
      )}
    </>
  );
}

/** Entering is confirmed in an e-mail, outside the app. */
function useReloadOnReturn(isOn: boolean, reload: () => void): void {
  // Gives the listener the latest `reload` without making it a dependency. Otherwise a new
  // function on each render would drop and renew the subscription.
  const reloadNow = useEffectEvent(reload);
  useEffect(() => {
    if (!isOn) return undefined;
    // What `onAppStateChange` returns becomes the effect's cleanup, so the listener goes when the
    // screen closes or the option is turned off.
    return onAppStateChange((state) => {
      if (state === 'active') reloadNow();
    });
  }, [isOn]);
}

/** A prize draw: when it is, how to enter, and how far the shopper has got. */
export function GiveawayScreen() {
  const params = useRouteParams<'Giveaway'>() ?? {};
  // An id from a link may arrive as text: "7" becomes 7, while a missing id, "abc" or 0 all become
  // undefined.
  const giveawayId = Number(params.giveawayId) || undefined;
  const isGuest = useIsAGuestUser();
  const signIn = useSignInSheet({ from: LoginWithBottomSheetFrom.PROFILE });
  const { navigateToStoreDirectory } = useGiveawayNavigation();
  // `abVariant` takes precedence over the spelling used in links. `signIn.open` lets the hook ask
  // for a sign-in, and the matching sheet is rendered at the end of this screen.
  const api = useGiveawayAPI({
    giveawayId,
    abVariant: params.abVariant ?? params.ab_variant,
    isGuest,
    askToSignIn: signIn.open,
  });
  const { giveaway, giveawayEntries } = api;
  // Undefined and null differ here. Undefined means that there is no giveaway yet and the screen
  // waits; null means that there is nothing to show, and the screen leaves.
  const content = giveaway && checkForTranslationFromObject(giveaway.giveaway_config ?? {});
  useReloadOnReturn(!!params.forceReload, api.refetchData);

  // Also passed to `Page` as loading, so the skeleton covers the moment until the navigation takes
  // effect.
  const isNowhere = !giveawayId || content === null;
  // An effect event, so the effect below depends on `isNowhere` alone and doesn't navigate again
  // because the function is new.
  const leave = useEffectEvent(navigateToStoreDirectory);
  useEffect(() => {
    if (isNowhere) leave();
  }, [isNowhere]);

  useEffect(() => {
    // Compares with undefined because 0 entries is a valid count that must be reported. Both
    // requests have to be in before a view is logged.
    if (!giveawayId || giveawayEntries === undefined || giveaway === undefined) return;
    // Logged again whenever the giveaway, the entries or the id changes, so a rise from 0 to 1
    // entries reports a second view.
    GAEventCatalog.Giveaways.pageViewed(giveawayId, giveawayEntries, giveaway?.ab_variant ?? '');
    logCustomEvent(BRAZE_CUSTOM_EVENTS.GIVEAWAY_PAGE_VIEWED);
  }, [giveaway, giveawayEntries, giveawayId]);

  // A forbidden giveaway is taken out of the failures, so that it gets its own view instead of an
  // offer to retry. The sheet stands beside `Page` so that it can open whatever state the page is
  // in.
  return (
    <>
      <Page
        isLoading={api.isLoading || isNowhere}
        skeleton={<GiveawayLoadingView />}
        hasFailed={api.hasFailed && !api.isForbidden}
        failedText={i18n.t('giveaway.error.notLoaded')}
        onRetry={api.retry}
        empty={api.isForbidden && <GiveawayForbiddenView />}
        onRefresh={api.refetchData}
        isRefreshing={api.isRefreshing}
      >
        {giveaway && content ? <Giveaway {...{ giveawayId, api, giveaway, content, isGuest }} /> : null}
      </Page>
      {signIn.sheet}
    </>
  );
}

/**
 * The ratio of 764 to 304, about 2.5 to 1, reserves room for the picture until its real size is
 * known.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 764 / 304, borderRadius: 8 },
  box: {
    gap: Spacing.SIXTEEN,
    padding: Spacing.SIXTEEN,
    borderRadius: 12,
    backgroundColor: theme.colors.backgroundSecondary,
  },
});
