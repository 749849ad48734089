import { useState } from 'react';
import { useLoadTracker } from '@/core/store/hooks';
import type { Store } from '../model/types';

/** Times the picture of a store's tile. Call the answer when it has loaded. */
export function usePictureTrace(name: string, store: Store): () => void {
  const [isLoaded, setLoaded] = useState(false);
  useLoadTracker(name, isLoaded, [
    { name: 'merchant_name', value: store.name },
    { name: 'merchant_id', value: store.merchant_uuid },
    { name: 'merchant_uuid', value: store.merchant_uuid },
  ]);
  return () => setLoaded(true);
}
