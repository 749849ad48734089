import core from './texts/fr-CA.json';
import components from '@/components/texts/fr-CA.json';
import navigation from '@/navigation/texts/fr-CA.json';
import auth from '@/features/auth/texts/fr-CA.json';
import login from '@/features/login/texts/fr-CA.json';
import menu from '@/features/menu/texts/fr-CA.json';
import orderManagementV2 from '@/features/orderManagementV2/texts/fr-CA.json';
import paymentMethodManagement from '@/features/paymentMethodManagement/texts/fr-CA.json';
import spendingPowerManagement from '@/features/spendingPowerManagement/texts/fr-CA.json';
import splash from '@/features/splash/texts/fr-CA.json';
import storeDirectory from '@/features/storeDirectory/texts/fr-CA.json';
import virtualCardManagement from '@/features/virtualCardManagement/texts/fr-CA.json';
import vorplaUp from '@/features/vorplaUp/texts/fr-CA.json';

import type { FlatTexts } from './nestedTexts';

export const french: FlatTexts = {
  ...core,
  ...components,
  ...navigation,
  ...auth,
  ...login,
  ...menu,
  ...orderManagementV2,
  ...paymentMethodManagement,
  ...spendingPowerManagement,
  ...splash,
  ...storeDirectory,
  ...virtualCardManagement,
  ...vorplaUp,
};
