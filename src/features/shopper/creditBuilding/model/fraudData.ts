/*
 * Starts two partners' device checks and ties later requests to the data they collect. For
 * Accertify the id is made here, stored in the app and sent with the data; for Oscilar the
 * partner's SDK makes the id, which is then posted to the back end with the event. Each function
 * catches its own errors and reports them, so its promise resolves either way.
 */
import { captureException } from '@/platform/crashReporting';
import { uuidv4 } from '@/platform/crypto';
import {
  generateOscilarTransactionId,
  initializeOscilarSdk,
  sendAccertifyDeviceData,
  startAccertify,
} from '@/platform/devicePrint';
import { buildSettings } from '@/core/config/buildSettings';
import { isCurrentStage, Stage } from '@/core/config/stage';
import { post } from '@/core/http/client';
import { setAccertifyToken } from '@/core/storage/appStorage';

/** Device data for the outside fraud checks. None of these calls ever fails its caller. */

export async function initializeAccertify(): Promise<void> {
  try {
    await startAccertify(isCurrentStage(Stage.PRODUCTION) ? 'production' : 'other');
    // Not awaited, so the caller needn't wait for the sending. It catches its own errors, so no
    // rejection is left unhandled.
    sendAccertifyData();
  } catch (error) {
    captureException(error);
  }
}

/** Sends the phone's data under a new id, which other requests then name. */
export async function sendAccertifyData(): Promise<void> {
  try {
    const transactionId = uuidv4();
    // Stored first: if storing fails, no data goes out under an id that other requests couldn't
    // name.
    await setAccertifyToken(transactionId);
    await sendAccertifyDeviceData(transactionId);
  } catch (error) {
    captureException(error);
  }
}

export async function initializeOscilar(): Promise<void> {
  try {
    const environment = isCurrentStage(Stage.PRODUCTION) ? 'production' : 'sandbox';
    await initializeOscilarSdk(buildSettings.OSCILAR_CLIENT_KEY ?? '', environment);
  } catch (error) {
    captureException(error);
  }
}

export async function getAndPostOscilarTransactionID(event: 'login' | 'signup'): Promise<void> {
  try {
    // If no id can be made, the catch below skips the post.
    const transactionId = await generateOscilarTransactionId();
    await post('/v5/shopper/auth/oscilar', { transaction_id: transactionId, event }, { timeout: 10_000 });
  } catch (error) {
    captureException(error);
  }
}
