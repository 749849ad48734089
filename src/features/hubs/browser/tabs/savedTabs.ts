import { storedText } from '@/core/storage/storedText';

/** The shopper's open pages, for the next visit. */
export const [getSavedTabs, setSavedTabs] = storedText('browser_tabs');
