/** How far a shopper is with one step of joining. */
export const STATUS_DONE = 'done';
export const STATUS_ACTIVE = 'active';
export const STATUS_LOCKED = 'locked';
/** "next" can be started, but another step comes first. */
export type StepStatus = typeof STATUS_DONE | typeof STATUS_ACTIVE | typeof STATUS_LOCKED | 'next';

/** What the default payment can be. */
export const paymentMethodTypeBank = 'Bank';
export const paymentMethodTypeDebitCard = 'Debit Card';
export const exisitingDebitcard = 'Exisiting';
export const newDebitCard = 'New Debit card';
/** The account type of a debit card. */
export const debitCardType = 12;
