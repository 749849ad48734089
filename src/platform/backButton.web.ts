import { useEffect, useEffectEvent } from 'react';

type Step = Event & { navigationType: string; userInitiated: boolean; destination: { index: number } };
type Steps = EventTarget & { currentEntry: { index: number } | null };

const answers: (() => void)[] = [];

/** A dialog does what it does for Escape, which may be nothing. */
const closeDialog = () => document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));

/**
 * The browser's back button closes what lies over the page, as it does on phones. The page goes back all the
 * same in browsers without the Navigation API, and when the shopper has pressed nothing since the last step
 * back, as browsers then don't let a page cancel it.
 */
export function prepareBackButton(): void {
  const steps = (globalThis as { navigation?: Steps }).navigation;
  steps?.addEventListener('navigate', (event) => {
    const { navigationType, userInitiated, cancelable, destination } = event as Step;
    const isBack = navigationType === 'traverse' && destination.index < (steps.currentEntry?.index ?? 0);
    if (!isBack || !userInitiated || !cancelable) return;
    const answer = document.querySelector('[aria-modal]') ? closeDialog : answers.at(-1);
    if (!answer) return;
    event.preventDefault();
    answer();
  });
}

/** Takes the back button while `isOn`, unless a dialog is open. */
export function useBackButton(isOn: boolean, press: () => void): void {
  const latest = useEffectEvent(press);
  useEffect(() => {
    if (!isOn) return undefined;
    const answer = () => latest();
    answers.push(answer);
    return () => void answers.splice(answers.indexOf(answer), 1);
  }, [isOn]);
}
