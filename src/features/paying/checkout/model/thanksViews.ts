/** The views that the partner of the thank-you widget set up for us, one for each occasion. */
export const ThanksViewID = {
  ThanksMakePayment: '5b0f7c1e-3d0a-4c55-9a0e-6f3c2f1d8a01',
  ThanksReschedule: '5b0f7c1e-3d0a-4c55-9a0e-6f3c2f1d8a02',
  ThanksPlaceOrder: '5b0f7c1e-3d0a-4c55-9a0e-6f3c2f1d8a03',
  ThanksAddPaymentMethod: '5b0f7c1e-3d0a-4c55-9a0e-6f3c2f1d8a04',
  ThanksGiftCardUsed: '5b0f7c1e-3d0a-4c55-9a0e-6f3c2f1d8a05',
  ThanksFallback: '5b0f7c1e-3d0a-4c55-9a0e-6f3c2f1d8a06',
} as const;

/** Links can name a view, but only one that the service allows. */
export const getThanksPartnerID = (
  partnerId: string | null | undefined,
  allowedIds: readonly (string | undefined)[],
): string => (partnerId && allowedIds.includes(partnerId) ? partnerId : ThanksViewID.ThanksFallback);
