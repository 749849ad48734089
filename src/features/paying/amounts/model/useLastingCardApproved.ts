import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { useReloadLastingCard } from './useReloadLastingCard';

/** After a checkout that put its amount on the lasting card, which the card tab shows. */
export function useLastingCardApproved(): () => void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const reloadLastingCard = useReloadLastingCard();
  return () => {
    reloadLastingCard();
    navigation.navigate('CardRoot', { cpm_tag: '' });
    dispatch(setGlobalSnackBar({ text: i18n.t('payInStoreOrderTotal.ready') }));
  };
}
