/** Texts by locale tag ("en-US"), or one for all. */
export type ByLocale<T> = Record<string, T | undefined>;

export type ProductRowInfo = { collectionId: number; title?: string | ByLocale<string> };

/**
 * What the service's staff set for everybody, by topic. A topic that isn't typed here is typed where it is read: only
 * its feature knows it.
 */
export type AdminDashConfig = {
  forceUpdateVals: {
    /** Milliseconds between two checks whether this version may run. */
    foreground?: number;
  };
  singleProductCollectionRowOneInfo?: ProductRowInfo;
  singleProductCollectionRowTwoInfo?: ProductRowInfo;
  searchBoxPlaceholders?: ByLocale<string[]>;
  viewAllCollectionImageURL?: string;
  thanksPartnerIDs?: Record<string, string | undefined>;
  vanillaDirectPayUrl?: string;
  [topic: string]: unknown;
};
