import { defineAction, withPayload } from '@/core/utils/defineAction';

type LocaleRequest = {
  locale: string;
  /** The shopper has read that legal texts come in English. */
  consented?: boolean;
  isSystemLocale?: boolean;
  triggerRestart?: boolean;
};

/** Saves the app's language for the shopper on the back end. */
export const updateUserLocaleRequest = defineAction(
  'menu/updateUserLocaleRequest',
  withPayload<LocaleRequest>(),
);

/** The locale that the app applied. */
export const setAppStateLocale = defineAction('menu/setAppStateLocale', withPayload<string>());
