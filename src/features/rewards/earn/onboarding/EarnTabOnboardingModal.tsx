/*
 * Walks through the given slides in one sheet and reports to analytics along the way. The position
 * in the list decides the slide, the button's label and the dots; the button moves on by one, and
 * on the last slide it closes. Closing takes two steps: the sheet is hidden first, and the
 * caller's `onClose` is left to the sheet's `onModalHide`. The games terms are stored as accepted
 * when the button is pressed on their slide, provided there is a games partner.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/webImage';
import { captureException } from '@/platform/crashReporting';
import { i18n } from '@/core/i18n/i18n';
import { setAdjoeTosSeen } from '@/core/storage/appStorage';
import { openUrl } from '@/core/utils/openUrl';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LinkButton } from '@/components/buttons/LinkButton';
import { Pagination } from '@/components/layout/Pagination';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useOnMount } from '@/components/hooks/useOnMount';
import { ONBOARDING_MODAL } from '../model/earnConstants';
import { isGamesTerms, type EarnTabOnboardingSlide } from './onboardingHelpers';
import { hasGamesPartner } from './useEarnTabOnboarding';

/**
 * `slides` needs at least one entry, because the first is read without a check as soon as the
 * modal renders.
 */
type Props = { slides: EarnTabOnboardingSlide[]; onClose: () => void };

/** What the earn tab is about, a slide at a time. Only the button leads on: it accepts the terms that a slide shows. */
export function EarnTabOnboardingModal({ slides, onClose }: Props) {
  const [position, setPosition] = useState(0);
  const [isLeaving, setLeaving] = useState(false);
  const slide = slides[position];
  // Undefined on the last slide, which gives the button its done label and makes it close. With 3
  // slides, position 2 asks for `at(3)`.
  const next = slides.at(position + 1);

  useOnMount(() => GAEventCatalog.EarnTab.EarnOnboardingModalSeen(ONBOARDING_MODAL, slides.length));

  const close = () => {
    // Counted from 1: leaving on the first slide reports 1, not 0.
    GAEventCatalog.EarnTab.EarnOnboardingModalClosed(ONBOARDING_MODAL, position + 1);
    setLeaving(true);
  };

  async function handleContinue() {
    if (hasGamesPartner() && isGamesTerms(slide)) {
      GAEventCatalog.EarnTab.AdjoeTermsAccepted(ONBOARDING_MODAL, slide.link ?? '');
      // The answer is stored before the slide changes. A failed write is only reported, so it
      // doesn't keep the shopper here.
      await setAdjoeTosSeen('true').catch(captureException);
    }
    // Looks at the slide about to appear, so its terms are reported just before the position moves
    // on to them. On the last slide `next` is undefined, which `isGamesTerms` accepts.
    if (hasGamesPartner() && isGamesTerms(next)) {
      GAEventCatalog.EarnTab.AdjoeTermsSeen(ONBOARDING_MODAL, next?.link ?? '');
    }
    if (next) setPosition(position + 1);
    else close();
  }

  return (
    <Sheet
      testID="earn-onboarding"
      isVisible={!isLeaving}
      title={slide.title ?? ''}
      isTitleHidden
      onClose={close}
      onModalHide={onClose}
      foot={
        <PageButton
          title={i18n.t(next ? 'earnOnboarding.continue' : 'earnOnboarding.done')}
          onPress={() => void handleContinue()}
        />
      }
    >
      <View style={styles.slide} aria-live="polite">
        {slide.image ? (
          <Image source={slide.image} accessibilityLabel="" contentFit="cover" style={styles.picture} />
        ) : null}
        <VorplaTextV2 dynamicType="Title2" accessibilityRole="header" style={styles.title}>
          {slide.title}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Body" color="info" style={styles.subtitle}>
          {slide.subtitle}
        </VorplaTextV2>
        {slide.link_text && slide.link?.startsWith('http') ? (
          <LinkButton title={slide.link_text} onPress={() => void openUrl(slide.link!)} />
        ) : null}
        {slide.disclaimer ? (
          <VorplaTextV2 dynamicType="Footnote" color="info" style={styles.subtitle}>
            {slide.disclaimer}
          </VorplaTextV2>
        ) : null}
        <Pagination numberOfDots={slides.length} currentIndex={position} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  slide: { alignItems: 'center', gap: Spacing.SIXTEEN },
  picture: { width: '70%', maxWidth: 240, aspectRatio: 1, borderRadius: 24 },
  title: { maxWidth: 300, textAlign: 'center' },
  subtitle: { maxWidth: 358, textAlign: 'center' },
});
