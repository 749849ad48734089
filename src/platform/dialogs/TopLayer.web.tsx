import { type ReactNode, useLayoutEffect, useState } from 'react';
import { createPortal } from 'react-dom';

/** Lies above open modals, which sit at the end of the page with a z-index of 9999, and lets presses through. */
export function TopLayer({ children }: { children: ReactNode }) {
  const [element] = useState(() => {
    const layer = document.createElement('div');
    layer.style.cssText = 'position:fixed;inset:0;z-index:10000;pointer-events:none;display:flex';
    return layer;
  });

  useLayoutEffect(() => {
    document.body.appendChild(element);
    return () => element.remove();
  }, [element]);

  return createPortal(children, element);
}
