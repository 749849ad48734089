import type { ScannedCardData } from './paymentMethodHooks';
import type { NewBankAccount } from './types';

export type PaymentMethodsParams = {
  addCardSuccess?: boolean;
  /** The page opens with the form for a first card, a further card, or a first bank account. */
  openSetupPaymentMethod?: boolean;
  openSetupDownPayments?: boolean;
  openSetupBankAccount?: boolean;
  /** The button of a success leads back to the opener; with the check, once the spending power is known anew. */
  redirectToPreviousScreenOnSuccess?: boolean;
  checkForCreditLimitBeforeRedirecting?: boolean;
  successButtonText?: string;
  /** Called before going back. */
  onSuccessAction?: () => void;
  isInWebViewModalFlow?: boolean;
};

export type AddCardParams = {
  navigatingFrom?: string;
  isPrepaid?: boolean;
  /** The shopper was asked for a debit card. */
  onlyDebitTitle?: boolean;
  isVorplaUp?: boolean;
  markDefaultFirstPayment?: boolean;
  markDefaultScheduledPayment?: boolean;
  /** Decides where to go once the card is saved. */
  onSuccess?: () => void;
};
export type AddBankParams = { navigatingFrom?: string; vorplaUp?: boolean; onSuccess?: () => void };
export type ScanCardParams = { onScanSuccess?: (card: ScannedCardData) => void };
export type PadAgreementParams = {
  countryCode?: string;
  /**
   * Given by the form for typed bank details: the page then only reports the consent and closes. Without it,
   * the page adds the accounts of a bank link itself.
   */
  sendResponse?: (hasAgreed: boolean) => void;
  /** What a bank link brought, to be added with the consent. */
  accountIDs?: string[];
  publicToken?: string;
  institution?: string;
  /** The new account is added and nothing more. */
  setNoDefaultScheduledPaymentAccount?: boolean;
  onSuccess?: (account: NewBankAccount) => void;
};
export type PlaidInterstitialParams = {
  onPlaidSuccess?: (account: NewBankAccount) => void;
  isVorplaUp?: boolean;
  setNoDefaultScheduledPaymentAccount?: boolean;
  /** The page goes before the bank link opens, so that its caller is there afterwards. */
  goBackOnLoginPress?: boolean;
};
