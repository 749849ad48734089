import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { restartApp } from '@/platform/app';
import { captureException } from '@/platform/crashReporting';
import { getLocales } from '@/platform/device';
import { CountryCode } from '@/core/config/countryCode';
import { useIsUSSpanishEnabled } from '@/core/flags/featureFlags';
import { updateLocaleManually } from '@/core/i18n/applyLocale';
import { getSeenSpanishDisclaimer } from '@/core/storage/appStorage';
import { selectUserCountry, useAppSelector } from '@/core/store/hooks';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';

type Dialog = ComponentType<{ systemLocale: boolean; closeModal: () => void }>;

/** English comes first: another language draws every screen anew, and would take an open dialog away. */
async function prepareDialog(): Promise<{ Dialog?: Dialog }> {
  if (await getSeenSpanishDisclaimer()) return {};
  await updateLocaleManually(CountryCode.US, 'en-US', false);
  return { Dialog: (await import('./SpanishDisclaimerModal')).SpanishDisclaimerModal };
}

/**
 * Offers Spanish once to a shopper whose phone is in Spanish, but who isn't cleared for it. Other dialogs wait while
 * `isPending`: the app starts anew after this one.
 */
export function useSpanishDisclaimerOnLogin(): { isPending: boolean; disclaimer: ReactNode } {
  const [isPhoneSpanish] = useState(() => getLocales()[0]?.languageCode === 'es');
  const isWanted = useIsUSSpanishEnabled() && isPhoneSpanish;
  const isDue = useAppSelector((state) => {
    const profile = selectProfile(state);
    const isInUS = selectUserCountry(state) === CountryCode.US;
    return isWanted && isInUS && !!profile && !profile.is_eligible_for_es_locale;
  });
  const [prepared, setPrepared] = useState<{ Dialog?: Dialog }>();
  useEffect(() => {
    if (!isDue) return;
    prepareDialog().then(setPrepared, (error: unknown) => {
      captureException(error);
      setPrepared({});
    });
  }, [isDue]);
  const Disclaimer = prepared?.Dialog;
  return {
    isPending: isDue && (!prepared || !!Disclaimer),
    disclaimer: isDue && Disclaimer ? <Disclaimer systemLocale closeModal={restartApp} /> : null,
  };
}
