import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { getActiveRouteName, getCurrentState } from '@/navigation/service';
import { selectInitialDataStatus } from '../storeDirectorySelectors';
import { getCohortGroupsRequest } from '../storeDirectorySlice';
import type { Store } from '../types';
import type { StorePressOptions } from './storePressRules';

export const currentPage = () => getActiveRouteName(getCurrentState());

const selectAreCohortsComing = (state: RootState) =>
  selectInitialDataStatus(state) === 'inProgress' && !state.storeDirectorySlice.fetchedUserCohortsOnce;

/**
 * A start shows its first stores before it knows the shopper's cohorts, and those decide the road. A press in between asks
 * for them at once and waits for the answer, or its failure. Only the last press counts, and none once its page is left.
 */
export function useHeldPress(follow: (store: Store, options: StorePressOptions) => void) {
  const dispatch = useAppDispatch();
  const hasCohorts = useIsStandardUser();
  const mustWait = useAppSelector(selectAreCohortsComing) && hasCohorts;
  const held = useRef<{ store: Store; options: StorePressOptions; page: ReturnType<typeof currentPage> }>(
    undefined,
  );

  const release = useEffectEvent(() => {
    const press = held.current;
    held.current = undefined;
    if (press && press.page === currentPage()) follow(press.store, press.options);
  });
  useEffect(() => {
    if (!mustWait) release();
  }, [mustWait]);

  return (store: Store, options: StorePressOptions = {}) => {
    if (!mustWait) return follow(store, options);
    if (!held.current) dispatch(getCohortGroupsRequest());
    held.current = { store, options, page: currentPage() };
  };
}
