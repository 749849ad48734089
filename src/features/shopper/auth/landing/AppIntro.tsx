/*
 * Shows the introduction as a row of pictures to swipe, tap or turn by keyboard, with dots and
 * captions beneath. The index from useSlidePaging drives everything else: the dots, the moving
 * picture, the caption and how many pictures are drawn. Slides come from the country and campaign,
 * while their captions come from remote values and may arrive later or not at all. The index is
 * also handed to keepSlide, and a new mount starts from currentSlide.
 */
import { useEffect, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { captureException } from '@/platform/crashReporting';
import { runAfterInteractions } from '@/platform/interactions';
import { getRemoteValue, onRemoteValues } from '@/platform/remoteValues';
import { i18n } from '@/core/i18n/i18n';
import { PlatformIsIOS } from '@/core/utils/general';
import { BackAndForth } from '@/components/containers/BackAndForth';
import type { IllustrationProps } from '@/components/illustrations/Illustration';
import { OnboardingCampaign } from '@/components/illustrations/OnboardingCampaign';
import { OnboardingRewards } from '@/components/illustrations/OnboardingRewards';
import { OnboardingSecure } from '@/components/illustrations/OnboardingSecure';
import { OnboardingShop } from '@/components/illustrations/OnboardingShop';
import { OnboardingVirtualCard } from '@/components/illustrations/OnboardingVirtualCard';
import { Pagination } from '@/components/layout/Pagination';
import { useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { currentSlide, keepSlide } from '../model/frontDoor';
import { CAMPAIGN, captionsOf, slidesFor, type Caption, type SlideId } from './slidesHelpers';
import { useSlidePaging } from './useSlidePaging';

type Props = { country: string; campaign?: string; isBankNamed?: boolean };

/** What the service is about, slide by slide. */
export function AppIntro({ country, campaign, isBankNamed = false }: Props) {
  const width = useFrameWidth();
  const { height } = useWindowDimensions();
  const list = useRef<ScrollView>(null);
  const slides = slidesFor(country, campaign);
  // Passed as a function, so it is read once at mount. Later calls of keepSlide don't move this
  // starting point.
  const [firstSlide] = useState(currentSlide);
  const { index, show, listProps } = useSlidePaging(list, { slides: slides.length, width, firstSlide });
  const drawn = useDrawnSlides(index);

  // Scrolls without animation in a layout effect, so that the first slide isn't seen before the
  // jump. Slide 2 at a width of 390 lies at x = 780; slide 0 needs no scrolling.
  useLayoutEffect(() => {
    if (firstSlide) list.current?.scrollTo({ x: firstSlide * width, animated: false });
  }, [firstSlide, width]);
  useEffect(() => keepSlide(index), [index]);

  // At 390 by 844 this is 38 % of the height, about 321, just under the limit of 390 - 64 = 326.
  // At a height of 480 it would be 182, so the minimum of 200 applies.
  const pictureHeight = Math.max(200, Math.min(height * 0.38, width - 64));
  // A tap turns to the next slide, and the remainder leads from the last one back to the first.
  // Outside iOS a swipe stops at the neighbouring slide however fast it is. listProps is spread
  // last and so wins over a prop of the same name.
  return (
    <View>
      <ScrollView
        ref={list}
        horizontal
        // The arrow keys turn the slides.
        tabIndex={0}
        role="group"
        aria-label={i18n.t('landingView.appIntro.label')}
        showsHorizontalScrollIndicator={false}
        snapToInterval={width}
        disableIntervalMomentum={!PlatformIsIOS}
        decelerationRate={PlatformIsIOS ? 'normal' : 0}
        style={[styles.list, { width }]}
        {...listProps}
      >
        {slides.map((id, position) => (
          <Slide
            key={id}
            id={id}
            width={width}
            height={pictureHeight}
            isDrawn={position < drawn}
            isCurrent={position === index}
            onPress={() => show((position + 1) % slides.length)}
          />
        ))}
      </ScrollView>
      <Pagination
        numberOfDots={slides.length}
        currentIndex={index}
        style={styles.dot}
        containerStyle={styles.dots}
      />
      <Captions slide={slides[index]} index={index} campaign={campaign} isBankNamed={isBankNamed} />
    </View>
  );
}

/** How many slides have their picture: those seen so far, and the next one once the first screen stands. */
function useDrawnSlides(index: number): number {
  const [furthest, setFurthest] = useState(index);
  const [isNextDrawn, setIsNextDrawn] = useState(false);
  // Set while drawing, so React draws again before showing anything; the condition ends the loop.
  // The value never falls, so turning back doesn't remove a picture.
  if (index > furthest) setFurthest(index);
  useEffect(() => runAfterInteractions(() => setIsNextDrawn(true)), []);
  // A count, not an index: at slide 0 it is 1, then 2 once interactions are over. Having reached
  // slide 2 it is 4, which covers positions 0 to 3.
  return furthest + (isNextDrawn ? 2 : 1);
}

type SlideProps = {
  id: SlideId;
  width: number;
  height: number;
  isDrawn: boolean;
  isCurrent: boolean;
  onPress: () => void;
};

/**
 * Keeps its full width and height even without a picture, since scrolling and snapping reckon with
 * slides of equal width. Only the current picture floats up and down. The press area stays out of
 * the tab order, as the list itself takes the focus.
 */
function Slide({ id, width, height, isDrawn, isCurrent, onPress }: SlideProps) {
  // Leaves 32 on either side and is at most 1.2 times as wide as high: at width 390 and height 321
  // it is 326 wide, at width 600 about 385.
  const picture = isDrawn && <Picture id={id} width={Math.min(width - 64, height * 1.2)} height={height} />;
  return (
    <Pressable onPress={onPress} tabIndex={-1} style={[styles.slide, { width, height }]}>
      {isCurrent ? (
        <BackAndForth from={{ translateY: 4 }} to={{ translateY: -4 }} duration={2400}>
          {picture}
        </BackAndForth>
      ) : (
        picture
      )}
    </Pressable>
  );
}

/** Chosen while drawing, so that only the code of those that are seen runs. */
function Picture({ id, ...size }: IllustrationProps & { id: SlideId }) {
  // A new slide id needs a case here; without one its slide stays empty.
  switch (id) {
    case 'skyharbor':
      return <OnboardingCampaign {...size} />;
    case 'in-app-exclusive':
      return <OnboardingShop {...size} />;
    case 'securely-manage':
      return <OnboardingSecure {...size} />;
    case 'build-credit':
      return <OnboardingRewards {...size} />;
    case 'virtual-card':
      return <OnboardingVirtualCard {...size} />;
  }
}

/**
 * Draws again when the remote texts change. If captionsOf throws on them, the error is reported
 * and the list is empty, so the slides still work without captions.
 */
function useCaptions(campaign: string | undefined): Caption[] {
  const texts = useSyncExternalStore(onRemoteValues, () => getRemoteValue('onboardingScreenTextV2'));
  try {
    return captionsOf(
      texts,
      campaign === CAMPAIGN ? i18n.t('landingView.appIntro.dunkNowPayLater') : undefined,
    );
  } catch (error) {
    captureException(error);
    return [];
  }
}

/** Captions come late: what is below them mustn't move. */
const PLACE = '\u00a0';

type CaptionsProps = { slide: SlideId; index: number; campaign: string | undefined; isBankNamed: boolean };

function Captions({ slide, index, campaign, isBankNamed }: CaptionsProps) {
  const { colors } = useAppTheme();
  // Matched by position and not by slide id, so captionsOf must keep the order of slidesFor. A
  // missing caption gives an empty object, and both lines then show the placeholder.
  const { text, subText } = useCaptions(campaign)[index] ?? {};
  // The bank's disclosure needs both isBankNamed and the virtual card's slide, whereas the line on
  // sponsored links stands under every slide.
  return (
    <View style={styles.captions} aria-live="polite">
      <VorplaTextV2 dynamicType="Title2" style={styles.centred}>
        {text || PLACE}
      </VorplaTextV2>
      {isBankNamed && slide === 'virtual-card' && (
        <VorplaTextV2 dynamicType="Caption2" color="disabled" style={styles.centred}>
          {i18n.t('landingView.appIntro.vcWebBankDisclosure')}
        </VorplaTextV2>
      )}
      <VorplaTextV2 dynamicType="Subhead" style={[styles.centred, { color: colors.subTextV2 }]}>
        {subText || PLACE}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Caption2" color="disabled" style={styles.centred}>
        {i18n.t('landingView.linksAreSponsored')}
      </VorplaTextV2>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  slide: { alignItems: 'center', justifyContent: 'center' },
  dots: { marginTop: Spacing.EIGTH },
  dot: { width: 8, height: 8, borderRadius: 4 },
  captions: { gap: Spacing.FOUR, paddingHorizontal: Spacing.TWENTYFOUR, minHeight: 84 },
  centred: { textAlign: 'center' },
});
