import { useEffect, useState } from 'react';
import { hideBootSplash } from '@/platform/app';
import { captureException } from '@/platform/crashReporting';
import { ConfigMap } from '@/core/config/configMap';
import { setAppLocale, setLocale } from '@/core/i18n/applyLocale';
import { useAppSelector } from '@/core/store/hooks';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { chooseCountry, DECIDE, decideCountry } from './decideCountry';
import { DecisionScreen } from './DecisionScreen';

/** The language is settled with the country: one that changed later would draw the whole app a second time. */
async function apply(country: string, setChosenCountry: (country: string) => void): Promise<void> {
  try {
    await ConfigMap.setCurrent(country.toUpperCase());
    await (country === DECIDE ? setAppLocale() : setLocale(country.toUpperCase(), false));
  } catch (error) {
    captureException(error);
  }
  setChosenCountry(country);
}

/** Everything regional hangs on the country, so it is settled before the app is drawn. */
export function DecisionScreenContainer() {
  const [chosenCountry, setChosenCountry] = useState<string>();
  const statusBarColor = useAppSelector((state) => state.storeDirectorySlice.statusBarColor);
  const isSafeAreaEnabled = useAppSelector((state) => state.storeDirectorySlice.isSafeAreaEnabled);

  useEffect(() => {
    decideCountry()
      .then((country) => apply(country, setChosenCountry))
      .finally(hideBootSplash);
  }, []);

  return (
    <StyledSafeArea
      backgroundColor={statusBarColor}
      edges={isSafeAreaEnabled ? ['top', 'left', 'right'] : ['left', 'right']}
    >
      {chosenCountry !== undefined && (
        <DecisionScreen
          chosenCountry={chosenCountry}
          setChosenCountry={(country) => {
            chooseCountry(country);
            apply(country, setChosenCountry);
          }}
        />
      )}
    </StyledSafeArea>
  );
}
