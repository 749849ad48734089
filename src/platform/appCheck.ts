import { isDemo, record } from './standIn';

/** Attests to the back end that this is the real app on a real phone. Only an attestation service can: production fails. */
export async function requestAppCheckToken(): Promise<string> {
  record('appCheck', 'requestAppCheckToken');
  if (!isDemo()) throw new Error('No attestation service');
  return 'demo-attestation';
}
