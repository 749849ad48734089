import { useEffect, useReducer } from 'react';
import { TIME_ANIMATION } from '../model/earnConstants';
import type { MapOffer } from './mapHelpers';

type State = {
  selectedOffer?: MapOffer;
  isModalMinimized: boolean;
  /** The list comes back once the offer's card has left. */
  opensSoon: boolean;
};

type Action = { press: MapOffer } | { showList: boolean };

function reduce(state: State, action: Action): State {
  if ('showList' in action) return { isModalMinimized: !action.showList, opensSoon: false };
  return action.press.uuid === state.selectedOffer?.uuid
    ? { isModalMinimized: true, opensSoon: true }
    : { selectedOffer: action.press, isModalMinimized: true, opensSoon: false };
}

/** A press on a marker selects its offer and minimises the list. A second press on the same marker undoes both. */
export function useMapView() {
  const [state, act] = useReducer(reduce, { isModalMinimized: false, opensSoon: false });
  useEffect(() => {
    if (!state.opensSoon) return undefined;
    const timer = setTimeout(() => act({ showList: true }), TIME_ANIMATION);
    return () => clearTimeout(timer);
  }, [state.opensSoon]);
  return [state, act] as const;
}
