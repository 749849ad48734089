import type { PaymentMethodAccount } from '../model/types';

/** What the sheet shows: the choice of a method, or a step that leads to another one. */
export const PMBottomSheetFlow = {
  SELECT_PAYMENT_METHOD: 'SELECT_PAYMENT_METHOD',
  ADD_NEW_BANK_ACCOUNT: 'ADD_NEW_BANK_ACCOUNT',
  MICRODEPOSIT_VERIFICATION: 'MICRODEPOSIT_VERIFICATION',
  REMOVE_BANK_ACCOUNT: 'REMOVE_BANK_ACCOUNT',
  ADD_NEW_CARD: 'ADD_NEW_CARD',
  ADD_NEW_ADDRESS: 'ADD_NEW_ADDRESS',
} as const;

type OfAccount = 'MICRODEPOSIT_VERIFICATION' | 'REMOVE_BANK_ACCOUNT';

export type SheetStep =
  | { flow: Exclude<keyof typeof PMBottomSheetFlow, OfAccount> }
  | { flow: OfAccount; account: PaymentMethodAccount };

export const firstStep: SheetStep = { flow: 'SELECT_PAYMENT_METHOD' };

/** Where the back arrow leads. */
export const stepBefore = ({ flow }: SheetStep): SheetStep | undefined => {
  if (flow === 'SELECT_PAYMENT_METHOD') return undefined;
  return flow === 'ADD_NEW_ADDRESS' ? { flow: 'ADD_NEW_CARD' } : firstStep;
};
