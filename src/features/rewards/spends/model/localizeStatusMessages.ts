import { i18n, type TextKey } from '@/core/i18n/i18n';

/** What became of a code, in words. The service may know more outcomes than this app. */
export const localizeStatusMessages = (status: string): string =>
  status &&
  i18n.t(`redeemCodeView.states.${status}` as TextKey, {
    defaults: [{ scope: 'redeemCodeView.states.unknown_status' }],
  });
