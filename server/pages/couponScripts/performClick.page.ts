/**
 * Clicks the first element that matches, if there is one.
 */
export default function performClick() {
  document.querySelector<HTMLElement>('{{selector}}')?.click();
}
