import { startTransition, useEffect, useState } from 'react';
import { hideBootSplash } from '@/platform/app';
import { useAppSelector } from '@/core/store/hooks';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { AppFrame } from '@/components/page/AppFrame';
import { applyCountry } from './applyCountry';
import { chooseCountry, decideCountry } from './decideCountry';
import { DecisionScreen } from './DecisionScreen';

/** Everything regional hangs on the country, so it is settled before the app is drawn. */
export function DecisionScreenContainer() {
  const [chosenCountry, setChosenCountry] = useState<string>();
  const statusBarColor = useAppSelector((state) => state.storeDirectorySlice.statusBarColor);
  const isSafeAreaEnabled = useAppSelector((state) => state.storeDirectorySlice.isSafeAreaEnabled);

  useEffect(() => {
    decideCountry()
      .then((country) =>
        // Drawing the app for the first time takes a while: presses go first.
        applyCountry(country).then(() => startTransition(() => setChosenCountry(country))),
      )
      .finally(hideBootSplash);
  }, []);

  return (
    <AppFrame>
      <StyledSafeArea
        backgroundColor={statusBarColor}
        edges={isSafeAreaEnabled ? ['top', 'left', 'right'] : ['left', 'right']}
      >
        {chosenCountry !== undefined && (
          <DecisionScreen
            chosenCountry={chosenCountry}
            setChosenCountry={(country) => {
              chooseCountry(country);
              applyCountry(country).then(() => setChosenCountry(country));
            }}
          />
        )}
      </StyledSafeArea>
    </AppFrame>
  );
}
