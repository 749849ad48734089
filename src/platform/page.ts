export type ShownScreen = {
  /** Tells one opened screen from every other. */
  key: string;
  title?: string;
};

export type ScreenFollower = { show(screen: ShownScreen): void; stop(): void };

/** A phone has no page around the app: its system names a new screen and moves the screen reader there. */
export function followScreens(): ScreenFollower {
  return { show() {}, stop() {} };
}

export function setPageLanguage(_locale: string): void {}
