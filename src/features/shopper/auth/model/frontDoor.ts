/**
 * In the browser the first screen is there before the app behind it. What the shopper did on it meanwhile is kept here
 * for the app's own first screen, which then takes its place. On phones the door is never open.
 */
export type LandingPress = 'getStarted' | 'guest' | 'country';

type Door = {
  isOpen: boolean;
  /** What was pressed last and isn't done yet. */
  press?: LandingPress;
  /** The press that couldn't be answered, because the app didn't come. */
  failed?: LandingPress;
};

let door: Door = { isOpen: false };
let isPressTaken = false;
let slide = 0;
const listeners = new Set<() => void>();

function change(next: Door): void {
  door = next;
  listeners.forEach((listener) => listener());
}

export const frontDoor = () => door;
export const isFrontDoorOpen = () => door.isOpen;

/** Answers the function that ends it. */
export function onFrontDoor(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function openFrontDoor(): void {
  change({ isOpen: true });
}

/** Once the screen behind it is drawn. */
export function closeFrontDoor(): void {
  if (door.isOpen) change({ isOpen: false });
}

export function keepPress(press: LandingPress): void {
  if (!door.isOpen) return;
  isPressTaken = false;
  change({ isOpen: true, press });
}

/** The press that waits to be carried out. It is answered once. */
export function takePress(): LandingPress | undefined {
  if (isPressTaken) return undefined;
  isPressTaken = true;
  return door.press;
}

/** Whoever waits for the app is told that it doesn't come, and can press again. */
export function failPress(): void {
  if (door.press) change({ isOpen: door.isOpen, failed: door.press });
}

export function keepSlide(index: number): void {
  slide = index;
}

/** Where the slides stand while the door is open; else they begin with the first. */
export const currentSlide = () => (door.isOpen ? slide : 0);
