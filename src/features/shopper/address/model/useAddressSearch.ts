import { useEffect, useState } from 'react';
import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { captureException } from '@/platform/crashReporting';
import { uuidv4 } from '@/platform/crypto';
import { getAddressData, getAddressSuggestions } from './addressApi';
import type { AddressSuggestion, PlaceDetails } from './types';

const PAUSE = 500;
const none: AddressSuggestion[] = [];

/** Addresses that begin like the typed text, once the shopper pauses. */
export function useAddressSearch(country: string) {
  const [token] = useState(uuidv4);
  const [typed, setTyped] = useState('');
  const [searched, setSearched] = useState('');
  useEffect(() => {
    const timer = setTimeout(() => setSearched(typed.trim()), PAUSE);
    return () => clearTimeout(timer);
  }, [typed]);

  const { data, isError, isPending, isPlaceholderData } = useQuery({
    queryKey: ['addressSuggestions', searched, country],
    queryFn: () => getAddressSuggestions(searched, token, country || undefined),
    enabled: !!searched,
    placeholderData: keepPreviousData,
    retry: false,
  });

  return {
    suggestions: typed.trim() && searched ? (data ?? none) : none,
    /** The last search got no answer. */
    hasFailed: isError && searched === typed.trim(),
    /** The shopper has paused, and what is shown belongs to this text. */
    isAnswered: !!searched && searched === typed.trim() && !isPending && !isPlaceholderData,
    search: setTyped,
    stop: () => {
      setTyped('');
      setSearched('');
    },
    /** Nothing when the place can't be had: the shopper then fills in the rest. */
    async find({ PlaceID }: AddressSuggestion): Promise<PlaceDetails | undefined> {
      try {
        return await getAddressData(PlaceID);
      } catch (error) {
        captureException(error);
        return undefined;
      }
    },
  };
}
