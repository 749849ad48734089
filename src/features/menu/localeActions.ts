import { createAction } from '@reduxjs/toolkit';

type LocaleRequest = {
  locale: string;
  /** The shopper has read that legal texts come in English. */
  consented?: boolean;
  isSystemLocale?: boolean;
  triggerRestart?: boolean;
};

/** Saves the app's language for the shopper on the back end. */
export const updateUserLocaleRequest = createAction<LocaleRequest>('menu/updateUserLocaleRequest');

/** The locale that the app applied. */
export const setAppStateLocale = createAction<string>('menu/setAppStateLocale');
