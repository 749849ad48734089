/*
 * Builds the native stack that starts at the list of orders and registers the screens reached from
 * it. Of the screens declared here only the list is imported directly; the others go through
 * lazyScreen, which gets a function that imports the module when called. Two of them are fetched
 * ahead of need: the order's screen once interactions after mount have settled, and the payment
 * screen shortly after an order gains focus. A preload that fails is swallowed, since it is only a
 * head start.
 */
import { useEffect } from 'react';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { runAfterInteractions } from '@/platform/interactions';
import { i18n } from '@/core/i18n/i18n';
import { openScreenRouter } from '@/core/utils/openScreenRouter';
import { lazyScreen } from '@/components/containers/lazyScreen';
import { useStackOptions } from '@/components/containers/useStackOptions';
import { addMethodScreens } from '@/features/paymentMethodManagement/addMethodScreens';
import { OrdersView } from './screens/OrdersView';

/**
 * Made once, outside the component: a navigator created during render would be a new component
 * type each time, and React would remount the stack and lose its history.
 */
const Stack = createNativeStackNavigator();

/**
 * The import sits inside a function, so defining the screen loads nothing. The `then` picks the
 * named export out of the module.
 */
const DisclosureFormWebView = lazyScreen(() =>
  import('./screens/DisclosureFormWebView').then((module) => module.DisclosureFormWebView),
);

const OrderDetails = lazyScreen(() =>
  import('./details/screens/OrderDetails').then((module) => module.OrderDetails),
);
/**
 * Registered below as "OrderLoanDetails", while LoanDetailsView is "LoanDetails". The two names
 * are close but lead to different screens with different params.
 */
const AllyOrderDetailsView = lazyScreen(() =>
  import('./loans/screens/AllyOrderDetailsView').then((module) => module.AllyOrderDetailsView),
);
const LoanDetailsView = lazyScreen(() =>
  import('./loans/screens/LoanDetailsView').then((module) => module.LoanDetailsView),
);
const LongTermLendingView = lazyScreen(() =>
  import('./loans/screens/LongTermLendingView').then((module) => module.LongTermLendingView),
);
const TransactionDetailsView = lazyScreen(() =>
  import('./loans/screens/TransactionDetailsView').then((module) => module.TransactionDetailsView),
);
/**
 * Preloaded from the focus listener of "OrderDetails", half a second after that screen gains
 * focus. Leaving the order sooner doesn't cancel the timer, which then merely loads the module
 * early.
 */
const OrderPaymentDetailsScreen = lazyScreen(() =>
  import('./paying/screens/OrderPaymentDetailsScreen').then((module) => module.OrderPaymentDetailsScreen),
);
const CashPayOnboarding = lazyScreen(() =>
  import('./cashPay/screens/CashPayOnboarding').then((module) => module.CashPayOnboarding),
);
const FindAStoreWebView = lazyScreen(() =>
  import('./cashPay/screens/FindAStoreWebView').then((module) => module.FindAStoreWebView),
);
const PaymentRescheduleView = lazyScreen(() =>
  import('./reschedule/screens/PaymentRescheduleView').then((module) => module.PaymentRescheduleView),
);
const RescheduleSummaryScreen = lazyScreen(() =>
  import('./reschedule/screens/RescheduleSummaryScreen').then((module) => module.RescheduleSummaryScreen),
);
const SplitOrderCheckoutWebView = lazyScreen(() =>
  import('@/features/purchaseRequestCheckout/screens/SplitOrderCheckoutWebView').then(
    (module) => module.SplitOrderCheckoutWebView,
  ),
);

/**
 * Shared by the screens that go without the navigator's header.
 */
const ownHeader = { headerShown: false };

/** By then an opened order stands, and loading what comes after it holds up nothing. */
const ORDER_DRAWN_MS = 500;

/** Opening it asks again. */
const preload = (screen: { preload: () => Promise<unknown> }) => () =>
  void screen.preload().catch(() => undefined);

/** The orders tab: what is owed, and every screen that an order leads to. */
export function OrderStack() {
  // Defaults for the whole stack. A screen's own options are merged over them, so
  // "TransactionDetails" and "OrderLoanDetails", which set none here, run on these alone.
  const screenOptions = useStackOptions();
  // Most shoppers open an order next, and its head has to be there at once.
  useEffect(() => runAfterInteractions(preload(OrderDetails)), []);
  // Titles are translated while this renders, not when the module loads. The method screens at the
  // end come from a plain function call, because a navigator accepts only Screen, Group or
  // fragment children and would refuse a wrapping component.
  return (
    <Stack.Navigator
      initialRouteName="OrdersList"
      UNSTABLE_router={openScreenRouter}
      screenOptions={screenOptions}
    >
      <Stack.Screen name="OrdersList" component={OrdersView} options={ownHeader} />
      <Stack.Screen
        name="OrderDetails"
        component={OrderDetails}
        options={{ title: i18n.t('orderDetailsPageTitle') }}
        listeners={{ focus: () => void setTimeout(preload(OrderPaymentDetailsScreen), ORDER_DRAWN_MS) }}
      />
      <Stack.Screen
        name="OrderPaymentDetails"
        component={OrderPaymentDetailsScreen}
        options={{ title: i18n.t('bundledPaymentPaymentDetailsPageTitle') }}
      />
      <Stack.Screen name="CashPayOnboarding" component={CashPayOnboarding} options={ownHeader} />
      <Stack.Screen
        name="FindAStoreWebView"
        component={FindAStoreWebView}
        options={{ title: i18n.t('payWithCash.findAStore') }}
      />
      <Stack.Screen
        name="PaymentReschedule"
        component={PaymentRescheduleView}
        options={{ title: i18n.t('reschedulePaymentPageTitle') }}
      />
      <Stack.Screen
        name="PaymentRescheduleSummary"
        component={RescheduleSummaryScreen}
        options={{ title: i18n.t('reschedulePaymentPageTitle') }}
      />
      <Stack.Screen
        name="SplitOrderCheckoutWebView"
        component={SplitOrderCheckoutWebView}
        options={ownHeader}
      />
      <Stack.Screen name="TransactionDetails" component={TransactionDetailsView} />
      <Stack.Screen name="OrderLoanDetails" component={AllyOrderDetailsView} />
      <Stack.Screen
        name="LoanDetails"
        component={LoanDetailsView}
        options={{ title: i18n.t('loanDetails.pageTitle') }}
      />
      <Stack.Screen
        name="LongTermLending"
        component={LongTermLendingView}
        options={{ title: i18n.t('orderDetailsPageTitle') }}
      />
      <Stack.Screen name="DisclosureFormWebView" component={DisclosureFormWebView} options={ownHeader} />
      {addMethodScreens(Stack)}
    </Stack.Navigator>
  );
}
