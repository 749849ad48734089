import type { ReactNode } from 'react';

export type TopLayerProps = { isEmpty: boolean; children: ReactNode };

/** Android shows toasts and banners itself. */
export function TopLayer({ children }: TopLayerProps) {
  return children;
}
