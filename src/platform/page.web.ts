import type { ScreenFollower, ShownScreen } from './page';

const APP_NAME = 'Vorpla';
const DIALOG = '[aria-modal]';
const CONTROL = 'button, a, [tabindex="0"]';

/** Screen readers choose their voice by it, and the browser whether to offer a translation. */
export function setPageLanguage(locale: string): void {
  document.documentElement.lang = locale;
}

const isShown = (element: Element) =>
  element.getClientRects().length > 0 && !element.closest('[aria-hidden="true"]');

function firstShown(selector: string, fits: (element: HTMLElement) => boolean = () => true) {
  return Array.from(document.querySelectorAll<HTMLElement>(`#root ${selector}`)).find(
    (element) => isShown(element) && !!element.textContent?.trim() && fits(element),
  );
}

const firstHeading = () => firstShown('[role="heading"]');

/** Never a control: a second press of the Enter key would set it off. */
function focusStartOfScreen(): HTMLElement | undefined {
  const start = firstHeading() ?? firstShown('[dir]', (text) => !text.closest(CONTROL));
  if (!start) return undefined;
  start.tabIndex = -1;
  start.style.outline = 'none';
  start.focus({ preventScroll: true });
  return start;
}

/**
 * Does for each screen what a browser does for each page. The tab is named after it: by its title, else by its first
 * heading. The focus goes to its start, or on the way back to the control by which it was left, unless a field or a
 * dialog has taken it. A screen's code and data come late, so the page is watched until the shopper does something.
 */
export function followScreens(): ScreenFollower {
  const leftBy = new Map<string, WeakRef<HTMLElement>>();
  /** What was used last on the screens that were left since the last paint. */
  const justLeft = new Map<string, HTMLElement | undefined>();
  let screen: ShownScreen | undefined;
  /** The control that was used last, outside of dialogs. */
  let used: HTMLElement | undefined;
  /** What has the focus only until there is something better. */
  let standIn: HTMLElement | undefined;
  let isArriving = false;
  let isWaiting = false;

  function placeFocus(key: string) {
    const focused = document.activeElement ?? document.body;
    if (focused !== document.body && focused !== standIn && isShown(focused)) return;
    if (document.querySelector(DIALOG)) return;
    const control = leftBy.get(key)?.deref();
    if (control && isShown(control)) control.focus({ preventScroll: true });
    if (document.activeElement !== control) standIn = focusStartOfScreen() ?? standIn;
  }

  function rememberControls() {
    for (const [key, control] of justLeft) {
      // What is still there belongs to no screen, as the tab bar.
      if (control && !isShown(control)) leftBy.set(key, new WeakRef(control));
      else leftBy.delete(key);
    }
    justLeft.clear();
  }

  function update() {
    isWaiting = false;
    if (!screen) return;
    rememberControls();
    const name = screen.title || firstHeading()?.textContent;
    const title = name ? `${name} · ${APP_NAME}` : APP_NAME;
    if (document.title !== title) document.title = title;
    if (isArriving) placeFocus(screen.key);
    else if (name) changes.disconnect();
  }

  /** Once the screen is painted: to look at what is shown takes a moment. */
  function updateSoon() {
    if (isWaiting) return;
    isWaiting = true;
    requestAnimationFrame(() => setTimeout(update));
  }
  const changes = new MutationObserver(updateSoon);

  function onUse({ target }: Event) {
    isArriving = false;
    if (target instanceof Element && !target.closest(DIALOG))
      used = target.closest<HTMLElement>(CONTROL) ?? undefined;
  }
  const uses = ['keydown', 'click'];
  uses.forEach((type) => document.addEventListener(type, onUse, true));

  let pressed: EventTarget | null = null;
  /** The second press of a double one mustn't select the texts of a screen that the first has opened. */
  function onPress(press: MouseEvent) {
    if (press.detail === 1) pressed = press.target;
    else if (press.target !== pressed) press.preventDefault();
  }
  document.addEventListener('mousedown', onPress);

  return {
    show(next) {
      if (screen && screen.key !== next.key) {
        justLeft.set(screen.key, used);
        standIn = used;
        used = undefined;
      }
      isArriving ||= screen?.key !== next.key;
      screen = next;
      changes.observe(document.body, { childList: true, subtree: true });
      updateSoon();
    },
    stop() {
      uses.forEach((type) => document.removeEventListener(type, onUse, true));
      document.removeEventListener('mousedown', onPress);
      changes.disconnect();
      screen = undefined;
    },
  };
}
