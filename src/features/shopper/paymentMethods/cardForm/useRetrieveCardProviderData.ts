/*
 * Wraps the request for a card's provider data so that the caller gets the result or the error
 * through its own callbacks.
 */
import { captureException } from '@/platform/crashReporting';
import { useChange } from '@/core/store/useChange';
import { isHttpClientError } from '@/core/utils/errors';
import { retrieveCardProviderData } from '../model/paymentMethodsApi';
import type { CardProviderData } from '../model/types';

type Options = { onSuccess?: (data: CardProviderData) => void; onError?: (error: Error) => void };

/** Asks who issued a card: `mutate(pan)`. */
export const useRetrieveCardProviderData = ({ onSuccess, onError }: Options) =>
  useChange(retrieveCardProviderData, {
    onSuccess,
    onError: (error) => {
      // Captures just the errors that `isHttpClientError` accepts; the caller's `onError` still
      // hears of the others.
      if (isHttpClientError(error)) captureException(error);
      onError?.(error);
    },
  });
