import type { View } from 'react-native';

const CONTROLS = 'a[href], button, input, textarea, select, [tabindex="0"]';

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

/**
 * An open modal changes what it shows, and the focused control may go with it. The first one of what comes then takes the
 * focus, as on opening. Who has only left a field keeps to where they are.
 */
export function keepFocus(inModal: View | null): () => void {
  if (!(inModal instanceof HTMLElement)) return () => {};
  let focused = document.activeElement;
  const follow = () => {
    focused = document.activeElement;
  };
  const observer = new MutationObserver(() => {
    if (focused?.isConnected !== false || document.activeElement !== document.body) return;
    Array.from(inModal.querySelectorAll<HTMLElement>(CONTROLS)).some((control) => {
      control.focus();
      return document.activeElement === control;
    });
  });
  inModal.addEventListener('focusin', follow);
  observer.observe(inModal, { childList: true, subtree: true });
  return () => {
    inModal.removeEventListener('focusin', follow);
    observer.disconnect();
  };
}
