import { useNavigation } from '@react-navigation/native';
import { useAccountTabRelocationEnabled } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import type { HeaderBarProps } from '@/components/modals/HeaderBar';
import { AccountNameIcon } from '@/features/shopper/profile/NameIcon';
import { HelpButton } from '@/features/shopper/support/help/HelpButton';

/** Where the account has no tab, the ways to it and to help are up here. */
export function useOrdersHeader(): HeaderBarProps {
  const navigation = useNavigation();
  const title = i18n.t('ordersPageTitle');
  if (!useAccountTabRelocationEnabled()) return { title };
  return {
    title,
    leftElement: <AccountNameIcon />,
    rightElement: <HelpButton onPress={() => navigation.navigate('Help', { navigatedFrom: 'default' })} />,
  };
}
