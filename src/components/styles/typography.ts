/*
 * Holds the font families and the type scale. `Typography` has the raw sizes, and
 * `dynamicTypeStyles` gives a chosen part of them the names that widgets use. `VorplaTextV2` looks
 * a name up there and lays the entry over its own colour, face and weight. The names don't match
 * one to one: "LargeTitle" stands for `headline1` at 36 points, not for `largeTitle` at 34, so
 * look in the map before changing a size.
 */
import { StyleSheet } from 'react-native';
import { withSystemFace } from './fonts';

/**
 * Families that texts may name. `SatoshiVariable` is the app's text face. Faces are registered in
 * `fonts.web.ts` for the browser and in `app.config.ts` for phones. `fontWeight` works with the system's face
 * and with Figtree; each family of Comfortaa and Open Sans is a single weight.
 */
export const FontFamily = {
  Thin: 'System',
  Regular: 'System',
  SemiBold: 'System',
  Bold: 'System',
  ComfortaaLight: withSystemFace('Comfortaa-Light'),
  ComfortaaRegular: withSystemFace('Comfortaa-Regular'),
  ComfortaaMedium: withSystemFace('Comfortaa-Medium'),
  ComfortaaSemiBold: withSystemFace('Comfortaa-SemiBold'),
  ComfortaaBold: withSystemFace('Comfortaa-Bold'),
  OpenSansRegular: withSystemFace('OpenSans-Regular'),
  ProximaNovaARegular: withSystemFace('Figtree'),
  SatoshiVariable: withSystemFace('Figtree'),
};

/**
 * Entries set size, line height, spacing and sometimes weight, but no family or colour.
 * `VorplaTextV2` spreads an entry after its colour and face, so a `fontFamily` or `color` added
 * here would override what the caller asked for. Each entry that `dynamicTypeStyles` uses has a
 * `fontWeight`; without one the text would get the 500 that `VorplaTextV2` starts from.
 */
export const Typography = StyleSheet.create({
  largeTitle: { fontSize: 34, lineHeight: 41, letterSpacing: 0.38 },
  largeTitle2: { fontSize: 32, lineHeight: 34, letterSpacing: 0.36 },
  title1: { fontSize: 28, lineHeight: 34, letterSpacing: 0.36 },
  title2: { fontSize: 22, lineHeight: 28, letterSpacing: 0.34 },
  title3: { fontSize: 20, lineHeight: 25, letterSpacing: 0.36 },
  headline: { fontSize: 17, lineHeight: 22, letterSpacing: -0.43, fontWeight: '500' },
  body: { fontSize: 17, lineHeight: 22, letterSpacing: -0.43 },
  callout: { fontSize: 16, lineHeight: 21, letterSpacing: -0.31 },
  subHead: { fontSize: 15, lineHeight: 20, letterSpacing: -0.23 },
  footnote: { fontSize: 13, lineHeight: 18, letterSpacing: -0.08, fontWeight: '500' },
  caption1V1: { fontSize: 12, lineHeight: 16 },
  caption2V1: { fontSize: 11, lineHeight: 13, letterSpacing: -0.06 },
  navigation: { fontSize: 9, lineHeight: 10 },
  mainTitle: { fontSize: 40, lineHeight: 48 },
  headline1: { fontSize: 36, lineHeight: 45, fontWeight: '700' },
  headline2: { fontSize: 26, lineHeight: 35, fontWeight: '700' },
  headline3: { fontSize: 21, lineHeight: 28, letterSpacing: 0.1, fontWeight: '700' },
  headline4: { fontSize: 19, lineHeight: 26, letterSpacing: 0.1, fontWeight: '700' },
  headline5: { fontSize: 17, lineHeight: 23, letterSpacing: 0.1, fontWeight: '700' },
  formLabel: { fontSize: 17, lineHeight: 23, letterSpacing: 0.2, fontWeight: '700' },
  introTitle: { fontSize: 40, lineHeight: 48, letterSpacing: 0.2, fontWeight: '500' },
  subTitle1: { fontSize: 17, lineHeight: 23, letterSpacing: 0.2, fontWeight: '500' },
  subTitle2: { fontSize: 15, lineHeight: 21, letterSpacing: 0.15, fontWeight: '500' },
  emphasisPageCopy: { fontSize: 17, lineHeight: 23, letterSpacing: 0.2, fontWeight: '500' },
  bodyContent: { fontSize: 15, lineHeight: 21, letterSpacing: 0.15, fontWeight: '400' },
  caption1: { fontSize: 13, lineHeight: 17, letterSpacing: 0.4, fontWeight: '400' },
  caption2: { fontSize: 11, lineHeight: 17, letterSpacing: 0.4, fontWeight: '400' },
  overline: { fontSize: 11, lineHeight: 17, letterSpacing: 0.4, fontWeight: '400' },
});

/** What `VorplaTextV2` may be told as `dynamicType`, and the style that each name stands for. */
export const dynamicTypeStyles = {
  LargeTitle: Typography.headline1,
  LargeTitle2: Typography.headline1,
  Title1: Typography.headline2,
  Title2: Typography.headline3,
  Title3: Typography.headline4,
  Headline: Typography.headline5,
  Body: Typography.bodyContent,
  Callout: Typography.subTitle1,
  Subhead: Typography.subTitle2,
  Footnote: Typography.footnote,
  Caption1: Typography.caption1,
  Caption2: Typography.caption2,
  Navigation: Typography.overline,
  IntroTitle: Typography.introTitle,
} as const;

/**
 * Follows the keys of the map, so a new entry there is a new allowed name. `CenteredText` treats a
 * name that contains "Title" as a heading, so the spelling of a key has an effect.
 */
export type DynamicType = keyof typeof dynamicTypeStyles;
/**
 * `VorplaTextV2` turns these into 400, 500 and 700; they beat the weight in the scale's entry.
 */
export type FontWeightName = 'normal' | 'medium' | 'bold';
