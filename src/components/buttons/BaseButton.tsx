/*
 * Renders a pressable without fill or border that holds either a text or an icon. Being switched
 * off comes from two sources, the caller's disabled and a held sheet, and both lead to the same
 * greyed look. For the usual icons a translated label is found by glyph name, so that a button
 * without text still has a name for a screen reader.
 */
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
} from 'react-native';

import { i18n } from '@/core/i18n/i18n';

import { type IconName, MaterialIcon } from '../icons/MaterialIcon';
import { VorplaIcon, type VorplaIconProps } from '../icons/VorplaIcon';
import { useHoldSheet } from '../modals/SheetHostContext';
import { useAppTheme } from '../styles/theme';
import type { DynamicType, FontWeightName } from '../styles/typography';
import { VorplaTextV2, type VorplaTextV2Props } from '../text/VorplaTextV2';

export type BaseButtonProps = Omit<TouchableOpacityProps, 'disabled' | 'children'> & {
  /** "icon" shows `icon` or `vorplaIcon`; anything else shows `text`. */
  type?: 'icon' | 'text';
  text?: string;
  textProps?: { dynamicType?: DynamicType; fontWeight?: FontWeightName };
  textStyle?: StyleProp<TextStyle>;
  icon?: IconName;
  /**
   * Applies to icon only, 17 by default; a vorplaIcon carries its own size.
   */
  iconSize?: number;
  /** Used when there is no `icon`. */
  vorplaIcon?: Pick<
    VorplaIconProps,
    | 'iconType'
    | 'icon'
    | 'iconSize'
    | 'size'
    | 'disabled'
    | 'color'
    | 'containerStyle'
    | 'variant'
    | 'iconColor'
  >;
  /** A colour value; default is the theme's action colour. */
  color?: string;
  disabled?: boolean;
  /**
   * Underlines the text; it changes neither the accessibility role nor what a press does.
   */
  isLink?: boolean;
  fsTextClass?: VorplaTextV2Props['fsClass'];
};

/**
 * Glyph names on the left, translation keys on the right; several glyphs share one key, so 'clear'
 * is read out as 'close' is. A glyph missing here gives undefined, and the button then has no
 * label unless the caller passes one.
 */
const iconLabels = {
  close: 'close',
  clear: 'close',
  'arrow-back': 'back',
  'arrow-back-ios': 'back',
  'arrow-back-ios-new': 'back',
  'chevron-left': 'back',
  search: 'search',
  edit: 'edit',
  done: 'done',
} as const;

/** What a screen reader says for the usual icons. */
const iconLabel = (icon?: IconName) =>
  icon && icon in iconLabels ? i18n.t(iconLabels[icon as keyof typeof iconLabels]) : undefined;

/** A bare pressable text or icon. Icons other than the usual ones need an `accessibilityLabel`. */
export function BaseButton({
  type,
  text,
  textProps,
  textStyle,
  icon,
  iconSize = 17,
  vorplaIcon,
  color,
  disabled: isOff = false,
  isLink = false,
  accessibilityLabel,
  fsTextClass,
  style,
  ...touchableProps
}: BaseButtonProps) {
  const { colors } = useAppTheme();
  const isSheetHeld = useHoldSheet();
  // While a sheet is held this button can't be pressed, even if the caller left it enabled.
  const disabled = isOff || isSheetHeld;
  // Off wins over the caller's color. The result tints the text and the MaterialIcon, but not a
  // vorplaIcon, which is drawn just from its own props.
  const contentColor = disabled ? colors.disableAction : (color ?? colors.action);
  // An explicit accessibilityLabel beats the table, and the table is asked only for type 'icon'.
  // The remaining props are spread last, so a caller's hitSlop replaces the 12 or 8 set here; with
  // 12 the default glyph of 17 can be hit over about 17 + 24 = 41 points.
  return (
    <TouchableOpacity
      activeOpacity={0.6}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? (type === 'icon' ? iconLabel(icon) : undefined)}
      disabled={disabled}
      hitSlop={type === 'icon' ? 12 : 8}
      style={[styles.centred, style]}
      {...touchableProps}
    >
      {type === 'icon' ? (
        icon ? (
          <MaterialIcon name={icon} size={iconSize} color={contentColor} />
        ) : (
          vorplaIcon && <VorplaIcon {...vorplaIcon} />
        )
      ) : (
        <VorplaTextV2
          dynamicType={textProps?.dynamicType ?? 'Body'}
          fontWeight={textProps?.fontWeight ?? 'medium'}
          fsClass={fsTextClass}
          style={[styles.text, isLink && styles.link, { color: contentColor }, textStyle]}
        >
          {text}
        </VorplaTextV2>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  text: { includeFontPadding: false },
  link: { textDecorationLine: 'underline' },
});
