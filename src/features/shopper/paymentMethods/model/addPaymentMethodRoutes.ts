/*
 * Holds the ways into the screens where payment methods are listed, added, scanned and verified.
 * Each helper fixes a route name and passes typed parameters on; the two general ways to add a
 * card or a bank also fill in defaults, among them what happens after success. The caller's
 * parameters are spread last, so they win over those defaults.
 */
import { ConfigMap } from '@/core/config/configMap';
import { navigateToAccountScreen } from '@/navigation/routes/menuNavigation';
import { RouteNames } from '@/navigation/routes/routeNames';
import { NavigationService } from '@/navigation/routes/service';
import type {
  AddBankParams,
  AddCardParams,
  PadAgreementParams,
  PaymentMethodsParams,
  PlaidInterstitialParams,
  ScanCardParams,
} from './routeTypes';
import type { PaymentMethodAccount } from './types';

/** Canadian shoppers who pay already are offered the new card as their default. */
export function defaultMarks(hasPaymentMethods: boolean): AddCardParams {
  // Both marks share one value: a Canadian shopper without any method yet gets false for both, and
  // so does everyone outside Canada.
  const isMarked = ConfigMap.isUserCA() && hasPaymentMethods;
  return { markDefaultFirstPayment: isMarked, markDefaultScheduledPayment: isMarked };
}

export const navigateToPaymentMethods = (params?: PaymentMethodsParams) =>
  navigateToAccountScreen({ screen: RouteNames.PaymentMethods, params });

export const navigateToAddCard = (params?: AddCardParams) =>
  NavigationService.navigate({
    routeName: RouteNames.AddCard,
    params: {
      navigatingFrom: 'default',
      isPrepaid: false,
      onSuccess: NavigationService.goBack,
      ...params,
    },
  });

/** There are several steps on this way: one step back wouldn't be its end. */
export const navigateToAddBank = (params?: AddBankParams) =>
  NavigationService.navigate({
    routeName: RouteNames.SelectBankMethod,
    params: {
      navigatingFrom: 'default',
      vorplaUp: false,
      // The arrow function drops whatever the caller of onSuccess passes, which would otherwise
      // end up as the parameters of the payment methods screen.
      onSuccess: () => navigateToPaymentMethods(),
      ...params,
    },
  });

/**
 * Fills in no defaults, unlike navigateToAddBank, so the caller must supply the full parameters.
 */
export const navigateToAddBankByHand = (params: AddBankParams) =>
  NavigationService.navigate({ routeName: RouteNames.AddBank, params });

/** For the amounts of the two deposits that prove the owner of a bank account. */
export const navigateToVerifyBank = (account: PaymentMethodAccount) =>
  NavigationService.navigate({ routeName: RouteNames.BankAccountVerifyPage, params: { account } });

export const navigateToScanCard = (onScanSuccess: ScanCardParams['onScanSuccess']) =>
  NavigationService.navigate({ routeName: 'ScanCard', params: { onScanSuccess } });

export const navigateToPadAgreementPage = (params: PadAgreementParams) =>
  NavigationService.navigate({ routeName: RouteNames.PadAgreementPage, params });

export const navigateToPlaidInterstitial = (params: PlaidInterstitialParams) =>
  NavigationService.navigate({ routeName: 'PlaidInterstitial', params });
