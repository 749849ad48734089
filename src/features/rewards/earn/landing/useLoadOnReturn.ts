import { useCallback, useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { useFocusEffect } from '@react-navigation/native';
import { onAppStateChange } from '@/platform/app';
import { getConnection } from '@/platform/network';
import type { RootState } from '@/core/store/rootReducer';

/** By then the shopper may be somewhere else, where other offers are near. */
const OLD_MS = 10 * 60_000;

/**
 * Answers the given load, and repeats it when the shopper comes back to the screen, or to the app, long after the last one.
 * A load empties the lists first, so none begins without a line, nor while a claimed offer is wanted at the till.
 */
export function useLoadOnReturn(load: () => Promise<void>): () => Promise<void> {
  const store = useStore<RootState>();
  const loadedAt = useRef(Infinity);
  const loadAndRemember = () => {
    loadedAt.current = Date.now();
    return load();
  };
  const comeBack = async () => {
    const { isConnected } = await getConnection();
    const { claimedOffers, isClaimedOffersLoading, runningLoad } = store.getState().earnSlice;
    const now = Date.now();
    const isClaimOpen = claimedOffers.some(
      (offer) => Date.parse(offer.offer_accepted_expires_at ?? '') > now,
    );
    // Until the claims are there, nobody knows of one.
    if (!isConnected || isClaimOpen || isClaimedOffersLoading || runningLoad > 0) return;
    if (now - loadedAt.current > OLD_MS) await loadAndRemember();
  };

  const latest = useRef(comeBack);
  useEffect(() => {
    latest.current = comeBack;
  });
  useFocusEffect(
    useCallback(() => {
      void latest.current();
      return onAppStateChange((state) => {
        if (state === 'active') void latest.current();
      });
    }, []),
  );
  return loadAndRemember;
}
