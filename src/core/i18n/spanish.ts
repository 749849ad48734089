import core from './texts/es-US.json';
import components from '@/components/texts/es-US.json';
import navigation from '@/navigation/texts/es-US.json';
import auth from '@/features/auth/texts/es-US.json';
import login from '@/features/login/texts/es-US.json';
import menu from '@/features/menu/texts/es-US.json';
import orderManagementV2 from '@/features/orderManagementV2/texts/es-US.json';
import paymentMethodManagement from '@/features/paymentMethodManagement/texts/es-US.json';
import spendingPowerManagement from '@/features/spendingPowerManagement/texts/es-US.json';
import splash from '@/features/splash/texts/es-US.json';
import storeDirectory from '@/features/storeDirectory/texts/es-US.json';
import virtualCardManagement from '@/features/virtualCardManagement/texts/es-US.json';
import vorplaUp from '@/features/vorplaUp/texts/es-US.json';

import type { FlatTexts } from './nestedTexts';

export const spanish: FlatTexts = {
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
