/*
 * Shows the introduction as a sideways list of slides, with dots and a caption below. The country
 * and the campaign in the store decide which slides there are. The paging hook holds the index of
 * the current slide, and that one number drives the dots, the caption and which picture floats.
 * Pictures are found by slide id, but captions come from a remote value and are matched by
 * position.
 */
import { useEffect, useRef, type ComponentType } from 'react';
import { FlatList, Pressable, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { captureException } from '@/platform/crashReporting';
import { getRemoteValue } from '@/platform/remoteValues';
import { useGoogleOAuthFeature, useWebBankFeature } from '@/core/flags/featureFlags';
import { Cookie } from '@/core/http/cookie';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { PlatformIsIOS } from '@/core/utils/general';
import type { IllustrationProps } from '@/components/illustrations/Illustration';
import { OnboardingCampaign } from '@/components/illustrations/OnboardingCampaign';
import { OnboardingRewards } from '@/components/illustrations/OnboardingRewards';
import { OnboardingSecure } from '@/components/illustrations/OnboardingSecure';
import { OnboardingShop } from '@/components/illustrations/OnboardingShop';
import { OnboardingVirtualCard } from '@/components/illustrations/OnboardingVirtualCard';
import { Pagination } from '@/components/layout/Pagination';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { clearOauthData } from '../state/signupSlice';
import { CAMPAIGN, captionsOf, slidesFor, type Caption, type SlideId } from './slidesHelpers';
import { useSlidePaging } from './useSlidePaging';

/**
 * The Record type demands a picture for each SlideId, so a new id doesn't compile until it has one
 * here.
 */
const pictures: Record<SlideId, ComponentType<IllustrationProps>> = {
  skyharbor: OnboardingCampaign,
  'in-app-exclusive': OnboardingShop,
  'securely-manage': OnboardingSecure,
  'build-credit': OnboardingRewards,
  'virtual-card': OnboardingVirtualCard,
};

/** What the service is about, slide by slide. Another country has other slides, and begins with the first. */
export function AppIntro() {
  const country = useAppSelector((state) => state.appState.userCountry);
  // Called here and not in Slides, so that a change of country, which mounts Slides anew, doesn't
  // clear the account data again.
  useForgottenOauth();
  // A new key makes React drop the old Slides along with its index and scroll position. Without
  // it, index 3 of one country would carry over into the slides of the next.
  return <Slides key={country} country={country} />;
}

function Slides({ country }: { country: string }) {
  const { width, height } = useWindowDimensions();
  const list = useRef<FlatList<SlideId>>(null);
  const campaign = useAppSelector((state) => state.deepLinkSlice.appCampaign);
  const slides = slidesFor(country, campaign);
  const { index, show, listProps } = useSlidePaging(list, slides.length);

  // 38% of the window's height, but no more than its width less 64, and at least 200. A window of
  // 390 by 800 gives min(304, 326) = 304; one of 844 by 390 gives 148.2, which is raised to 200.
  const pictureHeight = Math.max(200, Math.min(height * 0.38, width - 64));
  // Snapping and getItemLayout both rely on slides exactly as wide as the window: at 390, the
  // slide at position 2 starts at 780. The known layout also lets scrollToIndex reach a slide that
  // isn't drawn yet. A press on the last slide wraps around: with 5 slides, (4 + 1) % 5 = 0.
  return (
    <View>
      <FlatList
        ref={list}
        data={slides}
        keyExtractor={(id) => id}
        horizontal
        initialNumToRender={1}
        maxToRenderPerBatch={1}
        showsHorizontalScrollIndicator={false}
        snapToInterval={width}
        disableIntervalMomentum={!PlatformIsIOS}
        decelerationRate={PlatformIsIOS ? 'normal' : 0}
        getItemLayout={(_data, position) => ({ length: width, offset: width * position, index: position })}
        style={[styles.list, { width }]}
        {...listProps}
        renderItem={({ item, index: position }) => (
          <Slide
            id={item}
            width={width}
            height={pictureHeight}
            isCurrent={position === index}
            onPress={() => show((position + 1) % slides.length)}
          />
        )}
      />
      <Pagination
        numberOfDots={slides.length}
        currentIndex={index}
        style={styles.dot}
        containerStyle={styles.dots}
      />
      <Captions slide={slides[index]} index={index} campaign={campaign} />
    </View>
  );
}

/** An outside account that an earlier try left behind mustn't join the next one. */
function useForgottenOauth(): void {
  const dispatch = useAppDispatch();
  const isOn = useGoogleOAuthFeature();
  // Runs on mount, and again when the feature is switched on later.
  useEffect(() => {
    if (!isOn) return;
    // Not awaited: the store is cleared at once, and a failure with the cookies is reported
    // without holding that up.
    Cookie.clearOauthCookies().catch(captureException);
    dispatch(clearOauthData());
  }, [dispatch, isOn]);
}

type SlideProps = { id: SlideId; width: number; height: number; isCurrent: boolean; onPress: () => void };

function Slide({ id, width, height, isCurrent, onPress }: SlideProps) {
  const Picture = pictures[id];
  // The picture is at most 1.2 times as wide as it is high and leaves 64 of the width free: 390
  // and 304 give min(326, 364.8) = 326.
  return (
    <Pressable onPress={onPress} tabIndex={-1} style={[styles.slide, { width }]}>
      <Animated.View style={isCurrent && styles.floating}>
        <Picture width={Math.min(width - 64, height * 1.2)} height={height} />
      </Animated.View>
    </Pressable>
  );
}

function useCaptions(campaign: string | undefined): Caption[] {
  // The remote values have no news of their own; this flag says when they have arrived.
  useAppSelector((state) => state.splashSlice.isFirebaseRemoteConfigFetched);
  // This runs while the screen is being drawn, so an error that got out would take the slides down
  // with it. With an empty list they still work, just without their captions.
  try {
    return captionsOf(
      getRemoteValue('onboardingScreenTextV2'),
      campaign === CAMPAIGN ? i18n.t('landingView.appIntro.dunkNowPayLater') : undefined,
    );
  } catch (error) {
    captureException(error);
    return [];
  }
}

type CaptionsProps = { slide: SlideId; index: number; campaign: string | undefined };

function Captions({ slide, index, campaign }: CaptionsProps) {
  const { colors } = useAppTheme();
  // The captions must be in the same order as the slides. A position without a caption falls back
  // to an empty object, which leaves the title blank.
  const { text, subText } = useCaptions(campaign)[index] ?? {};
  // The hook stands before the && because React needs it to run on every render; behind the slide
  // test it would be skipped on the other slides.
  const isBankNamed = useWebBankFeature() && slide === 'virtual-card';
  return (
    <View style={styles.captions} aria-live="polite">
      <VorplaTextV2 dynamicType="Title2" style={styles.centred}>
        {text}
      </VorplaTextV2>
      {isBankNamed && (
        <VorplaTextV2 dynamicType="Caption2" color="disabled" style={styles.centred}>
          {i18n.t('landingView.appIntro.vcWebBankDisclosure')}
        </VorplaTextV2>
      )}
      {!!subText && (
        <VorplaTextV2 dynamicType="Caption2" style={[styles.centred, { color: colors.subTextV2 }]}>
          {subText}
        </VorplaTextV2>
      )}
      <VorplaTextV2 dynamicType="Subhead" color="disabled" style={styles.centred}>
        {i18n.t('landingView.linksAreSponsored')}
      </VorplaTextV2>
    </View>
  );
}

/**
 * The floating picture drifts from 4 below its place to 4 above in 2.4 seconds, and alternate
 * brings it back the same way instead of jumping. The captions' minHeight holds their room while
 * texts are short or absent.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  slide: { alignItems: 'center', justifyContent: 'center' },
  floating: {
    animationName: { from: { transform: [{ translateY: 4 }] }, to: { transform: [{ translateY: -4 }] } },
    animationDuration: 2400,
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
    animationTimingFunction: 'ease-in-out',
  } as ViewStyle,
  dots: { marginTop: Spacing.EIGTH },
  dot: { width: 8, height: 8, borderRadius: 4 },
  captions: { gap: Spacing.FOUR, paddingHorizontal: Spacing.TWENTYFOUR, minHeight: 84 },
  centred: { textAlign: 'center' },
});
