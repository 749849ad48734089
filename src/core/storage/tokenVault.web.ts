import { getItem, setItem } from '@/platform/storage';

/** The browser has no secure storage that outlives a tab: tokens lie with the other entries of this origin. */
export const readToken = getItem;
export const writeToken = setItem;

export async function forgetTokens(_keys: string[]): Promise<void> {
  // Removing the plain entries was all.
}
