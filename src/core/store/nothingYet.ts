type Nothing = Record<string, never>;
const nothing: Nothing = {};

/** The reducer of a feature that the app doesn't have yet. */
export const nothingYet = (state: Nothing = nothing): Nothing => state;
