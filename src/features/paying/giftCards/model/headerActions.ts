/*
 * Builds the icon buttons of a header, at its near or far end, in the shape that `HeaderBar`
 * takes.
 */
import type { HeaderAction } from '@/components/modals/HeaderBar';

/**
 * Keeps the area to press at least 44 by 44, though the icons are only 24 or 26.
 */
const target = { minWidth: 44, minHeight: 44, justifyContent: 'center' } as const;

export const backAction = (onPress: () => void): HeaderAction => ({
  type: 'icon',
  icon: 'arrow-back-ios',
  iconSize: 24,
  style: { ...target, alignItems: 'flex-start' },
  // Drops whatever arguments the press brings.
  onPress: () => onPress(),
});

/** An icon at the header's far end. */
export const endAction = (icon: HeaderAction['icon'], onPress: () => void, label?: string): HeaderAction => ({
  type: 'icon',
  icon,
  iconSize: 26,
  ...(label && { accessibilityLabel: label }),
  style: { ...target, alignItems: 'flex-end' },
  onPress: () => onPress(),
});

export const closeAction = (onPress: () => void) => endAction('close', onPress);
