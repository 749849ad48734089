/*
 * Holds the chosen country of a picker screen and reports it to whoever opened the screen. The
 * route parameters supply the starting choice and are rewritten at each pick, so they stay in step
 * with the state.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { CountryCode } from '@/core/config/countryCode';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LOGIN_COUNTRY_SELECT_STEPS } from '@/analytics/catalogue/constants';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';

/** What both pickers do; they only look different. */
export function useCountryPicker() {
  const navigation = useStackNavigation<'CountryPicker'>();
  const {
    onPick,
    defaultCountry,
    countryList = Object.values(CountryCode),
    isOpen,
  } = useRouteParams<'CountryPicker'>();
  // An empty default falls back to the US as well, hence || and not ??.
  const [selected, setSelected] = useState(defaultCountry || CountryCode.US);

  // isOpen is set by the first pick, so a screen mounted anew after it isn't logged as another
  // launch.
  const logLaunch = useEffectEvent(() => {
    if (!isOpen) GAEventCatalog.Login.CountrySelect(LOGIN_COUNTRY_SELECT_STEPS.LAUNCHED);
  });
  useEffect(() => logLaunch(), []);

  return {
    countryList,
    selected,
    pick: (code: string) => {
      setSelected(code);
      // A country can bring another language, which draws every screen anew from its parameters.
      navigation.setParams({ defaultCountry: code, isOpen: true });
      onPick?.(code);
    },
    close: () => navigation.goBack(),
  };
}
