/*
 * Gives components typed access to the store, hooks tied to a component's life, and selectors over
 * the root state. The hooks keep what they remember between renders in refs, so updating it causes
 * no render of its own. The work itself runs in effects, and a hook that subscribes to something
 * also returns the cleanup that ends it.
 */
import { useEffect, useRef, type DependencyList, type EffectCallback } from 'react';
import { useDispatch, useSelector, type TypedUseSelectorHook } from 'react-redux';
import { createSelector, type Dispatch } from '@reduxjs/toolkit';
import { useNavigation } from '@react-navigation/native';
import { onAppStateChange } from '@/platform/app';
import { startTrace } from '@/platform/performance';
import type { RootState } from './rootReducer';

export const useAppDispatch = () => useDispatch<Dispatch>();
export const useAppSelector: TypedUseSelectorHook<RootState> = useSelector;

/** An effect that skips the first render. */
export function useDidMountEffect(effect: EffectCallback, dependencies: DependencyList): void {
  const isMounted = useRef(false);
  useEffect(() => {
    // The effect's own cleanup is passed back to React, which runs it before the next run and on
    // unmount.
    if (isMounted.current) return effect();
    isMounted.current = true;
    return undefined;
  }, dependencies);
}

const TRACE_TEXT_LENGTH = 99;
type TraceAttribute = { name?: string; value?: string };

/** Measures from the first `isLoaded` of false until it is true. */
export function useLoadTracker(
  name: string,
  isLoaded: boolean | undefined,
  attributes: TraceAttribute[] = [],
): void {
  const trace = useRef<ReturnType<typeof startTrace> | undefined>(undefined);
  const isFinished = useRef(false);
  useEffect(() => {
    // Undefined means that nothing is known about loading yet, so nothing starts or stops. Once
    // finished, a later false starts no second trace.
    if (isLoaded === undefined || isFinished.current) return;
    if (isLoaded) {
      // If the first known value is already true, there is no trace to stop, and the tracker
      // finishes without having measured.
      trace.current?.stop();
      isFinished.current = true;
    } else {
      // When `attributes` is left out, its default array is new at each render, so the effect runs
      // again each time; `??=` keeps the trace that is already running.
      trace.current ??= startTrace(
        name,
        attributes.flatMap((attribute) =>
          attribute.name && attribute.value
            ? [
                {
                  name: attribute.name.slice(0, TRACE_TEXT_LENGTH),
                  value: attribute.value.slice(0, TRACE_TEXT_LENGTH),
                },
              ]
            : [],
        ),
      );
    }
  }, [isLoaded, name, attributes]);
}

/** Calls back whenever the shopper leaves the screen: by navigation, or by putting the app away. */
export function useScreenExit(callback: () => void): void {
  const navigation = useNavigation();
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  });
  useEffect(() => {
    // The ref is read at the moment of leaving, so a newer callback is used without subscribing
    // again.
    const leave = () => latest.current();
    const removers = [
      navigation.addListener('beforeRemove', leave),
      navigation.addListener('blur', leave),
      onAppStateChange((state) => {
        if (state === 'background') leave();
      }),
    ];
    return () => removers.forEach((remove) => remove());
  }, [navigation]);
}

export const selectUserCountry = createSelector(
  (state: RootState) => state.appState,
  (appState) => appState.userCountry,
);

/** Signed up in full: neither a guest nor a simple account. */
export const selectIsStandardUser = (state: RootState) =>
  !state.splashSlice.isSimpleSignupUser && !state.splashSlice.isGuestUser;

export const selectIsCountryKnown = (state: RootState) => state.appState.didSetUserCountryOnce;
