import { CURRENT_ENV } from '@/core/config/stage';
import { getDefaultCountry, getOrSetTrackingID, getUserID } from '@/core/storage/appStorage';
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

const LONGEST_WAIT_MS = 200;

async function setUp() {
  // All three are asked at once: the app waits for the answers.
  const shopper = Promise.allSettled([getUserID(), getDefaultCountry()]);
  initMobileProductEvent((await getOrSetTrackingID()) ?? '');
  const [userId, country] = await shopper;
  if (userId.status === 'fulfilled') setMobileProductEventUserID(userId.value);
  if (country.status === 'fulfilled') setMobileProductEventCountryCode(country.value);
}

/** Whoever logs the first events waits for this: until they can be posted, or for a moment in any case. */
export async function prepareProductEvents(): Promise<void> {
  if (client) return;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const isLate = new Promise<void>((resolve) => (timer = setTimeout(resolve, LONGEST_WAIT_MS)));
  const isSetUp = setUp().catch((error) => {
    captureException(error);
    return isLate;
  });
  await Promise.race([isSetUp, isLate]);
  clearTimeout(timer);
}

/** Hands the stored shopper and country to the client. What isn't stored leaves the client as it is. */
async function identifyProductEvents() {
  setMobileProductEventUserID(await getUserID());
  setMobileProductEventCountryCode(await getDefaultCountry());
}

export function SetMobileProductEvent() {
  identifyProductEvents().catch((error) => captureException(error));
}
