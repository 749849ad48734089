import { useSyncExternalStore } from 'react';
import { type FailureCause, latestFailureCause, onFailureCauseChange } from '@/core/http/failureCause';
import { i18n } from '@/core/i18n/i18n';

/** The sentence that follows "We couldn’t …". Only a request without an answer blames the shopper's connection. */
export const adviceFor = (cause: FailureCause): string => i18n.t(`failureAdvice.${cause}`);

/** The same for a screen that doesn't hold the error. */
export const useFailureAdvice = (): string =>
  adviceFor(useSyncExternalStore(onFailureCauseChange, latestFailureCause));
