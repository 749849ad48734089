/** In the browser the local back end is wherever the page came from. */
export function localBackEnd(_buildSetting: string | undefined): string {
  return window.location.origin;
}
