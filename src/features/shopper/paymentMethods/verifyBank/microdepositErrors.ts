/*
 * Turns whatever a failed verification threw into a code and a translation key. Both verification
 * forms use it, so a new reason needs an enum member and a text here.
 */
import type { TextKey } from '@/core/i18n/i18n';
import { isUnanswered, refusalOf } from '@/core/utils/errors';

export enum MicrodepositErrorCode {
  badRequest = 'bad_request',
  amountsNotMatch = 'microdeposit_amounts_did_not_match',
  requestValidationFailed = 'microdeposit_request_validation_failed',
  microdepositNotFound = 'microdeposit_not_found',
  alreadyVerified = 'microdeposit_already_verified',
  verificationFailed = 'microdeposit_verification_failed',
  outOfAttempts = 'microdeposit_out_of_attempts',
}

/**
 * The Record type makes the compiler demand a text for each enum member.
 */
const texts: Record<MicrodepositErrorCode, TextKey> = {
  [MicrodepositErrorCode.badRequest]: 'badRequest',
  [MicrodepositErrorCode.amountsNotMatch]: 'microdepositAmountsDidNotMatch',
  [MicrodepositErrorCode.requestValidationFailed]: 'microdepositRequestValidationFailed',
  [MicrodepositErrorCode.microdepositNotFound]: 'microdepositNotFound',
  [MicrodepositErrorCode.alreadyVerified]: 'microdepositAlreadyVerified',
  [MicrodepositErrorCode.verificationFailed]: 'microdepositVerificationFailed',
  [MicrodepositErrorCode.outOfAttempts]: 'microdepositOutOfAttempts',
};

/** Why the amounts weren't accepted, and the words for it. */
export function readMicrodepositError(error: unknown): { code?: string; text: TextKey } {
  const { errors } = refusalOf(error).body;
  // Only the first entry counts. An empty list, or a body without a list, leaves the code
  // undefined.
  const code = Array.isArray(errors) ? (errors[0] as { code?: string } | undefined)?.code : undefined;
  // An own-property check keeps a code such as "toString" from matching something inherited.
  const isKnown = !!code && Object.hasOwn(texts, code);
  if (isKnown) return { code, text: texts[code as MicrodepositErrorCode] };
  // An unknown code is still returned, next to the general text.
  return { code, text: error && isUnanswered(error) ? 'microdepositUnconfirmed' : 'unknownErrorOccured' };
}
