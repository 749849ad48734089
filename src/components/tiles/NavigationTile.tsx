/*
 * Draws a row with an icon and text on the left, text and an arrow on the right, and optional
 * content below, all inside one `Pressable`. The left, right and content slots each take a string
 * or an element. A string is drawn as a `VorplaTextV2` with the tile's defaults and the matching
 * text props; an element is drawn as it is, and those text props are ignored. The caller's
 * container styles come after the tile's own and win.
 */
import type { ReactNode } from 'react';
import {
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { type IconWithTextButtonProps, useTextButtonColor } from '../buttons/IconWithTextButton';
import { type IconName, MaterialIcon } from '../icons/MaterialIcon';
import { VorplaIcon, type VorplaIconProps } from '../icons/VorplaIcon';
import { useFrameWidth } from '../page/frame';
import { Spacing } from '../styles/spacing';
import type { ColorVariant } from '../styles/theme';
import type { DynamicType, FontWeightName } from '../styles/typography';
import { VorplaTextV2 } from '../text/VorplaTextV2';

export type NavigationTileProps = {
  /**
   * Only "error" has an effect, on a left text; any other string acts like none. The odd second
   * half of the type accepts all strings while editors still suggest "error".
   */
  mode?: 'error' | (string & {});
  /** Beats `mode`. */
  disabled?: boolean;
  onPress?: () => void;
  /**
   * The tile adds a margin of 8 to the right of this icon, which its own `containerStyle` can
   * override. A `leftIcon` gets no such margin and has to bring its own.
   */
  leftIconProps?: VorplaIconProps;
  /** Used when there are no `leftIconProps`. */
  leftIcon?: ReactNode;
  /**
   * As a string it turns to the disabled or error colour by itself. An element has to show those
   * states on its own.
   */
  leftElement?: ReactNode;
  /**
   * `style` is applied last, so a colour in it also beats the disabled and error colours.
   */
  leftElementProps?: { dynamicType?: DynamicType; fontWeight?: FontWeightName; style?: StyleProp<TextStyle> };
  /**
   * The arrow is drawn after it in any case, also when this is left out.
   */
  rightElement?: ReactNode;
  /**
   * `titleProps` matter for a string only. `color` also paints the arrow, and `containerStyle`
   * applies to whatever stands on the right.
   */
  rightContentProps?: {
    titleProps?: { dynamicType?: DynamicType; fontWeight?: FontWeightName };
    color?: IconWithTextButtonProps['color'];
    containerStyle?: StyleProp<ViewStyle>;
  };
  contentElement?: ReactNode;
  /**
   * The colour is "info" when none is given, and `disabled` doesn't change it.
   */
  contentTextProps?: { color?: ColorVariant; fontWeight?: FontWeightName; style?: StyleProp<TextStyle> };
  /**
   * Comes after the frame's width and the pressed look: a `width` here replaces the frame's, and
   * an `opacity` here removes the dimming at a press.
   */
  containerStyle?: StyleProp<ViewStyle>;
  headerContainerStyle?: StyleProp<ViewStyle>;
  leftheaderContainerStyle?: StyleProp<ViewStyle>;
};

/**
 * Picked once when the module loads, as the platform can't change while the app runs. Browsers get
 * the same arrow as Android.
 */
const chevron: { name: IconName; size: number } =
  Platform.OS === 'ios' ? { name: 'arrow-forward-ios', size: 16 } : { name: 'arrow-forward', size: 20 };

/** A row that leads to another screen. */
export function NavigationTile({
  mode,
  disabled = false,
  onPress,
  leftIconProps,
  leftIcon,
  leftElement,
  leftElementProps,
  rightElement,
  rightContentProps,
  contentElement,
  contentTextProps,
  containerStyle,
  headerContainerStyle,
  leftheaderContainerStyle,
}: NavigationTileProps) {
  const width = useFrameWidth();
  // Worked out once for both the right text and the arrow, so that they match. It is a hook, so it
  // has to run at each render, even when there is no right text.
  const rightColor = useTextButtonColor(rightContentProps?.color, disabled);
  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      fsClass="fs-unmask"
      style={({ pressed }) => [styles.tile, { width }, pressed && styles.pressed, containerStyle]}
    >
      <View style={[styles.header, headerContainerStyle]}>
        <View style={[styles.left, leftheaderContainerStyle]}>
          {leftIconProps ? (
            <VorplaIcon {...leftIconProps} containerStyle={[styles.icon, leftIconProps.containerStyle]} />
          ) : (
            leftIcon
          )}
          {typeof leftElement === 'string' ? (
            <VorplaTextV2
              dynamicType={leftElementProps?.dynamicType ?? 'Subhead'}
              fontWeight={leftElementProps?.fontWeight}
              color={disabled ? 'disabled' : mode === 'error' ? 'error' : 'default'}
              style={[styles.shrinking, leftElementProps?.style]}
            >
              {leftElement}
            </VorplaTextV2>
          ) : (
            leftElement
          )}
        </View>
        {/* Part of the tile's own press, not a button beside it. */}
        <View style={[styles.right, rightContentProps?.containerStyle]}>
          {typeof rightElement === 'string' && rightElement ? (
            <VorplaTextV2
              dynamicType={rightContentProps?.titleProps?.dynamicType ?? 'Subhead'}
              fontWeight={rightContentProps?.titleProps?.fontWeight ?? 'medium'}
              style={[styles.shrinking, { color: rightColor }]}
            >
              {rightElement}
            </VorplaTextV2>
          ) : (
            rightElement
          )}
          <MaterialIcon name={chevron.name} size={chevron.size} color={rightColor} />
        </View>
      </View>
      {typeof contentElement === 'string' && contentElement ? (
        <VorplaTextV2
          dynamicType="Caption1"
          fontWeight={contentTextProps?.fontWeight}
          color={contentTextProps?.color ?? 'info'}
          style={[styles.content, contentTextProps?.style]}
        >
          {contentElement}
        </VorplaTextV2>
      ) : (
        contentElement
      )}
    </Pressable>
  );
}

/**
 * Both halves of the header and the texts in them may shrink, so a long title wraps instead of
 * pushing the arrow out of the row. The left margin of 8 on `right` keeps the halves apart when no
 * free space is left between them.
 */
const styles = StyleSheet.create({
  tile: { paddingHorizontal: Spacing.SIXTEEN },
  pressed: { opacity: 0.6 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  left: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  icon: { marginRight: Spacing.EIGTH },
  right: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: Spacing.FOUR,
    marginLeft: Spacing.EIGTH,
  },
  shrinking: { flexShrink: 1 },
  content: { marginTop: Spacing.EIGTH },
});
