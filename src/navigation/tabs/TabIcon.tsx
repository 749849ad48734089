import { useRef } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from '@/core/store/hooks';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { FailedPaymentTooltip } from './FailedPaymentTooltip';
import type { Tab } from './tabs';

export function TabIcon({ tab, color }: { tab: Tab; color: string }) {
  const isOverdue = useAppSelector(
    ({ storeDirectory, profileManagement }) =>
      !!storeDirectory.remoteConfig?.mobile_881_failed_payment_redesign &&
      !!profileManagement.profile?.is_delinquent,
  );
  if (tab.name === 'Orders' && isOverdue) return <OverdueOrdersIcon color={color} />;
  return <MaterialIcon name={tab.icon} size={24} color={color} />;
}

function OverdueOrdersIcon({ color }: { color: string }) {
  const tooltip = useRef<{ toggleTooltip: () => void }>(null);
  const navigation = useNavigation<{ navigate: (name: string, params: object) => void }>();
  const close = () => tooltip.current?.toggleTooltip();
  return (
    <FailedPaymentTooltip
      tooltipRef={tooltip}
      iconComponent={<MaterialIcon name="receipt" size={18} color={color} />}
      onIgnorePress={close}
      onPayNowPress={() => {
        navigation.navigate('Orders', { screen: 'OrdersList' });
        close();
      }}
    />
  );
}
