import { CURRENT_ENV } from '@/core/config/stage';
import { getDefaultCountry, getUserID } from '@/core/storage/appStorage';
import { captureException } from '@/platform/crashReporting';
import { MobileProductEvent } from './MobileProductEvent';

let client: MobileProductEvent | null = null;

/** Makes the client through which the catalogue posts. */
export function initMobileProductEvent(userId: string) {
  client = new MobileProductEvent(CURRENT_ENV, userId);
}

export function getMobileProductEvent(): MobileProductEvent | null {
  if (!client) captureException(new Error('MobileProductEvent not initialized'));
  return client;
}

export function setMobileProductEventCountryCode(code: string | null | undefined) {
  if (client && code) MobileProductEvent.setCountryCode(code);
}

export function setMobileProductEventUserID(id: string | null | undefined) {
  if (client && id) MobileProductEvent.setUserID(id);
}

export function MPESetCountryCode(code: string | null | undefined) {
  if (code) MobileProductEvent.setCountryCode(code);
}

/** Hands the stored shopper and country to the client. What isn't stored leaves the client as it is. */
export async function identifyProductEvents() {
  setMobileProductEventUserID(await getUserID());
  setMobileProductEventCountryCode(await getDefaultCountry());
}

export function SetMobileProductEvent() {
  identifyProductEvents().catch((error) => captureException(error));
}
