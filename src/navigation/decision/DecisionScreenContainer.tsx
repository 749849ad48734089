import { useEffect, useState } from 'react';
import { hideBootSplash } from '@/platform/app';
import { ConfigMap } from '@/core/config/configMap';
import { useAppSelector } from '@/core/store/hooks';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { chooseCountry, decideCountry } from './decideCountry';
import { DecisionScreen } from './DecisionScreen';

function apply(country: string, setChosenCountry: (country: string) => void): void {
  ConfigMap.setCurrent(country.toUpperCase());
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
