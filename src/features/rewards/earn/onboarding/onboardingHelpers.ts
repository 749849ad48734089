import { getAdjoeTosSeen } from '@/core/storage/appStorage';
import { ADJOE_TOS } from '../model/earnConstants';

export type EarnTabOnboardingSlide = {
  /** The terms that the slide stands for. Only the games partner's have a rule. */
  tos_cookie?: string;
  /** The address of those terms. */
  link?: string;
  link_text?: string;
  image?: string;
  title?: string;
  subtitle?: string;
  disclaimer?: string;
};

export type EarnTabOnboardingContent = { slides?: EarnTabOnboardingSlide[] };

export const isGamesTerms = (slide?: EarnTabOnboardingSlide) => slide?.tos_cookie === ADJOE_TOS;

/** Terms that were accepted aren't shown again. */
export const shouldShowSlide = (slide: EarnTabOnboardingSlide, acceptance: string | null) =>
  !isGamesTerms(slide) || acceptance !== 'true';

export async function filterSlidesBasedOnTosCookies(
  slides: EarnTabOnboardingSlide[],
): Promise<EarnTabOnboardingSlide[]> {
  const acceptance = await getAdjoeTosSeen();
  return slides.filter((slide) => shouldShowSlide(slide, acceptance));
}
