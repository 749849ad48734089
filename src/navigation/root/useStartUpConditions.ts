import { useEffect, useState } from 'react';
import { setUserCountry } from '@/core/i18n/appStateReducer';
import { useAppDispatch } from '@/core/store/hooks';
import { decideCountry } from '../decision/decideCountry';

const FALLBACK_AFTER_MS = 6000;

/** Applies the decided country to texts and configuration; true once it was handed over. */
export function useCountryLoaded(): boolean {
  const dispatch = useAppDispatch();
  const [isLoaded, setIsLoaded] = useState(false);
  useEffect(() => {
    decideCountry().then((country) => {
      dispatch(setUserCountry(country.toUpperCase()));
      setIsLoaded(true);
    });
  }, [dispatch]);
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
