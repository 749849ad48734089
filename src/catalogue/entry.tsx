import { registerRootComponent } from 'expo';

import { registerFonts } from '@/components/styles/fonts';

import { CatalogueApp } from './CatalogueApp';

/** Starts the catalogue in place of the shopper's app: `EXPO_PUBLIC_ENTRY=catalogue npx expo start`. */
export function registerCatalogue() {
  registerFonts();
  registerRootComponent(CatalogueApp);
}
