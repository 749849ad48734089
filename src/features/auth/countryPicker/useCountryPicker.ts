import { useEffect, useState } from 'react';
import { useNavigation, useRoute } from '@react-navigation/native';
import { CountryCode } from '@/core/config/countryCode';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LOGIN_COUNTRY_SELECT_STEPS } from '@/analytics/catalogue/constants';

export type CountryPickerParams = {
  /** Called on every pick. The picker itself changes nothing. */
  onPick: (code: string) => void;
  defaultCountry?: string;
  countryList?: string[];
};

/** What both pickers do; they only look different. */
export function useCountryPicker() {
  const navigation = useNavigation();
  const {
    onPick,
    defaultCountry,
    countryList = Object.values(CountryCode),
  } = (useRoute().params ?? {}) as Partial<CountryPickerParams>;
  const [selected, setSelected] = useState(defaultCountry || CountryCode.US);

  useEffect(() => GAEventCatalog.Login.CountrySelect(LOGIN_COUNTRY_SELECT_STEPS.LAUNCHED), []);

  return {
    countryList,
    selected,
    pick: (code: string) => {
      setSelected(code);
      // A country can bring another language, which draws every screen anew from its parameters.
      navigation.setParams({ defaultCountry: code } as never);
      onPick?.(code);
    },
    close: () => navigation.goBack(),
  };
}
