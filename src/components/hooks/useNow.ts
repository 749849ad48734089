import { use, useEffect, useState } from 'react';
import { NavigationContext } from '@react-navigation/native';

const SECOND = 1000;

/**
 * The time, new every second until the given moment; one that can't be read is over. It stands still while another screen
 * covers the component's own.
 */
export function useNow(until: number): number {
  const navigation = use(NavigationContext);
  const [now, setNow] = useState(Date.now);
  const [countedUntil, setCountedUntil] = useState(until);
  if (!Object.is(countedUntil, until)) {
    setCountedUntil(until);
    setNow(Date.now);
  }

  const isOver = !(now < until);
  useEffect(() => {
    if (isOver) return undefined;
    const timer = setInterval(() => {
      if (navigation?.isFocused() ?? true) setNow(Date.now());
    }, SECOND);
    return () => clearInterval(timer);
  }, [isOver, navigation]);
  return now;
}
