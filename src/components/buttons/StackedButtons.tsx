/*
 * Puts up to two full-width VorplaButtonsV2 under each other, the primary one on top, and reports
 * the height of the whole block. The two are independent: either can be shown without the other,
 * and each has its own type, icon, handler and label. Only buttonSize is shared.
 */
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

import type { IconName } from '../icons/MaterialIcon';
import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import { BUTTON_TYPE, type ButtonSize, type ButtonType } from './buttonTypes';
import { VorplaButtonsV2 } from './VorplaButtonsV2';

/** A button shows only when both its flag and its title are given. */
export type StackedButtonsProps = Omit<ViewProps, 'style' | 'children'> & {
  primaryAction?: boolean;
  /**
   * Is also the label for screen readers unless primaryAccessibilityLabel is given. An empty
   * string counts as no title and hides the button.
   */
  primaryActionTitle?: string;
  /** Default "contained_darkPurple". */
  primaryActionButtonType?: ButtonType;
  primaryActionIcon?: IconName;
  /**
   * Left out, it becomes 17 through the default in VorplaButtonsV2.
   */
  primaryActionIconSize?: number;
  /**
   * Only the primary button can show the loading dots; the secondary one has no such prop.
   */
  primaryActionIsLoading?: boolean;
  primaryActionDisabled?: boolean;
  primaryButtonOnPress?: () => void;
  primaryButtonTestID?: string;
  primaryAccessibilityLabel?: string;
  /**
   * Doesn't depend on the primary button: with primaryAction off the secondary button stands alone
   * at the top of the block.
   */
  secondaryAction?: boolean;
  secondaryActionTitle?: string;
  /** Default "flat_darkPurple". */
  secondaryActionButtonType?: ButtonType;
  secondaryActionIcon?: IconName;
  secondaryActionIconSize?: number;
  secondaryActionDisabled?: boolean;
  secondaryButtonOnPress?: () => void;
  secondaryButtonTestID?: string;
  secondaryccessibilityLabel?: string;
  buttonSize?: ButtonSize;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Gets the new height whenever the layout changes, for example when one of the buttons appears
   * or goes. The margins above the buttons are part of it, since they lie inside the measured
   * View.
   */
  onHeightChange?: (height: number) => void;
};

export function StackedButtons({
  primaryAction,
  primaryActionTitle,
  primaryActionButtonType = BUTTON_TYPE.CONTAINED_DARKPURPLE,
  primaryActionIcon,
  primaryActionIconSize,
  primaryActionIsLoading,
  primaryActionDisabled,
  primaryButtonOnPress,
  primaryButtonTestID,
  primaryAccessibilityLabel,
  secondaryAction,
  secondaryActionTitle,
  secondaryActionButtonType = BUTTON_TYPE.FLAT_DARKPURPLE,
  secondaryActionIcon,
  secondaryActionIconSize,
  secondaryActionDisabled,
  secondaryButtonOnPress,
  secondaryButtonTestID,
  secondaryccessibilityLabel,
  buttonSize = 'large',
  containerStyle,
  onHeightChange,
  ...viewProps
}: StackedButtonsProps) {
  const { colors } = useAppTheme();
  // containerStyle follows the card colour and can replace it, unlike in SideBySideButtons, where
  // the card colour comes last. The conditions end in null because with a bare && an empty title
  // would itself become a child of the View, and React Native wants strings inside a text element.
  // The View stays even when neither button is shown, so onLayout can still report the smaller
  // height.
  return (
    <View
      {...viewProps}
      style={[{ backgroundColor: colors.card }, containerStyle]}
      onLayout={({ nativeEvent }) => onHeightChange?.(nativeEvent.layout.height)}
    >
      {primaryAction && primaryActionTitle ? (
        <VorplaButtonsV2
          buttonType={primaryActionButtonType}
          buttonSize={buttonSize}
          title={primaryActionTitle}
          leftIcon={primaryActionIcon}
          leftIconSize={primaryActionIconSize}
          isLoading={primaryActionIsLoading}
          disabled={primaryActionDisabled}
          onPress={primaryButtonOnPress}
          testID={primaryButtonTestID}
          accessibilityLabel={primaryAccessibilityLabel ?? primaryActionTitle}
          containerStyle={styles.primary}
        />
      ) : null}
      {secondaryAction && secondaryActionTitle ? (
        <VorplaButtonsV2
          buttonType={secondaryActionButtonType}
          buttonSize={buttonSize}
          title={secondaryActionTitle}
          leftIcon={secondaryActionIcon}
          leftIconSize={secondaryActionIconSize}
          disabled={secondaryActionDisabled}
          onPress={secondaryButtonOnPress}
          testID={secondaryButtonTestID}
          accessibilityLabel={secondaryccessibilityLabel ?? secondaryActionTitle}
          containerStyle={styles.secondary}
        />
      ) : null}
    </View>
  );
}

/**
 * 'stretch' is needed for the full width: the pill centres itself, and this style reaches it as
 * containerStyle, which comes after the pill's own.
 */
const styles = StyleSheet.create({
  primary: {
    alignSelf: 'stretch',
    marginHorizontal: Spacing.SIXTEEN,
    marginTop: Spacing.EIGTH + Spacing.FOUR,
  },
  secondary: { alignSelf: 'stretch', marginHorizontal: Spacing.SIXTEEN, marginTop: Spacing.EIGTH },
});
