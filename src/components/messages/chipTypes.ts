/*
 * Names the kinds of chip and gives each a text colour and, for most, a pill style. Three small
 * helpers build the looks, and `Chip` finds one by the kind's string value. The helpers and the
 * shadow stand above the table because it is filled while the module loads.
 */
import type { ViewStyle } from 'react-native';

import { ColorsV2 } from '../styles/colors';

/**
 * The values are the keys of `chipLooks` and are compared literally in `Chip`, so their spelling
 * has to change in all these places together.
 */
export const CHIP_TYPE = {
  CHIP_LABEL_PURPLE: 'chip_label_purple',
  CHIP_LABEL_PURPLE_OUTLINED: 'chip_label_purple_outlined',
  CHIP_LABEL_GREEN: 'chip_label_green',
  CHIP_LABEL_GREEN_OUTLINED: 'chip_label_green_outlined',
  CHIP_LABEL_RED: 'chip_label_red',
  CHIP_LABEL_RED_OUTLINED: 'chip_label_red_outlined',
  CHIP_LABEL_WARNING: 'chip_label_warning',
  CHIP_LABEL_WARNING_OUTLINED: 'chip_label_warning_outlined',
  CHIP_LABEL_SUCCESS: 'chip_label_success',
  FILTER_LABEL_PRIMARY: 'filter_label_primary_acton',
  FILTER_LABEL_SECONDARY: 'filter_label_secondary_acton',
  FILTER_LABEL_SECONDARY_GRAYTEXT: 'filter_label_secondary_grayText',
  FILTER_LABEL_SECONDARY_PURPLETEXT: 'filter_label_secondary_purpleText',
  FILTER_LABEL_SECONDARY_REDTEXT: 'filter_label_secondary_redText',
  FILTER_LABEL_PREMIUM: 'filter_label_premium',
  FILTER_LABEL_GRADIENT: 'filter_label_gradient',
} as const;

/**
 * Derived from the values above: a new kind without an entry in `chipLooks` is a type error.
 */
export type ChipType = (typeof CHIP_TYPE)[keyof typeof CHIP_TYPE];

/**
 * `elevation` is for Android, the other values are for iOS. Also used by `Chip` for the premium
 * gradient.
 */
export const chipShadow: ViewStyle = {
  shadowColor: ColorsV2.black,
  shadowOpacity: 0.1,
  shadowOffset: { width: 0, height: 2 },
  shadowRadius: 5,
  elevation: 1,
};

/**
 * Without a `pill` the look sets just the text colour.
 */
type ChipLook = { text: string; pill?: ViewStyle };

const flat = (backgroundColor: string, text: string): ChipLook => ({ text, pill: { backgroundColor } });
/**
 * One colour serves both text and border. The outlined warning therefore has `warningIcon100` for
 * its text too, where the flat one has `warningCopy100`.
 */
const outlined = (backgroundColor: string, text: string): ChipLook => ({
  text,
  pill: { backgroundColor, borderColor: text, borderWidth: 1 },
});
const raised = (text: string): ChipLook => ({
  text,
  pill: { backgroundColor: ColorsV2.white100, ...chipShadow },
});

/** The two gradient kinds have their fill from the theme. */
export const chipLooks: Record<ChipType, ChipLook> = {
  chip_label_purple: flat(ColorsV2.violetTransparent5, ColorsV2.violet100),
  chip_label_purple_outlined: outlined(ColorsV2.violetTransparent5, ColorsV2.violet100),
  chip_label_green: flat(ColorsV2.greenTransparent10, ColorsV2.darkGreen100),
  chip_label_green_outlined: outlined(ColorsV2.greenTransparent10, ColorsV2.darkGreen100),
  chip_label_red: flat(ColorsV2.redTransparent8, ColorsV2.red100),
  chip_label_red_outlined: outlined(ColorsV2.redTransparent8, ColorsV2.red100),
  chip_label_warning: flat(ColorsV2.warningBackGround100, ColorsV2.warningCopy100),
  chip_label_warning_outlined: outlined(ColorsV2.warningBackGround100, ColorsV2.warningIcon100),
  chip_label_success: flat(ColorsV2.successBackGround100, ColorsV2.successCopy100),
  filter_label_primary_acton: flat(ColorsV2.violet100, ColorsV2.white100),
  filter_label_secondary_acton: flat(ColorsV2.background100, ColorsV2.darkGray100),
  filter_label_secondary_grayText: raised(ColorsV2.darkGray),
  filter_label_secondary_purpleText: raised(ColorsV2.violet100),
  filter_label_secondary_redText: raised(ColorsV2.red100),
  filter_label_premium: { text: ColorsV2.darkPurple100 },
  filter_label_gradient: { text: ColorsV2.white100 },
};
