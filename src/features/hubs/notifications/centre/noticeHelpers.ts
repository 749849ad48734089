/*
 * Turns a notice into what the app shows and does: its texts, its age, its urgency and the target
 * of a press. The functions hold no state and work from the notice's kind and metadata. They
 * differ on gaps: `noticeTexts` falls back to empty texts, while `aimOf` throws if an order is
 * needed and not named. `aimOf` only describes the target, and the caller does the navigating.
 */
import { i18n } from '@/core/i18n/i18n';
import type { UserAsk } from '@/features/stores/storeDirectory/model/types';
import type { Destination } from '@/navigation/routes/types';

type Kind = UserAsk['AskType'];
type Metadata = UserAsk['Metadata'];

/** Where a press on a notice leads. */
export type NoticeAim =
  | { to: 'screen'; destination: Destination }
  /** A place in the app, as the back end names it. */
  | { to: 'path'; path: string }
  /** The service's own page at another site. */
  | { to: 'outside'; page: 'app' | 'instagram' | 'twitter' | 'facebook' | 'trustpilot' }
  /** Whatever a marketing message names. */
  | { to: 'link'; link: string };

export const isBrazeNotification = ({ AskType }: UserAsk) => AskType === 'Braze';

const urgent: Kind[] = [
  'ConnectBankFailure',
  'PaymentMethodFailure',
  'FailedPayment',
  'PaymentMethodExpiration',
];

export const isUrgentNotification = ({ AskType }: UserAsk) => urgent.includes(AskType);

const KEY = 'notificationsView.notificationView';

/**
 * The header's key comes first and the message's second, as `noticeTexts` reads them by position.
 * `Braze` has no entry because its texts come with the notice.
 */
const plainTexts = {
  ConnectBankFailure: ['connectBankFailureHeader', 'connectBankFailureMessage'],
  DownloadVorplaApp: ['downloadVorplaAppHeader', 'downloadVorplaAppMessage'],
  EmailVerification: ['emailVerificationHeader'],
  FailedPayment: ['failedPaymentHeader', 'failedPaymentMessage'],
  FollowVorplaOnInstagram: ['followVorplaOnInstagramHeader', 'followVorplaOnInstagramMessage'],
  FollowVorplaOnTwitter: ['followVorplaOnTwitterHeader', 'followVorplaOnTwitterMessage'],
  PaymentMethodExpiration: ['paymentMethodExpirationHeader', 'paymentMethodExpirationMessage'],
  PaymentMethodFailure: ['paymentMethodFailureHeader', 'paymentMethodFailureMessage'],
  Refund: ['refundHeader', 'refundMessage'],
  ReviewOnFacebook: ['reviewOnFacebookHeader'],
  ReviewOnTrustpilot: ['reviewOnTrustpilotHeader'],
  UserReferral: ['userReferralHeader', 'userReferralMessage'],
  AddBankScheduledDefaultPayment: ['AddBankScheduledDefaultPaymentHeader'],
  StandaloneRefund: ['standaloneRefundHeader'],
  BankAccountVerification: ['bankAccountVerificationHeader', 'bankAccountVerification'],
} as const;

/** A notice without a message says its header again. A kind that the app doesn't know says nothing. */
export function noticeTexts({ AskType, Metadata: given }: UserAsk): { header: string; message: string } {
  // The defaults keep the texts whole when there is no metadata: an amount that is undefined
  // counts as 0 cents.
  const { title, body, RefundAmount = 0, OrderUUID, MerchantName }: Metadata = given ?? {};
  const money = i18n.formatCents(RefundAmount);
  // The amount and the order are each given under two names, so a translation can use either.
  // Every text gets all the values, whether it uses them or not.
  const values = {
    refundAmount: money,
    refund_amount: money,
    orderUUID: OrderUUID,
    orderNumber: OrderUUID,
    merchantName: MerchantName ?? '',
  };
  // A kind without an entry yields an empty list, so `header` becomes '' and `message` stays
  // undefined instead of the lookup failing.
  const [header = '', message] =
    AskType === 'Braze'
      ? [title, body]
      : (plainTexts[AskType] ?? []).map((key) => i18n.t(`${KEY}.${key}`, values));
  // `||` rather than `??`, so an empty message is replaced by the header as well.
  return { header, message: message || header };
}

/** Throws for a notice that lacks what its kind needs. */
export function aimOf({ AskType, Metadata, Url }: UserAsk): NoticeAim | undefined {
  const screen = (destination: Destination): NoticeAim => ({ to: 'screen', destination });
  switch (AskType) {
    case 'ConnectBankFailure':
    case 'PaymentMethodExpiration':
    case 'PaymentMethodFailure':
    case 'BankAccountVerification':
      return screen({ routeName: 'PaymentMethods' });
    case 'EmailVerification':
      return screen({ routeName: 'Profile' });
    case 'UserReferral':
      return screen({ routeName: 'UserReferral' });
    case 'FailedPayment':
    case 'Refund':
      // Without this the order screen would be opened with no order to show. The caller must be
      // ready to catch it.
      if (!Metadata?.OrderUUID) throw new Error(`A notice of the kind ${AskType} names no order`);
      return screen({ routeName: 'OrderDetails', params: { orderUUID: Metadata.OrderUUID } });
    case 'AddBankScheduledDefaultPayment':
      return { to: 'path', path: Url };
    case 'DownloadVorplaApp':
      return { to: 'outside', page: 'app' };
    case 'FollowVorplaOnInstagram':
      return { to: 'outside', page: 'instagram' };
    case 'FollowVorplaOnTwitter':
      return { to: 'outside', page: 'twitter' };
    case 'ReviewOnFacebook':
      return { to: 'outside', page: 'facebook' };
    case 'ReviewOnTrustpilot':
      return { to: 'outside', page: 'trustpilot' };
    case 'Braze':
      // A marketing message may be there only to be read: without a link a press leads nowhere.
      return Metadata?.mobile_dashboard_link
        ? { to: 'link', link: Metadata.mobile_dashboard_link }
        : undefined;
    // Takes in kinds that have texts but no target, such as `StandaloneRefund`, as well as kinds
    // the app doesn't know.
    default:
      return undefined;
  }
}

/** "3d", "5h", "12m". A phone whose clock is behind shows "0m". */
export function elapsedTimeCalculator(now: number, createdAt: string): string {
  // A date that can't be parsed gives NaN, which `|| 0` turns into 0 before `Math.max` sees it.
  // `Math.max` then lifts negative ages: five minutes ahead is -5 and becomes 0.
  const minutes = Math.max(0, Math.floor((now - Date.parse(createdAt)) / 60_000) || 0);
  const hours = Math.floor(minutes / 60);
  // Only whole units are shown: 2820 minutes are 47 hours, and those are 1 day. Exactly 24 hours
  // already count as a day.
  if (hours >= 24) return i18n.t('notificationsView.age.days', { days: Math.floor(hours / 24) });
  return hours > 0 ? `${hours}h` : `${minutes}m`;
}
