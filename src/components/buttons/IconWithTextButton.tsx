/*
 * Draws a row with a title and, on one side, an icon, that can be pressed as a whole.
 * useTextButtonColor turns the colour name and the disabled flag into one colour value, which is
 * shared by the title and the glyph. Titles and icons may also be nodes; these are placed in the
 * row but not tinted. Banner uses this button for its actions.
 */
import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';

import { type IconName, MaterialIcon } from '../icons/MaterialIcon';
import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import type { DynamicType, FontWeightName } from '../styles/typography';
import { VorplaTextV2 } from '../text/VorplaTextV2';

export type IconWithTextButtonProps = Omit<TouchableOpacityProps, 'children' | 'disabled'> & {
  /** Without a side no icon is drawn. */
  iconPosition?: 'left' | 'right';
  icon?: IconName | Exclude<ReactNode, string>;
  iconSize?: number;
  title?: ReactNode;
  /**
   * Used for a string title only, with 'Body' and 'medium' as defaults; textStyle is likewise
   * ignored for a node.
   */
  titleProps?: { dynamicType?: DynamicType; fontWeight?: FontWeightName };
  color?: 'default' | 'action' | 'info' | 'primary' | 'error' | 'disabled';
  /**
   * Stops presses and also overrides color, so an 'error' button turns to the disabled colour.
   */
  disabled?: boolean;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Of the title and the glyph. */
export function useTextButtonColor(
  color: IconWithTextButtonProps['color'] = 'action',
  disabled = false,
): string {
  const { colors } = useAppTheme();
  const byName = {
    default: colors.textV2,
    action: colors.action,
    info: colors.subTextV2,
    primary: colors.primary,
    error: colors.errorAction,
    disabled: colors.disableAction,
  };
  // The fallback catches a name outside the union that arrives at run time; such a button gets the
  // action colour instead of none. Leaving color out leads to 'action' through the default value.
  return disabled ? colors.disableAction : (byName[color] ?? colors.action);
}

export function IconWithTextButton({
  iconPosition,
  icon,
  iconSize = 16,
  title,
  titleProps,
  color,
  disabled = false,
  textStyle,
  containerStyle,
  ...touchableProps
}: IconWithTextButtonProps) {
  const contentColor = useTextButtonColor(color, disabled);
  // Only a glyph name takes iconSize and the content colour. A node is wrapped in a View that
  // carries just the margin towards the title, so it has to bring its own size and colour.
  const sideIcon = (style: StyleProp<ViewStyle>) =>
    typeof icon === 'string' ? (
      <MaterialIcon name={icon} size={iconSize} color={contentColor} style={style} />
    ) : (
      <View style={style}>{icon}</View>
    );
  // The props of the caller are spread last and can replace the role or the hitSlop. disabled and
  // containerStyle were taken out above, so they can't come in a second time through the spread.
  return (
    <TouchableOpacity
      activeOpacity={0.6}
      accessibilityRole="button"
      disabled={disabled}
      hitSlop={8}
      style={[styles.row, containerStyle]}
      {...touchableProps}
    >
      {iconPosition === 'left' && sideIcon(styles.left)}
      {typeof title === 'string' ? (
        <VorplaTextV2
          dynamicType={titleProps?.dynamicType ?? 'Body'}
          fontWeight={titleProps?.fontWeight ?? 'medium'}
          style={[styles.title, { color: contentColor }, textStyle]}
        >
          {title}
        </VorplaTextV2>
      ) : (
        <View>{title}</View>
      )}
      {iconPosition === 'right' && sideIcon(styles.right)}
    </TouchableOpacity>
  );
}

/**
 * The title may shrink, so a long one gives way to the icon instead of pushing it out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  left: { marginRight: Spacing.FOUR },
  right: { marginLeft: Spacing.FOUR },
  title: { textAlign: 'center', includeFontPadding: false, flexShrink: 1 },
});
