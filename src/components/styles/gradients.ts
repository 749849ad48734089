/** Colour stops for a linear gradient, in drawing order. */
type Stops = readonly [string, string, ...string[]];

/**
 * Eight stops, so when they are spread evenly they form seven equal bands. The order matters:
 * swapping two entries changes the bands on both sides of each.
 */
export const lightRainbowColors: Stops = [
  '#C842BA',
  '#EF63BA',
  '#FE4794',
  '#FE7D80',
  '#FE7B0F',
  '#F1C28C',
  '#B9B773',
  '#51B966',
];

export const orbixGradient20: Stops = ['#8333D433', '#00B87433'];
/**
 * The hues of `orbixGradient20` at full opacity. The `33` that ends its colours is the alpha: 0x33
 * = 51, and 51 / 255 = 20%.
 */
export const orbixGradient100: Stops = ['#8333D4', '#00B874'];

export const vcOnDemandGradient: Stops = ['#8333D400', '#8333d433'];
/**
 * Like `vcOnDemandGradient` it fades in one hue from alpha 0, but it ends at 0x66 = 102, which is
 * 40% and not 20%.
 */
export const vcOnDemandGradientV2: Stops = ['#8333D400', '#8333D466'];

/**
 * The first colour stands twice, so with evenly spread stops the first fifth is flat.
 */
export const topOffersDefaultBannerGradient: Stops = [
  '#29D3A2',
  '#29D3A2',
  '#8333D4',
  '#D39BD3',
  '#FEA500',
  '#FF6C34',
];
export const gasOffersDefaultBannerGradient: Stops = ['#00B874', '#FF8100', '#FF5667', '#8333D4'];
/**
 * The same array under a second name: editing the banner's stops changes this gradient too.
 */
export const lumivoTextGradient = topOffersDefaultBannerGradient;

export const purpleGrayBackground: Stops = ['#F9F5FD', '#947FEF', '#7B39DD', '#321759'];
export const purpleDarkGrayBackground: Stops = ['#F9F5FD', '#947FEF', '#7B39DD', '#180733'];

export const premiumBorder: Stops = ['#7D774D', '#FFEFB5', '#FFEBBE', '#FDFAF5'];
export const premiumBackgroundGradient: Stops = ['#FEE4A4', '#EBB551'];
export const lumivoChip: Stops = ['#FEA500', '#8333D4'];

/** Lists of one stop: whoever draws them fills the area with it, or adds a second stop. */
export const premiumTextGradientLight = ['#382757'] as const;
export const premiumGradientLight = ['#f5d58f'] as const;
export const premiumDarkLayer = ['#FEF5ED33'] as const;

export const pillShortcutsGradient: Stops = ['#8333D4', '#8534D4', '#AC4ACF', '#C558CC', '#CE5DCB'];
/**
 * `pillShortcutsGradient` in reverse, written out, so a change to one doesn't reach the other.
 */
export const receiptScannerButtonGradient: Stops = ['#CE5DCB', '#C558CC', '#AC4ACF', '#8534D4', '#8333D4'];
export const timerGoldAdjoeRewardsCard: Stops = ['#EBB551', '#FEE4A4'];
