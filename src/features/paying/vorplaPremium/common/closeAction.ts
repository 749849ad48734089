/*
 * Builds a header's close button from a press handler and an optional colour.
 */
import type { HeaderAction } from '@/components/modals/HeaderBar';

export const closeAction = (onPress: () => void, color?: string): HeaderAction => ({
  type: 'icon',
  icon: 'close',
  iconSize: 24,
  onPress,
  color,
});
