/** An app in a browser comes from no store, so there is nothing to rate. */
export const isReviewAvailable = async (): Promise<boolean> => false;
export const requestReview = async (): Promise<void> => {};
export const openStoreRating = async (_store?: unknown): Promise<boolean> => false;
