/*
 * Hands out a press handler that goes to the web view route and then logs the press.
 */
import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from '@/core/store/hooks';
import { logCashEvent } from './logCashEvent';

/** Opens the map of the stores that take cash. */
export function useFindAStore(): () => void {
  const { navigate } = useNavigation();
  // Undefined until the remote config is there; the route then opens without an address.
  const url = useAppSelector((state) => state.storeDirectorySlice.adminDashRemoteConfig?.vanillaDirectPayUrl);
  return () => {
    navigate('FindAStoreWebView', { url });
    logCashEvent('FindAStoreButtonClicked');
  };
}
