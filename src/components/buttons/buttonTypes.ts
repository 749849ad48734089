/*
 * Turns a button type such as "outlined_red" into fill, border and content colours. The part
 * before the underscore picks a case of the switch and the part after it a key of the hue table,
 * so the type strings, the hue keys and the cases must change together.
 */
import { ColorsV2 } from '../styles/colors';

export const BUTTON_TYPE = {
  CONTAINED_DARKPURPLE: 'contained_darkPurple',
  CONTAINED_RED: 'contained_red',
  CONTAINED_VIOLET: 'contained_violet',
  CONTAINED_WHITE: 'contained_white',
  CONTAINED_GREEN: 'contained_green',
  OUTLINED_DARKPURPLE: 'outlined_darkPurple',
  OUTLINED_RED: 'outlined_red',
  OUTLINED_VIOLET: 'outlined_violet',
  OUTLINED_WHITE: 'outlined_white',
  OUTLINED_GREEN: 'outlined_green',
  FLAT_DARKPURPLE: 'flat_darkPurple',
  FLAT_RED: 'flat_red',
  FLAT_VIOLET: 'flat_violet',
  FLAT_WHITE: 'flat_white',
  FLAT_GREEN: 'flat_green',
} as const;

export type ButtonType = (typeof BUTTON_TYPE)[keyof typeof BUTTON_TYPE];
export type ButtonSize = 'small' | 'medium' | 'large';

type Look = { fill?: string; border?: string; content?: string };

const hues = {
  darkPurple: ColorsV2.darkPurple100,
  red: ColorsV2.red100,
  violet: ColorsV2.violet100,
  white: ColorsV2.white100,
  green: ColorsV2.green100,
} as const;

/** Fill, border and content colour of a button. A type outside the table has none of them. */
export function buttonLook(type: ButtonType | undefined, disabled: boolean, card: string): Look {
  // An undefined type becomes "", which splits into one empty piece, so `hue` can be undefined in
  // spite of the cast.
  const [style, hue] = (type ?? '').split('_') as [string, keyof typeof hues];
  const color = hues[hue];
  const content = disabled ? ColorsV2.darkGray : color;
  // Without a known hue the content is dark gray when disabled and otherwise undefined.
  if (!color) return { content };
  switch (style) {
    case 'contained':
      if (disabled) return { fill: ColorsV2.lightGray100, content };
      // White content would vanish on a white fill, so "contained_white" takes dark purple
      // content.
      return { fill: color, border: color, content: hue === 'white' ? hues.darkPurple : hues.white };
    case 'outlined':
      if (disabled) return { border: ColorsV2.lightGray100, content };
      return { fill: hue === 'darkPurple' ? card : undefined, border: color, content };
    case 'flat':
      return { content };
    default:
      return { content: disabled ? content : undefined };
  }
}
