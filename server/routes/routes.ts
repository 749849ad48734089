import { accountRoutes } from './account';
import { addressRoutes } from './addresses';
import { analyticsRoutes } from './analytics';
import { authRoutes } from './auth';
import { configRoutes } from './config';
import { marketingRoutes } from './marketing';
import { olderSignUpRoutes } from './olderSignUp';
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
  storeRoutes,
  productRoutes,
  marketingRoutes,
  pictureRoutes,
];
