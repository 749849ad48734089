/** How a card was bought, as analytics name it. */
export type GiftCardCheckoutMethod = 'online-webview' | 'in-store-webview' | 'sharing-webview';

/** A merchant that has some sells only these values. */
export type Denomination = { value_in_cents: number; merchant_uuid: string };

/** The form that makes a card a present. */
export type SendGiftCardValues = {
  recipientName: string;
  recipientEmail: string;
  confirmRecipientEmail: string;
  message: string;
  /** As the region shows a day. */
  sendDate: string;
};
