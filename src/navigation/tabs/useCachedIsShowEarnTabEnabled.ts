import { useEffect, useState } from 'react';
import { captureException } from '@/platform/crashReporting';
import { ConfigMap } from '@/core/config/configMap';
import { useIsShowEarnTabEnabled } from '@/core/flags/featureFlags';
import { getCachedIsShowEarnTabEnabled, setCachedIsShowEarnTabEnabled } from '@/core/storage/appStorage';
import { useAppSelector } from '@/core/store/hooks';

const DECIDING_FLAGS = ['shopx_4742_et_v2', 'shopx_5530_ca_et', 'shopx_5367_guest_et_v2'] as const;

/** Whether the earn tab exists: as at the last start, until its flags have been answered. */
export function useCachedIsShowEarnTabEnabled(): boolean {
  const live = useIsShowEarnTabEnabled();
  const isSettled = useAppSelector(({ storeDirectorySlice }) =>
    DECIDING_FLAGS.every((flag) => storeDirectorySlice.remoteConfigsV2FetchingStatus[flag] === 'done'),
  );
  const [cached, setCached] = useState<boolean>();
  useEffect(() => {
    getCachedIsShowEarnTabEnabled()
      .then((stored) => stored && setCached(stored === 'true'))
      .catch(captureException);
  }, []);
  useEffect(() => {
    if (isSettled) setCachedIsShowEarnTabEnabled(String(live)).catch(captureException);
  }, [isSettled, live]);
  return isSettled ? live : (cached ?? live);
}

/** The same for what can wait: undefined while it may still come. */
export function useHasEarnTab(): boolean | undefined {
  const isShown = useCachedIsShowEarnTabEnabled();
  const isAwaited = useAppSelector(({ storeDirectorySlice }) =>
    DECIDING_FLAGS.some(
      (flag) => !['done', 'error'].includes(storeDirectorySlice.remoteConfigsV2FetchingStatus[flag] ?? ''),
    ),
  );
  return isShown || !isAwaited || !ConfigMap.getCurrent().toggles.earnTabEnabled ? isShown : undefined;
}
