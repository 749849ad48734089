import { i18n, type TextKey } from '@/core/i18n/i18n';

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

export const showSuccess = (key: TextKey) => AlertHelper.show('success', i18n.t('success'), i18n.t(key));
export const showError = (message: string) => AlertHelper.show('error', i18n.t('error'), message);
