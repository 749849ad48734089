/*
 * Lays out a scroll view in which each item becomes a pressable row with an optional icon and a
 * title. A string title is drawn as styled text, while any other node goes into a plain view and
 * keeps its own look. One `disabled` and one `onPress` serve the whole list, and without an
 * `onPress` the rows take no presses.
 */
import type { ReactNode } from 'react';
import {
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { VorplaIcon, type VorplaIconProps } from '../icons/VorplaIcon';
import { Spacing } from '../styles/spacing';
import type { ColorVariant } from '../styles/theme';
import type { DynamicType, FontWeightName } from '../styles/typography';
import { VorplaTextV2 } from '../text/VorplaTextV2';

export type IconWithTitleListProps = {
  /**
   * Rows are keyed by their index, so after a reorder, state inside a title stays with the
   * position and doesn't move with the item.
   */
  iconWithTitleItems: readonly { title: ReactNode; iconProps?: VorplaIconProps }[];
  /**
   * Applies to string titles alone, as does `itemTextStyle`.
   */
  titleProps?: { fontWeight?: FontWeightName; dynamicType?: DynamicType; color?: ColorVariant };
  containerStyle?: StyleProp<ViewStyle>;
  itemContainerStyle?: StyleProp<ViewStyle>;
  itemTextStyle?: StyleProp<TextStyle>;
  /**
   * Stops the presses and is passed on to the icons too. A missing `onPress` also stops the
   * presses but leaves the icons as they are.
   */
  disabled?: boolean;
  /** The same for every row. */
  onPress?: () => void;
};

/** Rows of an icon and a title. */
export function IconWithTitleList({
  iconWithTitleItems,
  titleProps,
  containerStyle,
  itemContainerStyle,
  itemTextStyle,
  disabled = false,
  onPress,
}: IconWithTitleListProps) {
  // An item's `iconProps` can replace the small size, because they are spread after it. `disabled`
  // and `containerStyle` come after the spread and combine both sources, so an item can't switch
  // its icon back on in a disabled list.
  return (
    <ScrollView style={[styles.list, containerStyle]}>
      {iconWithTitleItems.map(({ title, iconProps }, index) => (
        <Pressable
          key={index}
          // Without an action a row is text, not a button.
          accessibilityRole={onPress && 'button'}
          disabled={disabled || !onPress}
          onPress={() => onPress?.()}
          style={[styles.row, itemContainerStyle]}
        >
          {iconProps && (
            <VorplaIcon
              size="small"
              {...iconProps}
              disabled={disabled || iconProps.disabled}
              containerStyle={[styles.icon, iconProps.containerStyle]}
            />
          )}
          {typeof title === 'string' ? (
            <VorplaTextV2
              dynamicType={titleProps?.dynamicType ?? 'Footnote'}
              fontWeight={titleProps?.fontWeight ?? 'medium'}
              color={titleProps?.color ?? 'info'}
              accessibilityLabel={title}
              style={[styles.title, itemTextStyle]}
            >
              {title}
            </VorplaTextV2>
          ) : (
            <View style={styles.element}>{title}</View>
          )}
        </Pressable>
      ))}
    </ScrollView>
  );
}

/**
 * `flexGrow: 0` keeps the scroll view from taking up spare height. `flexShrink: 1` lets a long
 * title wrap within the row where it would otherwise run past the edge.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  row: { flexDirection: 'row', alignItems: 'flex-start', marginVertical: Spacing.FOUR },
  icon: { marginRight: Spacing.FOUR },
  title: { marginTop: Spacing.TWO, flexShrink: 1 },
  element: { flexShrink: 1 },
});
