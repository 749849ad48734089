import type { PushMessage } from '@/platform/notifications';
import { linkToOrder } from './deepLinks/deepLinkURL';
import type { Destination } from './routes/types';

export enum NotificationType {
  PaymentReminder = 'payment-reminder',
  Deal = 'deal',
  NewStore = 'new-store',
  AffiliateDenied = 'affiliate-denied',
}

export type OpenedMessageAim =
  { kind: 'faqLink'; link: string } | { kind: 'link'; link: string } | ({ kind: 'screen' } & Destination);

/** Where a tapped push message leads. Nothing: the tap only brings the app to the front. */
export function aimOfOpenedMessage(
  { data }: PushMessage,
  isFAQLinkPending: boolean,
): OpenedMessageAim | undefined {
  if (data?.faq_link && !isFAQLinkPending) return { kind: 'faqLink', link: data.faq_link };
  if (data?.link) return { kind: 'link', link: data.link };
  if (data?.type === NotificationType.PaymentReminder && data.order_uuid) {
    // As a link it waits for the splash or the sign-in, where a navigation would be lost.
    return { kind: 'link', link: linkToOrder(data.order_uuid) };
  }
  if (data?.type === NotificationType.AffiliateDenied && (data.cuid || data.website)) {
    const { affiliate_name, website } = data;
    return {
      kind: 'screen',
      routeName: 'ProtectedMainStack',
      params: {
        screen: 'WebBrowser',
        params: {
          displayCardButton: true,
          website,
          affiliate: {
            legal_name: affiliate_name,
            doing_business_as: affiliate_name,
            website,
            affiliate_uuid: data.merchant_uuid,
          },
          affiliateSession: data.cuid,
        },
      },
    };
  }
  return undefined;
}
