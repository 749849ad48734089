import { i18n } from '@/core/i18n/i18n';
import type { HeaderAction } from '@/components/modals/HeaderBar';

/** At the left of a sheet's header: a question mark over the amount's entry, the way back over anything else. */
export const helpAction = (isAtEntry: boolean, onPress: () => void): HeaderAction => ({
  type: 'icon',
  icon: isAtEntry ? 'help-outline' : 'arrow-back',
  iconSize: 24,
  accessibilityLabel: i18n.t(isAtEntry ? 'preAuthVirtualCardSpending.help' : 'back'),
  onPress,
});
