/*
 * Answers the fraud protection calls without any partner's package. Each exported function passes
 * `callPartner` first, which notes the call and throws outside the demo, so the lines after it run
 * in the demo only.
 */
import { uuidv4 } from './crypto';
import { isDemo, record } from './standIn';

// Fraud protection. Every call fails without its partner; sign-in and checkout then go on with empty values.

function callPartner(call: string, details?: object): void {
  // Noted before the throw, so refused calls are on record too.
  record('devicePrint', call, details);
  if (!isDemo()) throw new Error('No fraud protection');
}

export async function getBlackBox(): Promise<{ blackbox: string; iovationRetryTimes: string }> {
  callPartner('getBlackBox');
  return { blackbox: isDemo() ? 'demo-black-box' : '', iovationRetryTimes: '0' };
}

export async function startAccertify(configuration: 'production' | 'other'): Promise<void> {
  callPartner('startAccertify', { configuration });
}

export async function sendAccertifyDeviceData(transactionId: string): Promise<void> {
  callPartner('sendAccertifyDeviceData', { transactionId });
}

export async function initializeOscilarSdk(
  _clientKey: string,
  environment: 'production' | 'sandbox',
): Promise<void> {
  // The client key stays out of the record.
  callPartner('initializeOscilarSdk', { environment });
}

export async function generateOscilarTransactionId(): Promise<string> {
  callPartner('generateOscilarTransactionId');
  return uuidv4();
}
