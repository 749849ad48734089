/*
 * Returns a press handler that opens the store map with the address from the remote config, then
 * logs the click. The address may be undefined, in which case the map screen stays empty.
 */
import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from '@/core/store/hooks';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { logCashEvent } from './logCashEvent';

/** Opens the map of the stores that take cash. */
export function useFindAStore(): () => void {
  const { navigate } = useNavigation();
  const url = useAppSelector((state) => selectAdminDashRemoteConfig(state)?.vanillaDirectPayUrl);
  return () => {
    navigate('FindAStoreWebView', { url });
    logCashEvent('FindAStoreButtonClicked');
  };
}
