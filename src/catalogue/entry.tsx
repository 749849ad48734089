import { registerRootComponent } from 'expo';

import { registerFonts } from '@/components/styles/fonts';
import { prepareKeyboardUse } from '@/platform/keyboardUse';
import { drawRowsWhileScrolling } from '@/platform/lists';
import { setUpStandIns } from '@/platform/standIn';

import { CatalogueApp } from './CatalogueApp';

/** Starts the catalogue in place of the shopper's app: `EXPO_PUBLIC_ENTRY=catalogue npx expo start`. */
export function registerCatalogue() {
  // Buttons that belong to partners are only drawn while something answers for them.
  setUpStandIns({ isDemo: true, localBackEnd: '' });
  registerFonts();
  prepareKeyboardUse();
  drawRowsWhileScrolling();
  registerRootComponent(CatalogueApp);
}
