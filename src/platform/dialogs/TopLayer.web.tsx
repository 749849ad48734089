import { useLayoutEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import type { TopLayerProps } from './TopLayer';

/**
 * Lies above open modals, which sit at the end of the page with a z-index of 9999, and lets presses through. It is
 * always there, since screen readers only speak what appears in a live region that they know already.
 */
export function TopLayer({ children }: TopLayerProps) {
  const [element] = useState(() => {
    const layer = document.createElement('div');
    layer.style.cssText =
      'position:fixed;inset:0;z-index:10000;pointer-events:none;display:flex;flex-direction:column';
    layer.setAttribute('aria-live', 'polite');
    return layer;
  });

  useLayoutEffect(() => {
    document.body.appendChild(element);
    return () => element.remove();
  }, [element]);

  return createPortal(children, element);
}
