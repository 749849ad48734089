/*
 * Puts twelve questions about phone and app to the platform at once and gathers the answers into
 * one record. A small helper wraps each question, reports a rejection and puts a fallback in its
 * place, so one refused answer doesn't reject the joint wait.
 */
import { captureException } from '@/platform/crashReporting';
import {
  getBrand,
  getBuildNumber,
  getCarrier,
  getFirstInstallTime,
  getFontScale,
  getFreeDiskStorage,
  getLastUpdateTime,
  getModelId,
  getReadableVersion,
  getSystemVersion,
  getUniqueId,
  getVersion,
} from '@/platform/device';
import type { DeviceInfo } from '@/features/shopper/splash/model/splashSlice';

/** What the phone doesn't tell keeps a default, and costs none of the rest. */
export async function collectDeviceInfo(): Promise<DeviceInfo> {
  // The fallback stands in for a rejected promise; an answer that resolves is passed on unchanged,
  // even an empty one.
  const ask = <T>(question: () => Promise<T>, fallback: T): Promise<T> =>
    question().catch((error: unknown) => {
      captureException(error);
      return fallback;
    });

  // Names and questions pair up by position alone. Swapping two strings would still compile, so a
  // new entry needs the same place in both lists.
  const [
    brand,
    uniqueDeviceId,
    buildNumber,
    deviceID,
    readableAppVersion,
    systemVersion,
    appVersion,
    carrier,
    fontScale,
    freeDiskStorage,
    firstTimeInstall,
    lastTimeUpdate,
  ] = await Promise.all([
    ask(getBrand, ''),
    ask(getUniqueId, ''),
    ask(getBuildNumber, ''),
    ask(getModelId, ''),
    ask(getReadableVersion, ''),
    ask(getSystemVersion, ''),
    ask(getVersion, ''),
    ask(getCarrier, ''),
    ask(getFontScale, 1),
    ask(getFreeDiskStorage, 0),
    ask(getFirstInstallTime, 0),
    ask(getLastUpdateTime, 0),
  ]);
  return {
    brand,
    uniqueDeviceId,
    buildNumber,
    deviceID,
    readableAppVersion,
    systemVersion,
    appVersion,
    carrier,
    fontScale,
    freeDiskStorage,
    firstTimeInstall,
    lastTimeUpdate,
  };
}
