import { createContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

import type { Remove } from '@/platform/remove';

/** What a sheet can ask of the modal host around it. */
export type SheetHost = {
  /** How far the sheet is pulled down, in points. */
  drag: SharedValue<number>;
  /** The sheet handles drags itself: the host leaves them alone until the answer is called. */
  claimDrag: () => Remove;
  close?: () => void;
};

export const SheetHostContext = createContext<SheetHost | undefined>(undefined);
