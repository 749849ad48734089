/*
 * Declares the payment method pages to the navigation, once as types and once as data. The global
 * param list says what each route may be given; the table says which stack a page lies in, how its
 * code is loaded, and its title and path where it has them. Rows with `stack` stand for nested
 * navigators that borrow pages by name. A route's name therefore has to agree in the param list,
 * in its row and in the lists that borrow it.
 */
import { addMethodScreens, bankScreens, ownHeader } from '@/navigation/routes/routeConstants';
import type { Inside, RouteRow } from '@/navigation/routes/types';
import type {
  AddBankParams,
  AddCardParams,
  PadAgreementParams,
  PaymentMethodsParams,
  PlaidInterstitialParams,
  ScanCardParams,
} from './model/routeTypes';
import type { PaymentMethodAccount } from './model/types';

/**
 * Merged into React Navigation's own `RootParamList`, so names and params are checked across the
 * app without a type argument. A plain `undefined` means that a page takes no params; a union with
 * it means that they may be left out.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      PaymentMethods: PaymentMethodsParams | undefined;
      /** The same page for whoever needs a way to pay in the in-app browser, which stays below. */
      PaymentMethodsStack: Inside;
      /**
       * The whole account is passed, not an id to look up, so the page shows it as it was when the
       * page was opened.
       */
      SavedAccountPage: { account: PaymentMethodAccount };
      /** Adding a card from anywhere in the app. */
      AddCardStack: Inside;
      AddCard: AddCardParams | undefined;
      ScanCard: ScanCardParams | undefined;
      SelectBankMethod: (AddBankParams & { showAccountList?: boolean }) | undefined;
      /**
       * `onSelect` is a function and can't be serialized, so these params can't come from a link
       * or a restored navigation state.
       */
      SelectBank: {
        accountList: PaymentMethodAccount[];
        vorplaUp?: boolean;
        onSelect: (account: PaymentMethodAccount) => void;
      };
      AddBank: AddBankParams | undefined;
      BankAccountVerify: { account: PaymentMethodAccount };
      MakePrimaryBank: {
        publicToken: string;
        accountIDs: string[];
        requirePad: boolean;
        institution: string;
        onSuccess?: () => void;
      };
      PlaidInterstitial: PlaidInterstitialParams | undefined;
      PadAgreement: PadAgreementParams | undefined;
      VorplaBalance: undefined;
      AddVorplaBalance: undefined;

      // In `VorplaCard`
      ScheduledPaymentsPaymentMethod: undefined;
      WhenConnectCheckingAccount: undefined;
      HowConnectCheckingAccount: undefined;

      AddingCardFromVCLoadingView: undefined;
    }
  }
}

/**
 * `satisfies` checks the rows against `RouteRow` but keeps the array's own inferred type, which
 * the samples are typed from.
 */
export const routes = [
  {
    name: 'PaymentMethods',
    in: ['Account'],
    // The import path is written out in each row because bundlers have to see it as a literal. The
    // page's module is fetched only when `load` is called.
    load: () => import('./list/PaymentMethodsContainer').then((module) => module.PaymentMethodsContainer),
    title: 'paymentMethodsPageTitle',
    path: 'account/payment-methods',
  },
  {
    name: 'SavedAccountPage',
    in: ['Account'],
    // This page draws nothing without an account in its params, so a `path` here would also need a
    // way to find the account.
    load: () => import('./savedAccount/SavedAccountContainer').then((module) => module.SavedAccountContainer),
    title: 'savedAccount.title',
  },
  {
    name: 'SelectBankMethod',
    in: ['Account'],
    load: () =>
      import('./addBank/SelectBankMethodContainer').then((module) => module.SelectBankMethodContainer),
    title: 'linkBankAccountTitle',
  },
  {
    name: 'SelectBank',
    in: ['Account'],
    load: () =>
      import('./addBank/ListBankAccountContainer').then((module) => module.ListBankAccountContainer),
    title: 'linkBankAccountTitle',
  },
  {
    name: 'MakePrimaryBank',
    in: ['Account'],
    // `PaymentMethodsStack` below borrows this page too, so a new name has to be entered there as
    // well.
    load: () =>
      import('./bankLink/MakePrimaryBankContainer').then((module) => module.MakePrimaryBankContainer),
    title: 'linkBankAccountTitle',
  },
  {
    name: 'VorplaBalance',
    in: ['Account'],
    load: () => import('./balance/VorplaBalanceScreen').then((module) => module.VorplaBalanceScreen),
    title: 'vorplaBalanceView.title',
    path: 'account/balance',
  },
  {
    name: 'AddVorplaBalance',
    in: ['Account'],
    // Paths are written in full, not relative to another page: moving `account/balance` means
    // changing this one too.
    load: () => import('./balance/AddVorplaBalanceScreen').then((module) => module.AddVorplaBalanceScreen),
    title: 'vorplaBalanceView.addMoney',
    path: 'account/balance/add',
  },
  {
    name: 'BankAccountVerify',
    in: ['Account'],
    load: () =>
      import('./verifyBank/VerifyBankAccountContainer').then((module) => module.VerifyBankAccountContainer),
  },

  {
    name: 'PaymentMethodsStack',
    in: ['ProtectedMainStack'],
    stack: {
      first: 'PaymentMethods',
      borrows: [
        'PaymentMethods',
        'SavedAccountPage',
        'MakePrimaryBank',
        'BankAccountVerify',
        'VorplaBalance',
        'AddVorplaBalance',
        ...addMethodScreens,
        ...bankScreens,
      ],
    },
  },
  { name: 'AddCardStack', in: ['ProtectedMainStack'], stack: { borrows: addMethodScreens } },
  {
    name: 'AddCard',
    in: ['AddCardStack'],
    load: () => import('./addCard/AddCardContainer').then((module) => module.AddCardContainer),
    options: ownHeader,
  },
  {
    name: 'AddBank',
    in: ['AddCardStack'],
    load: () => import('./addBank/AddBankContainer').then((module) => module.AddBankContainer),
  },

  {
    name: 'AddingCardFromVCLoadingView',
    in: ['ProtectedMainStack'],
    load: () =>
      import('./addCard/AddingCardFromVCLoadingView').then((module) => module.AddingCardFromVCLoadingView),
    options: ownHeader,
  },

  // Whichever stack a payment method is added in, these lie over it.
  {
    name: 'ScanCard',
    in: ['ProtectedMainStack'],
    load: () => import('./scan/ScanCardView').then((module) => module.ScanCardView),
    options: ownHeader,
  },
  {
    name: 'PlaidInterstitial',
    in: ['ProtectedMainStack'],
    load: () => import('./bankLink/PlaidInterstitialScreen').then((module) => module.PlaidInterstitialScreen),
    options: ownHeader,
  },
  {
    name: 'PadAgreement',
    in: ['ProtectedMainStack'],
    // No title here, because the container sets its own through `setOptions`. Lying in the main
    // stack, it covers the page that opened it, and going back uncovers that page again.
    load: () => import('./padAgreement/RequirePadContainer').then((module) => module.RequirePadContainer),
  },

  // Who pays the later instalments of the virtual card's purchases.
  {
    name: 'ScheduledPaymentsPaymentMethod',
    in: ['VorplaCard'],
    load: () =>
      import('./scheduledSetup/ConnectPaymentForScheduledPayments').then(
        (module) => module.ConnectPaymentForScheduledPayments,
      ),
    title: 'ConnectPaymentMethodHeader',
    path: 'virtual-card/scheduled-payments',
  },
  {
    name: 'WhenConnectCheckingAccount',
    in: ['VorplaCard'],
    // The route's name is longer than its component's. Navigation and the param list go by the
    // route's name.
    load: () => import('./scheduledSetup/WhenConnectAccount').then((module) => module.WhenConnectAccount),
    title: 'ConnectPaymentMethodHeader',
    path: 'virtual-card/scheduled-payments/when',
  },
  {
    name: 'HowConnectCheckingAccount',
    in: ['VorplaCard'],
    load: () => import('./scheduledSetup/HowLinkBankAccount').then((module) => module.HowLinkBankAccount),
    title: 'ConnectPaymentMethodHeader',
    path: 'virtual-card/scheduled-payments/how',
  },
] satisfies RouteRow[];
