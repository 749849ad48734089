import { ColorsV2 } from '../styles/colors';

/** The colours of every illustration: one ink for all outlines, few fills. */
export const Palette = {
  ink: ColorsV2.darkPurple100,
  violet: ColorsV2.violet100,
  lavender: ColorsV2.lilacDarkHightlight,
  mist: ColorsV2.lilac100,
  pink: ColorsV2.azalea100,
  orange: ColorsV2.tangerine100,
  apricot: ColorsV2.lightGold,
  green: ColorsV2.green100,
  mint: ColorsV2.seafoam100,
  red: ColorsV2.watermelon100,
  rose: ColorsV2.lightRed2,
  white: ColorsV2.white100,
};
