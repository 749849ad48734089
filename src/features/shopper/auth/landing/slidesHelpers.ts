import { checkForTranslationFromObject, type LocaleKeyed } from '@/core/i18n/contentTexts';

export type Caption = { text?: string; subText?: string };
export type SlideId = 'skyharbor' | 'in-app-exclusive' | 'securely-manage' | 'build-credit' | 'virtual-card';

export const CAMPAIGN = 'skyharbor';

export function slidesFor(country: string, campaign: string | undefined): SlideId[] {
  return [
    ...(campaign === CAMPAIGN ? ([CAMPAIGN] as const) : []),
    'in-app-exclusive',
    'securely-manage',
    'build-credit',
    ...(country === 'US' ? (['virtual-card'] as const) : []),
  ];
}

/**
 * Captions in the slides' order. They come as a JSON text, which may be empty: then there are none. `campaignCaption`
 * belongs to the campaign's slide, the first one.
 */
export function captionsOf(remoteText: string, campaignCaption?: string): Caption[] {
  if (!remoteText) return [];
  const captions = checkForTranslationFromObject(JSON.parse(remoteText) as LocaleKeyed<Caption[]>) ?? [];
  return campaignCaption ? [{ text: campaignCaption, subText: '' }, ...captions] : captions;
}

type Drag = { velocity?: number; offset?: number; contentWidth: number };

/** Where a drag ends that leaves the finger with some speed. */
const byVelocity = (velocity: number, current: number, isIOS: boolean) =>
  current + (isIOS === velocity > 0 ? 1 : -1);

/** Where one ends that was let go at rest. */
function byPosition(offset: number, contentWidth: number, slides: number): number {
  const share = Math.floor(contentWidth / offset);
  if (share <= slides) return slides - share;
  return offset < contentWidth / (2 * slides) ? 0 : 1;
}

/** The slide to show after a drag: the current one again when the drag leads nowhere. */
export function slideAfterDrag(drag: Drag, current: number, slides: number, isIOS: boolean): number {
  let next = current;
  if (drag.velocity) next = byVelocity(drag.velocity, current, isIOS);
  else if (drag.offset) next = byPosition(drag.offset, drag.contentWidth, slides);
  return next >= 0 && next < slides ? next : current;
}
