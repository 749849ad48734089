import { useEffect, useState } from 'react';
import { onKeyboard } from '@/platform/keyboard';

/** 0 while it is away. A browser makes room for its keyboard by itself, and tells nothing. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(0);
  useEffect(() => onKeyboard({ shown: setHeight, hidden: () => setHeight(0) }), []);
  return height;
}
