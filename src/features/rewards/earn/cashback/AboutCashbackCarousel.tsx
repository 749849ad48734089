/*
 * Shows the cashback steps as pages of one frame width in a sideways scroller, with dots, a step
 * counter and a single button below. The scroll position decides everything: `onScroll` turns the
 * offset into a page index, and `current` then drives the dots, the counter and the button's
 * label. The button only moves the scroller and lets that same path update the index, so swiping
 * and pressing can't disagree. On the last step the button leaves the page instead.
 */
import { type ComponentType, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { CalendarReschedule } from '@/components/illustrations/CalendarReschedule';
import type { IllustrationProps } from '@/components/illustrations/Illustration';
import { OnboardingRewards } from '@/components/illustrations/OnboardingRewards';
import { OnboardingShop } from '@/components/illustrations/OnboardingShop';
import { OnboardingVirtualCard } from '@/components/illustrations/OnboardingVirtualCard';
import { SavedThings } from '@/components/illustrations/SavedThings';
import { Pagination } from '@/components/layout/Pagination';
import { closeAction } from '@/components/modals/headerActions';
import { useFrameWidth } from '@/components/page/frame';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { cashbackSteps } from './cashbackSteps';

/**
 * Paired with `cashbackSteps` by index, not by step number: the first picture belongs to step 1. A
 * step added there needs a picture here at the same place, or rendering its page fails.
 */
const pictures: ComponentType<IllustrationProps>[] = [
  SavedThings,
  OnboardingShop,
  OnboardingVirtualCard,
  CalendarReschedule,
  OnboardingRewards,
];
/**
 * An index, not a step: five steps make it 4.
 */
const LAST = cashbackSteps.length - 1;
const about = { item: 'cashback_intro' };

/** How cashback works, a step at a time. */
export function AboutCashbackCarousel() {
  const navigation = useNavigation();
  const { colors } = useAppTheme();
  // Sizes the pages, gives the button its target and divides the offset, so all three must use
  // this same value. At a width of 390, an offset of 200 gives 0.51 and rounds to page 1, so the
  // index changes about halfway through a swipe.
  const width = useFrameWidth();
  const pages = useRef<ScrollView>(null);
  const [current, setCurrent] = useState(0);
  // The empty list reports the landing once per mount, not once per step.
  useEffect(() => GAEventCatalog.Cashback.CashbackIntroPageLanded(about), []);

  // Doesn't touch `current` itself. From page 1 at a width of 390 it scrolls to 780, and
  // `onScroll` sets the index to 2 on the way.
  const goOn = () => {
    // Also holds for an index beyond the last page, should the offset ever round that high.
    if (current >= LAST) {
      navigation.goBack();
      GAEventCatalog.Cashback.CashbackIntroStartShoppingPressed(about);
      return;
    }
    pages.current?.scrollTo({ x: (current + 1) * width, animated: true });
    GAEventCatalog.Cashback.CashbackIntroNextPressed(about);
  };
  // Leaves from whichever step is showing and is reported apart from finishing the last one.
  const close = () => {
    navigation.goBack();
    GAEventCatalog.Cashback.CashbackIntroPageClosed(about);
  };

  const header = i18n.t('cashback.aboutCashbackCarousel.header');
  return (
    <Page
      isFlush
      contentStyle={styles.middle}
      header={{ title: header, actionRight: closeAction(close) }}
      foot={
        <PageButton
          title={i18n.t(`cashback.aboutCashbackCarousel.${current >= LAST ? 'done' : 'next'}`)}
          onPress={goOn}
        />
      }
    >
      <ScrollView
        ref={pages}
        horizontal
        pagingEnabled
        tabIndex={0}
        aria-label={header}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / width))}
        style={styles.pages}
      >
        {cashbackSteps.map((step, index) => {
          // JSX takes a lowercase tag for a built-in element, hence the capital. The width below
          // stops at 280 and shrinks on narrow frames, so that the picture fits between the page's
          // paddings.
          const Picture = pictures[index];
          return (
            <View key={step} style={[styles.page, { width }]}>
              <VorplaTextV2 dynamicType="Title2" accessibilityRole="header" style={styles.text}>
                {i18n.t(`cashback.aboutCashbackCarousel.title${step}`)}
              </VorplaTextV2>
              <VorplaTextV2 dynamicType="Body" color="info" style={styles.text}>
                {i18n.t(`cashback.aboutCashbackCarousel.description${step}`)}
              </VorplaTextV2>
              <Picture width={Math.min(280, width - 2 * Spacing.THIRTYTWO)} />
            </View>
          );
        })}
      </ScrollView>
      <Pagination
        numberOfDots={cashbackSteps.length}
        currentIndex={current}
        activeColor={colors.primary}
        backgroundColor={colors.divider}
        style={styles.dot}
      />
      <VorplaTextV2 dynamicType="Footnote" color="info" aria-live="polite" style={styles.text}>
        {i18n.t('cashback.aboutCashbackCarousel.step', {
          currentStep: current + 1,
          totalSteps: cashbackSteps.length,
        })}
      </VorplaTextV2>
    </Page>
  );
}

const styles = StyleSheet.create({
  middle: { justifyContent: 'center' },
  pages: { flexGrow: 0 },
  page: { alignItems: 'center', gap: Spacing.SIXTEEN, padding: Spacing.THIRTYTWO },
  text: { textAlign: 'center' },
  dot: { opacity: 1 },
});
