/*
 * Puts the earn tab's landing page together and owns its loading. A load fills the earn slice; the
 * page reads offers, region and earnings from there, maps the offers to the cards' shape and hands
 * them to the sections. Mounting, a change of the user's kind, a pull, a retry and the location
 * modal all end in the same `loadPage`. Whether the user is in the US decides if offers are shown
 * at all, and waiting and failure are settled here, before `OfferSections` is rendered.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, type ScrollView, StyleSheet, View } from 'react-native';
import type { MapHandle } from '@/platform/map/types';
import { ConfigMap } from '@/core/config/configMap';
import {
  useAccountTabRelocationEnabled,
  useIsAGuestUser,
  useIsStandardUser,
} from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import { RetryNote } from '@/components/messages/RetryNote';
import { GUTTER } from '@/components/page/frame';
import { LeadingFact } from '@/components/page/LeadingFact';
import { PageFrame } from '@/components/page/PageFrame';
import { Bone, Skeleton } from '@/components/page/Skeleton';
import { Spacing } from '@/components/styles/spacing';
import { LoginWithBottomSheetFrom } from '@/features/shopper/auth/model/steps';
import { useSignInSheet } from '@/features/shopper/signIn/signInFirst/useSignInSheet';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { AccountNameIcon } from '@/features/shopper/profile/NameIcon';
import { PlacementCards } from '@/features/shopper/contentCards/PlacementCards';
import coin from '@/assets/animations/coin.json';
import {
  getGuestSpendSummaryRequest,
  getVorplaSpendsEarningRequest,
} from '@/features/rewards/spends/model/vorplaSpendActions';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';
import { isKnownPosition } from '../model/earnConstants';
import { claimedOfferViewMapping, earnOfferViewMapping } from '../model/earnHelpers';
import { setIsMapSearchModalOpen } from '../model/earnSlice';
import { GamesRow } from '../games/GamesRow';
import { useEarnDataLoading } from '../loading/useEarnDataLoading';
import { SliceModalLocationPermission } from '../map/SliceModalLocationPermission';
import { EarnTabOnboardingModal } from '../onboarding/EarnTabOnboardingModal';
import { useEarnTabOnboarding } from '../onboarding/useEarnTabOnboarding';
import { AllWaysEarnCarousel } from '../waysToEarn/AllWaysEarnCarousel';
import { BonusCallout } from './BonusCallout';
import { EarnSpendPill } from './EarnSpendPill';
import { oneOfEachBrand } from './landingHelpers';
import { OfferSections, OfferSectionsSkeleton } from './OfferSections';
import { useCustomRefreshControl } from './useCustomRefreshControl';
import { useLoadOnReturn } from './useLoadOnReturn';
import { useWaysToEarn } from './useWaysToEarn';
import { WaysToEarnSection } from './WaysToEarnSection';

/** The first screen of the earn tab. In Canada there are only the ways to earn. */
export function EarnLandingPage() {
  const navigation = useStackNavigation<'EarnPage'>();
  const dispatch = useAppDispatch();
  const advice = useFailureAdvice();
  const isStandardUser = useIsStandardUser();
  const isGuest = useIsAGuestUser();
  const isAccountMoved = useAccountTabRelocationEnabled();
  const userId = useAppSelector(selectProfile)?.id ?? '';
  // A guest's number can bring another country while the page is on.
  const hasOffers = useAppSelector(() => ConfigMap.isUserUS());
  // The rest of the slice stays together as `earn`. As the whole slice is selected, a change to
  // any of its fields renders the page again.
  const { landingOffers, claimedOffers, mapOffers, region, ...earn } = useAppSelector(
    (state) => state.earnSlice,
  );
  const { isLoading, hasError, startEarnLoading } = useEarnDataLoading();
  const { shortcuts } = useWaysToEarn();
  const onboarding = useEarnTabOnboarding(hasOffers);

  // One sheet serves the pill, the shortcuts and the ways to earn: each gets `signIn.open`, and
  // the sheet itself is rendered once, near the end of the page.
  const signIn = useSignInSheet({ from: LoginWithBottomSheetFrom.EARN_TAB });
  // Kept apart from `isLocating` because it only drives the refresh control, while `isLocating`
  // also brings back the skeleton through `isWaiting`.
  const [isPulled, setPulled] = useState(false);
  const [isLocating, setLocating] = useState(false);
  // The sections and the location modal receive this same ref, so the modal can reach the map that
  // the sections show.
  const map = useRef<MapHandle>(null);
  // The initialiser function makes the value once for the life of the page. The scroll event
  // writes to it and the refresh control reads it, so both must hold the same object.
  const [scroll] = useState(() => new Animated.Value(0));
  const page = useRef<ScrollView>(null);
  // `scrollUp` is a request to be used once. Clearing the param makes the condition false again,
  // so that a later visit with `scrollUp` can count as a new request.
  useWhenTrue(!!useRouteParams<'EarnPage'>().scrollUp, () => {
    navigation.setParams({ scrollUp: undefined });
    page.current?.scrollTo({ y: 0, animated: false });
  });

  const loadPage = useLoadOnReturn(() => {
    // Where there are offers, their load brings what can be spent.
    if (!hasOffers) dispatch(isGuest ? getGuestSpendSummaryRequest() : getVorplaSpendsEarningRequest());
    // Returned so that the caller can wait for the offers' load. The spend request dispatched
    // above is not part of that wait.
    return startEarnLoading();
  });
  // An effect event sees the newest `loadPage` without being a dependency. The effect below
  // therefore runs on mount and when one of the two flags changes, not each time a render makes a
  // new function. `void` drops the promise, since an effect may return only a cleanup function.
  const load = useEffectEvent(loadPage);
  // Whoever signs in here has other offers than a guest.
  useEffect(() => void load(), [isStandardUser, isGuest]);

  // Shared by the pull, the retry notes and the location modal. It lowers both flags whichever one
  // was raised, and only after the load, so the spinner or skeleton stays until there is something
  // to replace it.
  const reload = async () => {
    await loadPage();
    setPulled(false);
    setLocating(false);
  };
  const { refreshControl, lottieOverlay } = useCustomRefreshControl({
    isRefreshing: isPulled,
    scrollAnimatedValue: scroll,
    // The flag goes up before the load starts, so the control shows as refreshing for the whole
    // wait; `reload` takes it down.
    onRefresh: () => {
      setPulled(true);
      void reload();
    },
    lottieViewSource: coin,
  });

  /** By address, which needs no location. */
  const search = (selectedCategoryFilters: string[]) => {
    // Set before navigating, so that the flag is already in the store when the map page first
    // renders.
    dispatch(setIsMapSearchModalOpen(true));
    navigation.navigate('MapOffers', { selectedCategoryFilters });
  };

  // `hasBegun` covers the first render, before a load has started. With `hasBegun` false and
  // `isLoading` false this is still true, so the skeleton shows rather than banners claiming that
  // there are no offers.
  const isWaiting = !earn.hasBegun || isLoading || isLocating;
  // Mapped here and not in the sections because `BonusCallout` needs the same offers in the same
  // shape.
  const gas = landingOffers.GasOffers.map(earnOfferViewMapping);
  const top = landingOffers.TopOffers.map(earnOfferViewMapping);
  // Absent and zero differ. Absent means not known yet, and a signed-in user with offers sees
  // bones while waiting; a total of 0 shows neither bones nor sum. The test is on the total, so
  // 12500 cents in all with 0 in the last 30 days still shows the block, with the recent sum as
  // its main value.
  const breakdown = earn.earningsBreakdown;

  // Waiting is tested before failure, so an error left from an earlier load doesn't cover the
  // skeleton of a new one. `GamesRow` is repeated in the failure branch because it otherwise comes
  // from inside `OfferSections`, which isn't rendered then. Without offers the whole chain gives
  // null, and the shortcuts, cards and ways to earn around it remain.
  return (
    <PageFrame
      testID="earn-page"
      header={{
        title: i18n.t('navigation.EarnTab'),
        leftElement: isAccountMoved ? <AccountNameIcon /> : undefined,
        rightElement: <EarnSpendPill onSignIn={signIn.open} />,
      }}
    >
      {lottieOverlay}
      <Animated.ScrollView
        ref={page}
        fsClass="fs-mask"
        refreshControl={refreshControl}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scroll } } }], {
          useNativeDriver: false,
        })}
        contentContainerStyle={styles.body}
      >
        {breakdown && breakdown.totalEarnings > 0 ? (
          <LeadingFact
            label={i18n.t('earn.earnedRecently')}
            value={i18n.formatCents(breakdown.totalEarningsLast30Days)}
            note={i18n.t('earn.earnedInAll', { amount: i18n.formatCents(breakdown.totalEarnings) })}
          />
        ) : !breakdown && isStandardUser && hasOffers && isWaiting ? (
          <View style={styles.earned}>
            <Skeleton>
              <Bone width={160} height={20} />
              <Bone width={160} height={36} />
            </Skeleton>
          </View>
        ) : null}
        {shortcuts.length > 0 && (
          <View style={styles.shortcuts}>
            <AllWaysEarnCarousel
              allWaysToEarnShorcuts={shortcuts}
              shouldShowSignInSignUpModal={signIn.open}
              isStandardUser={isStandardUser}
              userId={userId}
            />
          </View>
        )}
        <View style={styles.cards}>
          <PlacementCards placement="earn_medium_top" pressedFrom="earn-medium-top" />
        </View>
        {hasOffers && isWaiting ? (
          <OfferSectionsSkeleton />
        ) : hasOffers && hasError ? (
          <>
            <RetryNote
              text={`${i18n.t('earn.offersFailed')} ${advice}`}
              onRetry={() => void reload()}
              style={styles.note}
            />
            <GamesRow />
          </>
        ) : hasOffers ? (
          <OfferSections
            claimed={claimedOffers.map(claimedOfferViewMapping)}
            gas={gas}
            nearby={oneOfEachBrand(mapOffers)}
            top={top}
            isLocated={isKnownPosition(region)}
            mapRef={map}
            onSearch={search}
            onRetry={() => void reload()}
          />
        ) : null}
        <WaysToEarnSection userId={userId} isStandardUser={isStandardUser} onSignIn={signIn.open} />
      </Animated.ScrollView>
      {hasOffers && !isWaiting && !hasError ? <BonusCallout offers={[...gas, ...top]} /> : null}
      {earn.isLocationPermissionModalOpen && (
        <SliceModalLocationPermission
          mapRef={map}
          setLoadingUserLocation={setLocating}
          checkStatusPermissionLocation={() => void reload()}
          selectedCategoryFilters={earn.categoriesAskedFor}
        />
      )}
      {signIn.sheet}
      {onboarding.slides.length > 0 && (
        <EarnTabOnboardingModal slides={onboarding.slides} onClose={onboarding.finish} />
      )}
    </PageFrame>
  );
}

const styles = StyleSheet.create({
  body: { paddingTop: Spacing.EIGTH },
  /** Around the skeleton of the earned sum: together as high as the `LeadingFact` that replaces them. */
  earned: { alignItems: 'center', paddingVertical: Spacing.SIXTEEN },
  shortcuts: { marginBottom: Spacing.SIXTEEN },
  cards: { marginBottom: Spacing.EIGTH },
  note: { marginHorizontal: GUTTER, marginBottom: Spacing.SIXTEEN },
});
