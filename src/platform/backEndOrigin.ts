/** Phones reach the local back end at the address that the build names. */
export function localBackEnd(buildSetting: string | undefined): string {
  return buildSetting ?? '';
}
