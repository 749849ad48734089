/** The browser twin: vector drawings hand their properties to the page as they are. */
export const pictureAccessibility = (label?: string): object =>
  label ? { role: 'img', 'aria-label': label } : { 'aria-hidden': true };
