import { routes as auth } from '@/features/auth/routes';
import { routes as login } from '@/features/login/routes';
import { routes as menu } from '@/features/menu/routes';
import { routes as notifications } from '@/features/notifications/routes';
import { routes as orders } from '@/features/orderManagementV2/routes';
import { routes as paymentMethods } from '@/features/paymentMethodManagement/routes';
import { routes as purchaseRequestCheckout } from '@/features/purchaseRequestCheckout/routes';
import { routes as splash } from '@/features/splash/routes';
import { routes as frame } from '../stacks/routes';

/** The rows of every feature. Stacks, tabs, addresses and the checks that open each screen are made from them. */
export const routeTable = [
  ...frame,
  ...auth,
  ...login,
  ...menu,
  ...notifications,
  ...orders,
  ...paymentMethods,
  ...purchaseRequestCheckout,
  ...splash,
];
