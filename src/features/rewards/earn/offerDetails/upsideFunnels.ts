/*
 * Keeps the names that offer events share and binds a funnel getter to each of the two flows.
 */
import { funnel } from '@/analytics/funnels/funnels';

// What the events of claiming and of receipts call things.
export const EARN_TAB = 'EarnTab';
export const UPSIDE_OFFER_CLAIM_FLOW = 'upside_offer_claiming';
export const RECEIPT_SCANNING_FLOW = 'upside_receipt_scanning';
export const UploadReceiptButtonItem = 'upload_receipt_button';
export const OfferIvePaidButtonItem = 'offer_ive_paid_button';
export const OfferUploadReceiptButtonItem = 'offer_upload_receipt_button';
/**
 * The flow field of receipt events has this value, while their funnel goes by
 * RECEIPT_SCANNING_FLOW: the two strings differ.
 */
export const UpsideReceiptUploadFlow = 'upside_receipt_upload';
export const UpsideReceiptUploadMethod = 'receipt_upload';
export const CardTransactionMethod = 'card_transaction';

/**
 * Holds a function, which callers invoke for each event.
 */
export const getUpsideOfferFunnel = funnel(UPSIDE_OFFER_CLAIM_FLOW);
export const getReceiptScanningFunnel = funnel(RECEIPT_SCANNING_FLOW);
