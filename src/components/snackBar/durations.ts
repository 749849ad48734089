/** How long a snack bar stays when nothing else is said: long enough to read two lines. */
export const DURATION_SHORT = 4000;
