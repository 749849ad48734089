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

export function announceForAccessibility(text: string): void {
  const place = getRegion();
  place.textContent = '';
  // The same words again are a change only after the region was empty for a moment.
  setTimeout(() => {
    place.textContent = text;
  }, 50);
}
