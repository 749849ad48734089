import { useEffect, useState } from 'react';
import { onKeyboard as listen } from '@/platform/keyboard';

/** For what rides on the keyboard, whatever it covers. */
export const onKeyboard = (height: number) =>
  ({ position: 'absolute', bottom: height, left: 0, right: 0, zIndex: 1 }) as const;

/** 0 while it is away. A browser makes room for its keyboard by itself, and tells nothing. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(0);
  useEffect(() => listen({ shown: setHeight, hidden: () => setHeight(0) }), []);
  return height;
}
