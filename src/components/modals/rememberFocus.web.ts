/** Call before a modal is drawn, and the answer once it is gone: whoever opened it has the focus again. */
export function rememberFocus(): () => void {
  const opener = document.activeElement;
  return () => {
    // The modal does so itself, unless a field in it took the focus as it was drawn.
    if (document.activeElement === document.body && opener instanceof HTMLElement)
      opener.focus({ preventScroll: true });
  };
}
