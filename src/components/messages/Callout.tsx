/*
 * Draws a bordered row with an icon first and then a text, or the caller's own children in its
 * place. `calloutStyle` picks a set of background, border and icon colours from the theme, and the
 * caller's `iconColor` and `containerStyle` are applied over that set. It keeps no state, so what
 * is drawn follows from the props and the theme.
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

import { type IconName, MaterialIcon } from '../icons/MaterialIcon';
import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import type { DynamicType } from '../styles/typography';
import { VorplaTextV2 } from '../text/VorplaTextV2';

export const CalloutStyles = {
  INFO_ACTION: 'info_action',
  INFO: 'info',
  INFO_ERROR: 'info_error',
  REQUIRED: 'required',
} as const;

type CalloutStyle = (typeof CalloutStyles)[keyof typeof CalloutStyles];

type CalloutProps = {
  calloutStyle?: CalloutStyle;
  text?: ReactNode;
  /** In place of the text. */
  children?: ReactNode;
  iconName?: IconName;
  iconSize?: number;
  iconColor?: string;
  textDynamicType?: DynamicType;
  /**
   * Goes to the text, so it has no effect when `children` are given; the same holds for
   * `textDynamicType`.
   */
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  fsClass?: ViewProps['fsClass'];
};

/** A bordered note. */
export function Callout({
  calloutStyle,
  text,
  children,
  iconName = 'error-outline',
  iconSize = 20,
  iconColor,
  textDynamicType = 'Subhead',
  textStyle,
  containerStyle,
  fsClass,
}: CalloutProps) {
  const { colors } = useAppTheme();
  // Keyed by the values of `CalloutStyles`: a value added there needs an entry here too.
  const looks = {
    info_action: { background: colors.actionTransparent, border: colors.action, icon: colors.action },
    info: {
      background: colors.backgroundSecondary,
      border: colors.disableBackground,
      icon: colors.disableAction,
    },
    info_error: { background: colors.errorBackground, border: colors.errorAction, icon: colors.errorAction },
    required: {
      background: colors.backgroundGrayTransparent,
      border: colors.transparent,
      icon: colors.grayIcon,
    },
  };
  // Undefined without a `calloutStyle`: the box then has no background and a transparent border.
  // The border keeps its width of 1, so the box measures the same with and without a style.
  const look = calloutStyle && looks[calloutStyle];
  return (
    <View
      testID="callout"
      fsClass={fsClass}
      style={[
        styles.box,
        { backgroundColor: look?.background, borderColor: look?.border ?? colors.transparent },
        calloutStyle === 'required' && styles.square,
        containerStyle,
      ]}
    >
      <MaterialIcon name={iconName} size={iconSize} color={iconColor ?? look?.icon} />
      {children ?? (
        <VorplaTextV2 dynamicType={textDynamicType} style={[styles.text, textStyle]}>
          {text}
        </VorplaTextV2>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH + Spacing.FOUR,
    padding: Spacing.EIGTH + Spacing.FOUR,
    borderWidth: 1,
    borderRadius: 10,
  },
  square: { borderRadius: 0 },
  text: { flex: 1 },
});
