import type { LocaleKeyed } from '@/core/i18n/contentTexts';
import type { VerifySSNModalContent } from '@/features/shopper/creditBuilding/model/types';
/** Texts by locale tag ("en-US"), or one for all. */
type ByLocale<T> = Record<string, T | undefined>;

export type ProductRowInfo = { collectionId: number; title?: string | ByLocale<string> };

/** What a daily-deals banner shows. Colours come without their "#". */
export type DailyDeal = Record<
  | 'background_image_url'
  | 'overall_discount_amount_text'
  | 'category_name'
  | 'cta_text'
  | 'cta_link'
  | 'disclaimer_text'
  | `product${1 | 2 | 3}_${'image_url' | 'discount_amount_text'}`
  | 'border_color_hex',
  string
>;

/**
 * What the service's staff set for everybody, by topic. A topic that isn't typed here is typed where it is read: only
 * its feature knows it.
 */
export type AdminDashConfig = {
  forceUpdateVals: {
    /** Milliseconds between two checks whether this version may run. */
    foreground?: number;
  };
  verifySSNModalContentWebBank?: LocaleKeyed<VerifySSNModalContent>;
  /** By the deal's name, then by its variant. */
  dailyDealsContentCard?: Record<string, Record<string, DailyDeal | undefined> | undefined>;
  singleProductCollectionRowOneInfo?: ProductRowInfo;
  singleProductCollectionRowTwoInfo?: ProductRowInfo;
  searchBoxPlaceholders?: ByLocale<string[]>;
  viewAllCollectionImageURL?: string;
  thanksPartnerIDs?: Record<string, string | undefined>;
  trackingDisclaimerWithLocale?: LocaleKeyed;
  vanillaDirectPayUrl?: string;
  [topic: string]: unknown;
};
