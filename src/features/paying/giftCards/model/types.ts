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

/** A card that is bought as a present. The sender's name is shown on the review only. */
export type NewGiftValues = SendGiftCardValues & {
  senderName: string;
  /** In cents. */ customAmount: number;
};

export type GiftCardTerm = { title: string; content: string };

/** As good as cash: its number, PIN and barcode go into no log, event or recording. */
export type GiftCard = {
  uuid: string;
  merchant_uuid?: string;
  merchant_doing_business_as: string;
  /** In dollars: "10.00". */
  amount: string;
  currency: string;
  /** False once it is marked used. */
  available: boolean;
  creation_time: string;
  /** "Pending" until the provider has issued it. */
  card_number: string;
  /** Empty where the card has none. */
  card_pin: string;
  display_image?: string;
  bar_code_url?: string;
  bar_code_sub_type?: 'CA128' | 'PDF417' | 'QRCODE';
  bar_code_value?: string;
  terms: GiftCardTerm[];
  share_name?: string;
  /** A card that has one was given away. */
  share_email?: string;
  share_message?: string;
  share_send_date?: string;
};

/** In cents. A figure that is left out gives no bound. */
export type GiftCardMerchantDetails = {
  max_order?: number;
  /** It may be paid in full. */
  pif_available: boolean;
  minimum_pay_in_2?: number;
  maximum_pay_in_2?: number;
  minimum_pay_in_4?: number;
  maximum_pay_in_4?: number;
  terms: GiftCardTerm[];
  denominations: Denomination[];
};

export type GiftCardProviderStatus = { status: string };

export type GiftCardPurchaseView =
  | ''
  | 'select_giftCard_or_virtualCard'
  | 'new_purchase_giftCard'
  | 'giftcard_provider_status_outages'
  | 'terms_and_conditions_giftCard'
  | 'how_to_use_giftCard'
  | 'review_purchase_giftCard'
  | 'confirm_purchase_giftCard';

export type GiftCardPage = { showUsed: boolean; showAvailable: boolean; limit?: number; offset?: number };

type GiftCardCustomer = {
  first_name?: string;
  last_name?: string;
  phone_number?: string;
  email?: string;
  verified?: boolean;
};

export type GiftCardCheckoutRequest = {
  /** In cents. */
  amount: number;
  currency_code: string;
  requires_billing_info: boolean;
  customer: GiftCardCustomer;
  gift_card_specific_data: { gift_card_merchant_uuid: string };
  description?: string;
  success_url?: string;
  locale?: string;
};

/** A purchase without the checkout page. `method` and `storeId` are for analytics. */
export type GiftCardPurchase = {
  method: string;
  /** In cents. */
  amount: number;
  merchant_uuid: string;
  payment_token: string;
  currency: string;
  retry_identifier?: string;
  downpayment_token?: string;
  storeId?: number;
};

/** To whom a card is sent, with which words, and when. */
export type Present = {
  recipientName: string;
  recipientEmail: string;
  shareMessage: string;
  sendDate: string;
};

export type GiftCardShare = Present & { giftCardId: string };
