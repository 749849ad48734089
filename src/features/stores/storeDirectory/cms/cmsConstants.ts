/**
 * Holds the words by which CMS content names banner types, content types, slugs and sizes. They
 * are compared as exact strings, so a change in spelling stops the match.
 */
export const BannerType = { VirtualCard: 'Virtual Card', Link: 'link' } as const;

export const ContentfulContentType = {
  AppBanner: 'appBanner',
  Carousel: 'carousel',
  VorplaPremium: 'vorplaPremium',
  AppIntro: 'appIntro',
} as const;

export const CmsContentSlugType = {
  VorplaPremiumModal: 'vorpla-premium-modal',
  VorplaPremiumModalV3: 'vorpla-premium-modal-v3',
  VorplaAppIntro: 'vorpla-app-intro',
} as const;

export const ContentfulBannerSizeTypes = {
  XSmall: 'xsmall',
  Small: 'small',
  Medium: 'medium',
  Tall: 'tall',
} as const;

/** Width to height. */
export enum ContentfulBannerSizes {
  XSmall = 7.95,
  Small = 5.3,
  Medium = 2.5,
  /**
   * Also used for a missing or unknown size. A banner 354 wide is 354 / 1.77 = 200 high.
   */
  Tall = 1.77,
}
