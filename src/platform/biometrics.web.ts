import type { BiometryType, Credentials } from './biometrics';

// A PIN never lies in a browser, so there is nothing to protect or to ask for.

export async function getBiometryType(): Promise<BiometryType | null> {
  return null;
}

export async function hasEnrolledBiometrics(): Promise<boolean> {
  return false;
}

export async function showBiometricPrompt(_message: string): Promise<boolean> {
  throw new Error('not_available');
}

export async function saveCredentials(_entry: {
  username: string;
  password: string;
  isProtected: boolean;
  promptTitle: string;
}): Promise<void> {}

export async function readCredentials(_promptTitle: string): Promise<Credentials | null> {
  return null;
}

export async function deleteCredentials(): Promise<void> {}
