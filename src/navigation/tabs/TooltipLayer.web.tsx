/*
 * Draws the tooltip in a top layer and, while it is visible, watches the whole document for
 * presses outside its content.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { TopLayer } from '@/platform/dialogs/TopLayer';
import type { TooltipLayerProps } from './TooltipLayer';

/** The page stays usable: a press beside the tooltip closes it and still does what it is for. */
export function TooltipLayer({ isVisible, onPressBeside, children }: TooltipLayerProps) {
  const content = useRef<View>(null);
  const close = useRef(onPressBeside);
  useEffect(() => {
    // Renewed after each render, so the listener, added once for each opening, still calls the
    // latest callback.
    close.current = onPressBeside;
  });
  useEffect(() => {
    if (!isVisible) return undefined;
    const look = ({ target }: PointerEvent) => {
      const element = content.current as unknown as HTMLElement | null;
      if (!element?.contains(target as Node)) close.current();
    };
    // The capture phase comes before the handlers of the elements pressed, which might stop the
    // event on its way up.
    document.addEventListener('pointerdown', look, true);
    return () => document.removeEventListener('pointerdown', look, true);
  }, [isVisible]);

  return <TopLayer isEmpty={!isVisible}>{isVisible && <View ref={content}>{children}</View>}</TopLayer>;
}
