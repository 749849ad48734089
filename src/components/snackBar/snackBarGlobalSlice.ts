import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { SnackBarAction } from './SnackBar';

/** What the bar over every screen is told. Callbacks and elements are kept as they are; nothing of it is persisted. */
type GlobalSnackBarProps = {
  text?: string;
  action?: SnackBarAction;
  lightMode?: boolean;
  /** Milliseconds. */
  duration?: number;
  onDismiss?: () => void;
  /** Callers place the bar with `bottom`. */
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Drawn in place of the text. */
  children?: ReactNode;
  fsClass?: string;
};

type GlobalSnackBarState = { visible: boolean; props: GlobalSnackBarProps };

const initialProps: GlobalSnackBarProps = { text: '', lightMode: false, duration: 2000, fsClass: '' };
const initialState: GlobalSnackBarState = { visible: false, props: initialProps };

export const snackBarGlobalSlice = createSlice({
  name: 'snackBarGlobal',
  initialState,
  reducers: {
    // Answers a new state: drafts of elements and styles would be neither typed nor frozen soundly.
    setGlobalSnackBar: (_state, { payload }: PayloadAction<GlobalSnackBarProps>): GlobalSnackBarState => ({
      visible: true,
      props: payload,
    }),
    resetGlobalSnackBar: (): GlobalSnackBarState => initialState,
  },
});

export const { setGlobalSnackBar, resetGlobalSnackBar } = snackBarGlobalSlice.actions;
