import { ConfigMap } from '@/core/config/configMap';
import { selectNeedsConsentToAmounts } from '@/core/flags/questions';
import { useAppSelector } from '@/core/store/hooks';

/** The shopper agrees to each amount before the lasting card can spend it. */
export const useDisclosureConsentMode = (): boolean =>
  useAppSelector(
    (state) => ConfigMap.getCurrent().toggles.vcOnDemandEnabled && selectNeedsConsentToAmounts(state),
  );
