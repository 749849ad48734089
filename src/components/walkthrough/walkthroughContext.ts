/*
 * Defines what the walkthrough's provider offers to its steps and to the components that steer it.
 * Without a provider the context is null: `useWalkthrough` throws then, while code that reads the
 * context directly has to cope with null.
 */
import { createContext, use, type RefObject } from 'react';
import type { View } from 'react-native';

export type WalkthroughStepInfo = { name: string; order: number; text: string };
export type RegisteredStep = WalkthroughStepInfo & { target: RefObject<View | null> };

export type Walkthrough = {
  currentStep?: WalkthroughStepInfo;
  isFirstStep: boolean;
  isLastStep: boolean;
  /** Does nothing while no step is on screen. */
  start: () => void;
  stop: () => void;
  goToNext: () => void;
  goToPrev: () => void;
  /**
   * Returns the function that takes the step out again, fit to be an effect's cleanup.
   */
  register: (step: RegisteredStep) => () => void;
};

export const WalkthroughContext = createContext<Walkthrough | null>(null);

export function useWalkthrough(): Walkthrough {
  const walkthrough = use(WalkthroughContext);
  if (!walkthrough) throw new Error('A walkthrough needs its provider');
  return walkthrough;
}
