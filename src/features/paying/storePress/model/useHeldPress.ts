import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ConfigMap } from '@/core/config/configMap';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { resetGlobalSnackBar, setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { selectIsCardKnown } from '@/features/paying/virtualCards/model/inStoreSelectors';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import {
  selectAreCohortsKnown,
  selectInitialDataStatus,
  selectUnderwritingStatus,
} from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { getCohortGroupsRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { getActiveRouteName, getCurrentState } from '@/navigation/routes/service';
import { hangsOnCard, type StorePressOptions } from './storePressRules';

export const currentPage = () => getActiveRouteName(getCurrentState());

const selectAreCohortsComing = (state: RootState) =>
  selectInitialDataStatus(state) === 'inProgress' && !selectAreCohortsKnown(state);

/** `useCardDecision` asks for it when the home data is through, if that brought a profile. */
function selectIsCardComing(state: RootState): boolean {
  const status = selectInitialDataStatus(state);
  if (status === 'initial' || !ConfigMap.getCurrent().toggles.vorplaCardEnabled) return false;
  if (status !== 'inProgress' && !selectProfile(state)?.id) return false;
  return !selectIsCardKnown(state) || !selectUnderwritingStatus(state);
}

type Held = {
  store: Store;
  options: StorePressOptions;
  page: ReturnType<typeof currentPage>;
  since: number;
  timers: ReturnType<typeof setTimeout>[];
};

const SILENT_MS = 700;
const LONGEST_WAIT_MS = 8000;

/**
 * A start shows its first stores before it knows the shopper's cohorts and card, and those decide the road. A press in
 * between waits for what its store needs, or for its failure. Only the last press counts, and none once its page is left.
 * `follow` hears if the wait was given up.
 */
export function useHeldPress(
  follow: (store: Store, options: StorePressOptions, isCardUnknown: boolean) => void,
) {
  const dispatch = useAppDispatch();
  const hasAccount = useIsStandardUser();
  const areCohortsComing = useAppSelector(selectAreCohortsComing);
  const isCardComing = useAppSelector(selectIsCardComing);
  const held = useRef<Held>(undefined);
  const [isLate, setLate] = useState(false);
  const mustWait = (store: Store) => hasAccount && (areCohortsComing || (isCardComing && hangsOnCard(store)));

  const release = useEffectEvent(() => {
    const press = held.current;
    if (!press || (!isLate && mustWait(press.store))) return;
    letGo();
    if (press.page === currentPage()) follow(press.store, press.options, isLate);
  });
  useEffect(() => {
    release();
  }, [areCohortsComing, isCardComing, isLate]);
  useEffect(() => () => held.current?.timers.forEach(clearTimeout), []);

  function hold(store: Store, options: StorePressOptions) {
    const text = i18n.t('stores.opening', { name: store.name });
    const tell = () => dispatch(setGlobalSnackBar({ text, duration: LONGEST_WAIT_MS }));
    const timers = [setTimeout(tell, SILENT_MS), setTimeout(() => setLate(true), LONGEST_WAIT_MS)];
    held.current = { store, options, page: currentPage(), since: Date.now(), timers };
  }
  function letGo() {
    if (!held.current) return;
    held.current.timers.forEach(clearTimeout);
    if (Date.now() - held.current.since >= SILENT_MS) dispatch(resetGlobalSnackBar());
    held.current = undefined;
    setLate(false);
  }

  return (store: Store, options: StorePressOptions = {}) => {
    // The start gets them only with its last lists.
    if (hasAccount && areCohortsComing && !held.current) dispatch(getCohortGroupsRequest());
    letGo();
    if (mustWait(store)) hold(store, options);
    else follow(store, options, false);
  };
}
