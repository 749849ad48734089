import { useMutation } from '@tanstack/react-query';
import { captureException } from '@/platform/crashReporting';
import { retrieveCardProviderData } from '../paymentMethodsApi';
import type { CardProviderData } from '../types';

type Options = { onSuccess?: (data: CardProviderData) => void; onError?: (error: Error) => void };

/** Asks who issued a card: `mutate(pan)`. */
export const useRetrieveCardProviderData = ({ onSuccess, onError }: Options) =>
  useMutation({
    mutationFn: async (pan: string) => (await retrieveCardProviderData(pan)).data,
    // The cache would keep the number longer than the screen does.
    gcTime: 0,
    onSuccess,
    onError: (error: Error) => {
      captureException(error);
      onError?.(error);
    },
  });
