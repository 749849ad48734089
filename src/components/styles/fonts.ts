/** On phones the faces are part of the build (see `app.config.ts`): there is nothing to fetch. */
export function registerFonts(): void {}
