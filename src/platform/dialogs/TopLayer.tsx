import type { ReactNode } from 'react';

/** Android shows toasts and banners itself. */
export function TopLayer({ children }: { children: ReactNode }) {
  return children;
}
