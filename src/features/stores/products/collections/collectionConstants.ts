/** A collection's banner. */
export const CARD_WITH_DEFAULT = 160;
export const CARD_HEIGHT_DEFAULT = 211;
