import { useNavigation } from '@react-navigation/native';
import { useReloadLastingCard } from './useReloadLastingCard';

/** After a checkout that put its amount on the lasting card, which the card tab shows. */
export function useLastingCardApproved(): () => void {
  const navigation = useNavigation();
  const reloadLastingCard = useReloadLastingCard();
  return () => {
    reloadLastingCard();
    navigation.navigate('CardRoot', { cpm_tag: '' });
  };
}
