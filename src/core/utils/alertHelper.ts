export type AlertContent = { kind: 'error' | 'success'; title: string; message: string };

let host: ((alert: AlertContent) => void) | undefined;
let waiting: AlertContent | undefined;

/** The alert that drops down over every screen. Anybody shows it; the app root draws it. */
export const AlertHelper = {
  show(kind: AlertContent['kind'], title: string, message: string): void {
    const alert = { kind, title, message };
    if (host) host(alert);
    else waiting = alert;
  },

  /** For the component that draws the alerts. One that was shown before it was there comes now. */
  setHost(draw: (alert: AlertContent) => void): () => void {
    host = draw;
    if (waiting) draw(waiting);
    waiting = undefined;
    return () => {
      if (host === draw) host = undefined;
    };
  },
};
