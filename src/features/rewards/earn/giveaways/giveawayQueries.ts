/*
 * Wraps the giveaway API in React Query hooks for reading, and in useChange for the steps a
 * shopper takes. Each query key holds the giveaway or draw, and where the answer differs by
 * shopper also their id or whether they are a guest. Some failures are turned into a plain value
 * such as null or 0, and the others stay errors for the page to tell apart. What happens after a
 * change, such as reloading the status, is up to the outcome that the caller hands in.
 */
import { useQuery } from '@tanstack/react-query';
import { isAxiosError } from 'axios';
import { causeOf } from '@/core/http/failureCause';
import { http } from '@/core/http/status';
import { useAppSelector } from '@/core/store/hooks';
import { useChange } from '@/core/store/useChange';
import { getIntlCodeFromCountryCode, stringToCountry } from '@/features/shopper/auth/model/countryHelpers';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import * as api from '../model/giveawayApi';
import { guestStatus } from './giveawayRules';

/**
 * False for errors that don't come from axios and for requests that got no response.
 */
export const isForbiddenError = (error: unknown) =>
  isAxiosError(error) && error.response?.status === http.StatusForbidden;

/** Null: there is no such giveaway. That it isn't for this shopper, or couldn't be loaded, is an error. */
export function useMarketingGiveaway(giveawayId: number | undefined, abVariant?: string) {
  return useQuery({
    queryKey: ['marketing-giveaway', giveawayId],
    enabled: !!giveawayId,
    queryFn: async () => {
      try {
        return await api.getGiveaway(giveawayId!, abVariant);
      } catch (error) {
        // A 403 is thrown on even where its cause counts as "other". What remains of "other"
        // becomes null, which is cached as an answer and not as a failure.
        if (isForbiddenError(error) || causeOf(error) !== 'other') throw error;
        return null;
      }
    },
  });
}

/** Whether the shopper has entered the draw of this name; null where that can't be told. */
export function useMarketingGiveawayOptInStatus(
  userUUID: string | undefined,
  giveawaySlug: string | undefined,
) {
  return useQuery({
    queryKey: ['giveaway-opt-in', giveawaySlug, userUUID],
    queryFn: () => {
      // Thrown outside the catch below, so a missing name or id is an error, while a failed
      // request gives null.
      if (!giveawaySlug || !userUUID) throw new Error('Neither the draw nor the shopper may be missing');
      return api.getGiveawayStatus(giveawaySlug, userUUID).catch(() => null);
    },
  });
}

export function useMarketingGiveawayWinners(giveawayId: number | undefined) {
  return useQuery({
    queryKey: ['giveaway-winners', giveawayId],
    enabled: !!giveawayId,
    queryFn: () => api.getGiveawayWinners(giveawayId!),
  });
}

/** A guest who signs in has a status of their own from then on. */
export function useMarketingGiveawaySubscriptionsStatus(giveawayId: number | undefined, isGuest: boolean) {
  return useQuery({
    queryKey: ['marketing-giveaway-subscriptions-status', giveawayId, isGuest],
    enabled: isGuest || !!giveawayId,
    // A guest gets a constant without any request and so needs no giveaway id. Since isGuest is in
    // the key, signing in moves on to another cache entry and a real request.
    queryFn: () => (isGuest ? guestStatus : api.getGiveawaySubscriptionsStatus(giveawayId!)),
    staleTime: 0,
  });
}

export function useMarketingGiveawayEntries(giveawayId: number | undefined, isGuest: boolean) {
  return useQuery({
    queryKey: ['marketing-giveaway-tickets', giveawayId, isGuest],
    enabled: !!giveawayId && giveawayId > 0,
    // A failed request counts as 0 entries, so the data is undefined only until the first answer.
    queryFn: () => api.getGiveawayEntries(giveawayId!).catch(() => 0),
    staleTime: 0,
  });
}

type Outcome = { onSuccess: () => void; onError: (error: Error) => void };
type OptIn = { userUUID: string; giveawayId: number };

export const useMarketingGiveawayOptIn = (outcome: Outcome) =>
  useChange(({ userUUID, giveawayId }: OptIn) => api.optInGiveaway(userUUID, '', giveawayId), outcome);

export function useMarketingGiveawaySetEmailSubscription(outcome: Outcome) {
  const email = useAppSelector(selectProfile)?.email;
  return useChange(async () => {
    // Rejects before a request is made, so the caller sees it like any other failed change.
    if (!email) throw new Error('The profile has no e-mail address');
    await api.setEmailSubscription(email);
  }, outcome);
}

export function useMarketingGiveawaySetSMSSubscription(outcome: Outcome) {
  const { phone, country_code } = useAppSelector(selectProfile) ?? {};
  return useChange(async () => {
    if (!phone || !country_code) throw new Error('The profile has no phone number');
    // The profile holds a country code, whereas the API takes a dial code such as "1". Where none
    // is found, an empty one is sent.
    const dialCode = getIntlCodeFromCountryCode(stringToCountry(country_code)) ?? '';
    await api.setSMSSubscription(dialCode, phone);
  }, outcome);
}
