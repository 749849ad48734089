import { useSyncExternalStore } from 'react';
import {
  causeOf,
  type FailureCause,
  latestFailureCause,
  onFailureCauseChange,
} from '@/core/http/failureCause';
import { i18n, type TextKey } from '@/core/i18n/i18n';

/** The sentence that follows "We couldn’t …". Only a request without an answer blames the shopper's connection. */
export const adviceFor = (cause: FailureCause): string => i18n.t(`failureAdvice.${cause}`);

/** The same for a screen that doesn't hold the error. */
export const useFailureAdvice = (): string =>
  adviceFor(useSyncExternalStore(onFailureCauseChange, latestFailureCause));

/** How `sendOnce` ends where the change isn't known to be made. Only after a refusal nothing has happened. */
export type NotDone = { kind: 'refused' | 'unconfirmed'; error: unknown };

/** Says so, and what to do about it. */
export const explainFailure = (
  { kind, error }: NotDone,
  texts: Record<NotDone['kind'], TextKey>,
  values?: Record<string, string>,
): string => `${i18n.t(texts[kind], values)} ${adviceFor(causeOf(error))}`;
