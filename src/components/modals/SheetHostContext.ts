import { createContext, use, useEffect, useEffectEvent } from 'react';
import type { SharedValue } from 'react-native-reanimated';

import type { Remove } from '@/platform/remove';

/** What a sheet can ask of the modal host around it. */
export type SheetHost = {
  /** How far the sheet is pulled down, in points. */
  drag: SharedValue<number>;
  /** The sheet handles drags itself: the host leaves them alone until the answer is called. */
  claimDrag: () => Remove;
  close?: () => void;
  /** Something is being sent: nobody can leave until it is answered. */
  isHeld: boolean;
  hold: () => Remove;
};

export const SheetHostContext = createContext<SheetHost | undefined>(undefined);

/**
 * While this sends, the sheet or dialog around it stays: whoever left wouldn't learn what came of it, and might send it
 * again. Answers whether anything in the sheet is being sent: its buttons and links then take no presses. A loading button
 * holds the sheet by itself.
 */
export function useHoldSheet(isSending = false): boolean {
  const host = use(SheetHostContext);
  const hold = useEffectEvent(() => host?.hold());
  useEffect(() => (isSending ? hold() : undefined), [isSending]);
  return host?.isHeld ?? false;
}
