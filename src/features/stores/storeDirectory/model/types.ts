/** A store of the directory. */
export type Store = {
  id: number;
  name: string;
  merchant_uuid: string;
  store_type: 'online' | 'affiliate' | 'giftcard';
  /** An "online" store that is paid with the virtual card. */
  is_vc: boolean;
  website: string;
  /** Tracked; `website` stands in for an empty one. */
  affiliate_link?: string;
  affiliate_link_by_type?: Record<string, string>;
  is_favorite: boolean;
  is_deeplink_store: boolean;
  is_lumivo: boolean;
  is_lumivo_preview: boolean;
  is_premium: boolean;
  is_premium_preview: boolean;
  supported_in_store: boolean;
  supported_online: boolean;
  supported_sharing: boolean;
  min_value_in_cents: number;
  max_value_in_cents: number;
  /** Gift-card amounts are whole multiples of it. */
  minor_unit?: number;
  gift_card_image_url?: string;
  gift_card_image_webp_url?: string;
  logo_url?: string;
  logo_webp_url?: string;
  circular_logo_url?: string;
  circular_logo_webp_url?: string;
  background_url?: string;
  background_webp_url?: string;
  locales?: StoreLocale[];
  country_codes?: { country_code: string }[];
  currency_code?: string;
  /** Headline of the current offer, or empty. */
  offer?: string;
  has_offers: boolean;
  offers?: StoreOffer[];
  cashback_program?: CashbackProgram;
  /** The advertiser ids under which the ad feed sells the store. */
  ad_marketplace_ids?: (string | number)[];
  _meta?: { source?: string };
} & StoreAds;

/** The ad that a sponsored list shows the store with, by kind of list. */
export type StoreAds = {
  ad_marketplace_tile?: AdMarketplaceAd;
  ad_marketplace_tile_v2?: AdMarketplaceAd;
  ad_marketplace_paid_suggestion?: AdMarketplaceAd;
  ad_marketplace_paid_suggestion_v2?: AdMarketplaceAd;
  ad_marketplace_paid_product_suggestion?: AdMarketplaceAd;
};

/** An entry of the ad feed. */
export type AdMarketplaceAd = {
  /** The advertiser of a first-version tile; all other entries have `adv_id`. */
  id?: string | number;
  adv_id?: string | number;
  name?: string;
  term?: string;
  adv_name?: string;
  image_url: string;
  click_url: string;
  /** Loaded once, when the ad was seen. */
  impression_url: string;
  /** In dollars, not cents. */
  price?: number;
  sale_price?: number;
};

export type StoreLocale = { locale: string; store_name?: string; website?: string; currency_code?: string };

export type StoreOffer = {
  uuid: string;
  title: string;
  pill_preview?: string;
  content: string;
  promo_code?: string;
  /** The service's own promotion, not the merchant's. */
  is_vorpla_promotion: boolean;
  is_show_offer: boolean;
  priority?: number;
  ended_at: string;
};

export type CashbackProgram = {
  /** Percent. */
  cashback_rate: number;
  is_up_to: boolean;
  /** HTML. */
  eligibility_and_exclusion_note: string;
  commission_confirmation_delta: string | number;
};

/** The back end's decision on the shopper's card programme. */
export type Underwriting = {
  decisioning_status?: {
    is_eligible: boolean;
    can_provision?: boolean;
    user_limit?: { user_limit_in_cents: number; user_usable_limit_in_cents: number };
    disqualified_reasons?: {
      is_denied?: boolean;
      need_funding_payment_method?: boolean;
      decline_reason_code?: string;
    };
  };
  program_statuses?: { program_token: string; virtual_card_token: string }[];
};

export type StoreType = { code: string; name: string };

export type StoreCategory = { name: string; code: string; priority: number };

/** The stores of one category, as the back end sends them. */
export type CategoryStores = { Category: StoreCategory; Stores: Store[] };

/** The top brands come as one record. It is empty when there are none. */
export type TopBrands = { title?: string; stores: Store[] };

export type AffiliateSession = { affiliate_link: string; sid: string };

/** A change of the shopper's tier that they haven't been told about. */
export type SubscriptionAlert = { alert_id: number; shopper_alert_id: string };

export type Feedback = { feedback: string; submitted_from: string };

/** An entry of the notification centre. */
export type UserAsk = {
  AskID: number;
  AskType:
    | 'ConnectBankFailure'
    | 'DownloadVorplaApp'
    | 'EmailVerification'
    | 'FailedPayment'
    | 'FollowVorplaOnInstagram'
    | 'FollowVorplaOnTwitter'
    | 'PaymentMethodExpiration'
    | 'PaymentMethodFailure'
    | 'Refund'
    | 'ReviewOnFacebook'
    | 'ReviewOnTrustpilot'
    | 'UserReferral'
    | 'AddBankScheduledDefaultPayment'
    | 'StandaloneRefund'
    | 'BankAccountVerification'
    | 'Braze';
  CreationDate: string;
  Url: string;
  is_clicked: boolean;
  Metadata?: {
    MerchantName?: string;
    OrderUUID?: string;
    /** In cents. */
    RefundAmount?: number;
    title?: string;
    body?: string;
    image_url?: string;
    mobile_dashboard_link?: string;
  };
};

/** Which of its ads a store was pressed in. */
export type AdPlacementFlags = {
  isAMPFeaturedSearchesStore?: boolean;
  isAMPFeaturedSearchesStoreV2?: boolean;
  isAMPSuggestedTextAdsStore?: boolean;
  isAMPSuggestedTextAdsStoreV2?: boolean;
  isAMPSuggestedProductAdsStore?: boolean;
};

/** Which of the plans' brands a list shows. A screen hands them on to the lists that it opens. */
export type PlanBrandFlags = {
  isShowPremium?: boolean;
  isShowLumivo?: boolean;
  shouldShowPremiumBrands?: boolean;
  shouldShowInAppExclusiveBrands?: boolean;
};

/** By a list's English name: its name in each language, and the code points of its emoji. */
export type CategoryNames = Record<
  string,
  Partial<Record<'enUS' | 'esUS' | 'enCA' | 'frCA' | 'emojiUS' | 'emojiCA', string>> | undefined
>;
