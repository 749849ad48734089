import { useEffect } from 'react';
import { captureException } from '@/platform/crashReporting';
import { startAddress } from '@/platform/startAddress';
import { ConfigMap } from '@/core/config/configMap';
import { useIsShowEarnTabEnabled } from '@/core/flags/featureFlags';
import { getCachedIsShowEarnTabEnabled, setCachedIsShowEarnTabEnabled } from '@/core/storage/appStorage';
import { useAppSelector } from '@/core/store/hooks';

const DECIDING_FLAGS = ['shopx_4742_et_v2', 'shopx_5530_ca_et', 'shopx_5367_guest_et_v2'] as const;

/** An address within the tab leads nowhere unless the tab is there before its flags are. */
const isAskedFor = !!startAddress?.startsWith('/earn');
let wasShown: boolean | undefined;

/** In time for the first drawing of the tabs. */
export async function recallEarnTab(): Promise<void> {
  const stored = await getCachedIsShowEarnTabEnabled();
  if (stored) wasShown = stored === 'true';
}

/** Whether the earn tab exists: as at the last start, until its flags have been answered. */
export function useCachedIsShowEarnTabEnabled(): boolean {
  const live = useIsShowEarnTabEnabled();
  const isSettled = useAppSelector(({ storeDirectorySlice }) =>
    DECIDING_FLAGS.every((flag) => storeDirectorySlice.remoteConfigsV2FetchingStatus[flag] === 'done'),
  );
  useEffect(() => {
    if (!isSettled) return;
    wasShown = live;
    setCachedIsShowEarnTabEnabled(String(live)).catch(captureException);
  }, [isSettled, live]);
  return isSettled ? live : (wasShown ?? (isAskedFor || live));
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
