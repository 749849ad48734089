import { useState } from 'react';

/** The value as it was before `isHeld`: what is being saved mustn't change the form that saves it. */
export function useHeldWhile(isHeld: boolean, value: boolean): boolean {
  const [held, setHeld] = useState(value);
  if (!isHeld && held !== value) setHeld(value);
  return isHeld ? held : value;
}
