import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsFocused, useNavigation } from '@react-navigation/native';

import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { setNeedsResidencyAddress } from '@/features/shopper/auth/model/steps/oneTimePasswordSlice';
import { runAfterInteractions } from '@/platform/interactions';
import { selectIsHomeAddressNeeded } from '@/features/shopper/auth/model/steps/stepSelectors';

type Callbacks = { onSaved: () => void; onLeft: () => void };

/**
 * The one step that has no view in the sheet: its page opens in the sheet's place. Answers whether it is on. The
 * shopper's session and shop data are the step's own business.
 */
export function useHomeAddressStep({ onSaved, onLeft }: Callbacks): boolean {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isOn = useAppSelector(selectIsHomeAddressNeeded);
  const isPageOpen = useRef(false);

  const end = () => {
    isPageOpen.current = false;
    dispatch(setNeedsResidencyAddress(false));
  };
  const save = () => {
    end();
    // The sheet comes back first, and its end is what the shopper sees.
    runAfterInteractions(() => runAfterInteractions(onSaved));
  };
  const open = useEffectEvent(() =>
    runAfterInteractions(() =>
      navigation.navigate('HomeAddress', {
        gestureEnabled: false,
        onSuccess: save,
      }),
    ),
  );
  useEffect(() => (isOn ? open() : undefined), [isOn]);

  // Whoever comes back without an address has given up on the step.
  const isFocused = useIsFocused();
  const comeBack = useEffectEvent(() => {
    if (!isOn || !isPageOpen.current) return;
    end();
    onLeft();
  });
  useEffect(() => {
    if (isFocused) comeBack();
    else isPageOpen.current = true;
  }, [isFocused]);

  return isOn;
}
