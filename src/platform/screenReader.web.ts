let region: HTMLElement | undefined;

/** Screen readers speak what changes in this invisible place of the page. */
function getRegion(): HTMLElement {
  if (!region) {
    region = document.createElement('div');
    region.setAttribute('aria-live', 'polite');
    region.style.cssText = 'position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
    document.body.appendChild(region);
  }
  return region;
}

let timer: ReturnType<typeof setTimeout> | undefined;

export function announceForAccessibility(text: string): void {
  const place = getRegion();
  clearTimeout(timer);
  place.textContent = '';
  // The same words again are a change only after the region was empty for a moment. Once spoken they go, or they
  // would be met again at the end of the page.
  timer = setTimeout(() => {
    place.textContent = text;
    timer = setTimeout(() => {
      place.textContent = '';
    }, 1000);
  }, 50);
}
