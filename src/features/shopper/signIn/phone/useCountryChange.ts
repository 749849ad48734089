import { LOGIN_COUNTRY_SELECT_STEPS } from '@/analytics/catalogue/constants';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { setUserCountry } from '@/core/i18n/appStateReducer';
import { setDefaultCountry } from '@/core/storage/appStorage';
import { useAppDispatch } from '@/core/store/hooks';
import { captureException } from '@/platform/crashReporting';

/** Chooses the country that the app runs for, now and at the next start. */
export function useCountryChange() {
  const dispatch = useAppDispatch();
  return (country: string) => {
    GAEventCatalog.Login.CountrySelect(LOGIN_COUNTRY_SELECT_STEPS.CHANGED);
    // Stored first: another language draws the screen anew, and it then reads what is stored.
    setDefaultCountry(country)
      .catch(captureException)
      .finally(() => dispatch(setUserCountry(country)));
  };
}
