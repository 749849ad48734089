export type DropdownAlert = { kind: 'error' | 'success'; title: string; message: string };

let host: ((alert: DropdownAlert) => void) | undefined;
let waiting: DropdownAlert | undefined;

/** The alert that drops down over every screen. Anybody shows it; the app root draws it. */
export const AlertHelper = {
  show(kind: DropdownAlert['kind'], title: string, message: string): void {
    const alert = { kind, title, message };
    if (host) host(alert);
    else waiting = alert;
  },

  /** For the component that draws the alerts. One that was shown before it was there comes now. */
  setHost(draw: (alert: DropdownAlert) => void): () => void {
    host = draw;
    if (waiting) draw(waiting);
    waiting = undefined;
    return () => {
      if (host === draw) host = undefined;
    };
  },
};
