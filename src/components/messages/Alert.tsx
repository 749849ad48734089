/*
 * Lays out a message as a row: an icon, a column with title and subtitle, the caller's children,
 * and a close button pinned to the corner. `color` selects the background, icon and text colours
 * from the theme and a default icon, and the other props adjust single parts. The box keeps no
 * state, so taking it away after a press on the close button is up to the caller.
 */
import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { BaseButton, type BaseButtonProps } from '../buttons/BaseButton';
import type { IconName } from '../icons/MaterialIcon';
import { VorplaIcon } from '../icons/VorplaIcon';
import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import type { DynamicType } from '../styles/typography';
import { VorplaTextV2 } from '../text/VorplaTextV2';

type TextLook = { dynamicType?: DynamicType; style?: StyleProp<TextStyle> };

export type AlertProps = {
  /**
   * Without it the box has no tint of its own, the texts keep their default colour, and an icon
   * appears just when `iconName` is given.
   */
  color?: 'success' | 'info' | 'warning' | 'error';
  title?: string;
  titleProps?: TextLook;
  /**
   * A string is drawn as text in the alert's colour. Any other node is put in a view and has to
   * bring its own colours.
   */
  subTitle?: ReactNode;
  /**
   * For a node, `dynamicType` has no effect and `style` goes to the view around it, so text styles
   * do nothing there.
   */
  subTitleProps?: TextLook;
  /**
   * Takes the place of the icon that belongs to `color`, but is still drawn in that colour's tint.
   */
  iconName?: IconName;
  iconsProps?: { iconSize?: number };
  alignIconToTop?: boolean;
  /**
   * Its presence is what shows the button, even without an `onPress`. Its `style` is merged with
   * the corner position and can override it.
   */
  closeButtonProps?: Pick<BaseButtonProps, 'onPress' | 'iconSize' | 'style'>;
  /**
   * Further items of the same row, placed beside the texts and not below them.
   */
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  descriptionContainerStyle?: StyleProp<ViewStyle>;
  fsClass?: ViewProps['fsClass'];
  /** Screen readers say an alert as soon as it appears. Errors are one. */
  role?: ViewProps['role'];
};

/**
 * `as const` keeps the exact names as types; as plain strings they could not be checked against
 * the icon names.
 */
const icons = {
  success: 'check-circle-outline',
  info: 'info-outline',
  warning: 'warning-amber',
  error: 'error-outline',
} as const;

/** A tinted box that says how something stands. */
export function Alert({
  color,
  title,
  titleProps,
  subTitle,
  subTitleProps,
  iconName,
  iconsProps,
  alignIconToTop = false,
  closeButtonProps,
  children,
  containerStyle,
  descriptionContainerStyle,
  fsClass,
  role = color === 'error' ? 'alert' : undefined,
}: AlertProps) {
  const { colors } = useAppTheme();
  // Undefined without a `color`, which is why the uses below check for it first.
  const kind = color && colors.alerts[color];
  const icon = iconName ?? (color && icons[color]);
  // The optional parts end in null when they are missing. With `title && …`, an empty string would
  // land directly in the view, where React Native doesn't allow text.
  return (
    <View
      testID="callout"
      role={role}
      fsClass={fsClass}
      style={[styles.box, { backgroundColor: kind?.background }, containerStyle]}
    >
      {icon ? (
        <VorplaIcon
          icon={icon}
          size="small"
          iconSize={iconsProps?.iconSize ?? 24}
          iconColor={kind?.icon}
          containerStyle={alignIconToTop ? styles.topIcon : styles.icon}
        />
      ) : null}
      <View style={[styles.texts, closeButtonProps && styles.besideClose, descriptionContainerStyle]}>
        {title ? (
          <VorplaTextV2
            dynamicType={titleProps?.dynamicType ?? 'Subhead'}
            accessibilityLabel={title}
            style={[kind && { color: kind.copy }, titleProps?.style]}
          >
            {title}
          </VorplaTextV2>
        ) : null}
        {typeof subTitle === 'string' && subTitle ? (
          <VorplaTextV2
            dynamicType={subTitleProps?.dynamicType ?? 'Footnote'}
            accessibilityLabel={subTitle}
            style={[kind && { color: kind.copy }, subTitleProps?.style]}
          >
            {subTitle}
          </VorplaTextV2>
        ) : subTitle ? (
          <View style={subTitleProps?.style as StyleProp<ViewStyle>}>{subTitle}</View>
        ) : null}
      </View>
      {closeButtonProps ? (
        <BaseButton
          type="icon"
          icon="close"
          color={colors.texts.secondary}
          {...closeButtonProps}
          style={[styles.close, closeButtonProps.style]}
        />
      ) : null}
      {children}
    </View>
  );
}

/**
 * The close button is positioned absolutely and takes no room in the row, so `besideClose` pads
 * the texts on the right to keep them clear of it.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    borderRadius: 10,
    padding: Spacing.SIXTEEN,
    gap: Spacing.EIGTH + Spacing.FOUR,
  },
  icon: { alignSelf: 'stretch' },
  topIcon: { alignSelf: 'flex-start', marginTop: Spacing.FOUR },
  texts: { flex: 1, gap: Spacing.TWO, justifyContent: 'center' },
  besideClose: { paddingRight: Spacing.SIXTEEN },
  close: { position: 'absolute', top: Spacing.EIGTH, right: Spacing.EIGTH },
});
