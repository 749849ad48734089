import { accountRoutes } from './account';
import { addCardRoutes } from './addCard';
import { addressRoutes } from './addresses';
import { analyticsRoutes } from './analytics';
import { authRoutes } from './auth';
import { bankAccountRoutes } from './bankAccounts';
import { cardRoutes } from './cards';
import { cashPayRoutes } from './cashPay';
import { checkoutPageRoutes } from './checkoutPages';
import { checkoutRoutes } from './checkout';
import { configRoutes } from './config';
import { creditBuildingRoutes } from './creditBuilding';
import { demoStoreRoutes } from './demoStores';
import { identityRoutes } from './identity';
import { infoPageRoutes } from './infoPages';
import { marketingRoutes } from './marketing';
import { olderSignUpRoutes } from './olderSignUp';
import { orderRoutes } from './orders';
import { paymentMethodRoutes } from './paymentMethods';
import { payNowRoutes } from './payNow';
import { pictureRoutes } from './pictures';
import { productRoutes } from './products';
import { sessionRoutes } from './session';
import { storeRoutes } from './stores';

export const routes = [
  authRoutes,
  sessionRoutes,
  olderSignUpRoutes,
  configRoutes,
  analyticsRoutes,
  accountRoutes,
  addressRoutes,
  creditBuildingRoutes,
  identityRoutes,
  storeRoutes,
  productRoutes,
  marketingRoutes,
  paymentMethodRoutes,
  addCardRoutes,
  bankAccountRoutes,
  payNowRoutes,
  orderRoutes,
  cardRoutes,
  cashPayRoutes,
  checkoutRoutes,
  checkoutPageRoutes,
  demoStoreRoutes,
  pictureRoutes,
  infoPageRoutes,
];
