import core from './texts/en.json';
import components from '@/components/texts/en.json';
import navigation from '@/navigation/texts/en.json';
import auth from '@/features/auth/texts/en.json';
import login from '@/features/login/texts/en.json';
import menu from '@/features/menu/texts/en.json';
import orderManagementV2 from '@/features/orderManagementV2/texts/en.json';
import paymentMethodManagement from '@/features/paymentMethodManagement/texts/en.json';
import spendingPowerManagement from '@/features/spendingPowerManagement/texts/en.json';
import splash from '@/features/splash/texts/en.json';
import storeDirectory from '@/features/storeDirectory/texts/en.json';
import virtualCardManagement from '@/features/virtualCardManagement/texts/en.json';
import vorplaUp from '@/features/vorplaUp/texts/en.json';

import type { FlatTexts } from './nestedTexts';

/** Every text table of the app. A feature with texts adds one line to each list, and a key stands in one table only. */
const english = {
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

export type TextKey = keyof typeof english;

/** The other languages are loaded when they are first shown: start-up pays for one language. */
const spanish = (): FlatTexts => ({
  ...require('./texts/es-US.json'),
  ...require('@/components/texts/es-US.json'),
  ...require('@/navigation/texts/es-US.json'),
  ...require('@/features/auth/texts/es-US.json'),
  ...require('@/features/login/texts/es-US.json'),
  ...require('@/features/menu/texts/es-US.json'),
  ...require('@/features/orderManagementV2/texts/es-US.json'),
  ...require('@/features/paymentMethodManagement/texts/es-US.json'),
  ...require('@/features/spendingPowerManagement/texts/es-US.json'),
  ...require('@/features/splash/texts/es-US.json'),
  ...require('@/features/storeDirectory/texts/es-US.json'),
  ...require('@/features/virtualCardManagement/texts/es-US.json'),
  ...require('@/features/vorplaUp/texts/es-US.json'),
});

const french = (): FlatTexts => ({
  ...require('./texts/fr-CA.json'),
  ...require('@/components/texts/fr-CA.json'),
  ...require('@/navigation/texts/fr-CA.json'),
  ...require('@/features/auth/texts/fr-CA.json'),
  ...require('@/features/login/texts/fr-CA.json'),
  ...require('@/features/menu/texts/fr-CA.json'),
  ...require('@/features/orderManagementV2/texts/fr-CA.json'),
  ...require('@/features/paymentMethodManagement/texts/fr-CA.json'),
  ...require('@/features/spendingPowerManagement/texts/fr-CA.json'),
  ...require('@/features/splash/texts/fr-CA.json'),
  ...require('@/features/storeDirectory/texts/fr-CA.json'),
  ...require('@/features/virtualCardManagement/texts/fr-CA.json'),
  ...require('@/features/vorplaUp/texts/fr-CA.json'),
});

/** Texts by locale tag. The regional ones are partial: what they lack comes from "en". */
export const textTables: Readonly<Record<string, () => FlatTexts>> = {
  en: () => english,
  'es-US': spanish,
  'fr-CA': french,
  'en-CA': () => require('./regional/en-CA.json'),
  'en-DE': () => require('./regional/europe.json'),
  'en-FR': () => require('./regional/europe.json'),
  'en-ES': () => require('./regional/europe.json'),
  'en-IT': () => require('./regional/europe.json'),
};
