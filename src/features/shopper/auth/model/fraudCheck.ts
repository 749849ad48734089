import { setUserId, setUserProperty } from '@/platform/analytics';
import { setCustomerUserId } from '@/platform/attribution';
import { captureException, setCrashAttributes, setCrashUser } from '@/platform/crashReporting';
import { phonePlatform } from '@/platform/device';
import { getBlackBox } from '@/platform/devicePrint';
import { ConfigMap } from '@/core/config/configMap';
import { post } from '@/core/http/client';
import { getAccertifyToken, getUserID } from '@/core/storage/appStorage';
import { sendAppsflyerID } from '@/analytics/attribution';
import { getAndPostOscilarTransactionID } from '@/features/shopper/creditBuilding/model/fraudData';

export type FraudEvent = 'login' | 'signup';

/** The shopper waits for it. */
const timeout = 10_000;

export async function postDevicePrint(isAccertifyOn: boolean, event: FraudEvent): Promise<void> {
  const [print, transactionId] = await Promise.all([
    getBlackBox().catch(() => ({ blackbox: '' })),
    isAccertifyOn ? getAccertifyToken() : undefined,
  ]);
  const body = {
    blackbox: print.blackbox,
    source: `Mobile - ${phonePlatform}`,
    iovationRetryTimes: '0',
    ...(isAccertifyOn && { device_transaction_id: transactionId }),
  };
  await post(`/v1/decline/${event}`, body, { timeout });
}

/** Tells the risk check about the phone, and the partners who is signed in. Never fails its caller. */
export async function parseToken(isAccertifyOn: boolean, event: FraudEvent): Promise<void> {
  try {
    // A sign-in doesn't depend on the risk check's answer.
    await postDevicePrint(isAccertifyOn, event).catch(() => undefined);
    const userId = await getUserID();
    if (!userId) return;
    const { region } = ConfigMap.getCurrent().meta;
    setUserId(userId);
    setCustomerUserId(userId);
    await sendAppsflyerID(userId);
    setCrashUser(userId);
    setCrashAttributes({ Region: region });
    setUserProperty('Region', region);
  } catch (error) {
    captureException(error);
  }
}

/** What every finished sign-in and sign-up sends before the shopper goes on. */
export async function sendFraudData(
  checks: { accertify: boolean; oscilar: boolean },
  event: FraudEvent,
): Promise<void> {
  await parseToken(checks.accertify, event);
  if (checks.oscilar) await getAndPostOscilarTransactionID(event);
}
