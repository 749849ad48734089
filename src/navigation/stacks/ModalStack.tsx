import { useAccountTabRelocationEnabled } from '@/core/flags/featureFlags';
import { RouteStack } from '../routes/RouteStack';
import { ProtectedStack, type ProtectedStackProps } from './ProtectedStack';

/** Everything a signed-in shopper can open: the tabs, and beside them the flows that any tab opens. */
export function ModalStack(props: ProtectedStackProps) {
  const without = useAccountTabRelocationEnabled() ? undefined : 'Account';
  return (
    <RouteStack
      name="ProtectedMainStack"
      without={without}
      given={{ Protected: <ProtectedStack {...props} /> }}
    />
  );
}
