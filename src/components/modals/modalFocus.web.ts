import type { View } from 'react-native';

/** Call before a modal is drawn, and the answer once it is gone: whoever opened it has the focus again. */
export function rememberFocus(): () => void {
  const opener = document.activeElement;
  return () => {
    // The modal does so itself, unless a field in it took the focus as it was drawn.
    if (document.activeElement === document.body && opener instanceof HTMLElement)
      opener.focus({ preventScroll: true });
  };
}

/**
 * A modal pulls the focus back in for as long as it is drawn, also from a field of the screen that it has led to.
 * Call this when it begins to leave, and the answer if it stays after all.
 */
export function releaseFocus(inModal: View | null): () => void {
  const trap = inModal instanceof Element ? inModal.closest('[aria-modal]')?.parentElement : undefined;
  trap?.toggleAttribute('inert', true);
  return () => trap?.toggleAttribute('inert', false);
}
