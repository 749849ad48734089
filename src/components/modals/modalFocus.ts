import type { View } from 'react-native';

/** Phones have no focus to give back. */
export const rememberFocus = () => () => {};

/** Nor do their modals hold on to it. */
export const releaseFocus = (_inModal: View | null) => () => {};
