import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Dialogs hear the phone's back button from the system. */
export function prepareBackButton(): void {}

/** Takes the back button while `isOn`, unless a dialog is open. */
export function useBackButton(isOn: boolean, press: () => void): void {
  const answer = useEffectEvent(press);
  useEffect(() => {
    if (!isOn) return undefined;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      answer();
      return true;
    });
    return () => listener.remove();
  }, [isOn]);
}
