/*
 * Holds the tabs of a visit in React state and, where they are kept, ties them to storage. The
 * stored text is read once after mounting and merged with the pages opened meanwhile; from then on
 * changes are written back. Opening, choosing, closing and updating pass the newest state to the
 * functions of `tabHelpers`, so calls in quick succession build on one another.
 */
import { useEffect, useRef, useState } from 'react';
import { captureException } from '@/platform/crashReporting';
import type { StoreVisit } from '../routes';
import { getSavedTabs, setSavedTabs } from './savedTabs';
import {
  closeTab,
  fromSaved,
  noTabs,
  openTab,
  restoreTabs,
  selectTab,
  toSaved,
  updateTab,
} from './tabHelpers';
import type { BrowserTabState, OpenTab } from '../model/tabTypes';

type Tabs = BrowserTabState<OpenTab>;

/** The pages of a visit. With `areKept` those of earlier visits are there too, and these stay for the next one. */
export function useTabs(areKept: boolean) {
  const [state, setState] = useState(noTabs);
  const [isRestored, setRestored] = useState(false);

  // The visit's own page doesn't wait for the others.
  useEffect(() => {
    if (!areKept) return undefined;
    // Turned off by the cleanup, so that a read which ends too late changes nothing.
    let isHere = true;
    getSavedTabs()
      .then((text) => isHere && setState((tabs) => restoreTabs(tabs, fromSaved(text))))
      .catch(captureException)
      .finally(() => isHere && setRestored(true));
    return () => {
      isHere = false;
    };
  }, [areKept]);

  // Stays empty until the read has ended, even if by failing; otherwise the first state would
  // overwrite the stored pages before they are merged in. Being text, it changes only with what
  // `toSaved` keeps, so a mere change of `isLoaded` writes nothing.
  const saved = areKept && isRestored ? JSON.stringify(toSaved(state)) : '';
  const last = useRef('');
  useEffect(() => {
    if (!saved || saved === last.current) return;
    last.current = saved;
    setSavedTabs(saved).catch(captureException);
  }, [saved]);

  return {
    state,
    active: state.tabs.find(({ id }) => id === state.activeTabId),
    open: (url: string, visit: StoreVisit) => setState((tabs) => openTab(tabs, url, Date.now(), visit)),
    select: (id: string) => setState((tabs) => selectTab(tabs, id, Date.now())),
    close: (id: string) => setState((tabs) => closeTab(tabs, id, Date.now())),
    closeAll() {
      setState(noTabs);
      // The browser closes with them.
      if (areKept) setSavedTabs(JSON.stringify(toSaved(noTabs))).catch(captureException);
    },
    update: (id: string, change: Partial<OpenTab>) => setState((tabs) => updateTab(tabs, id, change)),
    toggleOverview: () =>
      setState((tabs) => ({ ...tabs, isTabManagementVisible: !tabs.isTabManagementVisible })),
  } satisfies Record<string, unknown> & { state: Tabs };
}

export type Tabbing = ReturnType<typeof useTabs>;
