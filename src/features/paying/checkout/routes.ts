import { ownHeader } from '@/navigation/routes/routeConstants';
import type { RouteRow } from '@/navigation/routes/types';
import type { Decline } from './model/types';

/** What both checkouts take from whoever opens them. */
type CheckoutParams = {
  /** Cents; 0 when the opener knows no amount. */
  purchaseRequestAmount?: number;
  /** A multi-use amount was approved. */
  onSuccess?: () => void;
  onSingleUseCardCreated?: (cardToken: string) => void;
  /** The shopper joined the plan on the way, and got a multi-use card. */
  onJoiningLumivoFromCheckout?: (cardToken: string) => void;
};

export type NativeCheckoutParams = CheckoutParams & {
  /** The "back to …" button of an expired checkout names the store in place of Vorpla. */
  is_from_merchant?: boolean;
  /** Gets the amount, for the opener to put back into its field. */
  onClose?: (amountInCents?: number) => void;

  // The checkout sets the rest itself, by the step that the back end names.
  show_payment_plan_popup?: boolean;
  need_scheduled_payment?: boolean;
  need_ssn?: boolean;
  declines?: Decline[];
  declineMetadata?: { subscriptionType?: string };
};

export type WebCheckoutParams = CheckoutParams & {
  /** Loads the checkout of a single-use card, not that of a multi-use amount. */
  isOverrideOnDemandV2CheckoutUrl?: boolean;
  /** For analytics. */
  flow?: string;
  onFailure?: () => void;
  /** Takes the place of closing. */
  onClose?: () => void;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SplitOrderCheckoutWebView:
        { onSuccess?: () => void; onFailure?: () => void; onClose?: () => void } | undefined;

      // In `ProtectedMainStack`
      PurchaseRequestCheckoutView: NativeCheckoutParams | undefined;
      PurchaseRequestCheckoutWebView: WebCheckoutParams | undefined;
      PurchaseRequestCheckoutFailureView: undefined;
    }
  }
}

export const routes = [
  {
    name: 'PurchaseRequestCheckoutView',
    in: ['ProtectedMainStack'],
    load: () =>
      import('./form/PurchaseRequestCheckoutView').then((module) => module.PurchaseRequestCheckoutView),
    title: 'checkout.title',
    next: 'PurchaseRequestCheckoutFailureView',
    // A swipe can't be held back while the order is being placed.
    options: { ...ownHeader, gestureEnabled: false },
  },
  {
    name: 'PurchaseRequestCheckoutWebView',
    in: ['ProtectedMainStack'],
    load: () =>
      import('./checkoutPage/PurchaseRequestCheckoutWebView').then(
        (module) => module.PurchaseRequestCheckoutWebView,
      ),
    title: 'checkout.title',
    next: 'PurchaseRequestCheckoutFailureView',
    options: { ...ownHeader, gestureEnabled: false },
  },
  {
    name: 'PurchaseRequestCheckoutFailureView',
    in: ['ProtectedMainStack'],
    load: () =>
      import('./errors/PurchaseRequestCheckoutFailureView').then(
        (module) => module.PurchaseRequestCheckoutFailureView,
      ),
    options: ownHeader,
  },
  {
    name: 'SplitOrderCheckoutWebView',
    in: ['Orders'],
    load: () =>
      import('./checkoutPage/SplitOrderCheckoutWebView').then((module) => module.SplitOrderCheckoutWebView),
    options: ownHeader,
  },
] satisfies RouteRow[];
