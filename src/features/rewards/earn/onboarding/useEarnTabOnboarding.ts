/*
 * Decides which onboarding slides are due and remembers that they were shown. The slides come from
 * the remote configuration in the store; an effect picks from them by the stored flags and puts
 * the result in state, which is empty until then. Finishing empties that state and writes the
 * flags for later visits.
 */
import { useEffect, useState } from 'react';
import { captureException } from '@/platform/crashReporting';
import { ConfigMap } from '@/core/config/configMap';
import { getTranslationsFromRemoteConfig, type LocaleKeyed } from '@/core/i18n/contentTexts';
import { useAppSelector } from '@/core/store/hooks';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { setAdjoeIntroShown, setEarnIntroShown, wasAdjoeIntroShown, wasEarnIntroShown } from '../earnStorage';
import {
  filterSlidesBasedOnTosCookies,
  isGamesTerms,
  type EarnTabOnboardingContent,
  type EarnTabOnboardingSlide,
} from './onboardingHelpers';

export function useEarnTabOnboardingModalContent(): EarnTabOnboardingContent {
  const configuration = useAppSelector(selectAdminDashRemoteConfig) as {
    earnTabOnboardingModal?: LocaleKeyed<EarnTabOnboardingContent>;
  };
  return getTranslationsFromRemoteConfig(configuration, 'earnTabOnboardingModal') ?? {};
}

export const hasGamesPartner = () => !!ConfigMap.getCurrent().keys.adjoeSDKHash;

/** All of it at the first visit; whoever has seen it before the games came gets their terms. */
async function chooseSlides(slides: EarnTabOnboardingSlide[]): Promise<EarnTabOnboardingSlide[]> {
  const wanted = hasGamesPartner() ? slides : slides.filter((slide) => !isGamesTerms(slide));
  // With a games partner, a plain slide and a terms slide: the first visit gives both, or the
  // plain one alone if the terms were accepted. A later visit gives at most the terms.
  if (!(await wasEarnIntroShown())) return filterSlidesBasedOnTosCookies(wanted);
  if (await wasAdjoeIntroShown()) return [];
  return filterSlidesBasedOnTosCookies(wanted.filter(isGamesTerms));
}

/** The slides that are due, for `EarnTabOnboardingModal`; `finish` when it is left, whichever way. */
export function useEarnTabOnboarding(isWanted: boolean) {
  const { slides } = useEarnTabOnboardingModalContent();
  const [due, setDue] = useState<EarnTabOnboardingSlide[]>([]);
  useEffect(() => {
    if (!isWanted || !slides?.length) return undefined;
    // Once `isWanted` or `slides` changes, or the component goes, a choice that arrives late no
    // longer sets state.
    let isCurrent = true;
    chooseSlides(slides).then((chosen) => isCurrent && setDue(chosen), captureException);
    return () => {
      isCurrent = false;
    };
  }, [isWanted, slides]);

  return {
    slides: due,
    finish() {
      setDue([]);
      // The games flag is left alone without a partner, so the terms can still come up once there
      // is one.
      Promise.all([setEarnIntroShown(true), hasGamesPartner() && setAdjoeIntroShown(true)]).catch(
        captureException,
      );
    },
  };
}
