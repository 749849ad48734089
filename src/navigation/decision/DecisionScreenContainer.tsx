import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import type { Store } from '@reduxjs/toolkit';
import { hideBootSplash } from '@/platform/app';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectIsSafeAreaEnabled, selectStatusBarColor } from '@/core/store/statusBar';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { AppFrame } from '@/components/page/AppFrame';
import { useBehindFrontDoor } from '../frontDoor/useBehindFrontDoor';
import { beginStart } from '../root/beginStart';
import { applyCountry } from './applyCountry';
import { chooseCountry, DECIDE, decideCountry } from './decideCountry';
import { DecisionScreen } from './DecisionScreen';

async function startIn(store: Store<RootState>, country: string): Promise<string> {
  await applyCountry(country);
  if (country !== DECIDE) await beginStart(store, country);
  return country;
}

/** Everything regional hangs on the country, so it is settled before the app is drawn. */
export function DecisionScreenContainer() {
  const store = useStore<RootState>();
  const [settledCountry, setChosenCountry] = useState<string>();
  const chosenCountry = useBehindFrontDoor(settledCountry);
  const statusBarColor = useAppSelector(selectStatusBarColor);
  const isSafeAreaEnabled = useAppSelector(selectIsSafeAreaEnabled);

  useEffect(() => {
    decideCountry()
      .then((country) => startIn(store, country))
      .then(setChosenCountry)
      .finally(hideBootSplash);
  }, [store]);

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
              // The choice goes at once: a second press would start the app a second time.
              setChosenCountry(undefined);
              startIn(store, country).then(setChosenCountry);
            }}
          />
        )}
      </StyledSafeArea>
    </AppFrame>
  );
}
