import { useFocusEffect } from '@react-navigation/native';
import type { Dispatch } from '@reduxjs/toolkit';
import { defineAction, withPayload } from '../utils/defineAction';
import type { RootState } from './rootReducer';

export const setStatusBarColor = defineAction(
  'storeDirectorySlice/setStatusBarColor',
  withPayload<{ color?: string }>(),
);
export const setSafeAreaEnabled = defineAction(
  'storeDirectorySlice/setSafeAreaEnabled',
  withPayload<{ enabled: boolean }>(),
);

export const selectStatusBarColor = (state: RootState) => state.storeDirectorySlice.statusBarColor;
export const selectIsSafeAreaEnabled = (state: RootState) => state.storeDirectorySlice.isSafeAreaEnabled;

/** While the screen is focused, the root safe area has its colour, if it has one. Then `colorAfter` or the theme's. */
export function useSetStatusBarColor(
  color: string | undefined,
  delay: number,
  dispatch: Dispatch,
  colorAfter?: string,
): void {
  useFocusEffect(() => {
    if (!color) return undefined;
    const timer = setTimeout(() => dispatch(setStatusBarColor({ color })), delay);
    return () => {
      clearTimeout(timer);
      dispatch(setStatusBarColor({ color: colorAfter }));
    };
  });
}

/** While the screen is focused, it draws up to the top edge. */
export function useDisableSafeArea(dispatch: Dispatch): void {
  useFocusEffect(() => {
    dispatch(setSafeAreaEnabled({ enabled: false }));
    return () => {
      dispatch(setSafeAreaEnabled({ enabled: true }));
    };
  });
}
