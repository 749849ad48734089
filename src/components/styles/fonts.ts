/** On phones the faces are part of the build (see `app.config.ts`): there is nothing to fetch. */
export function registerFonts(): void {}

/** On phones a family is a single name. */
export const withSystemFace = (family: string): string => family;
