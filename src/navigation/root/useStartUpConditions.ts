import { useEffect, useState } from 'react';
import { setUserCountry } from '@/core/i18n/appStateReducer';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { decideCountry } from '../decision/decideCountry';

const FALLBACK_AFTER_MS = 6000;

/** Applies the decided country to texts and configuration; true once that is done. */
export function useCountryLoaded(): boolean {
  const dispatch = useAppDispatch();
  const isLoaded = useAppSelector((state) => state.appState.didSetUserCountryOnce);
  useEffect(() => {
    // Another language draws the navigators anew, and by then the shopper may have chosen another country.
    if (isLoaded) return;
    decideCountry().then((country) => dispatch(setUserCountry(country.toUpperCase())));
  }, [dispatch, isLoaded]);
  return isLoaded;
}

/** After six seconds the app goes on without the answers it can do without. */
export function useFallbackElapsed(): boolean {
  const [hasElapsed, setHasElapsed] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasElapsed(true), FALLBACK_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  return hasElapsed;
}
