import { useEffect, useRef } from 'react';

/** The value of the render before, changed or not; nothing at the first. */
export function usePrevious<Value>(value: Value): Value | undefined {
  'use no memo';
  const previous = useRef<Value | undefined>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
}
