export const DEFAULT_ICON = 'Classic';

/** A browser has no home screen. */
export const changeIcon = async (_name?: string): Promise<void> => {};
