import { Keyboard, Platform } from 'react-native';
import type { Remove } from './remove';

/** iOS tells before the keyboard moves, Android after it did; a browser tells nothing. */
const [showEvent, hideEvent] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

export function onKeyboard(callbacks: { shown?(height: number): void; hidden?(): void }): Remove {
  const subscriptions = [
    Keyboard.addListener(showEvent, (event) => callbacks.shown?.(event.endCoordinates.height)),
    Keyboard.addListener(hideEvent, () => callbacks.hidden?.()),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}

export function dismissKeyboard(): void {
  Keyboard.dismiss();
}

/**
 * For lists beside a search field. A browser takes every scroll for a drag, also the last of a flick: that would take the
 * focus from a field in a sheet which the shopper has opened meanwhile.
 */
export const dismissedByDrag = Platform.OS === 'web' ? 'none' : 'on-drag';
