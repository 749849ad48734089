/*
 * Draws one row of a menu: something on the left if there is any, then the text. A press goes
 * straight to the caller, and closing the menu is left to it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { VorplaIcon, type VorplaIconProps } from '../icons/VorplaIcon';
import { Spacing } from '../styles/spacing';
import { VorplaTextV2 } from '../text/VorplaTextV2';

export type FocusableMenuItemProps = {
  text: string;
  /** In place of the icon. */
  leftElement?: ReactNode;
  /**
   * No size here: the row sets it for all icons.
   */
  icon?: Pick<VorplaIconProps, 'icon' | 'color' | 'iconType' | 'disabled' | 'variant'>;
  onPress?: () => void;
};

export function FocusableMenuItem({ text, leftElement, icon, onPress }: FocusableMenuItemProps) {
  // Null or undefined falls back to the icon; `false` doesn't, and leaves the row without a left
  // side.
  const left = leftElement ?? (icon && <VorplaIcon {...icon} size="medium" />);
  return (
    <TouchableOpacity accessibilityRole="menuitem" onPress={onPress} hitSlop={4} style={styles.row}>
      {left ? <View style={styles.left}>{left}</View> : null}
      <VorplaTextV2 dynamicType="Subhead" style={styles.text}>
        {text}
      </VorplaTextV2>
    </TouchableOpacity>
  );
}

/**
 * The minimum height of 24 equals ROW in FocusableMenu, so change both together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start', minHeight: 24 },
  left: { marginHorizontal: Spacing.SIXTEEN },
  text: { flexShrink: 1 },
});
