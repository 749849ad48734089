/*
 * Describes the screens of the orders tab twice over: once as types, giving the params each one
 * takes, and once as rows, giving the navigator it sits in, how its component is loaded, and its
 * title and address. The two are tied by the route's name, so a new screen needs an entry in both.
 * The rows are also the source from which the samples derive their type.
 */
import type { CashPayEligibility } from '@/features/paying/virtualCards/model/types';
import { addMethodScreens, bankScreens, ownHeader } from '@/navigation/routes/routeConstants';
import type { Inside, RouteRow } from '@/navigation/routes/types';
import type { LoanRecord } from './loans/loanFigures';
import type { PayingParams } from './paying/payingParams';
import type { SummaryParams } from './reschedule/summaryParams';
import type { LongTermLendingDetails, Order } from './model/types';

/**
 * Merges into React Navigation's own global interface, so its hooks and links know these names and
 * params without a type argument at each call.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Orders: Inside;
      /**
       * Undefined is part of the union, so the list can be opened without params.
       */
      OrdersList:
        | {
            scrollUp?: boolean;
            showAllTab?: boolean;
            showPaymentsTab?: boolean;
            /** These three present a new store. */
            background_url?: string;
            logo_url?: string;
            website?: string;
          }
        | undefined;
      OrderDetails: {
        /**
         * The one param that is required, and the one that the path can fill; the others are flags
         * set by the screen that leads here.
         */
        orderUUID: string;
        /** A payment went through, or was moved, on a screen that leads back here. */
        payNowSuccess?: boolean;
        rescheduleSuccess?: boolean;
        /** Ask for a rating of the app after one of them. */
        showRating?: boolean;
      };
      OrderPaymentDetails: PayingParams;
      CashPayOnboarding: { cashPayData?: CashPayEligibility } | undefined;
      FindAStoreWebView: { url?: string };
      PaymentReschedule: { orderUUID: string; paymentUUID: string };
      /**
       * Takes the order itself and not its id, so the screen starts from the order as it was when
       * the shopper moved on.
       */
      PaymentRescheduleSummary: SummaryParams;
      TransactionDetails: { order: Order };
      OrderLoanDetails: { orderUUID: string };
      LoanDetails: { loanDetails: LoanRecord };
      LongTermLending: { orderDetails: Order; longTermLendingDetails: LongTermLendingDetails };
      /**
       * Both are optional to the type, so it doesn't stop a caller from passing neither.
       */
      DisclosureFormWebView: { html?: string; url?: string };
    }
  }
}

/**
 * With "satisfies" the rows are checked against RouteRow and still keep their own narrower type,
 * which "typeof routes" passes on. Annotating the array as RouteRow[] would lose that.
 */
export const routes = [
  {
    name: 'Orders',
    in: ['Protected'],
    // The import runs only when load is called. The screens are named exports, so "then" has to
    // pick the component out of the module.
    load: () => import('./OrderStack').then((module) => module.OrderStack),
    stack: {
      first: 'OrdersList',
      borrows: [
        'Help',
        'ProductsSearch',
        'ProductMultiStores',
        'ViewGiftCard',
        ...bankScreens,
        ...addMethodScreens,
      ],
    },
    tab: { place: 50, label: 'navigation.Orders', icon: 'receipt', testID: 'ordersTab' },
  },
  {
    name: 'OrdersList',
    in: ['Orders'],
    load: 'withStack',
    title: 'navigation.Orders',
    path: 'orders',
    options: ownHeader,
  },
  {
    name: 'OrderDetails',
    in: ['Orders'],
    // The name after the colon must match the param: "orders/abc" opens the screen with orderUUID
    // "abc".
    load: () => import('./details/OrderDetails').then((module) => module.OrderDetails),
    title: 'orderDetailsPageTitle',
    path: 'orders/:orderUUID',
    next: 'OrderPaymentDetails',
  },
  {
    name: 'OrderPaymentDetails',
    in: ['Orders'],
    load: () =>
      import('./paying/OrderPaymentDetailsScreen').then((module) => module.OrderPaymentDetailsScreen),
    title: 'bundledPaymentPaymentDetailsPageTitle',
  },
  {
    name: 'CashPayOnboarding',
    in: ['Orders'],
    load: () => import('./cashPay/CashPayOnboarding').then((module) => module.CashPayOnboarding),
    options: ownHeader,
  },
  {
    name: 'FindAStoreWebView',
    in: ['Orders'],
    load: () => import('./cashPay/FindAStoreWebView').then((module) => module.FindAStoreWebView),
    title: 'payWithCash.findAStore',
  },
  {
    name: 'PaymentReschedule',
    in: ['Orders'],
    // Both ids come out of the path, so "customer/reschedule/o1/p1" gives orderUUID "o1" and
    // paymentUUID "p1". Changing the path would break the reminders already sent.
    load: () => import('./reschedule/PaymentRescheduleView').then((module) => module.PaymentRescheduleView),
    title: 'reschedulePaymentPageTitle',
    // The address that reminders carry.
    path: 'customer/reschedule/:orderUUID/:paymentUUID',
  },
  {
    name: 'PaymentRescheduleSummary',
    in: ['Orders'],
    // Has no path of its own: its params hold a whole order and a list of dates, which can't be
    // read from an address.
    load: () =>
      import('./reschedule/RescheduleSummaryScreen').then((module) => module.RescheduleSummaryScreen),
    title: 'reschedulePaymentPageTitle',
  },
  {
    name: 'TransactionDetails',
    in: ['Orders'],
    load: () => import('./loans/TransactionDetailsView').then((module) => module.TransactionDetailsView),
  },
  {
    name: 'OrderLoanDetails',
    in: ['Orders'],
    load: () => import('./loans/AllyOrderDetailsView').then((module) => module.AllyOrderDetailsView),
  },
  {
    name: 'LoanDetails',
    in: ['Orders'],
    load: () => import('./loans/LoanDetailsView').then((module) => module.LoanDetailsView),
    title: 'loanDetails.pageTitle',
  },
  {
    name: 'LongTermLending',
    in: ['Orders'],
    load: () => import('./loans/LongTermLendingView').then((module) => module.LongTermLendingView),
    title: 'orderDetailsPageTitle',
  },
  {
    name: 'DisclosureFormWebView',
    in: ['Orders'],
    load: () => import('./loans/DisclosureFormWebView').then((module) => module.DisclosureFormWebView),
    options: ownHeader,
  },
] satisfies RouteRow[];
