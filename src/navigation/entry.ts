import { registerRootComponent } from 'expo';
import { prepare } from './prepare';
import { startApp } from './startApp';

/** Phones hold the whole app already: it starts at once. */
export function registerApp(): void {
  prepare();
  registerRootComponent(startApp());
}
