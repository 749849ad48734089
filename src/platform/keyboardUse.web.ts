import { UIManager } from 'react-native';
import { enableScreens } from 'react-native-screens';

const PRESSED_WITH_SPACE = ['checkbox', 'radio', 'switch', 'tab'];

/** The space bar presses what it presses in every form. The framework knows it for buttons only, and would scroll. */
function pressWithSpace(): void {
  document.addEventListener('keydown', (event) => {
    const { target } = event;
    if (event.key !== ' ' || !(target instanceof HTMLElement)) return;
    if (!PRESSED_WITH_SPACE.includes(target.getAttribute('role') ?? '')) return;
    event.preventDefault();
    if (!event.repeat && target.getAttribute('aria-disabled') !== 'true') target.click();
  });
}

/** A link without an address is none to the browser, and the framework leaves the Enter key on links to the browser. */
function followWithEnter(): void {
  // Below the document, where a key first counts as use of the screen that the link is on: see `page.web.ts`.
  document.body.addEventListener(
    'keydown',
    (event) => {
      const { target } = event;
      if (event.key !== 'Enter' || !(target instanceof HTMLElement)) return;
      if (!target.matches('[role=link]:not([href])')) return;
      event.preventDefault();
      if (!event.repeat) target.click();
    },
    // The framework lets nobody after it hear of the key.
    { capture: true },
  );
}

/**
 * A modal that closes hands the focus back through this call, which would take a plain button out of the tab order, and
 * a shopper out of the field of a framed page that they have gone on to.
 */
function keepTabStops(): void {
  const manager = UIManager as unknown as { focus(element: HTMLElement): void };
  const focusAnything = manager.focus;
  manager.focus = (element) => {
    if (document.activeElement instanceof HTMLIFrameElement) return;
    if (element.tabIndex >= 0) element.focus();
    else focusAnything(element);
  };
}

/** A dialog that another one covers loses its role, but would go on telling screen readers that it is all there is. */
function keepOneModal(): void {
  new MutationObserver((changes) => {
    for (const { target, oldValue } of changes) {
      const element = target as HTMLElement;
      if (element.getAttribute('role') === 'dialog') element.setAttribute('aria-modal', 'true');
      else if (oldValue === 'dialog') element.removeAttribute('aria-modal');
    }
  }).observe(document.body, { subtree: true, attributeFilter: ['role'], attributeOldValue: true });
}

/** Mends, for the whole app, what the framework gets wrong for whoever uses a keyboard or a screen reader. */
export function prepareKeyboardUse(): void {
  pressWithSpace();
  followWithEnter();
  keepTabStops();
  keepOneModal();
  // Else a tab that was left merely lies behind the one in front, and the Tab key wanders through it.
  enableScreens();
}
