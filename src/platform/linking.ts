/*
 * Asks the phone about links and hands them over. The two questions, whether a link can open and
 * which link started the app, report a failure and answer false or null, whereas `openURL` lets it
 * reach its caller.
 */
import * as Linking from 'expo-linking';
import { captureException } from './crashReporting';
import type { Remove } from './remove';

/** Schemes other than http and https are only found if app.config.ts declares them. */
export async function canOpenURL(url: string): Promise<boolean> {
  try {
    return await Linking.canOpenURL(url);
  } catch (error) {
    captureException(error);
    return false;
  }
}

export async function openURL(url: string): Promise<void> {
  await Linking.openURL(url);
}

export async function getInitialURL(): Promise<string | null> {
  try {
    return await Linking.getInitialURL();
  } catch (error) {
    captureException(error);
    return null;
  }
}

export function onURL(callback: (url: string) => void): Remove {
  const subscription = Linking.addEventListener('url', ({ url }) => callback(url));
  return () => subscription.remove();
}

/** False: this device can't call. */
export async function dialDirectly(number: string): Promise<boolean> {
  // A bare # would begin the URL's fragment, so it is escaped: "(555) 010-0123#4" becomes
  // "tel:5550100123%234".
  const url = `tel:${number.replace(/[^\d+*#,;]/g, '').replace(/#/g, '%23')}`;
  if (!(await canOpenURL(url))) return false;
  try {
    await openURL(url);
    return true;
  } catch (error) {
    captureException(error);
    return false;
  }
}
