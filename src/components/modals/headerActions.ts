/*
 * Builds the icon buttons that a header takes as its left or right action.
 */
import type { HeaderAction } from './HeaderBar';

export const iconAction = (
  icon: HeaderAction['icon'],
  onPress: () => void,
  label?: string,
): HeaderAction => ({
  type: 'icon',
  icon,
  iconSize: 26,
  accessibilityLabel: label,
  // The wrapper drops the press event, so callbacks with optional parameters don't receive it.
  onPress: () => onPress(),
});

/** The cross of a sheet, a dialog or a page. */
export const closeAction = (onPress: () => void, look?: Partial<HeaderAction>): HeaderAction => ({
  ...iconAction('close', onPress),
  ...look,
});

export const backAction = (onPress: () => void): HeaderAction => ({
  ...iconAction('arrow-back-ios', onPress),
  iconSize: 24,
});
