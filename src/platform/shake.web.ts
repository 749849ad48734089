/*
 * Offers the shake gesture as a keyboard shortcut.
 */
import type { Remove } from './remove';

/** Nobody shakes a browser: Alt+Shift+F does it. */
export function onShake(callback: () => void): Remove {
  const listen = (event: KeyboardEvent) => {
    // `code` is the key's place, whatever character Alt makes of it. Holding it counts once.
    if (event.altKey && event.shiftKey && event.code === 'KeyF' && !event.repeat) callback();
  };
  window.addEventListener('keydown', listen);
  return () => window.removeEventListener('keydown', listen);
}
