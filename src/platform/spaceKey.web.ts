const PRESSED_WITH_SPACE = ['checkbox', 'radio', 'switch', 'tab'];

/** The space bar presses what it presses in every form. The framework knows it for buttons only, and would scroll. */
export function pressWithSpace(): void {
  document.addEventListener('keydown', (event) => {
    const { target } = event;
    if (event.key !== ' ' || !(target instanceof HTMLElement)) return;
    if (!PRESSED_WITH_SPACE.includes(target.getAttribute('role') ?? '')) return;
    event.preventDefault();
    if (!event.repeat && target.getAttribute('aria-disabled') !== 'true') target.click();
  });
}
