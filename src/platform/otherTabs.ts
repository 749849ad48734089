// A phone runs the app once: there is nobody to tell, and nobody else who could change its session.

export function followOtherTabs(): void {}

export function tellOtherTabs(): void {}

export function isTabOutdated(): boolean {
  return false;
}
