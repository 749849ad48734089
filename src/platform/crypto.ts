import { CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync, randomUUID } from 'expo-crypto';

export function uuidv4(): string {
  return randomUUID();
}

/** SHA-256 in the alphabet for addresses, without "=" at the end. Browsers offer it on https and localhost only. */
export async function sha256Base64Url(text: string): Promise<string> {
  const digest = await digestStringAsync(CryptoDigestAlgorithm.SHA256, text, {
    encoding: CryptoEncoding.BASE64,
  });
  return digest.replace(/\+/g, '-').replace(/\//g, '_').replace(/=+$/, '');
}
