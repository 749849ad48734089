import { useDeferredValue, useSyncExternalStore } from 'react';
import { frontDoor, onFrontDoor } from '@/features/shopper/auth/model/frontDoor';

const isDoorLookedAt = () => frontDoor().isOpen && !frontDoor().press;

/**
 * For a value whose change renders much. While the front door is open and nothing on it has been pressed, the
 * change is deferred, so that a press is answered first. Otherwise it is applied at once.
 */
export function useBehindFrontDoor<Value>(value: Value): Value {
  const mayLag = useSyncExternalStore(onFrontDoor, isDoorLookedAt);
  const lagging = useDeferredValue(value);
  return mayLag ? lagging : value;
}
