/** A browser knows "selected" of tabs and options only. */
export function markChosen(role: 'button' | 'menuitem', isChosen: boolean): object {
  return { [role === 'button' ? 'aria-pressed' : 'aria-current']: isChosen };
}
