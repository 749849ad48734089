/** Sample copy of the stories, by length. */
export const fillerSentence = 'Lorem ipsum dolor sit amet, consectetur.';
export const shortFiller = 'Lorem ipsum dolor sit amet, consectetur adipiscing elit.';
/**
 * Begins with shortFiller, so a change there changes this text too.
 */
export const fillerParagraph = `${shortFiller} Sed do eiusmod tempor incididunt ut labore magna.`;
/**
 * Stops mid-sentence, without a full stop.
 */
export const fillerClause =
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt';
