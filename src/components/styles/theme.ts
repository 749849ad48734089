/*
 * Puts the palette and the font weights into one constant object, and turns variant names into
 * colour strings. A widget passes a `ColorVariant` to one of the three colour hooks; the hook gets
 * the theme from `useAppTheme` and picks an entry by a `switch`. The hook decides what a variant
 * means: "error" is a strong red for a text and a pale tint for a surface. A missing variant, or
 * one without a case of its own, ends in the `default` branch, so a colour always comes back.
 * Nothing here holds state.
 */
import { ColorsV2 } from './colors';
import { FontFamily } from './typography';

/** Names that widgets take in place of colours. */
export type ColorVariant =
  'default' | 'primary' | 'secondary' | 'success' | 'warning' | 'error' | 'info' | 'disabled' | 'contrast';

/**
 * Spreads five values over the eight fields of a payment streak tier: `background` also colours
 * the modal, and `backgroundGradient` also fills the progress bar. `main` must be written as
 * "#RRGGBB", because two alpha digits are appended to it. "#112233" becomes "#11223359", and 0x59
 * = 89, which is about 35% opacity. A short "#abc", a colour name or a value that already carries
 * an alpha would give a string that is no colour.
 */
const tier = (
  main: string,
  secondary: string,
  background: string,
  statusBarColor: string,
  backgroundGradient: readonly [string, string, ...string[]],
) => ({
  main,
  secondary,
  background,
  statusBarColor,
  backgroundGradient,
  modalBackgroundColor: background,
  progressBarGradient: backgroundGradient,
  // The part of the tier's progress bar that stands for pending payments, which don't count yet.
  progressBarLowerLayer: `${main}59`,
});

/** The app's one theme. It is given to the navigation container; widgets read it with `useAppTheme`. */
export const theme = {
  dark: false,
  colors: {
    // Texts and glyphs
    primary: ColorsV2.darkPurple100,
    text: ColorsV2.darkPurple100,
    textV2: ColorsV2.black100,
    subTextV2: ColorsV2.darkGray,
    whiteText: ColorsV2.white100,
    lightTitle: '#7A6B92',
    disableTextV2: '#757575',
    grayIcon: '#757575',

    // What can be pressed, and states
    action: ColorsV2.violet100,
    actionTransparent: ColorsV2.violetTransparent10,
    actionBackground: ColorsV2.lilac100,
    actionLightBackground: ColorsV2.purpleWhite100,
    actionLightNonTransparent: '#F3EBFB',
    disableAction: '#757575',
    disableBackground: ColorsV2.lightGray100,
    successAction: ColorsV2.darkGreen100,
    successActionDark: '#00663B',
    successBackground: ColorsV2.successBackGround100,
    warningAction: '#B25E00',
    warningBackground: ColorsV2.warningBackGround100,
    errorAction: ColorsV2.red100,
    errorBackground: ColorsV2.errorBackGround100,
    errorDarkBackground: '#FCE8E9',
    highIndicatorAction: ColorsV2.darkGreen100,
    highIndicatorBackground: ColorsV2.greenTransparent10,
    mediumIndicatorAction: '#B25E00',
    mediumIndicatorBackground: ColorsV2.tangerineTransparent10,
    lowIndicatorAction: ColorsV2.red100,
    lowIndicatorBackground: ColorsV2.redTransparent8,

    // Surfaces
    background: ColorsV2.white100,
    card: ColorsV2.white100,
    backgroundSecondary: ColorsV2.background100,
    backgroundGrayTransparent: '#7676801A',
    backgroundDarkGreyTransparent: '#76768033',
    backgroundDarkGray: '#EDEDF0',
    backgroundDarkPurple: ColorsV2.darkPurple100,
    backgroundCreamWhite: ColorsV2.cream100,
    lilacBackground: ColorsV2.lilac100,
    lilacBackgroundTransparent: ColorsV2.lilacTransparent10,
    lilacDarkHightlight: ColorsV2.lilacDarkHightlight,
    lightBlueBackground: ColorsV2.lightBlue,
    lightGreenBackground: ColorsV2.fairy100,
    lightInfoBlue: ColorsV2.infoBackGround100,
    alertBoxBlue: ColorsV2.alertBoxBlue,
    apricotTransparent60: ColorsV2.apricotTransparent60,
    whiteTransparent: ColorsV2.whiteTransparent,
    transparent: ColorsV2.transparent,

    // Lines and shadows
    border: '#C9C7CF',
    borderLight: ColorsV2.lightGray100,
    borderTransparent: '#0000001F',
    divider: ColorsV2.lightGray100,
    dividerV2: '#DDDBE2',
    shadow: ColorsV2.black,
    notification: ColorsV2.red100,

    // Plans
    premiumAction: ColorsV2.gold100,
    premiumBackground: ColorsV2.lightGold,
    premiumBlack: ColorsV2.premiumBlack,
    premiumDarkGold: ColorsV2.premiumDarkGold,
    premiumBannerGradient: ['#FDFAF5', '#FFEBBE', '#EBB551'] as const,
    lumivoDarkPurple: ColorsV2.lumivoDarkPurple,
    orbixBlue20: ColorsV2.orbixBlue20,
    gradientLeftPurple: ColorsV2.violet100,
    gradientLeftPurpleTransparent: ColorsV2.violetTransparent25,
    gradientRightPurple: ColorsV2.fuschia100,
    vorplaUpBackgroundGradient: [ColorsV2.lilac100, ColorsV2.white100] as const,

    texts: {
      main: ColorsV2.black100,
      primary: ColorsV2.darkPurple100,
      secondary: ColorsV2.darkGray,
      links: ColorsV2.violet100,
      success: ColorsV2.darkGreen100,
      warning: '#B25E00',
      error: ColorsV2.red100,
      disabled: '#757575',
      white: ColorsV2.white100,
    },
    icons: { main: ColorsV2.darkPurple100 },
    backgrounds: {
      white: ColorsV2.white100,
      background: ColorsV2.background100,
      lightGray: ColorsV2.lightGray2,
      darkGray: ColorsV2.darkGray,
      lilac: ColorsV2.lilac100,
      violet: ColorsV2.violet100,
      lightYellow: ColorsV2.lightYellow,
      lightCream: ColorsV2.lightCream,
    },
    borders: { lightGray: ColorsV2.lightGray100 },
    alerts: {
      success: {
        background: ColorsV2.successBackGround100,
        icon: ColorsV2.successIcon100,
        copy: ColorsV2.successCopy100,
      },
      info: {
        background: ColorsV2.infoBackGround100,
        icon: ColorsV2.infoIcon100,
        copy: ColorsV2.infoCopy100,
      },
      warning: {
        background: ColorsV2.warningBackGround100,
        icon: ColorsV2.warningIcon100,
        copy: ColorsV2.warningCopy100,
      },
      error: {
        background: ColorsV2.errorBackGround100,
        icon: ColorsV2.errorIcon100,
        copy: ColorsV2.errorCopy100,
      },
    },
    paymentStreak: {
      bronze: tier(
        ColorsV2.bronze100,
        ColorsV2.bronzeDark100,
        ColorsV2.bronzeBackground10,
        ColorsV2.bronzeStatusBar100,
        [ColorsV2.bronzeStatusBar100, ColorsV2.bronze100],
      ),
      silver: tier(
        ColorsV2.silver100,
        ColorsV2.silverDark100,
        ColorsV2.silverBackground10,
        ColorsV2.silverStatusBar100,
        [ColorsV2.silverStatusBar100, ColorsV2.silver100],
      ),
      gold: tier(
        ColorsV2.gold100,
        ColorsV2.gold2Dark100,
        ColorsV2.goldBackground10,
        ColorsV2.goldStatusBar100,
        [ColorsV2.goldDark100, ColorsV2.goldLight100],
      ),
      platinum: tier(
        ColorsV2.platinum100,
        ColorsV2.platinumDark100,
        ColorsV2.platinumBackground10,
        ColorsV2.platinumStatusBar100,
        [ColorsV2.platinum100, ColorsV2.platinumStatusBar100],
      ),
      diamond: tier(
        ColorsV2.diamond100,
        ColorsV2.diamondDark100,
        ColorsV2.diamondBackground10,
        ColorsV2.diamondStatusBar100,
        [ColorsV2.diamondStatusBar100, ColorsV2.diamond100],
      ),
      onyx: tier(
        ColorsV2.onyx100,
        ColorsV2.onyxDark100,
        ColorsV2.onyxBackground10,
        ColorsV2.onyxStatusBar100,
        [ColorsV2.onyxDark100, ColorsV2.onyxStatusBar100],
      ),
    },
  },
  fonts: {
    regular: { fontFamily: FontFamily.SatoshiVariable, fontWeight: '400' },
    medium: { fontFamily: FontFamily.SatoshiVariable, fontWeight: '500' },
    bold: { fontFamily: FontFamily.SatoshiVariable, fontWeight: '700' },
    heavy: { fontFamily: FontFamily.SatoshiVariable, fontWeight: '800' },
  },
} as const;

/**
 * `as const` gives `dark` the literal type `false`, and a check for a dark theme would then count
 * as dead code. Widening it to `boolean` lets widgets branch on it, while the other entries keep
 * the exact types they have in `theme`.
 */
export type AppTheme = Omit<typeof theme, 'dark'> & { dark: boolean };

/** A hook, so that a second theme would change this place only. */
export function useAppTheme(): AppTheme {
  // The same object at each call, so the theme and its parts can stand in dependency lists without
  // causing extra runs.
  return theme;
}

/** Colour of a text or glyph. Raw colours aren't variants: they belong in `style`. */
export function useColor(variant?: ColorVariant): string {
  const { colors } = useAppTheme();
  // Reads the flat entries of `colors`, not the `texts` group that `useTextColor` reads. The cases
  // for "default" and for no variant are the same one at the end.
  switch (variant) {
    case 'primary':
      return colors.text;
    case 'secondary':
      // "secondary" means the violet of things that can be pressed. The grey of less important
      // text comes from "info".
      return colors.action;
    case 'success':
      return colors.successAction;
    case 'warning':
      return colors.warningAction;
    case 'error':
      return colors.errorAction;
    case 'info':
      return colors.subTextV2;
    case 'disabled':
      return colors.disableAction;
    case 'contrast':
      // White, the same palette entry as `card` and `background`, so it can be read only on a dark
      // or strongly coloured surface.
      return colors.whiteText;
    default:
      // Reached by "default", by a missing variant, and by a string from untyped data that is no
      // variant. The last gets black without any warning.
      return colors.textV2;
  }
}

/**
 * Colour of a text, taken from `colors.texts`. Each variant gives the same value here as in
 * `useColor`, but through separate entries: the warning colour is written once as `warningAction`
 * and once as `texts.warning`. To change a variant for all texts, edit both entries, or texts
 * drawn by `VorplaTextV2`, which asks `useColor`, will differ from those coloured by this hook.
 */
export function useTextColor(variant?: ColorVariant): string {
  const { texts } = useAppTheme().colors;
  switch (variant) {
    case 'primary':
      return texts.primary;
    case 'secondary':
      // The names cross over here: the variant "secondary" takes `texts.links`, and the variant
      // "info" takes `texts.secondary`.
      return texts.links;
    case 'success':
      return texts.success;
    case 'warning':
      return texts.warning;
    case 'error':
      return texts.error;
    case 'info':
      return texts.secondary;
    case 'disabled':
      return texts.disabled;
    case 'contrast':
      return texts.white;
    default:
      return texts.main;
  }
}

/** Colour of a surface. "default" tints it; without a variant it is the plain card colour. */
export function useBackgroundColor(variant?: ColorVariant): string {
  // Surfaces have fewer colours of their own than texts: "primary", "info", "disabled" and
  // "contrast" have no case below and get the card colour.
  const { colors } = useAppTheme();
  switch (variant) {
    case 'default':
      // Half see-through greys would hide what lies below; this one has alpha 0x1A = 26, about
      // 10%, so the surface behind it shows and shapes the final shade.
      return colors.backgroundGrayTransparent;
    case 'secondary':
      return colors.actionTransparent;
    case 'success':
      return colors.successBackground;
    case 'warning':
      return colors.warningBackground;
    case 'error':
      // Takes `errorDarkBackground`, while "success" and "warning" take the entries that the alert
      // boxes use as well. Changing `errorBackground` therefore doesn't change this surface.
      return colors.errorDarkBackground;
    default:
      // Opaque white, so unlike the tint of "default" it covers what is behind it.
      return colors.card;
  }
}
