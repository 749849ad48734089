import type { PushMessage } from '@/platform/notifications';
import type { WebBrowserParams } from '@/features/hubs/browser/routes';
import { linkToOrder } from './routes/deepLinkURL';

export enum NotificationType {
  PaymentReminder = 'payment-reminder',
  Deal = 'deal',
  NewStore = 'new-store',
  AffiliateDenied = 'affiliate-denied',
}

/** All of them wait in the state: the tap may have started the app, or nobody is signed in. */
export type OpenedMessageAim =
  | { kind: 'faqLink'; link: string }
  | { kind: 'link'; link: string }
  | { kind: 'storeVisit'; visit: WebBrowserParams };

/** Where a tapped push message leads. Nothing: the tap only brings the app to the front. */
export function aimOfOpenedMessage(
  { data }: PushMessage,
  isFAQLinkPending: boolean,
): OpenedMessageAim | undefined {
  if (data?.faq_link && !isFAQLinkPending) return { kind: 'faqLink', link: data.faq_link };
  if (data?.link) return { kind: 'link', link: data.link };
  if (data?.type === NotificationType.PaymentReminder && data.order_uuid) {
    return { kind: 'link', link: linkToOrder(data.order_uuid) };
  }
  if (data?.type === NotificationType.AffiliateDenied && data.website) {
    const { affiliate_name, website } = data;
    return {
      kind: 'storeVisit',
      visit: {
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
    };
  }
  return undefined;
}
