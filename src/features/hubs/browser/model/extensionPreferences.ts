/*
 * Reads and writes four preferences that the extension shares with the app, all of them stored as
 * strings. Each key gets its get, set and clear from one factory, and each of these goes through a
 * wrapper that reports a failure and answers undefined. Callers therefore needn't catch, but can't
 * tell a failed write from a good one.
 */
import { captureException } from '@/platform/crashReporting';
import { getPreference, setPreference } from '@/platform/extensionStore';
import { ConfigMap } from '@/core/config/configMap';

/** What the service's extension in the phone's browser learns from the app. */
const keys = {
  IsExtensionEnabled: 'IS_EXTENSION_ENABLED',
  IsCouponEnabled: 'IS_COUPON_ENABLED',
  SplitAmount: 'SPLIT_AMOUNT',
  UserId: 'USER_ID',
} as const;

/** Nobody waits for the extension: what fails is only reported. */
async function attempt<Answer>(what: string, step: () => Promise<Answer>): Promise<Answer | undefined> {
  try {
    // The await matters: without it a rejected promise would leave the function before the catch
    // could see it.
    return await step();
  } catch (error) {
    captureException(new Error(`Error ${what}: ${String(error)}`));
    return undefined;
  }
}

const preference = (key: string) => ({
  get: () => attempt(`fetching preference for "${key}"`, () => getPreference(key)),
  // Booleans are stored as "true" and "false", so readers must compare strings.
  set: (value: string | boolean) =>
    attempt(`saving preference for "${key}" with value "${value}"`, () => setPreference(key, String(value))),
  // Clearing is a write through setPreference as well, with the same error handling.
  clear: () => attempt(`clearing preference for "${key}"`, () => setPreference(key, '')),
});

const isExtensionEnabled = preference(keys.IsExtensionEnabled);
const isCouponEnabled = preference(keys.IsCouponEnabled);
const splitAmount = preference(keys.SplitAmount);
const userId = preference(keys.UserId);

export const ExtensionAppGroupManager = {
  getIsExtensionEnabled: isExtensionEnabled.get,
  setIsExtensionEnabled: isExtensionEnabled.set,
  clearIsExtensionEnabled: isExtensionEnabled.clear,
  getIsCouponEnabled: isCouponEnabled.get,
  setIsCouponEnabled: isCouponEnabled.set,
  clearIsCouponEnabled: isCouponEnabled.clear,
  getSplitAmount: splitAmount.get,
  setSplitAmount: splitAmount.set,
  clearSplitAmount: splitAmount.clear,
  getUserId: userId.get,
  setUserId: userId.set,
  clearUserId: userId.clear,
};

/** Tells the extension who the shopper is. Without an id, or outside the US, it stays off. */
export async function initializeExtension(id: string): Promise<void> {
  const isOn = ConfigMap.isUserUS() && id !== '';
  // Awaited so that the id's write has ended before the extension is switched on. As a failure is
  // swallowed, the lines below run in any case.
  await userId.set(id);
  // The rest isn't awaited: the returned promise may resolve before these writes are done.
  void splitAmount.set('1.0');
  void isCouponEnabled.set(isOn);
  void isExtensionEnabled.set(isOn);
}
