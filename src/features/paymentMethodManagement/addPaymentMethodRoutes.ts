import { ConfigMap } from '@/core/config/configMap';
import { navigateToAccountScreen } from '@/features/menu/menuNavigation';
import { RouteNames } from '@/navigation/routeNames';
import { NavigationService } from '@/navigation/service';
import type { ScannedCardData } from './paymentMethodHooks';
import type { NewBankAccount, PaymentMethodAccount } from './types';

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
  /** A form asks for the consent and goes on by itself. */
  sendResponse?: (hasAgreed: boolean) => void;
  /** What a bank link brought, to be added with the consent. */
  accountIDs?: string[];
  publicToken?: string;
  institution?: string;
  onSuccess?: () => void;
};
export type PlaidInterstitialParams = {
  /** Gets nothing when the debit agreement was accepted on the way. */
  onPlaidSuccess?: (account?: NewBankAccount) => void;
  isVorplaUp?: boolean;
  setNoDefaultScheduledPaymentAccount?: boolean;
  /** The page goes before the bank link opens, so that its caller is there afterwards. */
  goBackOnLoginPress?: boolean;
};

/** Canadian shoppers who pay already are offered the new card as their default. */
export function defaultMarks(hasPaymentMethods: boolean): AddCardParams {
  const isMarked = ConfigMap.isUserCA() && hasPaymentMethods;
  return { markDefaultFirstPayment: isMarked, markDefaultScheduledPayment: isMarked };
}

const open = (routeName: string, params: object) => NavigationService.navigate({ routeName, params });

export const navigateToPaymentMethods = (params?: { addCardSuccess?: boolean }) =>
  navigateToAccountScreen(RouteNames.PaymentMethods, params);

export const navigateToAddCard = (params?: AddCardParams) =>
  open(RouteNames.AddCard, {
    navigatingFrom: 'default',
    isPrepaid: false,
    onSuccess: NavigationService.goBack,
    ...params,
  });

/** There are several steps on this way: one step back wouldn't be its end. */
export const navigateToAddBank = (params?: AddBankParams) =>
  open(RouteNames.SelectBankMethod, {
    navigatingFrom: 'default',
    vorplaUp: false,
    onSuccess: () => navigateToPaymentMethods(),
    ...params,
  });

export const navigateToAddBankByHand = (params: AddBankParams) => open(RouteNames.AddBank, params);

/** For the amounts of the two deposits that prove the owner of a bank account. */
export const navigateToVerifyBank = (account: PaymentMethodAccount) =>
  open(RouteNames.BankAccountVerifyPage, { account });

export const navigateToScanCard = (onScanSuccess: ScanCardParams['onScanSuccess']) =>
  open('ScanCard', { onScanSuccess });

export const navigateToPadAgreementPage = (params: PadAgreementParams) =>
  open(RouteNames.PadAgreementPage, params);

export const navigateToPlaidInterstitial = (params: PlaidInterstitialParams) =>
  open('PlaidInterstitial', params);
