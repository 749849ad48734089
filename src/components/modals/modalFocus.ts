import type { View } from 'react-native';

/** Phones have no focus to give back. */
export const rememberFocus = () => () => {};

/** Nor do their modals hold on to it. */
export const releaseFocus = (_inModal: View | null) => () => {};

/** Their screen readers find what a modal newly shows by themselves. */
export const keepFocus = (_inModal: View | null) => () => {};
