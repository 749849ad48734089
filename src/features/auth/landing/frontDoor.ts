/**
 * In the browser the first screen is there before the app behind it. What the shopper did on it meanwhile is kept here
 * for the app's own first screen, which then takes its place. On phones the door is never open.
 */
export type LandingPress = 'getStarted' | 'guest' | 'country';

let isOpen = false;
let press: LandingPress | undefined;
let slide = 0;
const listeners = new Set<() => void>();

export const isFrontDoorOpen = () => isOpen;

export function openFrontDoor(): void {
  isOpen = true;
}

/** Once the screen behind it is drawn. */
export function closeFrontDoor(): void {
  if (!isOpen) return;
  isOpen = false;
  press = undefined;
  listeners.forEach((listener) => listener());
}

export function onFrontDoorClosed(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function keepPress(early: LandingPress): void {
  press = early;
}

/** The press that waits to be carried out. It is answered once. */
export function takePress(): LandingPress | undefined {
  const taken = press;
  press = undefined;
  return taken;
}

export function keepSlide(index: number): void {
  slide = index;
}

/** Where the slides stand while the door is open; else they begin with the first. */
export const currentSlide = () => (isOpen ? slide : 0);
