import { useEffect, useEffectEvent, useRef } from 'react';
import { ConfigMap } from '@/core/config/configMap';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectProfile } from '@/features/menu/profile/profileSelectors';
import { getActiveRouteName, getCurrentState } from '@/navigation/service';
import { selectInitialDataStatus } from '../storeDirectorySelectors';
import { getCohortGroupsRequest } from '../storeDirectorySlice';
import type { Store } from '../types';
import { hangsOnCard, type StorePressOptions } from './storePressRules';

export const currentPage = () => getActiveRouteName(getCurrentState());

const selectAreCohortsComing = (state: RootState) =>
  selectInitialDataStatus(state) === 'inProgress' && !state.storeDirectorySlice.fetchedUserCohortsOnce;

/** `useCardDecision` asks for it when the home data is through, if that brought a profile. */
function selectIsCardComing(state: RootState): boolean {
  const status = selectInitialDataStatus(state);
  if (status === 'initial' || !ConfigMap.getCurrent().toggles.vorplaCardEnabled) return false;
  if (status !== 'inProgress' && !selectProfile(state)?.id) return false;
  return state.inStore.loadedCardDataOnce !== 'done' || !state.storeDirectory.fetchUnderwritingOnceStatus;
}

type Held = { store: Store; options: StorePressOptions; page: ReturnType<typeof currentPage> };

/**
 * A start shows its first stores before it knows the shopper's cohorts and card, and those decide the road. A press in
 * between waits for what its store needs, or for its failure. Only the last press counts, and none once its page is left.
 */
export function useHeldPress(follow: (store: Store, options: StorePressOptions) => void) {
  const dispatch = useAppDispatch();
  const hasAccount = useIsStandardUser();
  const areCohortsComing = useAppSelector(selectAreCohortsComing);
  const isCardComing = useAppSelector(selectIsCardComing);
  const held = useRef<Held>(undefined);
  const mustWait = (store: Store) => hasAccount && (areCohortsComing || (isCardComing && hangsOnCard(store)));

  const release = useEffectEvent(() => {
    const press = held.current;
    if (!press || mustWait(press.store)) return;
    held.current = undefined;
    if (press.page === currentPage()) follow(press.store, press.options);
  });
  useEffect(() => {
    release();
  }, [areCohortsComing, isCardComing]);

  return (store: Store, options: StorePressOptions = {}) => {
    // The start gets them only with its last lists.
    if (hasAccount && areCohortsComing && !held.current) dispatch(getCohortGroupsRequest());
    held.current = mustWait(store) ? { store, options, page: currentPage() } : undefined;
    if (!held.current) follow(store, options);
  };
}
