import { SpendDescription } from './types';

export const SpendType = { Credit: 0, Debit: 1, 0: 'Credit', 1: 'Debit' } as const;

/** What adds to the credit in the history. */
export const positiveSpendTypes: string[] = [SpendDescription.Created, SpendDescription.Refund];

export const TAB_LIST = { earned: 'earned', history: 'history', pending: 'pending' } as const;
export type SpendTab = keyof typeof TAB_LIST;

/** The source of an earning at a gas station or a restaurant. */
export const UPSIDE_SPEND_SOURCE = 'Gas & Dining';

export const SPEND_DETAILS_STATUS_KEY = 'status';
