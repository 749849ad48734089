import { useEffect, useEffectEvent, useRef } from 'react';
import { shallowEqual, useStore } from 'react-redux';
import type { RootState } from '@/core/store/rootReducer';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useHoldSheet } from '@/components/modals/SheetHostContext';
import type { FieldErrors, StepFailure } from '@/features/shopper/auth/model/types';

type Step = { isSubmitting: boolean; error: string | null; fieldErrors: FieldErrors | null };

type Options = {
  /** Where the state keeps the step's request. */
  select: (state: RootState) => Step;
  /** Forgets the error that was shown, so that the same one can come again. */
  clear: () => { type: string };
  /** Called once for each failure while the form is on. */
  onFailure: (failure: StepFailure) => void;
};

/** A step's request, as its form follows it. */
export function useStep({ select, clear, onFailure }: Options) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const { isSubmitting, error, fieldErrors } = useAppSelector(select, shallowEqual);
  useHoldSheet(isSubmitting);

  const fail = useEffectEvent(onFailure);
  const forget = useEffectEvent(() => dispatch(clear()));
  const isFirst = useRef(true);
  const knownFieldErrors = useRef(fieldErrors);
  useEffect(() => {
    // What an earlier visit left behind is about other entries.
    const isStale = isFirst.current;
    isFirst.current = false;
    const freshErrors = fieldErrors !== knownFieldErrors.current ? fieldErrors : null;
    knownFieldErrors.current = fieldErrors;
    if (!error && !freshErrors) return;
    if (!isStale) fail({ status: error || undefined, fieldErrors: freshErrors ?? undefined });
    if (error) forget();
  }, [error, fieldErrors]);

  return {
    isSubmitting,
    /** Up to date even between two presses of the same moment. */
    isBusy: () => select(store.getState()).isSubmitting,
  };
}
