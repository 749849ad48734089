/*
 * Describes how biometrics can fail, so that callers branch on a code and not on the message.
 */
import type { BiometryType } from '@/platform/biometrics';

/** How this phone recognises its owner. */
export type BiometricType = BiometryType;

/**
 * The members count from 0, so the first one is falsy: compare codes with === and don't test them
 * for truth.
 */
export enum BiometricErrorCode {
  notSupported,
  errorGettingCredentials,
  lastDateBiometricsPromptedNotFound,
  tooManyAttempts,
}

export class BiometricError extends Error {
  override name = 'BiometricError';

  constructor(
    message: string,
    readonly errorCode: BiometricErrorCode,
  ) {
    super(message);
  }
}
