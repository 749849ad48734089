/** Props that tell a screen reader which of several buttons or menu items is the chosen one. */
export function markChosen(_role: 'button' | 'menuitem', isChosen: boolean): object {
  return { 'aria-selected': isChosen };
}
