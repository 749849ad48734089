import { useDeferredValue, useSyncExternalStore } from 'react';
import { frontDoor, onFrontDoor } from '@/features/shopper/auth/model/frontDoor';

const isDoorLookedAt = () => frontDoor().isOpen && !frontDoor().press;

/**
 * For a value that has much drawn. Behind the front door that happens in small steps, so that a press there goes first. Once
 * it is pressed, or where there is none, the shopper waits for just this, and in one go it is done sooner.
 */
export function useBehindFrontDoor<Value>(value: Value): Value {
  const mayLag = useSyncExternalStore(onFrontDoor, isDoorLookedAt);
  const lagging = useDeferredValue(value);
  return mayLag ? lagging : value;
}
