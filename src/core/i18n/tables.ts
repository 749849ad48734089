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
import { otherLanguages } from './otherLanguages';

/**
 * Every English text of the app. A feature with texts adds one line here, in `spanish.ts` and in `french.ts`, and a key
 * stands in one table only.
 */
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

/** Texts by locale tag; none for a language that isn't loaded. The regional ones are partial: "en" has the rest. */
export const textTables: Readonly<Record<string, () => FlatTexts | undefined>> = {
  ...otherLanguages,
  en: () => english,
  'en-CA': () => require('./regional/en-CA.json'),
  'en-DE': () => require('./regional/europe.json'),
  'en-FR': () => require('./regional/europe.json'),
  'en-ES': () => require('./regional/europe.json'),
  'en-IT': () => require('./regional/europe.json'),
};
